import { useEffect, useState } from 'react';
import { useEncryptedCard } from '../../Components/AddCreditCard/useEncryptedCard';
import { cardFields, PaymentFieldSchema } from '../../Components/CardForm';
import { useForm } from '../../Components/useForm';
import { type IContactBankAccount, useAuth, useContact } from '../../stores';
import { awaited } from '../../stores/areas';
import type { Bill } from './bill';
import { getContactByTcknAndAgency, listedAs } from './customerCards';
import { type Attempt, isNewCard } from './makePayment';
import type { OrderCard } from './orderRequest';

/**
 * The card that the customer pays with: one that the insurer knows, or one that he types in. That one is
 * enciphered once he has accepted the contracts.
 */
export function usePaymentCard(bill: Bill, isAccepted: boolean) {
  const { cards, setCards } = useStoredCards(bill);
  const isLookedUp = cards !== undefined;
  const { isUserLoggedIn } = useAuth();
  const { tckn } = useContact();
  const [wantsNewCard, setWantsNewCard] = useState(false);
  const [known, setKnown] = useState<OrderCard>();
  const [saved, setIsSaved] = useState(false);
  const form = useForm(PaymentFieldSchema, cardFields);

  // For a gift the insurer wants the whole number, which it does not have of a stored card.
  const stored = (!bill.petCard?.isGift && cards) || [];
  const isTyped = isLookedUp && (wantsNewCard || stored.length === 0);
  const { encrypted, hasFailed, page, encryptAgain } = useEncryptedCard({
    card: form.values,
    isWanted: isTyped && !known && isAccepted && form.isValid,
  });

  const typed = encrypted && form.isValid ? { fields: form.values, encrypted, saved } : undefined;

  return {
    stored,
    isTyped,
    known,
    /** Nobody else gets a card of the customer's. */
    mayBeStored: isUserLoggedIn && tckn === bill.customer.tckn,
    saved,
    setSaved(value: boolean) {
      setKnown(undefined);
      setIsSaved(value);
    },
    encryptionPage: page,
    /** Once edited, a card is no longer the one that the insurer knows. */
    form: {
      ...form,
      set(change: Partial<typeof form.values>) {
        setKnown(undefined);
        form.set(change);
      },
    },
    number: isTyped ? form.values.cardNumber : (known?.cardNumber ?? ''),
    card: known ?? typed,
    /** Who has stored cards may press before the new one is complete, and hears what is missing. */
    isReady: Boolean(known ?? typed) || (isTyped && (stored.length > 0 || hasFailed)),
    isComplete: known !== undefined || form.isValid,

    choose: setKnown,
    switchMode() {
      setWantsNewCard(!isTyped);
      setKnown(undefined);
      form.set(cardFields());
    },
    /** For another attempt, when the card could not be enciphered. */
    prepare() {
      if (hasFailed) encryptAgain();
    },
    /** Takes over what a payment has made of the card. */
    keep({ card, listed = stored }: Pick<Attempt, 'card' | 'listed'>) {
      // What has been enciphered serves once.
      encryptAgain();
      setCards(listed);
      if (!card || isNewCard(card)) return;
      setKnown(card);
      setWantsNewCard(!listedAs(listed, card));
      setIsSaved(false);
    },
  };
}

/** The cards that the customer has stored, once it is known. They are this payment's alone. */
function useStoredCards(bill: Bill) {
  const [cards, setCards] = useState<IContactBankAccount[]>();
  useEffect(() => {
    awaited(() => getContactByTcknAndAgency(bill), bill.area)
      // He can still type one.
      .catch(() => [])
      .then(setCards);
  }, [bill]);
  return { cards, setCards };
}
