import type { ITravelProposal } from '../stores';
import { getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import { anything, choices, get, path, post, recordWith } from './client';
import { offer, offers } from './offer';

export interface ICountry {
  extCode: string;
  value: string;
  /** The zone that the price of a journey depends on. */
  mainDescriptionExtCode: string;
}

export const getCountryList = () => get(path`/yds/getCountryList`, choices<ICountry>);

/** Fails for a customer who is too young or too old to buy travel insurance. */
export const checkAge = (customer: { tckn: string }) =>
  post(path`/yds/checkAge/`, customer, anything);

export interface ITravelPeriod {
  tckn: string;
  /** "DD-MM-YYYY", like the last day. */
  travelStartDate: string;
  travelEndDate: string;
}

/** Whether the customer is insured already on some of these days. */
export const checkExistingTravelPolicy = (period: ITravelPeriod) =>
  post(path`/yds/checkExistingTravelPolicy`, period, (answer) => answer !== 'no_policy');

/** Somebody who travels with the customer. */
export interface IGuestPassenger {
  name: string;
  lastName: string;
  email?: { email?: string } | null;
  phoneNumber?: { phoneNumber?: string } | string | null;
  tckn: string;
  externalContactNumber: string;
}

export const addGuestPassenger = (guest: { tckn: string }) =>
  post(
    path`/yds/getContactByTckn`,
    guest,
    recordWith<IGuestPassenger>('tckn', 'externalContactNumber'),
  );

export interface ICreateTravelProposalsRequest extends ITravelPeriod {
  firstCountryToBeVisitedVORef: ICountry;
  individualCoverageAdded: boolean;
  /** Left out where all packages are priced. */
  covidCoverageAdded?: boolean;
  productTypeVORef: '2000027';
  skiingCoverageAdded: boolean;
  /** The insurer's numbers of all who travel, the customer first. */
  travellerContactNumbers: string[];
  /** Empty where all packages are priced. The package for a single journey has no code. */
  packageType: string | null;
}

interface ICreateTravelProposals {
  _ICreateProposalsRequest: ICreateTravelProposalsRequest;
  agencyCode?: string;
  salesChannel?: string;
}

/** Prices all packages. */
export const createTravelProposals = ({
  _ICreateProposalsRequest,
  agencyCode,
  salesChannel,
}: ICreateTravelProposals) =>
  post(
    path`/yds/createTravelProposals`,
    _ICreateProposalsRequest,
    offers<ITravelProposal>,
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

/** Prices one package, with the covers that the customer adds to it. */
export const createTravelProposal = ({
  _ICreateProposalsRequest,
  agencyCode,
  salesChannel,
}: ICreateTravelProposals) =>
  post(
    path`/yds/createTravelProposal`,
    _ICreateProposalsRequest,
    offer<ITravelProposal>,
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );
