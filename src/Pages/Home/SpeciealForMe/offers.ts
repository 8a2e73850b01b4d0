import dayjs, { readDay, shortDay } from '../../../dayjs';
import {
  categoryOfGroup,
  type ICategory,
  type IGiftCodeCampaign,
  type IPolicy,
  type ISpecialService,
  type PolicyGroup,
} from '../../../stores';

export interface IRenewalOffer {
  title: string;
  picture: 'carRenewal' | 'residenceRenewal';
}

const renewalOffers: (IRenewalOffer & { group: PolicyGroup; types: number[] })[] = [
  { title: 'KASKO, YENİLEME', group: 'VEHICLE', types: [701, 718], picture: 'carRenewal' },
  { title: 'TARVO KASKO, YENİLEME', group: 'VEHICLE', types: [762], picture: 'carRenewal' },
  { title: 'ARAÇ, YENİLEME', group: 'VEHICLE', types: [410], picture: 'carRenewal' },
  {
    title: 'KONUT, YENİLEME',
    group: 'RESIDENCE',
    types: [732, 722],
    picture: 'residenceRenewal',
  },
  { title: 'DASK, YENİLEME', group: 'RESIDENCE', types: [800], picture: 'residenceRenewal' },
];

/** What a policy in its renewal period is advertised as; nothing for the kinds that are not. */
export const renewalOffer = ({ policyGroup, policyType }: IPolicy): IRenewalOffer | undefined =>
  renewalOffers.find(
    ({ group, types }) => group === policyGroup && types.includes(Number(policyType.extCode)),
  );

export const daysLeft = ({ endDate }: IPolicy) => readDay(endDate).diff(dayjs(), 'day');

/** A housing insurance that a branch of the partner bank sold: the bank's app leads to its renewal. */
export function isSoldByBank({ policyType, agentNumber }: IPolicy): boolean {
  const agency = Number(agentNumber?.slice(0, -4));
  return String(policyType.extCode) === '722' && agency >= 110_000 && agency <= 119_000;
}

export interface IServiceOffer {
  policy: IPolicy;
  category: ICategory;
  service: ISpecialService;
}

/** The services that a policy includes. */
export function serviceOffers(policy: IPolicy): IServiceOffer[] {
  const category = categoryOfGroup(policy.policyGroup);
  if (!category) return [];
  return category.products
    .filter(({ subExtCodes }) => subExtCodes.includes(Number(policy.policyType.extCode)))
    .flatMap(({ specials }) => specials)
    .map((service) => ({ policy, category, service }));
}

export interface IVoucherOffer {
  amount: string;
  period: string;
}

const VOUCHER_VALUE = 100;

/** All vouchers of the retailer that can still be used, as one offer. */
export function voucherOffer(vouchers: IGiftCodeCampaign[]): IVoucherOffer | undefined {
  const usable = vouchers.filter(
    ({ campaignType, endDate }) =>
      campaignType === 'MAVURO' && readDay(endDate ?? '').isAfter(Date.now()),
  );
  const [first] = usable;
  if (!first) return undefined;
  return {
    amount: `${usable.length * VOUCHER_VALUE} TL`,
    period: `${shortDay(first.startDate)} - ${shortDay(first.endDate)}`,
  };
}
