import type { StackScreenProps } from '@react-navigation/stack';
import type { TravelRoutes } from '../../../navigation/routes/travel';
import { BuyerStep } from '../BuyerStep';

/** Who insures himself against the delay of a flight. */
export const Serdo = ({ navigation }: StackScreenProps<TravelRoutes, 'Serdo'>) => (
  <BuyerStep onKnown={() => navigation.navigate('FlightInfo')} />
);
