import type { NavigationProp } from '@react-navigation/native';
import { dayForInsurer } from '../../dayjs';
import { heard } from '../../navigation/heard';
import type { GreenCardRoutes } from '../../navigation/routes/greenCard';
import { insuredVehicle, purposeOf } from '../../Purchase/Vehicle/insuredVehicle';
import { createGreenCardProposal, type IGreenCardCover } from '../../services/greenCard';
import { type IPolicyAssetDetails, useTempGreenCardStore } from '../../stores';
import type { Area } from '../../stores/areas';

/** What the customer has asked for on the first step, as the insurer reads it. */
export function coverAbroad(area: Area): IGreenCardCover {
  const { startDate, endDate, velmiraAssistance } = useTempGreenCardStore.in(area).insuranceInfo;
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
  area: Area,
  { navigate }: Pick<NavigationProp<GreenCardRoutes>, 'navigate'>,
  vehicle: IPolicyAssetDetails,
  purpose = purposeOf(vehicle),
) {
  const { insuranceInfo, setProposalInfo } = useTempGreenCardStore.in(area);
  const { cityCode: plateCityCode, plate: plateNumber } = insuranceInfo;
  const insured = insuredVehicle(area, vehicle, { plateCityCode, plateNumber });
  const offer = await heard(() =>
    createGreenCardProposal({
      _ICreateProposalsRequest: {
        ...insured,
        ...coverAbroad(area),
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
