import { cascoKinds } from '../../products';
import type {
  ICascoVehicle,
  ICreateCascoProposalsRequest,
  IPolicyCoverDetailsRequest,
  IScoreRequest,
  IVehicleReferences,
} from '../../services/casco';
import { type IPolicyAssetDetails, useContact, useTempCascoStore } from '../../stores';
import { DEFAULT_PURPOSE } from './constants';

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
  vehicle: IPolicyAssetDetails,
  choice: ProposalChoice,
): ICreateCascoProposalsRequest => ({
  ...vehicleOf(vehicle),
  vehicleAmount: useTempCascoStore.getState().vehicleAmount,
  standingPassanger: false,
  glassDamageCoverAdded: false,
  increasedFinancalResponsibilityCoverAdded: false,
  ...choice,
});

/** The policy whose no-claims record lowers the price, where the customer has named one. */
export function noClaimsRecord(): Pick<ICreateCascoProposalsRequest, 'referencePolicy'> {
  const { oldCascoReference } = useTempCascoStore.getState();
  return oldCascoReference.policyNumber ? { referencePolicy: oldCascoReference } : {};
}

export const coverRequest = (
  vehicle: IPolicyAssetDetails,
  policyType: string,
): IPolicyCoverDetailsRequest => ({
  ...vehicleOf(vehicle),
  standingPassengers: false,
  policyType,
});

/** Asks for a code of the credit bureau, or confirms the one that came. */
export const scoreRequest = (
  vehicle: IPolicyAssetDetails,
  received?: { requestId: string; pinVerify: string },
): IScoreRequest => ({
  ...referencesOf(vehicle),
  externalContactNumber: useContact.getState().externalContactNumber,
  purposeOfUsageVORef: purposeOf(vehicle),
  policyTypeExtCode: cascoKinds.standard,
  productType: '1000032',
  mode: received ? 3 : 1,
  ...received,
});

function vehicleOf(vehicle: IPolicyAssetDetails): ICascoVehicle {
  const { cityCode, plate } = useTempCascoStore.getState().processTypeInfo;
  return {
    ...referencesOf(vehicle),
    externalContactNumber: useContact.getState().externalContactNumber,
    purposeofUsageVORef: purposeOf(vehicle),
    modelYear: vehicle.modelYear,
    motorNumber: vehicle.motorNumber,
    vinNumber: vehicle.vinNumber,
    ownershipDocumentDate: vehicle.ownershipDocumentDate.replaceAll('/', '-'),
    plateCityCode: cityCode,
    plateNumber: plate,
    transportationFlag: false,
  };
}

const referencesOf = (vehicle: IPolicyAssetDetails): IVehicleReferences => ({
  makeVORef: vehicle.make.extCode,
  mainVehicleTypeVORef: vehicle.mainVehicleType.extCode,
  vehicleTypeVORef: vehicle.vehicleType.extCode,
  mainModelVORef: vehicle.mainModel.extCode,
  modelVORef: vehicle.model.extCode,
});

const purposeOf = ({ purposeOfUsage }: IPolicyAssetDetails) =>
  purposeOfUsage.extCode || DEFAULT_PURPOSE;
