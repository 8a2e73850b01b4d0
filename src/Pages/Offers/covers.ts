import type { IProposalCover } from '../../stores';

/** The classes of replacement cars, by the code of their cover. Its amount says nothing. */
const classes: Record<string, string> = { '1000571': 'Üst Segment', '1000570': 'Normal Segment' };

/** Stand for a cover without a limit. */
const UNLIMITED = [9_999_999_999, 99_999_999];

/** What is covered; nothing where a tick says that it is. */
export function coverLabel({ coverExtCode, coverInsuranceAmountSystem }: IProposalCover) {
  const amount = coverInsuranceAmountSystem;
  if (amount <= 0) return undefined;
  return classes[coverExtCode.extCode] ?? (UNLIMITED.includes(amount) ? 'Sınırsız' : lira(amount));
}

/** 1234.5 becomes "1,234.5 ₺" on every phone. */
export const lira = (amount: number) => `${amount.toLocaleString('en-US')} ₺`;
