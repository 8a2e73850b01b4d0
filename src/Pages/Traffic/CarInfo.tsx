/*
 * Shows the car held in the temporary traffic store in a vehicle form and hands the continued
 * result to Summary as a one-element policyDetail list. The renewal flag is passed through
 * unchanged, and stays undefined when the route has no params.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { insurableVehicles } from '../../Purchase/Vehicle/insurableVehicles';
import { VehicleStep } from '../../Purchase/Vehicle/VehicleStep';
import { useTempTrafficStore } from '../../stores';

/** The car as the registries know it, to be completed and confirmed. */
export function CarInfo({ navigation, route }: StackScreenProps<TrafficRoutes, 'CarInfo'>) {
  const { policyAssetDetails } = useTempTrafficStore();
  return (
    <VehicleStep
      known={policyAssetDetails}
      offer={insurableVehicles}
      locksKnown
      control="continue"
      onContinue={(car) =>
        navigation.navigate('Summary', { policyDetail: [car], renewal: route.params?.renewal })
      }
    />
  );
}
