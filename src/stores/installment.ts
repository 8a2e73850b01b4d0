/** One way to pay a proposal: at once, or in a number of instalments. */
export interface IInstallmentOption {
  /** Number of instalments, "1" for a single payment. */
  detailValue: string;
  /** The label that the customer chooses by. */
  value: string;
  /** The back-end's code of the payment type. */
  extCode: string;
  /** What the customer pays in all, in lira; null where the back-end gave no total. */
  mainDescriptionExtCode: string | null;
}
