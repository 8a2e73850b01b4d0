import type { NavigatorScreenParams } from '@react-navigation/native';
import type { PageType as ContactCampaignsPageType } from '../Pages/ContactCampaigns/routes';
import type { IPaymentRouteParams } from '../Pages/Payment/routes';
import type { PdfPageParams } from '../Pages/PdfPage';
import type {
  ChosenProduct,
  ICampaign,
  IFromPage,
  IGiftCodeCampaign,
  LoginCredentials,
} from '../stores';

/** The inner route of an area to open, with its parameters. Without one its first screen opens. */
type InnerRoute = { screen: string; params?: object } | undefined;

export type RootRoutes = {
  AppStart: undefined;
  SideMenu: InnerRoute;
  AuthFlow: NavigatorScreenParams<SignInRoutes> | undefined;
};

export type StartRoutes = {
  Splash: undefined;
  Onboarding: undefined;
};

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

export interface IOtpRouteParams {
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

export interface IRequestCreatedParams {
  mipResponse: { issueID?: string | number };
  /** Empty where the insurer has none on record. */
  email: string;
}

/** The screens and areas over the home screen. */
export type HomeRoutes = {
  RedirectScreen: undefined;
  CampaignStories: undefined;
  Home: undefined;
  Story: { campaign: ICampaign; backgroundColor: string };
  ListAllCampaigns: undefined;
  GetCampaignCode: { campaign: IGiftCodeCampaign };
  CampaignCodeCards: undefined;
  HomeInsuranceDetailsNavigator: InnerRoute;
  HomeToUserOffers: InnerRoute;
  HomeInsurancePoliciesNavigator: InnerRoute;
  HomeBuyInsuranceNavigator: InnerRoute;
  Notifications: undefined;
  PaymentInformations: object | undefined;
  ProfileNavigator: InnerRoute;
  PetInsurance: InnerRoute;
  CarouselExample: undefined;
  DamageOperationsStack: InnerRoute;
  HomePayment: IPaymentRouteParams;
  ReachUs: InnerRoute;
  TheNearest: InnerRoute;
  SpecialForMePage: undefined;
  SerdoAfterBuyTravel: undefined;
  FrequentlyAskedQuestions: undefined;
  DeveloperMenu: undefined;
  DetailedDamageFile: object;
  AutoDamagedFileDetailsMenu: object;
  DamageFileDetails: object;
  ReplacementCarDetails: undefined;
  DetailedDamageMissingFile: object;
  AddMissingFile: object;
  VehicleAssistanceInfo: undefined;
  MessageSuccessOrFail: object;
  AddCreditCard: IAddCreditCardParams;
  PdfPage: PdfPageParams;
  ContactCampaignsStack: { pageType: ContactCampaignsPageType } | undefined;
  TarvoCascoInsuranceStack: InnerRoute | IMileageReportRoute;
  EPostaTeyitlemeStack: { screen: 'EPostaTeyitleme'; token?: string | null };
  SmsKvkkTeyitStack: { token?: string | null };
  mainPermissionsPage: undefined;
};

export interface IAddCreditCardParams {
  /** The agency that the card is stored under, if not the app's own. */
  agencyCode?: string;
  /** The product that the customer wants it for. */
  policyTypeExtCode: string;
}

/** Where customers look through what the insurer sells. */
export type BuyInsuranceRoutes = {
  Categories: undefined;
  CategoriesInsuranceNavigator: InnerRoute;
};

/** The products of a category, and the purchase of each. */
export type InsuranceDetailsRoutes = {
  Offer: undefined;
  PhoneInsuranceStack: InnerRoute;
  CascoInsuranceStack: InnerRoute;
  TarvoCascoInsuranceStack: InnerRoute;
  HousingNavigator: InnerRoute;
  DaskNavigator: InnerRoute;
  TravelStack: InnerRoute;
  HealthStackNavigator: InnerRoute;
  OtherInsuranceStack: InnerRoute;
  InsuranceDetails: { item: ChosenProduct };
  CyberOffer: object;
  InsuranceOffer: object;
  InsurancePayment: InnerRoute;
  TrafficInsuranceStack: InnerRoute;
  GreenCardStack: InnerRoute;
  PetInsuranceNavigator: InnerRoute;
};

/** The area hands what stands beside the screen's name on to the screen. */
export type IMileageReportRoute = {
  screen: 'TarvoCascoMileage';
  policyNumber: string;
  renewalNumber: string;
  licencePlateCityCode?: string;
  licencePlate?: string;
  plate?: string;
};

declare global {
  namespace ReactNavigation {
    /** What every screen can open: the nearest navigator that holds the route answers. */
    interface RootParamList
      extends RootRoutes,
        StartRoutes,
        HomeRoutes,
        BuyInsuranceRoutes,
        InsuranceDetailsRoutes {}
  }
}
