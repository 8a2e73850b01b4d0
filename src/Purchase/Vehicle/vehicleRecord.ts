import type { IPolicyAssetDetailsResponse } from '../../services/vehicle';
import type { IExtCodeRef, IPolicyAssetDetails } from '../../stores';

/** The registries know all that a proposal needs, except perhaps what the vehicle is used for. */
export function isValidPolicyDetails(answer: IPolicyAssetDetailsResponse): boolean {
  const { vehicleDetails, vehicleTechnicalDetails: technical } = answer;
  return Boolean(
    technical?.mainModel &&
      technical.mainVehicleType &&
      technical.make &&
      technical.model &&
      technical.vehicleType &&
      vehicleDetails?.modelYear &&
      vehicleDetails.motorNumber &&
      vehicleDetails.vinNumber &&
      registrationDateOf(answer),
  );
}

/** The vehicle and its current policy, as the purchase keeps them. */
export function getPolicyAssetDetailsObject(
  answer: IPolicyAssetDetailsResponse,
): IPolicyAssetDetails {
  const { referencePolicy, vehicleDetails, vehicleTechnicalDetails: technical } = answer;
  return {
    policyNumber: referencePolicy?.policyNumber ?? '',
    renewalNumber: referencePolicy?.renewalNumber ?? '',
    policyEndDate: referencePolicy?.policyEndDate ?? '',
    agencyCode: referencePolicy?.agencyCode ?? '',
    ...(referencePolicy && { referencePolicy }),
    modelYear: vehicleDetails?.modelYear ?? 0,
    motorNumber: vehicleDetails?.motorNumber ?? '',
    vinNumber: vehicleDetails?.vinNumber ?? '',
    standingPassengers: technical?.standingPassengers ?? false,
    transportationFlag: technical?.transportationFlag ?? false,
    vehicleAmount: technical?.vehicleAmount ?? 0,
    mainModel: codeOf(technical?.mainModel),
    mainVehicleType: codeOf(technical?.mainVehicleType),
    make: codeOf(technical?.make),
    model: codeOf(technical?.model),
    purposeOfUsage: codeOf(technical?.purposeOfUsage),
    vehicleType: codeOf(technical?.vehicleType),
    ownershipDocumentDate: registrationDateOf(answer),
  };
}

const codeOf = (found?: IExtCodeRef | null): IExtCodeRef => ({
  value: found?.value ?? '',
  extCode: found?.extCode ?? '',
});

/** The registry knows better than the last policy, even when it has no date. */
const registrationDateOf = ({
  vehicleRegistryDetails,
  vehicleTechnicalDetails,
}: IPolicyAssetDetailsResponse) =>
  (vehicleRegistryDetails
    ? vehicleRegistryDetails.registrationDate
    : vehicleTechnicalDetails?.ownershipDocumentDate) ?? '';

/** Among the insurers, ours. */
const OWN_COMPANY = '007';

/** Who sold the last policy of the vehicle; nobody where that was another insurer's agency. */
export const lastSellerOf = ({ referencePolicy }: Pick<IPolicyAssetDetails, 'referencePolicy'>) =>
  referencePolicy?.insuranceCompanyCode === OWN_COMPANY ? referencePolicy.agencyCode : '';
