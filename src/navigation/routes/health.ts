/*
 * Types what each step of the purchase is opened with: the choice of an agency by rules, the
 * payment and the PDF page carry params, the others none.
 */
import type { IAgentRules } from '../../services/policy';
import type { IPaymentRouteParams } from './payment';
import type { PdfPageParams } from './pdfPage';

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
