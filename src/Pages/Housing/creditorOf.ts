import type { IDaskPremiumRequest } from '../../stores';

type Creditor = Pick<
  IDaskPremiumRequest,
  'mortgageFlag' | 'bankInfo' | 'bankBranchInfo' | 'financeInfo'
>;

/** How the price of an earthquake insurance is asked for a home that is pledged; nothing for others. */
export function creditorOf({
  bankInfo,
  bankBranchInfo,
  financeInfo,
}: Omit<Creditor, 'mortgageFlag'>): Creditor | undefined {
  if (bankInfo) return { mortgageFlag: '1', bankBranchInfo, bankInfo };
  if (financeInfo) return { mortgageFlag: '1', financeInfo };
}
