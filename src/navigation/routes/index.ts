import type { NavigatorScreenParams } from '@react-navigation/native';
import type { HomeRoutes } from './home';
import type { BuyInsuranceRoutes, InsuranceDetailsRoutes } from './purchases';
import type { SignInRoutes } from './signIn';

export type { HomeRoutes } from './home';
export type { BuyInsuranceRoutes, InsuranceDetailsRoutes } from './purchases';

export type RootRoutes = {
  AppStart: undefined;
  SideMenu: NavigatorScreenParams<SideMenuRoutes> | undefined;
  AuthFlow: NavigatorScreenParams<SignInRoutes> | undefined;
};

export type StartRoutes = {
  Splash: undefined;
  Onboarding: undefined;
};

/** The home area lies on a card. Behind it is the menu. */
type SideMenuRoutes = {
  HomeNav: NavigatorScreenParams<HomeRoutes> | undefined;
};

/** What every screen can open: the nearest navigator that holds the route answers. */
export interface Routes
  extends RootRoutes,
    StartRoutes,
    HomeRoutes,
    BuyInsuranceRoutes,
    InsuranceDetailsRoutes {}

/** What a route is opened with. It can be left out where the route needs nothing. */
export type ParamsOf<Table, Name extends keyof Table> = undefined extends Table[Name]
  ? [params?: Table[Name]]
  : [params: Table[Name]];

/** A route of the table, with what it is opened with. */
export type PageOf<Table> = {
  [Name in keyof Table]: undefined extends Table[Name]
    ? { screen: Name; params?: Table[Name] }
    : { screen: Name; params: Table[Name] };
}[keyof Table];

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
