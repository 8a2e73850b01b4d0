/*
 * Builds the body with which prices are asked for. The vehicle comes from the caller, the plate
 * and the last policy from the store, so the look-up must have been stored before.
 */
import { yearFromToday } from '../../dayjs';
import { insuredVehicle } from '../../Purchase/Vehicle/insuredVehicle';
import type { ICreateTrafficProposalsRequest } from '../../services/vehicle';
import { type IPolicyAssetDetails, useTempTrafficStore } from '../../stores';
import type { Area } from '../../stores/areas';

/** Asks for the packages for a vehicle, whose last policy is known from the look-up. */
export function proposalRequest(
  area: Area,
  vehicle: IPolicyAssetDetails,
  renewal: boolean,
): ICreateTrafficProposalsRequest {
  const { plateInfo, policyAssetDetails } = useTempTrafficStore.in(area);
  const insured = insuredVehicle(area, vehicle, plateInfo);
  // '22-11-2021' becomes '22-11-2021T00:00:00'. It is set after the spread of `insured`, whose
  // bare date it has to replace.
  const registrationDate = `${insured.ownershipDocumentDate}T00:00:00`;
  return {
    ...insured,
    ownershipDocumentDate: registrationDate,
    registrationDate,
    packageType: 0,
    referencePolicy: policyAssetDetails.referencePolicy?.asItCame,
    transportationFlag: vehicle.transportationFlag,
    policyStartDate: renewal ? vehicle.policyEndDate : yearFromToday().policyStartDate,
  };
}
