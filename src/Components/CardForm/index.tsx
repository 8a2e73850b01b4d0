import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { fireBaseController } from '../../controllers/fireBaseController';
import { itemOnSale } from '../../controllers/purchaseLog';
import { usePayment } from '../../stores';
import { Text } from '../Text';
import { TextInputHoveringLabel } from '../TextInputHoveringLabel';
import type { Form } from '../useForm';
import { useProductIdentifier } from '../useIdentifier';
import { formatExpiry } from './cardExpiry';
import type { CardFields } from './cardFields';
import { readCardNumber } from './cardNumber';

export { CardStorageConsent } from './CardStorageConsent';
export { type CardFields, cardFields, cardRecord, PaymentFieldSchema } from './cardFields';
export { trimCardNumber } from './cardNumber';

interface PaymentFieldsProps {
  form: Form<CardFields>;
  cardType: 'credit' | 'debit';
}

/** A payment card to be typed in, or to be filled in by the phone or browser. */
export function PaymentFields({ form, cardType }: PaymentFieldsProps) {
  const identify = useProductIdentifier();
  const hasBegun = useRef(false);

  const change = (fields: Partial<CardFields>) => {
    if (!hasBegun.current) logBeginCheckout();
    hasBegun.current = true;
    form.set(fields);
  };
  return (
    <View>
      <Text typography="h2semiBold" color="darkGreyBlue">
        Lütfen {cardType === 'credit' ? 'kredi' : 'banka'} kartı bilgilerini giriniz.
      </Text>
      <View style={styles.row}>
        <View style={styles.half}>
          <TextInputHoveringLabel
            {...identify('name')}
            label="Ad"
            {...form.field('name')}
            onChangeText={(name) => change({ name })}
            autoComplete="cc-given-name"
            autoCapitalize="none"
            autoCorrect={false}
          />
        </View>
        <View style={styles.half}>
          <TextInputHoveringLabel
            {...identify('surname')}
            label="Soyad"
            {...form.field('surname')}
            onChangeText={(surname) => change({ surname })}
            autoComplete="cc-family-name"
            autoCapitalize="none"
            autoCorrect={false}
          />
        </View>
      </View>
      <TextInputHoveringLabel
        {...identify('cardNumber')}
        label="Kart Numarası"
        {...form.field('cardNumber')}
        onChangeText={(text) => change(readCardNumber(text))}
        autoComplete="cc-number"
        keyboardType="number-pad"
      />
      <View style={styles.half}>
        <TextInputHoveringLabel
          {...identify('cardExpiry')}
          label="MM/YY"
          {...form.field('cardExpiry')}
          onChangeText={(text) => change({ cardExpiry: formatExpiry(text, form.now().cardExpiry) })}
          autoComplete="cc-exp"
          keyboardType="number-pad"
        />
      </View>
    </View>
  );
}

const logBeginCheckout = () =>
  fireBaseController().logBeginCheckoutEvent({
    items: [itemOnSale(Number(usePayment.getState().payment.price))],
  });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  half: { width: '48%' },
});
