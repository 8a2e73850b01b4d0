import { createStore } from './createStore';
import type { IExtCodeRef } from './extCodeRef';
import type { InsurerKey } from './offer';

export interface IContactEmail {
  email: string;
  emailType: string;
  updateDate: string;
  verified: boolean;
}

export interface IContactPhone {
  phoneNumber: string;
  type: string;
  updateDate: string;
  verified: boolean;
}

export interface IContactAddress {
  /** The home address has the value "Ev". */
  type?: IExtCodeRef | null;
  city?: IExtCodeRef | null;
  county?: IExtCodeRef | null;
  freeFormatAddress: string;
  /** National address code of the dwelling. */
  uavtCode?: string | null;
}

export interface IContactAffinity {
  affinity: IExtCodeRef;
}

/** A card that the customer saved for payments. The number is masked. */
export interface IContactBankAccount {
  bankAccountId: InsurerKey;
  cardToken: InsurerKey;
  cardType: string;
  bankName: string;
  creditCardHolderName: string;
  cardNumber: string;
}

/** A gift voucher. Dates are "DD-MM-YYYY". */
export interface IGiftCodeCampaign {
  campaignType: string;
  campaignCode: string;
  startDate: string | null;
  endDate: string | null;
}

/** The insurer's record of a customer. What the customer never gave is null or left out. */
export interface IContact {
  tckn: string;
  externalContactNumber: string;
  name: string;
  lastName: string;
  /** "DD-MM-YYYY" */
  dateOfBirth?: string | null;
  cityOfBirth?: string | null;
  registeredCountry?: string | null;
  gender?: IExtCodeRef | null;
  /** The profession group and the profession, joined by " - ". */
  vlmProfession?: IExtCodeRef | null;
  email?: IContactEmail | null;
  emailList: IContactEmail[];
  phoneNumber?: IContactPhone | null;
  addresses: IContactAddress[];
  affinities: IContactAffinity[];
  contactBankAccountList: IContactBankAccount[];
  campaignList: IGiftCodeCampaign[];
  showLoginPrompt: boolean;
}

/** The partner bank's branch that a customer of its app belongs to. */
export interface IKormoBranch {
  branchCode: string;
  branchName: string;
}

/** A customer's record as the app knows it by now. */
export interface Person extends IContact {
  /** The customer has changed something that could not be read yet. */
  isOutdated: boolean;
}

/** Somebody whose record has come, and says what he has changed since. */
export type KnownPerson = Person & { isOutdated: false };

/** Until somebody's record has come, empty texts stand for him: nothing may go out in their name. */
export const hasRecord = ({ externalContactNumber }: Person) => externalContactNumber !== '';

export const isKnown = (person: Person): person is KnownPerson =>
  hasRecord(person) && !person.isOutdated;

interface Contact extends Person {
  /** The record of the customer who has signed in could not be loaded. */
  isMissing: boolean;
  /** Its address. Null when it could not be looked up. */
  profilePhoto: string | null;
  kormoBranchInfo: IKormoBranch;
}

const noEmail = (): IContactEmail => ({
  email: '',
  emailType: '',
  updateDate: '',
  verified: false,
});

export const nobody = (): Person => ({
  tckn: '',
  externalContactNumber: '',
  name: '',
  lastName: '',
  dateOfBirth: '',
  cityOfBirth: '',
  registeredCountry: '',
  gender: { extCode: '', value: '' },
  vlmProfession: { extCode: '', value: '' },
  email: noEmail(),
  emailList: [noEmail()],
  phoneNumber: { phoneNumber: '', type: '', updateDate: '', verified: false },
  addresses: [],
  affinities: [],
  contactBankAccountList: [],
  campaignList: [],
  showLoginPrompt: false,
  isOutdated: false,
});

/** Who the insurer says that somebody is. */
export const detailsOf = (record: IContact) => ({
  tckn: record.tckn,
  externalContactNumber: record.externalContactNumber,
  name: record.name,
  lastName: record.lastName,
  dateOfBirth: record.dateOfBirth,
  cityOfBirth: record.cityOfBirth,
  registeredCountry: record.registeredCountry,
  gender: record.gender,
  vlmProfession: record.vlmProfession,
  email: record.email,
  emailList: record.emailList,
  phoneNumber: record.phoneNumber,
  addresses: record.addresses,
  affinities: record.affinities,
  contactBankAccountList: record.contactBankAccountList,
  showLoginPrompt: record.showLoginPrompt,
  isOutdated: false as const,
});

/**
 * The customer who has signed in. His TCKN is known from his token, the rest once his record has come: see
 * `knownCustomer`. Who buys something may be somebody else: see `useBuyer`.
 */
export const useContact = createStore(
  { name: 'useContact', belongsTo: 'customer' },
  (): Contact => ({
    ...nobody(),
    isMissing: false,
    profilePhoto: '',
    kormoBranchInfo: { branchCode: '', branchName: '' },
  }),
  ({ set }) => ({
    /** Takes over who the customer is. Vouchers, photo and branch stay as they were. */
    setContactDetails: (record: IContact) => set({ ...detailsOf(record), isMissing: false }),
    setOnlyTckn: (tckn: string) => set({ tckn }),
    setKormoBranch: (kormoBranchInfo: IKormoBranch) => set({ kormoBranchInfo }),
  }),
);
