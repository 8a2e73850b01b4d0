import { fireBaseController } from '../../controllers/fireBaseController';
import { AlertController } from '../../controllers/overlayControllers';
import { itemOnSale, logInPurchase } from '../../controllers/purchaseLog';
import { goHome } from '../../navigation';
import { pause } from '../../platform/pause';
import { updateCallOperatorProposalStatus } from '../../services/callOperator';
import type { IPaymentStatusResult } from '../../services/payment';
import { keepPolicies, loadPolicies } from '../../services/sessionStart';
import {
  useAuth,
  useBrandCampaingLegalCheckbox,
  useHousingAndDaskStore,
  usePayment,
  useTempSerdoStore,
} from '../../stores';
import { type Bill, isOpen } from './bill';
import type { Outcome } from './makePayment';
import { readPrice } from './pointsRule';
import type { Price } from './price';
import { ReviewController } from './ReviewController';

const UNTIL_HOME = 1000;
const UNTIL_RATING = 10_000;

const alerts = new AlertController();

/** Tells the customer how his payment has ended, and leads him on. */
export function leadOn(bill: Bill, price: Price, outcome: Outcome) {
  switch (outcome.end) {
    case 'success':
      paymentSuccessHandler(bill, price, outcome.answer);
      break;
    case 'failure':
      endWithoutPolicy(bill, outcome.message);
      break;
    case 'timeout':
      endWithoutPolicy(bill, 'Poliçe ödeme işlemi tamamlanamadı. Lütfen tekrar deneyiniz.');
      break;
    case 'newPrice':
      alerts.alert(
        'Uyarı',
        'Poliçenizin fiyatı değişti. Yeni tutarı kontrol ederek tekrar deneyiniz.',
      );
  }
}

function endWithoutPolicy({ smsId }: Bill, message?: string | null) {
  alerts.alert('Uyarı', message ?? undefined);
  updateCallOperatorProposalStatus({ smsId, status: 'BANK_FAIL' });
}

function paymentSuccessHandler(bill: Bill, price: Price, answer: IPaymentStatusResult) {
  const { smsId, summary, leadsToHousing } = bill;
  updateCallOperatorProposalStatus({ smsId, status: 'BANK_SUCCESS' });
  if (answer.status.startsWith('PAYMENT_SUCCESS')) {
    updateCallOperatorProposalStatus({ smsId, status: 'POLICY_CREATED_SUCCESSFULLY' });
  }
  logInPurchase(getLogEvent(bill));
  if (!leadsToHousing) {
    tellSuccess(bill, messageOf(answer));
    if (summary.type !== 'debt') logPurchase(price);
    leaveScreen(bill);
  }

  updatePolicyList(bill);
  useHousingAndDaskStore.getState().clearHousingDask();
  useTempSerdoStore.getState().clearSerdoObject();
  usePayment.getState().clearPiggyBank();
  usePayment.getState().setPaymentCacheId('');
}

export const getLogEvent = ({ summary }: Bill) =>
  ({
    buy: 'purchase',
    offer: 'purchase',
    renewal: 'policy_renewal',
    debt: 'bill_payment_completed',
  })[summary.type];

function messageOf({ status, policyNumber, paymentEmailDto }: IPaymentStatusResult) {
  const created = `${policyNumber} numaralı poliçeniz başarıyla oluşturulmuştur.`;
  switch (status) {
    case 'PAYMENT_SUCCESS':
      return `${created} Ödeme detayları ${paymentEmailDto?.email} adresine gönderilmiştir`;
    case 'PAYMENT_SUCCESS_WITHOUT_MAIL':
      return `${created} Poliçenizi poliçelerim menüsünden görüntüleyebilirsiniz`;
    case 'DEBT_PAYMENT_SUCCESS':
      return 'Taksit ödemeniz başarıyla tamamlanmıştır';
    default:
      return policyNumber ?? '';
  }
}

export function tellSuccess({ productCode }: Bill, message: string) {
  // Closing the message sets it again.
  useBrandCampaingLegalCheckbox.getState().setLogoutPaymentPopupClosed(false);
  alerts.success(
    'İşleminiz Başarıyla Gerçekleştirildi',
    message,
    productCode ? String(productCode) : '',
  );
}

function logPurchase({ total, paymentCacheId = '' }: Price) {
  const value = readPrice(total);
  fireBaseController().logPurchaseEvent({
    transaction_id: paymentCacheId,
    affiliation: 'Velmira Sigorta',
    value,
    currency: 'TRY',
    coupon: '',
    items: [itemOnSale(value)],
  });
}

async function leaveScreen(bill: Bill) {
  await pause(UNTIL_HOME);
  goHome();
  await pause(UNTIL_RATING - UNTIL_HOME);
  if (useAuth.getState().isUserLoggedIn && isOpen(bill)) new ReviewController().requestReview();
}

/** A visitor has no lists. */
export async function updatePolicyList(bill: Bill) {
  if (!useAuth.getState().isUserLoggedIn) return;
  const policies = await loadPolicies(bill.customer.tckn);
  if (isOpen(bill)) keepPolicies(policies);
}
