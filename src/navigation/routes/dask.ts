import type { IAgentRules } from '../../services/policy';
import type { IDaskPremiumRequest } from '../../stores';
import type { IPaymentRouteParams } from './payment';
import type { PdfPageParams } from './pdfPage';

/** The way to the earthquake insurance that the law asks of every home. */
export type DaskRoutes = {
  GeneralInformation: undefined;
  SelectAdressType: undefined;
  SelectPolicy: undefined;
  RenewalPolicyInfo: undefined;
  ProcessChannelDaskNew: IDaskAgencyChoiceParams;
  Payment: IPaymentRouteParams;
  PdfPage: PdfPageParams;
  /** A housing policy for the home that has just been insured against earthquakes. */
  OfferAfterPayment: {
    requestData: { information: Pick<IDaskPremiumRequest, 'uavtCode' | 'storeyArea'> };
    grossPremium: number;
  };
  AddressInfo: undefined;
  BuildingInfo: undefined;
  PolicyNumber: undefined;
  BankOrFinance: undefined;
};

interface IDaskAgencyChoiceParams {
  agentRules: IAgentRules;
  propType: 'NEW' | 'RENEWAL';
  /** The policy to renew, if not the selected one. */
  policyNumber?: string;
}
