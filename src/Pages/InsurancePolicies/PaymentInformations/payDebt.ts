/*
 * Turns the chosen instalments into the parameters of the payment screen and opens it. It waits
 * for the customer first, then looks up the product by the type of the policy and adds up the
 * amounts. The product is chosen in the new area while that is being opened.
 */
import { chooseProductAndCategory } from '../../../journeys/purchases';
import { openArea } from '../../../navigation/areas';
import { heard } from '../../../navigation/heard';
import type { IPaymentRouteParams } from '../../../navigation/routes/payment';
import { informationFormOf, productOfType } from '../../../products';
import { branchCode, DEFAULT_AGENCY } from '../../../services/agencyAndChannel';
import type { IPolicyInstallment } from '../../../services/policy';
import { knownCustomer } from '../../../services/sessionStart';
import type { IPolicy } from '../../../stores';

interface Debt {
  policy: IPolicy;
  /** The chosen instalments, the oldest first. */
  installments: IPolicyInstallment[];
  /** Missing for a policy of the insurer's older system. */
  paymentCacheId?: string;
}

/** Opens the payment of the chosen instalments. */
export async function payDebt({ policy, installments, paymentCacheId = '' }: Debt) {
  const customer = await heard(knownCustomer);
  // The request needs the customer's externalContactNumber, so without a customer no payment is
  // opened.
  if (!customer) return;
  const { policyNumber, renewalNumber, endorsementNumber, policyType } = policy;
  // The lookups take the code as a number, while the request carries it as the string it was.
  const extCode = Number(policyType.extCode);
  // May find nothing. Then productCode falls back to the code of the policy type, and no product
  // is chosen in the new area.
  const product = productOfType(extCode);
  const payment: IPaymentRouteParams = {
    summary: { title: 'Borç Ödeme', price: totalOf(installments), number: '', type: 'debt' },
    packageLine: '',
    productCode: product?.extCode ?? extCode,
    informationForm: informationFormOf({ code: product?.code, extCode }),
    requestData: {
      policyNumber,
      renewalNumber,
      endorsementNumber,
      paymentCacheId,
      debtInstallmentNumberList: installments.map(({ installmentNumber }) => installmentNumber),
      externalContactNumber: customer.externalContactNumber,
      policyTypeCode: policyType.extCode,
    },
    availableInstallments: [],
    pricing: { by: 'nobody' },
    agencyCode: branchCode() ?? DEFAULT_AGENCY,
  };
  openArea('HomePayment', payment, (area) => product && chooseProductAndCategory(area, product));
}

/** To the kuruş: 100.1 and 200.2 are 300.29999999999995 to a computer. */
const totalOf = (installments: IPolicyInstallment[]) => {
  // Rounding in whole kuruş gives 30030 for that sum, and dividing gives 300.3. The amounts have
  // to be numbers, since a string would be appended instead of added.
  const sum = installments.reduce((total, { amount }) => total + amount, 0);
  return String(Math.round(sum * 100) / 100);
};
