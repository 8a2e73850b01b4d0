import type { IPaymentRouteParams } from '../../Pages/Payment/routes';
import type { PdfPageParams } from '../../Pages/PdfPage';
import type { IAgentRules } from '../../services/policy';

/** The way to a complementary health insurance. */
export type HealthRoutes = {
  HealthOwnerDetails: undefined;
  ContractedInstitutions: undefined;
  ChooseHealthAgency: undefined;
  ChooseHealthAgencyNew: { agentRules: IAgentRules };
  HealthPacketOffers: undefined;
  HealthAdditionalGuarentees: undefined;
  HealthInsurancePayment: IPaymentRouteParams;
  PdfPage: PdfPageParams;
};
