import type { IPolicyAssetDetailsResponse } from '../../services/vehicle';
import { emptyPolicyAssetDetails, type IPolicyAssetDetails } from '../../stores';

/** The registries know all that a proposal needs, except perhaps what the vehicle is used for. */
export function isValidPolicyDetails(answer: IPolicyAssetDetailsResponse): boolean {
  const { vehicleDetails, vehicleTechnicalDetails: technical } = answer;
  return Boolean(
    technical.mainModel &&
      technical.mainVehicleType &&
      technical.make &&
      technical.model &&
      technical.vehicleType &&
      vehicleDetails.modelYear &&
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
  const unknown = emptyPolicyAssetDetails();
  return {
    policyEndDate: referencePolicy?.policyEndDate ?? '',
    agencyCode: referencePolicy?.agencyCode ?? '',
    ...(referencePolicy && { referencePolicy }),
    ...vehicleDetails,
    transportationFlag: technical.transportationFlag,
    mainModel: technical.mainModel ?? unknown.mainModel,
    mainVehicleType: technical.mainVehicleType ?? unknown.mainVehicleType,
    make: technical.make ?? unknown.make,
    model: technical.model ?? unknown.model,
    purposeOfUsage: technical.purposeOfUsage ?? unknown.purposeOfUsage,
    vehicleType: technical.vehicleType ?? unknown.vehicleType,
    ownershipDocumentDate: registrationDateOf(answer),
  };
}

/** The registry knows better than the last policy, even when it has no date. */
const registrationDateOf = ({
  vehicleRegistryDetails,
  vehicleTechnicalDetails,
}: IPolicyAssetDetailsResponse) =>
  vehicleRegistryDetails
    ? vehicleRegistryDetails.registrationDate
    : vehicleTechnicalDetails.ownershipDocumentDate;

/** Among the insurers, ours. */
const OWN_COMPANY = '007';

/** Who sold the last policy of the vehicle; nobody where that was another insurer's agency. */
export const lastSellerOf = ({ referencePolicy }: Pick<IPolicyAssetDetails, 'referencePolicy'>) =>
  referencePolicy?.insuranceCompanyCode === OWN_COMPANY ? referencePolicy.agencyCode : '';
