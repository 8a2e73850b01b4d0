/*
 * Turns the outcome of an order into a message for the customer and the work that follows it.
 * `leadOn` chooses the message and, where a payment was tried, reports its result to the call
 * operator; a success also logs the purchase, reloads the policies and leaves the screen. Leaving
 * goes on after `leadOn` has returned, so it checks the page and the session again after its
 * pauses. The flag `logoutPaymentPopupClosed` ties the success message to the request for a
 * rating, which waits until the message is closed.
 */
import { fireBaseController } from '../../controllers/fireBaseController';
import { AlertController } from '../../controllers/overlayControllers';
import { itemOnSale, logInPurchase } from '../../controllers/purchaseLog';
import { engage, untilFree } from '../../journeys/untilFree';
import { go, goHome } from '../../navigation';
import { pause } from '../../platform/pause';
import { updateCallOperatorProposalStatus } from '../../services/callOperator';
import type { IPaymentStatusResult } from '../../services/payment';
import { reloadPolicies } from '../../services/sessionStart';
import { useAuth, useBrandCampaingLegalCheckbox, usePolicies } from '../../stores';
import { type Area, untilInFront } from '../../stores/areas';
import { type Bill, isOfThisSession } from './bill';
import { noteDaskOfHome } from './housingAfterDask';
import type { Outcome } from './orderEnd';
import type { Price } from './price';
import { ReviewController } from './ReviewController';

const UNTIL_HOME = 1000;
/**
 * Counted from the start of leaving, so the second pause lasts 10,000 - 1000 = 9000 ms.
 */
const UNTIL_RATING = 10_000;
const BETWEEN_LOOKS = 500;

const NOT_COMPLETED = 'Poliçe ödeme işlemi tamamlanamadı. Lütfen tekrar deneyiniz.';
const MAYBE_PAID =
  'Ödemenizin sonucu öğrenilemedi, ödemeniz gerçekleşmiş olabilir. Bağlantınızı kontrol edip tekrar “Ödeme Yap” butonuna basınız: önce bu ödemenin sonucu sorgulanır.';
const MAYBE_PAID_BEFORE_END =
  'Oturum süreniz sonlanmıştır, ancak ödemeniz gerçekleşmiş olabilir. Lütfen tekrar giriş yapıp poliçelerinizi kontrol ediniz.';
const NO_POLICY = 'Önceki işleminizle oluşturulmuş bir poliçe bulunamadı.';
const NOTHING_ORDERED =
  'Şimdi yeni bir ödeme alınmadı. Yine de devam etmek isterseniz tekrar “Ödeme Yap” butonuna basınız.';

const OTHER_INSTALLMENTS =
  'Önceki taksit ödemeniz tamamlanmıştır. Şimdi yeni bir ödeme alınmadı. Kalan taksitlerinizi ödemek için lütfen geri dönüp taksitlerinizi yeniden seçiniz.';

const alerts = new AlertController();
const signInAgain = { label: 'Tamam', action: () => go('AuthFlow') };

/** Tells the customer how his payment has ended, and leads him on. */
export function leadOn(bill: Bill, price: Price, outcome: Outcome) {
  switch (outcome.end) {
    case 'success':
      paymentSuccessHandler(bill, price, outcome.answer);
      break;
    case 'earlierSuccess':
      // Nothing goes to the call operator here, as no new payment was taken. The policies are
      // still reloaded, since the earlier payment may have added one.
      alerts.lastingWarning('Uyarı', `${earlierSuccessOf(outcome.answer)} ${NOTHING_ORDERED}`);
      updatePolicyList(bill);
      break;
    case 'nothingFound':
      alerts.lastingWarning('Uyarı', `${NO_POLICY} ${NOTHING_ORDERED}`);
      break;
    case 'otherInstallments':
      alerts.lastingWarning('Uyarı', OTHER_INSTALLMENTS);
      break;
    case 'failure':
      // An empty message gets the general text as well, not only a missing one.
      alerts.alert('Uyarı', outcome.message || NOT_COMPLETED);
      reportFailure(bill);
      break;
    case 'timeout':
      alerts.alert('Uyarı', NOT_COMPLETED);
      reportFailure(bill);
      lookForPolicyAtHome();
      break;
    case 'unheard':
      // `MAYBE_PAID` asks the customer to press the pay button again, which is of no use once his
      // session is over. He is then sent to sign in instead.
      if (isOfThisSession(bill)) alerts.lastingWarning('Uyarı', MAYBE_PAID);
      else alerts.lastingWarning('Uyarı', MAYBE_PAID_BEFORE_END, [signInAgain]);
      reportFailure(bill);
      lookForPolicyAtHome();
      break;
    case 'newPrice':
      // `price` must already be the new one here, because its total is what the customer is told.
      alerts.alert(
        'Uyarı',
        `Poliçenizin fiyatı değişti. Yeni tutar: ${price.total} ₺. Kontrol ederek tekrar deneyiniz.`,
      );
  }
}

const reportFailure = ({ smsId }: Bill) =>
  updateCallOperatorProposalStatus({ smsId, status: 'BANK_FAIL' });

/** The payment may come through after all. */
const lookForPolicyAtHome = () => usePolicies.getState().setIsIncomplete(true);

function paymentSuccessHandler(bill: Bill, price: Price, answer: IPaymentStatusResult) {
  const { smsId, summary, next } = bill;
  updateCallOperatorProposalStatus({ smsId, status: 'BANK_SUCCESS' });
  // The prefix also covers 'PAYMENT_SUCCESS_WITHOUT_MAIL', but not 'DEBT_PAYMENT_SUCCESS', which
  // creates no policy. Without a status only 'BANK_SUCCESS' is reported.
  if (answer.status?.startsWith('PAYMENT_SUCCESS')) {
    updateCallOperatorProposalStatus({ smsId, status: 'POLICY_CREATED_SUCCESSFULLY' });
  }
  logInPurchase(bill.area, getLogEvent(bill));
  // Another payment follows this one, so the customer gets no success message and is not led home;
  // the policy is noted for the next step.
  if (next) {
    noteDaskOfHome(bill);
  } else {
    // Has to come before `leaveScreen`: it marks the message as open, and the rating later waits
    // for that mark to change.
    tellSuccess(bill, messageOf(bill, answer));
    if (summary.type !== 'debt') logPurchase(bill.area, price);
    leaveScreen(bill);
  }

  // Done with or without a next payment, and not awaited.
  updatePolicyList(bill);
}

export const getLogEvent = ({ summary }: Bill) =>
  ({
    buy: 'purchase',
    offer: 'purchase',
    renewal: 'policy_renewal',
    debt: 'bill_payment_completed',
  })[summary.type];

/** An answer may leave out the status: the payment has succeeded all the same. */
function messageOf(
  { summary }: Bill,
  { status, policyNumber, paymentEmailDto }: IPaymentStatusResult,
) {
  // A missing status is read from the type of the bill: a debt counts as 'DEBT_PAYMENT_SUCCESS',
  // anything else as 'PAYMENT_SUCCESS'.
  switch (status ?? (summary.type === 'debt' ? 'DEBT_PAYMENT_SUCCESS' : 'PAYMENT_SUCCESS')) {
    case 'PAYMENT_SUCCESS':
      return policyCreated(policyNumber, paymentEmailDto?.email);
    case 'PAYMENT_SUCCESS_WITHOUT_MAIL':
      return policyCreated(policyNumber);
    case 'DEBT_PAYMENT_SUCCESS':
      return 'Taksit ödemeniz başarıyla tamamlanmıştır';
    default:
      // A status unknown here shows the bare policy number, such as '77', or an empty text if
      // there is none.
      return policyNumber ?? '';
  }
}

const named = (policyNumber?: string) =>
  policyNumber ? `${policyNumber} numaralı poliçeniz` : 'Poliçeniz';

/**
 * With '77' and no address it begins "77 numaralı poliçeniz" and points to the menu of policies;
 * without a number it begins "Poliçeniz".
 */
export const policyCreated = (policyNumber?: string, email?: string) =>
  `${named(policyNumber)} başarıyla oluşturulmuştur. ${
    email
      ? `Ödeme detayları ${email} adresine gönderilmiştir`
      : 'Poliçenizi poliçelerim menüsünden görüntüleyebilirsiniz'
  }`;

const earlierSuccessOf = ({ status, policyNumber }: IPaymentStatusResult) =>
  status === 'DEBT_PAYMENT_SUCCESS'
    ? 'Önceki taksit ödemeniz tamamlanmıştır.'
    : `${named(policyNumber)} önceki ödemenizle oluşturulmuştur.`;

export function tellSuccess({ productCode }: Bill, message: string) {
  // Closing the message sets it again.
  useBrandCampaingLegalCheckbox.getState().setLogoutPaymentPopupClosed(false);
  alerts.success(
    'İşleminiz Başarıyla Gerçekleştirildi',
    message,
    productCode ? String(productCode) : '',
  );
}

function logPurchase(area: Area, { total, paymentCacheId = '' }: Price) {
  // The total is a text in `Price`; analytics gets a number, the same for the purchase and for its
  // single item.
  const value = Number(total);
  fireBaseController().logPurchaseEvent({
    transaction_id: String(paymentCacheId),
    affiliation: 'Velmira Sigorta',
    value,
    currency: 'TRY',
    coupon: '',
    items: [itemOnSale(area, value)],
  });
}

async function leaveScreen(bill: Bill) {
  // What a link opened now would be asked for from a page that closes.
  const disengage = engage();
  // From `engage` until `disengage`, whatever waits for `untilFree` is held back.
  await pause(UNTIL_HOME);
  disengage();
  // What the customer has begun elsewhere in the meantime stays open.
  untilInFront(bill.area).then((isStillOpen) => isStillOpen && goHome());
  // The check for the way home above is not awaited, so this pause starts at once, even if the
  // page is not in front.
  await pause(UNTIL_RATING - UNTIL_HOME);
  await untilRead();
  // He may have gone on to the bank with his next purchase.
  await untilFree();
  // Checked only now, because the customer may have signed out, or another signed in, during the
  // waits.
  if (useAuth.getState().isUserLoggedIn && isOfThisSession(bill))
    new ReviewController().requestReview();
}

/** Waits until the customer has closed the message with his new policy: nothing may cover its number. */
async function untilRead() {
  // Only an explicit false counts as open; any other value ends the wait.
  const isMessageOpen = () =>
    useBrandCampaingLegalCheckbox.getState().logoutPaymentPopupClosed === false;
  while (isMessageOpen()) await pause(BETWEEN_LOOKS);
}

/** A visitor has no lists. */
export async function updatePolicyList(bill: Bill) {
  // Also does nothing when the bill belongs to an earlier session, so a late payment starts no
  // reload for the next customer.
  if (useAuth.getState().isUserLoggedIn && isOfThisSession(bill)) await reloadPolicies();
}
