import { deviceId } from '../platform/device';
import { type LoginCredentials, useAuth } from '../stores';
import {
  getHeadersForAgencyAndSalesChannel,
  KORMO_SALES_CHANNEL,
  type Seller,
} from './agencyAndChannel';
import { fileParts, get, type IUploadFile, type Path, path, post, upload } from './client';
import {
  anything,
  blankOr,
  contentOf,
  flag,
  into,
  maybe,
  record,
  text,
  where,
} from './client/schemas';

export interface ISignInAnswer {
  /** Empty where the insurer has only registered him, or does not let him in. */
  externalContactNumber: string;
  /** The customer's identity has been verified. */
  verified: boolean;
}

export interface ITokenAnswer {
  wrongVerificationCode: boolean;
  token: string;
  refreshToken: string;
}

export interface IRegistration extends LoginCredentials {
  /** "DD-MM-YYYYT00:00:00" */
  birthDate: string;
  email?: string;
}

/** The customer is not signed in yet: a refusal says nothing about a token. */
const signIn = { skipAuthRefresh: true, isAnonymous: true };

const signInAnswer = into(
  blankOr(
    record<ISignInAnswer>({
      externalContactNumber: maybe(text, ''),
      verified: maybe(flag, false),
    }),
    { externalContactNumber: '', verified: false },
  ),
  // Without a number there is no code to confirm.
  ({ externalContactNumber, verified }) => ({
    externalContactNumber,
    verified: verified && externalContactNumber !== '',
  }),
);

/** Sends the customer a code by SMS. Whoever is known already may get no number with the answer. */
export const doLogin = (credentials: LoginCredentials) =>
  post(path`/login/doLogin`, credentials, signInAnswer, signIn);

export const verifyLogin = (credentials: LoginCredentials) =>
  post(path`/login/verifyLogin`, credentials, signInAnswer, signIn);

export const completeLogin = (code: { verificationCode: string; externalContactNumber: string }) =>
  post(path`/login/completeLogin`, code, tokensOrRefusal, signIn);

const tokensOrRefusal = where(
  record<ITokenAnswer>({
    wrongVerificationCode: maybe(flag, false),
    token: maybe(text, ''),
    refreshToken: maybe(text, ''),
  }),
  ({ wrongVerificationCode, token }) => wrongVerificationCode || token !== '',
);

interface IRegisterRequest extends Seller {
  registerUserRequest: IRegistration;
}

const register =
  (endpoint: Path, isAnonymous: boolean) =>
  ({ registerUserRequest, agencyCode }: IRegisterRequest) =>
    post(endpoint, registerUserRequest, signInAnswer, {
      ...getHeadersForAgencyAndSalesChannel(agencyCode),
      isAnonymous,
    });

export const registerUser = register(path`/login/registerUser`, true);
export const registerYdsUser = register(path`/login/registerYdsUser`, false);

export interface IAppToAppAnswer {
  token: string;
  refreshToken: string;
  /** The customer's TCKN. */
  userName: string;
  ownerBranchCode?: string;
  ownerBranchName?: string;
}

/** Signs in the customer whom the partner bank's app sent. */
export const appToAppUserInfo = (state: string, authCode: string) =>
  post(
    path`/app-to-app/user-info/`,
    { state, authCode },
    record<IAppToAppAnswer>({
      token: text,
      refreshToken: maybe(text, ''),
      userName: text,
      ownerBranchCode: maybe(text),
      ownerBranchName: maybe(text),
    }),
    {
      headers: { 'sales-channel': KORMO_SALES_CHANNEL },
      isQuiet: true,
      isAnonymous: true,
    },
  );

export const getUpdateStatus = (version: { currentVersion: string }) =>
  post(path`/login/version`, version, record({ updateRequired: maybe(flag, false) }));

/** Whether payments are under maintenance, and what to tell the customer then. */
export const getPaymentMaintanenceStatus = () =>
  get(path`/maintenance/mode`, record({ mode: maybe(flag, false), message: maybe(text) }));

export interface IDeviceRegistration {
  deviceId: string;
  deviceDetail: string;
  externalContactNumber: string;
  /** The push service's id of this device. */
  oneSignalToken?: string;
  loginStatus: boolean;
}

export const saveDevice = (device: IDeviceRegistration) =>
  post(path`/login/saveDevice`, device, anything);

export const updateDeviceLoginStatus = (loginStatus: boolean) =>
  post(path`/login/updateDeviceLoginStatus`, { deviceId, loginStatus }, anything, {
    isQuiet: true,
  });

/**
 * Carries the tokens of the session as it is now: the caller may end it right after. The customer is
 * signed out then, whatever the answer says.
 */
export function logoutUser() {
  const { authToken, refreshToken } = useAuth.getState();
  return post(path`/login/logout`, { refreshToken, token: authToken }, anything, { isQuiet: true });
}

/** Asks for a new mobile number, with photos that prove who is asking. */
export async function createMipIssue(
  photos: IUploadFile[],
  request: { customerTckn: string; customerPhoneNumber: string },
) {
  const answer = await upload(path`/login/createMipIssue`, [
    ...fileParts('file', photos),
    { name: 'request', json: request },
  ]);
  if (answer.status !== 200) return Promise.reject(answer.json());
  return contentOf(record({ issueID: maybe(text) }), answer.json());
}
