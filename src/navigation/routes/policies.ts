import type { NavigatorScreenParams } from '@react-navigation/native';
import type { IPolicy, PolicyGroup } from '../../stores';
import type { ISampleRequest } from '../../stores/placeholders/useUser';
import type { DamageOperationsRoutes } from './damageOperations';
import type { DamageReportRoutes } from './damageReport';
import type { IPaymentRouteParams } from './payment';
import type { KmNotificationRoutes } from './tarvoCasco';

/** Where customers look after the insurances that they have. */
export type PoliciesRoutes = {
  InsurancePoliciesMainPage: undefined;
  InsurancePoliciesDetailsStack: NavigatorScreenParams<PolicyGroupRoutes>;
  ServiceRequests: IServiceRequestListParams;
  DamageOperations: NavigatorScreenParams<DamageOperationsRoutes>;
  VehicleDamageStack: NavigatorScreenParams<DamageReportRoutes> | undefined;
  PaymentInformations: PaymentInformationsParams;
  PolicyOperations: { policy: IPolicy };
  MipAddressFormPage: { mipRequestToCreate: ISampleRequest };
  MipAddressMapPage: { mipRequestToCreate: ISampleRequest };
  Payment: IPaymentRouteParams;
};

/** The policies of one group, and what a customer can do with each. */
export type PolicyGroupRoutes = {
  InsurancePolicyViewPage: IPolicyGroupInfo;
  PolicyOperations: {
    policy: IPolicy;
    /** What the header says: the title of the group, if the customer came by its list. */
    title?: string;
  };
  TrafficCancel: { policy: IPolicy };
  SoldCarInfo: { policy: IPolicy };
  InsurancePolicyDetailsPage: IPolicyDetailsParams;
  ServiceRequests: IServiceRequestListParams;
  VehicleDamageStack: NavigatorScreenParams<DamageReportRoutes> | undefined;
  DamageOperations: NavigatorScreenParams<DamageOperationsRoutes>;
  KmNotifications: NavigatorScreenParams<KmNotificationRoutes> | undefined;
};

/** How the policies of a group are headed and coloured. */
export interface IPolicyGroupInfo {
  title: string;
  category: PolicyGroup;
  color: string;
}

/** What the pages of a policy need to draw its head at once. */
export interface IPolicyDetailsParams {
  /** The customer came from his list of policies. */
  sharedElementTranstion: boolean;
  policyNo: string;
  /** Of the policy's group. */
  color: string;
  /** Day of the month on which it ends or, before its term, begins. */
  policyDate?: number;
  circleMonth: string;
  timeLeft: string;
  /** How much of its term has passed. */
  circlePercentage: number;
}

/** How the head of the instalments is drawn. The policy is that of `useSelectedPolicy`. */
export type PaymentInformationsParams = Pick<
  IPolicyDetailsParams,
  'color' | 'timeLeft' | 'circleMonth' | 'circlePercentage'
>;

interface IServiceRequestListParams {
  categoryName: PolicyGroup;
  color?: string;
}
