import { getSoldCarInfo } from '../../../services/vehicle';
import type { IPolicy } from '../../../stores';

export interface Refund {
  saleDate: string;
  /** In lira. */
  premium: string;
}

/** What the seller of a car gets back. An answer that does not tell it has calculated nothing. */
export async function calculateRefund({ policyNumber, renewalNumber }: IPolicy): Promise<Refund> {
  const { vehicleSaleDate, grossPremiumTl } = await getSoldCarInfo({
    justCalculatePremium: true,
    policyNumber,
    renewalNumber,
  });
  const premium = Math.abs(Number.parseFloat(String(grossPremiumTl)));
  if (!vehicleSaleDate || Number.isNaN(premium)) return Promise.reject();
  return { saleDate: vehicleSaleDate, premium: String(premium) };
}
