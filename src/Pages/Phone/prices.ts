import type { IDevicePremium } from '../../services/phone';

/** A sum of several amounts can be off by less than a kuruş. */
const inLira = (amount: number) => Number(amount.toFixed(2));

/** What the customer saves when he pays at once; nothing where instalments are no dearer. */
export const savingOf = ({ oneInstallmentPremium, twelveInstallmentPremium }: IDevicePremium) =>
  Math.max(0, inLira(twelveInstallmentPremium - oneInstallmentPremium));

/** One of twelve instalments, with one decimal: "83.3" */
export const monthlyPrice = ({ twelveInstallmentPremium }: IDevicePremium) =>
  (Math.round(Math.round(twelveInstallmentPremium * 100) / 120) / 10).toFixed(1);
