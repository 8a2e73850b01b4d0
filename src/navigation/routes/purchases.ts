/*
 * Types the parameters of two nested navigators: the pages around what is sold and, one level
 * further in, a stack for each product. The compiler checks a page named deep inside a product's
 * stack against the route list imported for that product. These are types alone, so nothing of
 * them remains at run time.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { OtherInsuranceRoutes } from './accident';
import type { CascoRoutes } from './casco';
import type { DaskRoutes } from './dask';
import type { GreenCardRoutes } from './greenCard';
import type { HealthRoutes } from './health';
import type { HousingRoutes } from './housing';
import type { PetRoutes } from './pet';
import type { PhoneRoutes } from './phone';
import type { TarvoCascoRoutes } from './tarvoCasco';
import type { TrafficRoutes } from './traffic';
import type { TravelRoutes } from './travel';

/** Where customers look through what the insurer sells. */
export type BuyInsuranceRoutes = {
  Categories: undefined;
  /**
   * `undefined` lets a caller open the navigator without naming a page. To go further, screens are
   * nested: `{ screen: 'PetInsuranceNavigator', params: { screen: 'PetDetails' } }` leads through
   * both levels.
   */
  CategoriesInsuranceNavigator: NavigatorScreenParams<InsuranceDetailsRoutes> | undefined;
};

/** The products of a category, and the purchase of each. */
export type InsuranceDetailsRoutes = {
  Offer: undefined;
  PhoneInsuranceStack: NavigatorScreenParams<PhoneRoutes> | undefined;
  CascoInsuranceStack: NavigatorScreenParams<CascoRoutes> | undefined;
  TarvoCascoInsuranceStack: NavigatorScreenParams<TarvoCascoRoutes> | undefined;
  HousingNavigator: NavigatorScreenParams<HousingRoutes> | undefined;
  DaskNavigator: NavigatorScreenParams<DaskRoutes> | undefined;
  TravelStack: NavigatorScreenParams<TravelRoutes> | undefined;
  HealthStackNavigator: NavigatorScreenParams<HealthRoutes> | undefined;
  OtherInsuranceStack: NavigatorScreenParams<OtherInsuranceRoutes> | undefined;
  TrafficInsuranceStack: NavigatorScreenParams<TrafficRoutes> | undefined;
  GreenCardStack: NavigatorScreenParams<GreenCardRoutes> | undefined;
  PetInsuranceNavigator: NavigatorScreenParams<PetRoutes> | undefined;
};
