import { useEffect, useState } from 'react';
import { trimCardNumber } from '../../Components/CardForm';
import { checkIfCardContracted } from '../../services/payment';
import type { Change } from './discounts';
import { withCard } from './price';

const TELLING_DIGITS = 8;

/** Asks for each card, as soon as its first digits are there, whether it can pay in instalments. */
export function useCardCheck(cardNumber: string, change: (change: Change) => void) {
  const start = trimCardNumber(cardNumber).slice(0, TELLING_DIGITS);
  const [checked, setChecked] = useState('');

  useEffect(() => {
    if (start.length < TELLING_DIGITS) return;
    let isLate = false;
    // Without a veil, which would take the keyboard away while the customer types on.
    checkIfCardContracted(start)
      .then((isContracted) => {
        if (!isLate) change((price) => withCard(price, isContracted));
      })
      // What could be chosen before can still be.
      .catch(() => undefined)
      .then(() => {
        if (!isLate) setChecked(start);
      });
    return () => {
      isLate = true;
    };
  }, [start, change]);

  const isKnown = start.length === TELLING_DIGITS;
  return { isChecked: isKnown && checked === start, isChecking: isKnown && checked !== start };
}
