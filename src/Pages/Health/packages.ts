/*
 * Turns a health proposal into what the screens around it need: the card in the carousel, the
 * insurer's package type and the parameters of the payment. The card is made from the proposal
 * alone. The payment also reads the health request of the area, so the chosen type must be stored
 * before toPayment is called.
 */
import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { handOver } from '../../Purchase/handOver';
import type { ICarouselPackage } from '../../Purchase/ProposalCarousel';
import { products } from '../../products';
import { type IHealthProposal, useHealth } from '../../stores';
import type { Area } from '../../stores/areas';

export const HEALTH_INSURANCE = 'Tamamlayıcı Sağlık Sigortası';

/** What the insurer calls the package at this place among those that it offers. */
export const packageTypeAt = (position: number) => (position === 0 ? '2000004' : '2000005');

/**
 * Amounts are grouped in the English way, so 8000 becomes '8,000 ₺' and 1234.5 becomes '1,234.5
 * ₺'. A null description is turned into undefined.
 */
export const packageCard = ({
  packageName,
  grossPremiumTl,
  covers,
}: IHealthProposal): ICarouselPackage => ({
  title: packageName,
  totalPrice: `${grossPremiumTl.toLocaleString('en-US')} ₺`,
  covers: covers.map(({ value, extCode, mainDescriptionExtCode }) => ({
    label: value,
    value: extCode,
    description: mainDescriptionExtCode ?? undefined,
  })),
  discounts: [],
});

/** The hospitals that the policy opens, and what it pays there. */
function packageLine(area: Area, { packageName }: IHealthProposal) {
  // Both halves have a fallback: any code but 'TSS_Tamamlayıcı' reads as 'Tamamlayıcı Eko', and
  // any package name but the exact one below reads as 'Yatışlı'. 'Paket P1' with the first code
  // gives 'Network Tamamlayıcı, Yatışlı'.
  const { networkCode } = useHealth.in(area).healthRequest;
  const network = networkCode === 'TSS_Tamamlayıcı' ? 'Tamamlayıcı' : 'Tamamlayıcı Eko';
  const isOutpatientToo = packageName === 'Tamamlayıcı Sağlık (Yatışlı + Yatışsız)';
  return `Network ${network}, ${isOutpatientToo ? 'Ayakta + Yatışlı' : 'Yatışlı'}`;
}

/** What the payment is opened with. */
export function toPayment(area: Area, proposal: IHealthProposal): IPaymentRouteParams {
  const { healthDeclared, height, weight, networkCode, packageTypeVORef } =
    useHealth.in(area).healthRequest;
  // The general part of the payment. It is spread first at each level below, so the health entries
  // are added to it without dropping the rest of requestData and pricing.
  const payment = handOver(area, proposal.packageName, proposal, products.health);
  return {
    ...payment,
    packageLine: packageLine(area, proposal),
    requestData: { ...payment.requestData, policyTypeExtCode: String(payment.productCode) },
    pricing: {
      ...payment.pricing,
      healthInfo: {
        healthDeclaration: healthDeclared,
        height,
        weight,
        networkCode,
        packageTypeVORef,
      },
    },
  };
}
