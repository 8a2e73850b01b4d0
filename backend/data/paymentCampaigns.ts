/*
 * Offers discounts for certain policy types and checks the one that a customer has chosen. One
 * campaign needs a code and the other doesn't. A choice ends as a campaign, as undefined if
 * nothing was chosen, or as a refusal.
 */
import type { IPaymentCampaign } from '../../src/services/payment.ts';
import { refuse } from '../refusal.ts';

export interface PaymentCampaign extends Pick<IPaymentCampaign, 'codedCampaign'> {
  campaignSale: { extCode: string; id: number; value: string };
  campaignId: number;
  campaignVersion: number;
  ruleGroupId: number;
  transactionId: string | null;
  /** In per cent. */
  discount: number;
}

const common = { campaignVersion: 1, transactionId: null };

const withCode: PaymentCampaign = {
  ...common,
  campaignSale: { extCode: '5001', id: 5001, value: 'İndirim Kodu' },
  campaignId: 9001,
  codedCampaign: true,
  discount: 10,
  ruleGroupId: 71,
};

const withoutCode: PaymentCampaign = {
  ...common,
  campaignSale: { extCode: '5002', id: 5002, value: 'Dijitale Özel %5' },
  campaignId: 9002,
  codedCampaign: false,
  discount: 5,
  ruleGroupId: 72,
};

const paymentCampaigns = [withCode, withoutCode];

const productsWithCampaigns = ['701', '718', '722', '732', '736', '746', '747', '956'];

/**
 * Other policy types get an empty list.
 */
export const campaignsFor = (policyType: string) =>
  productsWithCampaigns.includes(policyType) ? paymentCampaigns : [];

const GOOD_CODE = 'POLIKSA10';
const OLD_CODE = 'POLIKSA5';

/** Nothing is chosen as long as there is no `campaignSale`. */
export function chosenCampaign(
  extCode?: string | null,
  campaignCode?: string | null,
): PaymentCampaign | undefined {
  if (!extCode) return undefined;

  const campaign =
    paymentCampaigns.find(({ campaignSale }) => campaignSale.extCode === extCode) ??
    refuse('Seçtiğiniz kampanya sona ermiştir.');
  // Spaces around the code and small letters are forgiven. `toUpperCase` ignores the locale, so
  // "poliksa10" matches even on a Turkish system.
  const code = campaignCode?.trim().toUpperCase();
  // A campaign without a code ignores whatever was typed. Otherwise a missing code is refused like
  // a wrong one.
  if (!campaign.codedCampaign || code === GOOD_CODE) return campaign;
  return refuse(
    code === OLD_CODE
      ? 'Kampanya kodunuzun süresi dolmuştur.'
      : 'Kampanya kodunuz geçerli değildir. Lütfen kontrol ediniz.',
  );
}
