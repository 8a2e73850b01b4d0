import type { ICreateTravelProposalsRequest } from '../../services/travel';
import { type IAddedTravelCovers, useContact, useTempTravelStore } from '../../stores';

/** What the customer reads that he buys. */
export const TRAVEL_INSURANCE = 'Yurtdışı Seyahat Sigortası';

export const noCovers: IAddedTravelCovers = { skiing: false, accident: false, covid: false };

/** Asks what it costs to insure the journey that the customer has described. */
export function createCreateProposalRequest(
  { skiing, accident }: IAddedTravelCovers,
  packageType: string | null,
): ICreateTravelProposalsRequest {
  const { travellerList, travelInfo } = useTempTravelStore.getState();
  const { extCode, value, destination } = travelInfo.country;
  return {
    firstCountryToBeVisitedVORef: { extCode, mainDescriptionExtCode: destination, value },
    individualCoverageAdded: accident,
    productTypeVORef: '2000027',
    skiingCoverageAdded: skiing,
    tckn: useContact.getState().tckn,
    travelEndDate: travelInfo.dateOfReturn,
    travelStartDate: travelInfo.dateOfDeparture,
    travellerContactNumbers: travellerList.map(({ contactNumber }) => contactNumber),
    packageType,
  };
}
