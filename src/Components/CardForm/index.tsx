/*
 * Gathers the exports of the card form and adds PaymentFields, which puts a prompt above the
 * inputs. Each edit passes through its change function, which logs the beginning of the checkout
 * at the first one and then stores the fields in the caller's form.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { fireBaseController } from '../../controllers/fireBaseController';
import { itemOnSale } from '../../controllers/purchaseLog';
import { usePayment } from '../../stores';
import { type Area, useArea } from '../../stores/areas';
import { Prompt } from '../Prompt';
import type { Form } from '../useForm';
import { useProductIdentifier } from '../useIdentifier';
import { CardInputs } from './CardInputs';
import type { CardFields } from './cardFields';

export { CardInputs } from './CardInputs';
export { CardStorageConsent } from './CardStorageConsent';
export { type CardFields, cardFields, cardRecord, PaymentFieldSchema } from './cardFields';
export { readCardNumber, trimCardNumber } from './cardNumber';

interface PaymentFieldsProps {
  form: Form<CardFields>;
  /**
   * Picks only the word in the prompt. It is not the cardType within the fields, which is read
   * from the number.
   */
  cardType: 'credit' | 'debit';
}

/** A payment card to be typed in, or to be filled in by the phone or browser. */
export function PaymentFields({ form, cardType }: PaymentFieldsProps) {
  const area = useArea();
  const identify = useProductIdentifier();
  // Lasts as long as the component stays mounted, so the event is logged once even if the fields
  // are emptied and filled again.
  const hasBegun = useRef(false);

  const change = (fields: Partial<CardFields>) => {
    if (!hasBegun.current) logBeginCheckout(area);
    hasBegun.current = true;
    form.set(fields);
  };
  return (
    <View>
      <Prompt>Lütfen {cardType === 'credit' ? 'kredi' : 'banka'} kartı bilgilerini giriniz.</Prompt>
      <CardInputs form={form} identify={identify} onChange={change} />
    </View>
  );
}

/**
 * The price is read when the event is logged, not when the form is first drawn.
 */
const logBeginCheckout = (area: Area) =>
  fireBaseController().logBeginCheckoutEvent({
    items: [itemOnSale(area, Number(usePayment.in(area).payment.price))],
  });
