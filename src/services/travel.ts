import type { IContactInfo, InsurerKey, ITravelProposal } from '../stores';
import { getHeadersForAgencyAndSalesChannel, type Seller } from './agencyAndChannel';
import { get, path, post } from './client';
import { anyOf, anything, choices, into, key, maybe, number, record, text } from './client/schemas';
import { namedCovers, offered, packages, waysAtOnePrice } from './offer';

export interface ICountry {
  extCode: InsurerKey;
  value: string;
  /** The zone that the price of a journey depends on, where the insurer tells it. */
  mainDescriptionExtCode: InsurerKey | null;
}

export const getCountryList = () =>
  get(
    path`/yds/getCountryList`,
    choices(
      record<ICountry>({ extCode: key, value: text, mainDescriptionExtCode: maybe(key, null) }),
    ),
  );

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
  post(
    path`/yds/checkExistingTravelPolicy`,
    period,
    into(anything, (answer) => answer !== 'no_policy'),
  );

/** The insurer may tell less of somebody than the TCKN that he is asked for by. */
const traveller = (guest: { tckn: string }) =>
  into(
    record({
      name: maybe(text, ''),
      lastName: maybe(text, ''),
      email: maybe(record({ email: text }), { email: '' }),
      phoneNumber: maybe(anyOf(text, record({ phoneNumber: text })), ''),
      tckn: maybe(text, guest.tckn),
      externalContactNumber: text,
    }),
    ({ name, lastName, email, phoneNumber, tckn, externalContactNumber }): IContactInfo => ({
      name,
      surname: lastName,
      email: email.email,
      phone: typeof phoneNumber === 'string' ? phoneNumber : phoneNumber.phoneNumber,
      tckn,
      contactNumber: externalContactNumber,
    }),
  );

/** Finds somebody who travels with the customer. */
export const addGuestPassenger = (guest: { tckn: string }) =>
  post(path`/yds/getContactByTckn`, guest, traveller(guest));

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

const proposal = record<Omit<ITravelProposal, 'addedCovers'>>({
  ...offered,
  availableInstallments: waysAtOnePrice,
  grossPremium: maybe(number),
  covers: namedCovers,
});

interface ICreateTravelProposals extends Seller {
  _ICreateProposalsRequest: ICreateTravelProposalsRequest;
}

/** Prices all packages. */
export const createTravelProposals = ({
  _ICreateProposalsRequest,
  agencyCode,
}: ICreateTravelProposals) =>
  post(
    path`/yds/createTravelProposals`,
    _ICreateProposalsRequest,
    packages(proposal),
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

/** Prices one package, with the covers that the customer adds to it. */
export const createTravelProposal = ({
  _ICreateProposalsRequest,
  agencyCode,
}: ICreateTravelProposals) =>
  post(
    path`/yds/createTravelProposal`,
    _ICreateProposalsRequest,
    proposal,
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );
