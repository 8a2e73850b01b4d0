import {
  insuredVehicle,
  purposeOf,
  vehicleReferences,
} from '../../Purchase/Vehicle/insuredVehicle';
import { cascoKinds } from '../../products';
import type {
  ICascoVehicle,
  ICreateCascoProposalsRequest,
  IPolicyCoverDetailsRequest,
  IScoreRequest,
} from '../../services/casco';
import { buyer, type InsurerKey, type IPolicyAssetDetails, useTempCascoStore } from '../../stores';
import type { Area } from '../../stores/areas';

/** What is asked for: the package, the covers added to it, and the policy that it follows. */
type ProposalChoice = Pick<ICreateCascoProposalsRequest, 'packageType' | 'referencePolicy'> &
  Partial<
    Pick<
      ICreateCascoProposalsRequest,
      'glassDamageCoverAdded' | 'increasedFinancalResponsibilityCoverAdded'
    >
  >;

/** Asks for proposals for a vehicle, at the value that the insurer has given it. */
export const proposalRequest = (
  area: Area,
  vehicle: IPolicyAssetDetails,
  choice: ProposalChoice,
): ICreateCascoProposalsRequest => ({
  ...vehicleOf(area, vehicle),
  vehicleAmount: useTempCascoStore.in(area).vehicleAmount,
  standingPassanger: false,
  glassDamageCoverAdded: false,
  increasedFinancalResponsibilityCoverAdded: false,
  ...choice,
});

/** The policy whose no-claims record lowers the price, where the customer has named one. */
export function noClaimsRecord(area: Area): Pick<ICreateCascoProposalsRequest, 'referencePolicy'> {
  const { oldCascoReference } = useTempCascoStore.in(area);
  return oldCascoReference.policyNumber ? { referencePolicy: oldCascoReference.asItCame } : {};
}

export const coverRequest = (
  area: Area,
  vehicle: IPolicyAssetDetails,
  policyType: string,
): IPolicyCoverDetailsRequest => ({
  ...vehicleOf(area, vehicle),
  standingPassengers: false,
  policyType,
});

/** Asks for a code of the credit bureau, or confirms the one that came. */
export const scoreRequest = (
  area: Area,
  vehicle: IPolicyAssetDetails,
  received?: { requestId: InsurerKey; pinVerify: string },
): IScoreRequest => ({
  ...vehicleReferences(vehicle),
  externalContactNumber: buyer(area).externalContactNumber,
  purposeOfUsageVORef: purposeOf(vehicle),
  policyTypeExtCode: cascoKinds.standard,
  productType: '1000032',
  mode: received ? 3 : 1,
  ...received,
});

function vehicleOf(area: Area, vehicle: IPolicyAssetDetails): ICascoVehicle {
  const { cityCode, plate } = useTempCascoStore.in(area).processTypeInfo;
  return {
    ...insuredVehicle(area, vehicle, { plateCityCode: cityCode, plateNumber: plate }),
    transportationFlag: false,
  };
}
