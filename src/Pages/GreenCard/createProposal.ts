import type { NavigationProp } from '@react-navigation/native';
import { dayForInsurer } from '../../dayjs';
import { heard } from '../../navigation/heard';
import type { GreenCardRoutes } from '../../navigation/routes/greenCard';
import { insuredVehicle, purposeOf } from '../../Purchase/Vehicle/insuredVehicle';
import { createGreenCardProposal, type IGreenCardCover } from '../../services/greenCard';
import { type IPolicyAssetDetails, useTempGreenCardStore } from '../../stores';

/** What the customer has asked for on the first step, as the insurer reads it. */
export function coverAbroad(): IGreenCardCover {
  const { startDate, endDate, velmiraAssistance } = useTempGreenCardStore.inFront().insuranceInfo;
  return {
    velmiraAssistance,
    policyStartDate: dayForInsurer(startDate),
    policyEndDate: dayForInsurer(endDate),
    policyType: '410',
    productType: '1000031',
  };
}

/**
 * Has the insurer price the green card for a vehicle, and shows the offer. Without a purpose it is the
 * insurer who decides what the vehicle is used for.
 */
export async function createProposal(
  { navigate }: Pick<NavigationProp<GreenCardRoutes>, 'navigate'>,
  vehicle: IPolicyAssetDetails,
  purpose = purposeOf(vehicle),
) {
  const { insuranceInfo, setProposalInfo } = useTempGreenCardStore.inFront();
  const { cityCode: plateCityCode, plate: plateNumber } = insuranceInfo;
  const insured = insuredVehicle(vehicle, { plateCityCode, plateNumber });
  const offer = await heard(() =>
    createGreenCardProposal({
      _ICreateProposalsRequest: {
        ...insured,
        ...coverAbroad(),
        purposeofUsageVORef: purpose,
        registrationDate: insured.ownershipDocumentDate,
        transportationFlag: `${vehicle.transportationFlag}`,
        packageType: 0,
      },
    }),
  );
  if (!offer) return;
  setProposalInfo(offer);
  navigate('PolicyShippingAddress');
}
