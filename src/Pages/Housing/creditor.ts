import {
  type IDaskPremiumRequest,
  type IHousingQuote,
  useDaskStore,
  useHousingStore,
} from '../../stores';
import type { Area } from '../../stores/areas';

/** Who has a claim on the home: a bank with its branch, or a finance company, by the insurer's codes. */
export type CreditorCodes = Pick<
  IHousingQuote,
  'bankInfo' | 'bankBranchInfo' | 'financeInfo' | 'loanAgreementNumber'
>;

export const noCreditor: CreditorCodes = {
  bankInfo: '',
  bankBranchInfo: '',
  financeInfo: '',
  loanAgreementNumber: '',
};

export const setHousingCreditor = (area: Area, creditor: CreditorCodes) =>
  useHousingStore.in(area).setInQuote(creditor);

export const setDaskCreditor = (area: Area, creditor: CreditorCodes) =>
  useDaskStore.setIn(area, creditor);

type Pledge = Pick<
  IDaskPremiumRequest,
  'mortgageFlag' | 'bankInfo' | 'bankBranchInfo' | 'financeInfo'
>;

/** How the price of an earthquake insurance is asked for a home that is pledged; nothing for others. */
export function pledgeTo({
  bankInfo,
  bankBranchInfo,
  financeInfo,
}: Omit<Pledge, 'mortgageFlag'>): Pledge | undefined {
  if (bankInfo) return { mortgageFlag: '1', bankBranchInfo, bankInfo };
  if (financeInfo) return { mortgageFlag: '1', financeInfo };
}
