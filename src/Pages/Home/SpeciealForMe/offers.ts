import dayjs, { readDay, shortDay } from '../../../dayjs';
import {
  countsAs,
  type ISpecialService,
  MODULAR_HOUSING,
  type Renewal,
  renewalOf,
} from '../../../products';
import { categoryOfGroup, type ICategory } from '../../../products/useConstant';
import { agencyOfAgent } from '../../../services/agency';
import type { IGiftCodeCampaign, IPolicy } from '../../../stores';

export type IRenewalOffer = Pick<Renewal, 'title' | 'picture'>;

/** What a policy in its renewal period is advertised as; nothing for the kinds that are not. */
export function renewalOffer(policy: IPolicy): IRenewalOffer | undefined {
  const product = renewalOf(policy);
  return product?.group === policy.policyGroup ? product.renewal : undefined;
}

/** "12 Gün Kaldı!", or nothing where the insurer does not say when the policy ends. */
export function daysLeft({ endDate }: IPolicy): string {
  const lastDay = readDay(endDate);
  return lastDay.isValid() ? `${lastDay.diff(dayjs(), 'day')} Gün Kaldı!` : '';
}

/** A housing insurance that a branch of the partner bank sold: the bank's app leads to its renewal. */
export function isSoldByBank({ policyType, agentNumber }: IPolicy): boolean {
  const agency = Number(agencyOfAgent(agentNumber));
  return Number(policyType.extCode) === MODULAR_HOUSING && agency >= 110_000 && agency <= 119_000;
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
    .filter((product) => countsAs(product, policy.policyType.extCode))
    .flatMap(({ specials = [] }) => specials)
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
