import type { IAgentRules } from '../../services/policy';
import type { IPolicyAssetDetails } from '../../stores';
import type { IPaymentRouteParams } from './payment';
import type { IRenewalParams } from './renewal';

/** The way to a compulsory traffic insurance, renewed or for a car bought second-hand. */
export type TrafficRoutes = {
  TrafficInsurance: IRenewalParams | undefined;
  /** The car is found by the serial of its registration document. */
  ProcessType: undefined;
  CarInfo: { renewal?: boolean } | undefined;
  Summary: { policyDetail: [IPolicyAssetDetails]; renewal?: boolean };
  TransactionChannelSelectionNew: {
    policyDetail: [IPolicyAssetDetails];
    agentRules: IAgentRules;
    renewal?: boolean;
  };
  TransactionChannelSelection: { policyDetail: [IPolicyAssetDetails] };
  ChoosePolicy: undefined;
  Payment: IPaymentRouteParams;
  QRReader: undefined;
};
