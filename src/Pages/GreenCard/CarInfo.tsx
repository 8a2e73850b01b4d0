import type { StackScreenProps } from '@react-navigation/stack';
import { LoadingController } from '../../controllers/overlayControllers';
import type { GreenCardRoutes } from '../../navigation/routes/greenCard';
import type { VehicleOffer } from '../../Purchase/Vehicle/catalogue';
import { VehicleStep } from '../../Purchase/Vehicle/VehicleStep';
import { type IPolicyAssetDetails, useTempGreenCardStore } from '../../stores';
import { createProposal } from './createProposal';

const loading = new LoadingController();

const vehiclesAbroad: VehicleOffer = {
  productTypeId: 1000031,
  oldestVehicle: 15,
  isOffered: () => true,
};

/** What the registries do not know of the car. */
export function CarInfo({ navigation }: StackScreenProps<GreenCardRoutes, 'CarInfo'>) {
  const { policyAssetDetails } = useTempGreenCardStore();

  const goOn = async (vehicle: IPolicyAssetDetails) => {
    try {
      await loading.during(() => createProposal(vehicle));
      if (navigation.isFocused()) navigation.navigate('PolicyShippingAddress');
    } catch {
      // The customer has been told why, and may try again.
    }
  };

  return (
    <VehicleStep
      known={policyAssetDetails}
      offer={vehiclesAbroad}
      locksKnown
      control="continue"
      onContinue={goOn}
    />
  );
}
