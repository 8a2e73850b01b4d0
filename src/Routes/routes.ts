import type { PdfPageParams } from '../Pages/PdfPage';

/** The inner route of an area to open, with its parameters. Without one its first screen opens. */
type InnerRoute = { screen: string; params?: object } | undefined;

export type RootRoutes = {
  AppStart: undefined;
  SideMenu: InnerRoute;
  AuthFlow: InnerRoute;
};

export type StartRoutes = {
  Splash: undefined;
  Onboarding: undefined;
};

/** The screens and areas over the home screen. */
export type HomeRoutes = {
  RedirectScreen: undefined;
  CampaignStories: undefined;
  Home: undefined;
  Story: object;
  ListAllCampaigns: undefined;
  GetCampaignCode: object;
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
  HomePayment: object;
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
  AddCreditCard: object;
  PdfPage: PdfPageParams;
  ContactCampaignsStack: { pageType: 'sideMenu' | 'profile' };
  TarvoCascoInsuranceStack: InnerRoute;
  EPostaTeyitlemeStack: InnerRoute;
  SmsKvkkTeyitStack: InnerRoute;
  mainPermissionsPage: undefined;
};

declare global {
  namespace ReactNavigation {
    /** What every screen can open: the nearest navigator that holds the route answers. */
    interface RootParamList extends RootRoutes, StartRoutes, HomeRoutes {}
  }
}
