import { informationForm } from './documents';
import type { ProductRecord } from './record';

/** The kinds of casco that the insurer makes proposals for. */
export const cascoKinds = {
  standard: '701',
  norvi: '718',
  /** For members of a club or an employer that the insurer works with. */
  partner: '746',
} as const;

const norvi = informationForm('arac-sigortalari/norvi-kasko-sigortasi');

export const casco: ProductRecord = {
  extCode: 701,
  policyTypes: {
    repriced: [701, 718, 746],
    withCampaigns: [701, 718, 746, 747],
    withServices: [701, 718, 746, 760],
    withDebtPayment: [701, 718],
  },
  purchase: { screen: 'CascoInsuranceStack', params: { screen: 'CascoInsurance' } },
  purchaseByLink: { screen: 'CascoInsuranceStack' },
  attribution: 'buyCasco',
  renewal: {
    policyTypes: [701, 718],
    title: 'KASKO, YENİLEME',
    picture: 'carRenewal',
    page: (params) => ({
      screen: 'CascoInsuranceStack',
      params: { screen: 'CascoInsurance', params },
    }),
  },
  informationForm: {
    [cascoKinds.standard]: norvi,
    [cascoKinds.partner]: norvi,
    other: informationForm('arac-sigortalari/kasko-sigortasi'),
  },
};
