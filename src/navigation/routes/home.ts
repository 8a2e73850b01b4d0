/*
 * Maps each route of the home area to the params it is opened with. Most areas take
 * `NavigatorScreenParams`, so one call can name the area, a screen inside it and that screen's
 * params. `openRoad` accepts the names in this table and pushes the chosen route over what lies
 * open. Where `undefined` is allowed, `ParamsOf` and `PageOf` let callers leave the params out.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ICampaign, IGiftCodeCampaign } from '../../stores';
import type { ClaimPagesRoutes } from './claimPages';
import type { IEPostaTeyitlemeStackParams, ISmsKvkkTeyitStackParams } from './consentLinks';
import type { ContactCampaignsParams } from './contactCampaigns';
import type { DamageOperationsRoutes } from './damageOperations';
import type { NearestRoutes } from './nearest';
import type { OffersRoutes } from './offers';
import type { IPaymentRouteParams } from './payment';
import type { PdfPageParams } from './pdfPage';
import type { PetRoutes } from './pet';
import type { PaymentInformationsParams, PoliciesRoutes } from './policies';
import type { ProfileRoutes } from './profile';
import type { BuyInsuranceRoutes, InsuranceDetailsRoutes } from './purchases';
import type { ReachUsRoutes } from './reachUs';
import type { TarvoCascoRoutes } from './tarvoCasco';

/** The screens and areas over the home screen. */
export type HomeRoutes = ClaimPagesRoutes & {
  RedirectScreen: undefined;
  CampaignStories: undefined;
  /**
   * `openPage` does not push this one as a new road but hands it to `open`.
   */
  Home: undefined;
  Story: { campaign: ICampaign; backgroundColor: string };
  ListAllCampaigns: undefined;
  GetCampaignCode: { campaign: IGiftCodeCampaign };
  CampaignCodeCards: undefined;
  HomeInsuranceDetailsNavigator: NavigatorScreenParams<InsuranceDetailsRoutes> | undefined;
  HomeToUserOffers: NavigatorScreenParams<OffersRoutes> | undefined;
  HomeInsurancePoliciesNavigator: NavigatorScreenParams<PoliciesRoutes> | undefined;
  HomeBuyInsuranceNavigator: NavigatorScreenParams<BuyInsuranceRoutes> | undefined;
  Notifications: undefined;
  PaymentInformations: PaymentInformationsParams;
  ProfileNavigator: NavigatorScreenParams<ProfileRoutes> | undefined;
  PetInsurance: NavigatorScreenParams<PetRoutes> | undefined;
  CarouselExample: undefined;
  /**
   * Unlike most areas it cannot be opened without params, so the caller has to say what to show
   * inside.
   */
  DamageOperationsStack: NavigatorScreenParams<DamageOperationsRoutes>;
  HomePayment: IPaymentRouteParams;
  ReachUs: NavigatorScreenParams<ReachUsRoutes> | undefined;
  TheNearest: NavigatorScreenParams<NearestRoutes> | undefined;
  SpecialForMePage: undefined;
  SerdoAfterBuyTravel: undefined;
  FrequentlyAskedQuestions: undefined;
  DeveloperMenu: undefined;
  AddCreditCard: IAddCreditCardParams;
  PdfPage: PdfPageParams;
  /**
   * Takes the page type itself, not a nested screen with params.
   */
  ContactCampaignsStack: ContactCampaignsParams | undefined;
  TarvoCascoInsuranceStack: NavigatorScreenParams<TarvoCascoRoutes> | undefined;
  /**
   * The token lies beside `screen`, not in nested `params`, and may be null or missing.
   */
  EPostaTeyitlemeStack: IEPostaTeyitlemeStackParams;
  SmsKvkkTeyitStack: ISmsKvkkTeyitStackParams;
  mainPermissionsPage: undefined;
};

interface IAddCreditCardParams {
  /** The agency that the card is stored under, if not the app's own. */
  agencyCode?: string;
  /** The product that the customer wants it for. */
  policyTypeExtCode: string;
}
