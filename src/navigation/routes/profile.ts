import type { NavigatorScreenParams } from '@react-navigation/native';
import type { IContactGift } from '../../services/userpoint';
import type { PdfPageParams } from './pdfPage';

/** Where a signed-in customer looks after his own data, his permissions and his points. */
export type ProfileRoutes = {
  MainProfile: undefined;
  LoyaltyTracker: IWalletParams | undefined;
  TakePhoto: undefined;
  ContactInfo: NavigatorScreenParams<ContactInfoRoutes> | undefined;
  PersonalInfo: NavigatorScreenParams<PersonalInfoRoutes> | undefined;
  FinancalInformations: NavigatorScreenParams<FinancalInformationsRoutes> | undefined;
  MembershipInfo: NavigatorScreenParams<MembershipInfoRoutes> | undefined;
  PermissionsInfo: NavigatorScreenParams<PermissionsRoutes> | undefined;
  SavedCreditCardInfoPage: NavigatorScreenParams<SavedCreditCardsInfoRoutes> | undefined;
  ConvertPoints: IConvertPointsParams;
  ConvertedCodes: { giftList: IContactGift[] };
};

interface IWalletParams {
  /** Another moment than before: what the open wallet shows may no longer hold, and is read anew. */
  asOf?: number;
}

interface IConvertPointsParams {
  totalPoints: number;
  /** The insurer's own points. */
  vsPoints: number;
  /** The points from the casco that is paid by use. */
  tarvoCascoLoyaltyPoints: number;
}

/** The customer's e-mail addresses, mobile number and home address. */
export type ContactInfoRoutes = {
  ContactInformation: undefined;
  AddressSelection: undefined;
};

/** The customer's birth date, birth place and profession. */
export type PersonalInfoRoutes = {
  PersonalInfoDetail: undefined;
};

/** The customer's bank accounts and cards. */
export type FinancalInformationsRoutes = {
  FinancalInformationsMainPage: undefined;
  AddNewFinancalOption: IFinancalOption;
  ListFinancalOption: IFinancalOption;
};

export interface IFinancalOption {
  type: 'Iban' | 'Credit' | 'Debit';
  /** The type in the customer's words, such as "Kredi Kartı". */
  description: string;
}

/** The customer's memberships, and his relatives at the partner bank. */
export type MembershipInfoRoutes = {
  MembershipInfo: undefined;
  TulvarBankMembership: undefined;
};

/** What the customer allows the insurer to do with his data. */
export type PermissionsRoutes = {
  mainPermissionsPage: undefined;
  permissionsInfoPage: { title: 'Aydınlatma Metni' | 'Neden İzin İstiyoruz?' };
  PdfPage: PdfPageParams;
};

/** The cards that the customer pays with. */
export type SavedCreditCardsInfoRoutes = {
  SavedCreditCardsInfo: undefined;
};
