import type { IInstallmentOption } from './installment';

/** What the insurer knows something by. He gets it back as he has given it. */
export type InsurerKey = string | number;

/** What each offer of the insurer has. */
export interface IOffer {
  proposalNumber: InsurerKey;
  revisionNumber: InsurerKey;
  /** Of the pricing. The order names it. */
  paymentCacheId: InsurerKey;
  /** In lira. */
  grossPremiumTl: number;
  availableInstallments: IInstallmentOption[];
}
