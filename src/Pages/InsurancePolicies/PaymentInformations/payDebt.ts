import { openRoad } from '../../../navigation/roads';
import type { IPolicyInstallment } from '../../../services/policy';
import { findProduct, type IPolicy, useContact, useInsurance, usePayment } from '../../../stores';

interface Debt {
  policy: IPolicy;
  /** The chosen instalments, the oldest first. */
  installments: IPolicyInstallment[];
  /** The older system has none. */
  paymentCacheId?: string;
}

/** Opens the payment of the chosen instalments. */
export function payDebt({ policy, installments, paymentCacheId = '' }: Debt) {
  const { policyNumber, renewalNumber, endorsementNumber, policyType } = policy;
  const requestData = {
    policyNumber,
    renewalNumber,
    endorsementNumber,
    paymentCacheId,
    debtInstallmentNumberList: installments.map(({ installmentNumber }) => installmentNumber),
    externalContactNumber: useContact.getState().externalContactNumber,
    policyTypeCode: policyType.extCode,
  };
  openRoad('HomePayment', { requestData }, () => {
    const price = totalOf(installments);
    usePayment.getState().setPayment({ title: 'Borç Ödeme', price, number: '', type: 'debt' });
    const sold = findProduct(policyType.extCode);
    if (!sold) return;
    useInsurance.getState().setInsurance(sold.category);
    useInsurance.getState().setProduct(sold.product);
  });
}

/** To the kuruş: 100.1 and 200.2 are 300.29999999999995 to a computer. */
const totalOf = (installments: IPolicyInstallment[]) => {
  const sum = installments.reduce((total, { amount }) => total + amount, 0);
  return String(Math.round(sum * 100) / 100);
};
