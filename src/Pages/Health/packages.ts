import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { handOver } from '../../Purchase/handOver';
import type { ICarouselPackage } from '../../Purchase/ProposalCarousel';
import { products } from '../../products';
import { headersOfChosenAgency } from '../../services/agencyAndChannel';
import { type IHealthProposal, type IPaymentInfo, usePayment } from '../../stores';

export const HEALTH_INSURANCE = 'Tamamlayıcı Sağlık Sigortası';

/** What the insurer calls the package at this place among those that it offers. */
export const packageTypeAt = (position: number) => (position === 0 ? '2000004' : '2000005');

/** "1,234.5" */
const written = (price: number) => price.toLocaleString('en-US');

export const packageCard = ({
  packageName,
  grossPremiumTl,
  covers,
}: IHealthProposal): ICarouselPackage => ({
  title: packageName,
  totalPrice: `${written(grossPremiumTl)} ₺`,
  covers: covers.map(({ value, extCode, mainDescriptionExtCode }) => ({
    label: value,
    value: extCode,
    description: mainDescriptionExtCode ?? undefined,
  })),
  discounts: [],
});

export const summaryOf = (proposal: IHealthProposal): IPaymentInfo => ({
  title: proposal.packageName,
  price: written(proposal.grossPremiumTl),
  number: proposal.proposalNumber,
  type: 'buy',
});

/** What the payment is opened with. It belongs to the agency that the proposal was asked of. */
export function toPayment(proposal: IHealthProposal): IPaymentRouteParams {
  const { requestData, ...params } = handOver(proposal.packageName, proposal);
  usePayment.getState().setPayment(summaryOf(proposal));
  return {
    ...params,
    offerAgencyCode: headersOfChosenAgency().headers['agency-code'],
    requestData: { ...requestData, policyTypeExtCode: String(products.health.extCode) },
  };
}
