import { go } from '../../../navigation';
import type { IPolicyInstallment } from '../../../services/policy';
import { findProduct, type IPolicy, useContact, useInsurance, usePayment } from '../../../stores';

interface Debt {
  policy: IPolicy;
  /** The chosen instalments, the oldest first. */
  installments: IPolicyInstallment[];
  /** The older system has none. */
  paymentCacheId?: string;
}

/** Hands the chosen instalments to the payment screen. */
export function payDebt({ policy, installments, paymentCacheId = '' }: Debt) {
  const { policyNumber, renewalNumber, endorsementNumber, policyType } = policy;
  const { setPayment, setPaymentCardPackageTitle } = usePayment.getState();
  setPayment({ title: 'Borç Ödeme', price: totalOf(installments), number: '', type: 'debt' });
  setPaymentCardPackageTitle('');

  const sold = findProduct(policyType.extCode);
  if (sold) {
    useInsurance.getState().setInsurance(sold.category);
    useInsurance.getState().setProduct(sold.product);
  }
  go('HomePayment', {
    requestData: {
      policyNumber,
      renewalNumber,
      endorsementNumber,
      paymentCacheId,
      debtInstallmentNumberList: installments.map(({ installmentNumber }) => installmentNumber),
      externalContactNumber: useContact.getState().externalContactNumber,
      policyTypeCode: policyType.extCode,
    },
  });
}

/** To the kuruş: 100.1 and 200.2 are 300.29999999999995 to a computer. */
const totalOf = (installments: IPolicyInstallment[]) => {
  const sum = installments.reduce((total, { amount }) => total + amount, 0);
  return String(Math.round(sum * 100) / 100);
};
