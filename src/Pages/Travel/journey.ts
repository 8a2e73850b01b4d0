/*
 * Builds the request for travel proposals from the stored journey, the stored travellers and the
 * buyer, while the caller decides on covers and package type. Travellers are sent as contact
 * numbers in list order, so the list has to be filled beforehand.
 */
import type { ICreateTravelProposalsRequest } from '../../services/travel';
import { buyer, type IAddedTravelCovers, useTempTravelStore } from '../../stores';
import type { Area } from '../../stores/areas';

/** What the customer reads that he buys. */
export const TRAVEL_INSURANCE = 'Yurtdışı Seyahat Sigortası';

/**
 * One shared object: changing it in place would reach whoever uses it, so copy it to switch a
 * cover on.
 */
export const noCovers: IAddedTravelCovers = { skiing: false, accident: false, covid: false };

/** Asks what it costs to insure the journey that the customer has described. */
export function createCreateProposalRequest(
  area: Area,
  { skiing, accident }: IAddedTravelCovers,
  packageType: string | null,
): ICreateTravelProposalsRequest {
  const { travellerList, travelInfo } = useTempTravelStore.in(area);
  // The store calls the country's description code destination, and the request wants it as
  // mainDescriptionExtCode.
  const { extCode, value, destination } = travelInfo.country;
  return {
    firstCountryToBeVisitedVORef: { extCode, mainDescriptionExtCode: destination, value },
    individualCoverageAdded: accident,
    productTypeVORef: '2000027',
    skiingCoverageAdded: skiing,
    tckn: buyer(area).tckn,
    travelEndDate: travelInfo.dateOfReturn,
    travelStartDate: travelInfo.dateOfDeparture,
    travellerContactNumbers: travellerList.map(({ contactNumber }) => contactNumber),
    packageType,
  };
}
