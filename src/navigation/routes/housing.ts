import type { IAgentRules } from '../../services/policy';
import type { IHousingQuote } from '../../stores';
import type { IPaymentRouteParams } from './payment';
import type { IRenewalParams } from './renewal';

/** The way to a housing policy, and to the earthquake insurance that the home may need first. */
export type HousingRoutes = {
  GeneralInformation: IRenewalParams | undefined;
  PacketService: undefined;
  SelectAdressType: undefined;
  BuildingInfo: undefined;
  HousingDetails: undefined;
  CalculateBonus: undefined;
  Guarantees: undefined;
  HousingAdditionalGuarentees: undefined;
  AdressUAVT: undefined;
  AddressInfo: undefined;
  PolicyInfo: undefined;
  Brut: undefined;
  DASK: { item: { offerNo: string }; payment: IPaymentRouteParams };
  BankOrFinance: undefined;
  ProcessChannel: undefined;
  ProcessChannelNew: { agentRules: IAgentRules };
  RenewalPolicyInfo: undefined;
  BuildingShortInfo: IHomeWithoutDask;
  /** Pays the earthquake insurance. The payment of the housing policy follows it. */
  PaymentDask: IPaymentRouteParams;
  Payment: IPaymentRouteParams;
};

/** A home that needs an earthquake insurance before its own can be paid. */
export interface IHomeWithoutDask {
  home: Pick<
    IHousingQuote,
    | 'uavtCode'
    | 'storeyArea'
    | 'agencyCode'
    | 'bankInfo'
    | 'bankBranchInfo'
    | 'financeInfo'
    | 'daskRenewalInfo'
  >;
  /** The payment of the insurance of the home itself. */
  payment: IPaymentRouteParams;
}
