import type { StackScreenProps } from '@react-navigation/stack';
import { LoadingController } from '../../controllers/overlayControllers';
import type { TravelRoutes } from '../../navigation/routes/travel';
import { checkAge } from '../../services/travel';
import { BuyerStep } from './BuyerStep';

const loading = new LoadingController();

/** Who buys an insurance for a journey abroad. The insurer says whether he is of an age for it. */
export function TravelAbroad({ navigation }: StackScreenProps<TravelRoutes, 'TravelAbroad'>) {
  const handleNavigation = async ({ tckn }: { tckn: string }) => {
    try {
      await loading.during(() => checkAge({ tckn }));
    } catch {
      // The customer has been told why.
      return;
    }
    if (navigation.isFocused()) navigation.navigate('TravelerInformation');
  };
  return <BuyerStep onKnown={handleNavigation} />;
}
