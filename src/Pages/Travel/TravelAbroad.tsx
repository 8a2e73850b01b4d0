import type { StackScreenProps } from '@react-navigation/stack';
import { done } from '../../navigation/heard';
import type { TravelRoutes } from '../../navigation/routes/travel';
import { checkAge } from '../../services/travel';
import { BuyerStep } from './BuyerStep';

/** Who buys an insurance for a journey abroad. The insurer says whether he is of an age for it. */
export function TravelAbroad({ navigation }: StackScreenProps<TravelRoutes, 'TravelAbroad'>) {
  const handleNavigation = async ({ tckn }: { tckn: string }) => {
    if (await done(() => checkAge({ tckn }))) navigation.navigate('TravelerInformation');
  };
  return <BuyerStep onKnown={handleNavigation} />;
}
