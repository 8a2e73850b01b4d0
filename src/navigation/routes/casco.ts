import type { IAgentRules } from '../../services/policy';
import type {
  IAgency,
  ICascoProposal,
  InsurerKey,
  IPolicy,
  IPolicyAssetDetails,
} from '../../stores';
import type { IPaymentRouteParams } from './payment';

/** The way to a casco policy. */
export type CascoRoutes = {
  CascoInsurance:
    | {
        /** The policy to renew, and that it is to be renewed. */
        policy?: IPolicy;
        renewal?: boolean;
        /** The customer has been asked already whether he wants to look at an open proposal. */
        isChecked?: boolean;
        /** The car that a link names. The form asks for it all the same. */
        cityCode?: string;
        plate?: string;
      }
    | undefined;
  RenewPolicy: undefined;
  ActiveCascoPolicy: { isChecked?: boolean; insuranceType?: 'TarvoCasco' } | undefined;
  CarInfo: { renewal?: boolean } | undefined;
  ProcessChannelSelection: { policyDetail: [IPolicyAssetDetails]; hasUserAgencies?: boolean };
  ProcessChannelSelectionNew: {
    policyDetail: [IPolicyAssetDetails];
    agentRules: IAgentRules;
    renewal?: boolean;
  };
  KKBScorePage: IScoredPurchase;
  KKBScoreInfoPage: undefined;
  KKBScoreOtp: IScoredPurchase & { requestId: InsurerKey };
  /** The renewal of a usage-based casco brings the proposal itself in place of the vehicle. */
  ChoosePolicy: { policyDetail: [IPolicyAssetDetails | ICascoProposal] };
  CollateralUpdate: { policyDetail: [IPolicyAssetDetails] };
  Payment: IPaymentRouteParams;
};

/** A vehicle whose price depends on the customer's credit score. */
interface IScoredPurchase {
  policyDetail: IPolicyAssetDetails;
  selectedAgency: IAgency;
}
