import type { IFromPage, LoginCredentials } from '../../stores';
import type { PdfPageParams } from './pdfPage';

/** Where a customer signs in, or becomes one. */
export type SignInRoutes = {
  LogIn: ILoginRouteParams | undefined;
  Registration: ILoginRouteParams | undefined;
  PdfPage: PdfPageParams;
  OTP: IOtpRouteParams;
  SecurityLevel: LoginCredentials;
  RequestCreated: IRequestCreatedParams;
};

export interface ILoginRouteParams {
  /** The customer was on his way to another page, `fromPage`, and gets there after the code. */
  isFromAnotherPage?: boolean;
  fromPage?: IFromPage;
  /** Fills the registration with what he has typed already. */
  user?: LoginCredentials;
}

interface IOtpRouteParams {
  flow: 'login' | 'register';
  rememberMe: boolean;
  isFromAnotherPage?: boolean;
  user: LoginCredentials & {
    /** "DD-MM-YYYYT00:00:00", from the registration. */
    birthDate?: string;
    externalContactNumber: string;
    isVerified: boolean;
  };
}

interface IRequestCreatedParams {
  mipResponse: { issueID?: string | number };
  /** Empty where the insurer has none on record. */
  email: string;
}
