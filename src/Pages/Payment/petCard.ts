/*
 * Gives an insurance as a gift to a customer who proves that he holds the pet card. Three requests
 * follow one another, and each is sent only if the one before has said yes: whether the card is in
 * the customer's name, whether it is a pet card, and the gift itself. The bill's progress keeps a
 * second start out, and the session is checked again after waiting, before anything is ordered or
 * shown.
 */
import { type CardFields, cardRecord, trimCardNumber } from '../../Components/CardForm';
import { AlertController, LoadingController } from '../../controllers/overlayControllers';
import { logInPurchase } from '../../controllers/purchaseLog';
import { go, goHome } from '../../navigation';
import { reasonOf } from '../../services/client/backend.types';
import { giftPayment, isSorvaCard, validateLumvoCreditCardHolderName } from '../../services/pet';
import { buyer } from '../../stores';
import { type Area, awaited } from '../../stores/areas';
import { type Bill, isOfThisSession } from './bill';
import { progressOf, setProgress } from './progress';
import { getLogEvent, policyCreated, tellSuccess, updatePolicyList } from './result';

const loading = new LoadingController();

/**
 * Every refusal here ends in this alert, and the callers then give back nothing, or false.
 */
const refuse = (message?: string) => new AlertController().alert('Hata', message);

/** Only the pet card gets the price that the customer has been shown for it. */
export const checkPetCard = (cardNumber: string) => awaited(() => isPetCard(cardNumber));

async function isPetCard(cardNumber: string): Promise<boolean> {
  // The first eight digits are sent as a number, so a leading zero is lost: 0411 1111 gives
  // 4111111.
  const binNo = Number(trimCardNumber(cardNumber).slice(0, 8));
  // A lookup that fails counts as a no, so the gift is asked for only after a clear yes.
  const isKnown = await isSorvaCard({ binNo }).catch(() => false);
  if (!isKnown) refuse('Girilen kart Sorva Kart değildir.');
  return isKnown;
}

/**
 * Holders of the pet card get the insurance as a gift. Nothing is charged, so no bank is asked. As any
 * order it goes on wherever the customer is.
 */
export async function handleGiftPaymentWhileHasPetCard(bill: Bill, card: CardFields) {
  if (progressOf(bill) || !isOfThisSession(bill)) return;
  // This must stay ahead of the first await, or a second press would pass the check above and ask
  // for another gift.
  setProgress(bill, { at: 'work' });
  loading.present();
  const gift = await receiveGift(bill, card);
  loading.dismiss();
  // Without a gift the progress is cleared, so that the customer can try again. With one it stays,
  // and the check at the top turns away further calls for this bill.
  setProgress(bill, gift ? { at: 'paid' } : undefined);
  // The gift may exist by now, but whoever uses the app after the session has ended must not be
  // told of it or moved to another screen.
  if (!gift || !isOfThisSession(bill)) return;

  tellSuccess(bill, policyCreated(gift.policyNumber, gift.email));
  logInPurchase(bill.area, getLogEvent(bill));
  updatePolicyList(bill);
  go('RedirectScreen');
  goHome();
}

async function receiveGift(bill: Bill, card: CardFields) {
  const holder = await checkHolder(bill.area, card);
  // The session is checked last, after both waits, so no gift is ordered for a customer who has
  // signed out meanwhile.
  if (holder === undefined || !(await isPetCard(card.cardNumber)) || !isOfThisSession(bill)) return;

  const { proposalNumber = '', revisionNumber = '' } = bill.requestData;
  try {
    const gift = await giftPayment({
      creditCardDto: {
        ...cardRecord({ ...card, name: card.name.trim(), surname: card.surname.trim() }),
        cardType: card.cardType,
        creditCardHolderName: holder,
      },
      externalContactNumber: bill.customer.externalContactNumber,
      proposalNumber,
      revisionNumber,
    });
    if (!gift) refuse('Girilen kart Sorva Kart değildir.');
    return gift;
  } catch (failure) {
    // Nothing is returned after this, which the caller takes as no gift.
    refuse(reasonOf(failure));
  }
}

/** The name of the card's holder, if that is the customer. */
async function checkHolder(area: Area, card: CardFields): Promise<string | undefined> {
  const { name, lastName } = buyer(area);
  try {
    const holder = await validateLumvoCreditCardHolderName({
      name,
      surname: lastName,
      creditCardHolderName: card.name.trim(),
      creditCardHolderSurname: card.surname.trim(),
    });
    if (holder?.creditCardHolderInfoIsMatched) return holder.creditCardHolder;
    // An answer without content means that the check did not work; one without a match means that
    // the card is somebody else's.
    refuse(
      holder
        ? 'Kredi kartı sahibi ile sigorta ettiren aynı kişi olmalıdır.'
        : 'Kredi kartı sahibi kontrol aşamasında hata ile karşılaşıldı.',
    );
  } catch {
    // The customer has been told why.
  }
}
