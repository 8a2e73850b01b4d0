import type { NavigatorScreenParams } from '@react-navigation/native';
import type { IPolicy } from '../../stores';
import type { ClaimFileRoutes } from './claimFile';
import type { ClaimPagesRoutes } from './claimPages';
import type { DamageReportRoutes } from './damageReport';
import type { PhoneDamageRoutes } from './phoneDamage';

/** The damage centre: where customers follow their claims, report a damage and ask for a service. */
export type DamageOperationsRoutes = {
  DamageOperationsPage: IDamageOperationsParams;
  DamageCardInfo: undefined;
  VehicleDamageStack: NavigatorScreenParams<DamageReportRoutes> | undefined;
  DeliveryAddress: undefined;
  PhoneDamageStack: NavigatorScreenParams<PhoneDamageRoutes> | undefined;
  RegisteredDamageRecords: { color: string };
  TodoList: undefined;
  MapAddress: undefined;
  SuccessOrFail: undefined;
  DamageFiles: IClaimsOfCustomer | IClaimsOfPolicy;
  ClaimFileStack: NavigatorScreenParams<ClaimFileRoutes>;
  DetailedDamageFile: ClaimPagesRoutes['DetailedDamageFile'];
  DetailedDamageMissingFile: ClaimPagesRoutes['DetailedDamageMissingFile'];
  AddMissingFile: ClaimPagesRoutes['AddMissingFile'];
  MessageSuccessOrFail: ClaimPagesRoutes['MessageSuccessOrFail'];
  TrackFileSituation: undefined;
};

/** A service that the owner of a policy can ask for. */
export interface IDemandType {
  /** The category of the request at the insurer. Several services share one. */
  readonly key: number;
  readonly title: string;
  readonly text: string;
}

/** What the customer chooses a policy for. */
export type IDamageOperationsParams = IServiceDemand | IDamageNotice;

/** A service that the policy includes. */
interface IServiceDemand {
  fromSpecial: true;
  demand: IDemandType;
  policies: IPolicy[];
  /** The policy that the service was offered for. The customer may choose another. */
  policyNo?: string;
  fromDamageCard?: false;
}

/** A damage. */
interface IDamageNotice {
  fromSpecial?: false;
  demand?: undefined;
  policies?: IPolicy[];
  /** Offers all his active car, house and phone policies in place of `policies`. */
  fromDamageCard?: boolean;
}

/** All claims of a customer. */
interface IClaimsOfCustomer {
  tckn: string;
  policyNo?: undefined;
}

/** The claims on one policy. */
interface IClaimsOfPolicy {
  tckn?: undefined;
  policyNo: string;
  /** The colour of the policy's group. */
  color?: string;
}
