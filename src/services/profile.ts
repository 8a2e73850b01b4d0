import { capitalizeFirstLetters } from '../GlobalFunctions';
import type {
  IContact,
  IContactAddress,
  IContactAffinity,
  IContactBankAccount,
  IContactEmail,
  IContactPhone,
  IDataApproval,
  IGiftCodeCampaign,
} from '../stores';
import {
  detailsOf,
  keepDetails,
  useAuth,
  useContact,
  useDataApproval,
  useInsurance,
} from '../stores';
import type { Area } from '../stores/areas';
import {
  branchCode,
  getHeadersForAgencyAndSalesChannel,
  KORMO_BRANCH_SALES_CHANNEL,
} from './agencyAndChannel';
import { del, get, path, post, put, uploadSignedIn } from './client';
import { refusal } from './client/backend.types';
import { sameSession } from './client/lateAnswers';
import {
  anything,
  choices,
  day,
  flag,
  key,
  list,
  maybe,
  member,
  namedRef,
  partOfExtCodeRef,
  record,
  text,
} from './client/schemas';
import { OneSignalInit } from './pushRegistration';

const email = record<IContactEmail>({
  email: text,
  emailType: maybe(text, ''),
  updateDate: maybe(text, ''),
  verified: maybe(flag, false),
});

const contact = record<IContact>({
  tckn: text,
  externalContactNumber: text,
  name: maybe(text, ''),
  lastName: maybe(text, ''),
  dateOfBirth: maybe(day),
  cityOfBirth: maybe(text),
  registeredCountry: maybe(text),
  gender: maybe(partOfExtCodeRef),
  vlmProfession: maybe(partOfExtCodeRef),
  email: maybe(email),
  emailList: maybe(list(email), []),
  phoneNumber: maybe(
    record<IContactPhone>({
      phoneNumber: text,
      type: maybe(text, ''),
      updateDate: maybe(text, ''),
      verified: maybe(flag, false),
    }),
  ),
  addresses: maybe(
    list(
      record<IContactAddress>({
        type: maybe(partOfExtCodeRef),
        city: maybe(partOfExtCodeRef),
        county: maybe(partOfExtCodeRef),
        freeFormatAddress: text,
        uavtCode: maybe(text),
      }),
    ),
    [],
  ),
  affinities: maybe(list(record<IContactAffinity>({ affinity: partOfExtCodeRef })), []),
  contactBankAccountList: maybe(
    list(
      record<IContactBankAccount>({
        bankAccountId: key,
        cardToken: key,
        cardType: maybe(text, ''),
        bankName: maybe(text, ''),
        creditCardHolderName: maybe(text, ''),
        cardNumber: text,
      }),
    ),
    [],
  ),
  campaignList: maybe(
    list(
      record<IGiftCodeCampaign>({
        campaignType: maybe(text, ''),
        campaignCode: text,
        startDate: maybe(day, null),
        endDate: maybe(day, null),
      }),
    ),
    [],
  ),
  showLoginPrompt: maybe(flag, false),
});

export interface IContactRequest {
  tckn: string;
  /** Only what the customer has with these agencies. */
  agencyCodeList?: string[];
}

export const getContactByIdentifier = (
  customer: IContactRequest,
  agencyCode?: string,
  salesChannel?: string,
) => lookUpContact(customer, getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel));

/** Looks the customer up without a message when that fails: the caller says what it means to him. */
export const getContactQuietly = (customer: IContactRequest) =>
  lookUpContact(customer, { ...getHeadersForAgencyAndSalesChannel(), isQuiet: true });

async function lookUpContact(customer: IContactRequest, options: object): Promise<IContact> {
  const found = await post(path`/profile/getContactByTckn`, customer, contact, options);
  OneSignalInit();
  return found;
}

/**
 * Shows the customer's record as it has become at the insurer. What he has changed there stands, whether
 * or not it can be read right after it.
 */
export async function reloadContact(tckn: string, agencyCodeList?: string[]) {
  const isSameSession = sameSession();
  const record = await getContactQuietly({ tckn, agencyCodeList }).catch(() => undefined);
  if (isSameSession()) keepDetails(tckn, record ? detailsOf(record) : { isOutdated: true });
}

/** Reads what could not be read after the last change. */
export async function reloadOutdatedContact() {
  const { isOutdated, tckn } = useContact.getState();
  if (isOutdated) await reloadContact(tckn);
}

/** Whether the look-up has failed because there is no customer with the identity number. */
export const isUnknownToInsurer = (failure: unknown) =>
  refusal(failure).exceptionCode === 'GD2000633';

/** Whether the insurer knows a person with this identity number. */
export async function isContactExistsAtVsos(person: { tckn: string }): Promise<boolean> {
  const isKnown = await post(path`/profile/isContactExistsAtVsos`, person, flag);
  OneSignalInit();
  return isKnown;
}

export const getContactDataApprovalStatus = (externalContactNumber: string) =>
  get(
    path`/profile/getContactDataApprovalStatus/${externalContactNumber}`,
    // One that the customer was never asked for is null.
    record<Omit<IDataApproval, 'externalContactNumber'>>({
      campaignApproval: maybe(flag, false),
      personalApproval: maybe(flag, false),
    }),
    { isQuiet: true },
  );

/** Keeps what the customer has consented to. A visitor leaves nothing behind for the next one. */
export async function loadApprovals(externalContactNumber: string): Promise<IDataApproval> {
  const isSameSession = sameSession();
  const given = await getContactDataApprovalStatus(externalContactNumber);
  const approvals = { externalContactNumber, ...given };
  if (isSameSession() && useAuth.getState().isUserLoggedIn) {
    useDataApproval.getState().setApprovals(approvals);
  }
  return approvals;
}

export interface ICampaignConsent {
  externalContactNumber: string;
  /** 1 gives the consent to campaign messages, 2 withdraws it. */
  campaignFlag: 1 | 2;
}

export async function updateContactCampaignStatus(
  area: Area,
  consent: ICampaignConsent,
): Promise<unknown> {
  const answer = await put(path`/profile/updateContactCampaignStatus`, consent, anything);
  logContactApproval({
    externalContactNumber: consent.externalContactNumber,
    channelName: branchCode() ? KORMO_BRANCH_SALES_CHANNEL : 'POLIKSA',
    flow: currentFlow(area),
    permission: consent.campaignFlag === 1,
  }).catch(() => undefined);
  return answer;
}

/** Where in the app the customer gave or withdrew a consent, such as "Kasko Sigortası". */
function currentFlow(area: Area): string {
  const product = useInsurance.in(area).product.name.toLocaleLowerCase('tr');
  if (!product) return 'Profil';
  const name = capitalizeFirstLetters(product);
  return product.includes('sigortası') ? name : `${name} Sigortası`;
}

export interface IConsentLog {
  externalContactNumber: string;
  channelName: string;
  flow: string;
  permission: boolean;
}

export const logContactApproval = (consent: IConsentLog) =>
  post(path`/profile/logContactApproval`, consent, anything, { isQuiet: true });

export interface IPersonalDataConsent {
  externalContactNumber: string;
  approvedStatus: '1';
  expConsentFormCorrect: '1';
  expConsentFormExist: '0';
}

/** Gives the consent to the processing of health data. It is taken back elsewhere. */
export function updateContactPersonalDataApprovalStatus(externalContactNumber: string) {
  const consent: IPersonalDataConsent = {
    externalContactNumber,
    approvedStatus: '1',
    expConsentFormCorrect: '1',
    expConsentFormExist: '0',
  };
  return put(
    path`/profile/updateContactPersonalDataApproval`,
    consent,
    anything,
    getHeadersForAgencyAndSalesChannel(),
  );
}

export interface IKvkkApproval {
  fullName: string;
  tckn: string;
  /** As the link carries it, URL-encoded. */
  token: string;
}

export const getApproveKvkk = (approval: IKvkkApproval) =>
  post(path`/profile/approveKvkk`, approval, anything, getHeadersForAgencyAndSalesChannel());

/** First asks whom the link in an e-mail is for, then confirms or deletes his address. */
type ICommunicationRequest =
  | { processType: 1; token: string }
  | { processType: 2; token: string; email: string; deleteMail: boolean };

export interface ICommunicationAnswer {
  email: string;
  firstName: string;
  lastName: string;
  tckn: string;
}

export const noReceiver: ICommunicationAnswer = {
  email: '',
  firstName: '',
  lastName: '',
  tckn: '',
};

export const getVerifyCommunication = (request: ICommunicationRequest) =>
  post(
    path`/profile/verifyCommunication`,
    request,
    // The step that confirms or deletes the address is answered by nothing.
    maybe(
      record<ICommunicationAnswer>({
        email: maybe(text, ''),
        firstName: maybe(text, ''),
        lastName: maybe(text, ''),
        tckn: maybe(text, ''),
      }),
      noReceiver,
    ),
    getHeadersForAgencyAndSalesChannel(),
  );

export interface IContactChannel {
  channel: 'POLIKSA';
  emailOrPhone: string;
  tckn: string;
}

export const saveContactEmail = (email: IContactChannel) =>
  post(path`/profile/saveContactEmail`, email, anything);

export const verifyContactEmail = (email: IContactChannel) =>
  post(path`/profile/verifyContactEmail`, email, anything);

export const deleteContactEmail = (email: IContactChannel) =>
  post(path`/profile/deleteContactEmail`, email, anything);

export const saveContactPhoneNumber = (phone: IContactChannel) =>
  post(path`/profile/saveContactPhoneNumber`, phone, anything);

export interface IContactInfo {
  email: string;
  phoneNumber: string;
  tckn: string;
}

export const updateContactInfo = (info: IContactInfo) =>
  put(path`/profile/updateContactInfo`, info, anything);

export const getProfessionGroups = () => get(path`/profile/getProfessionGroups`, choices(namedRef));

export const getProfessionsByGroup = (groupExtCode: string) =>
  get(path`/profile/getProfessionsByGroup/${groupExtCode}`, choices(namedRef));

export interface IProfessionChoice {
  tckn: string;
  /** Left out for a profession that is not on the list. */
  extCode?: string;
  /** The group and the profession, joined by " - ". */
  value: string;
}

export const saveContactProfession = (profession: IProfessionChoice) =>
  post(path`/profile/saveContactProfession`, profession, anything);

export const getMembershipList = () =>
  get(path`/profile/getMembershipList/`, anything, { isQuiet: true });

/** The groups whose members get a discount, as the casco purchase compares them with his own. */
export const getAffinities = () =>
  get(
    path`/profile/getAllAffinityList`,
    member('affinityDtoList', list(member('affinityId', text))),
  );

export interface IMembership {
  extCode: string;
  value: string;
  tckn: string;
}

export const addAffinityToContact = (membership: IMembership) =>
  post(path`/profile/addAffinityToContact`, membership, anything);

export const deleteAffinityFromContact = (membership: IMembership) =>
  del(path`/profile/deleteAffinityFromContact`, membership, anything);

export interface IRelationAffinity {
  affinity: string;
  tckn: string;
  relatedPersonsTckn: string;
}

export const saveContactRelationAffinity = (relation: IRelationAffinity) =>
  post(path`/profile/saveContactRelationAffinity`, relation, anything);

export const getProfilePhotoUrl = (customer: { tckn: string }) =>
  post(
    path`/profile/getProfilePhotoUrlByTckn`,
    customer,
    // Who has none gets an empty answer.
    maybe(text, ''),
    getHeadersForAgencyAndSalesChannel(),
  );

export interface IPhoto {
  fileName: string;
  base64: string;
}

export async function saveProfilePhotoUrl(photo: IPhoto, tckn: string): Promise<string> {
  const answer = await uploadSignedIn(
    path`/profile/saveProfilePhotoUrlWithTckn`,
    [
      { name: 'file', ...photo },
      { name: 'payload', json: { tckn } },
    ],
    useAuth.getState().authToken,
  );
  return answer.text;
}

export interface ILinkVisit {
  externalContactNumber: string;
  productName: string;
}

/** Tells the insurer that a link led the customer to a product. */
export const savePolicyLogFromLink = (
  visit: ILinkVisit,
  agencyCode?: string,
  salesChannel?: string,
) =>
  post(path`/policyOperations/savePolicyLogFromLink`, visit, anything, {
    ...getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
    isQuiet: true,
  });
