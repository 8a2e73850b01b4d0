/*
 * The car's step in the green card purchase: it hands VehicleStep what the temporary store already
 * knows, and passes the completed vehicle on to createProposal together with the area and the
 * navigation.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { GreenCardRoutes } from '../../navigation/routes/greenCard';
import type { VehicleOffer } from '../../Purchase/Vehicle/catalogue';
import { VehicleStep } from '../../Purchase/Vehicle/VehicleStep';
import { useTempGreenCardStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { createProposal } from './createProposal';

const vehiclesAbroad: VehicleOffer = {
  productTypeId: 1000031,
  oldestVehicle: 15,
  // Turns no vehicle away, whatever it is asked about.
  isOffered: () => true,
};

/** What the registries do not know of the car. */
export function CarInfo({ navigation }: StackScreenProps<GreenCardRoutes, 'CarInfo'>) {
  // Read while rendering, since a hook cannot be called later inside onContinue.
  const area = useArea();
  const { policyAssetDetails } = useTempGreenCardStore();

  return (
    <VehicleStep
      known={policyAssetDetails}
      offer={vehiclesAbroad}
      locksKnown
      control="continue"
      onContinue={(vehicle) => createProposal(area, navigation, vehicle)}
    />
  );
}
