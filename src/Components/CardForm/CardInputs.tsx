/*
 * Lays out name, surname, number and expiry of a card, with room for one more element beside the
 * expiry. Values come from the form, and each edit leaves as a partial set of fields through
 * onChange. Number and expiry are reformatted on the way, so the customer sees the tidied text and
 * not his raw input.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInputHoveringLabel } from '../TextInputHoveringLabel';
import type { Form } from '../useForm';
import type { Identifier } from '../useIdentifier';
import { formatExpiry } from './cardExpiry';
import type { CardFields } from './cardFields';
import { readCardNumber } from './cardNumber';

/**
 * A number brings its type along: typing "4111" reports cardNumber "4111" and cardType "visa" in
 * one change, so the two cannot drift apart. The expiry is formatted with the text shown so far,
 * which is kept when a year has three digits: "12 / 305" stays "12 / 30".
 */
interface CardInputsProps extends PropsWithChildren {
  form: Form<CardFields>;
  identify: (control: string) => Identifier;
  /**
   * Without it, changes go straight to form.set. A caller that passes its own must store the
   * fields in the form itself, or the inputs keep their old values.
   */
  onChange?: (fields: Partial<CardFields>) => void;
}

/** The fields of a card. Its children stand beside the last of them. */
export const CardInputs = ({ form, identify, onChange = form.set, children }: CardInputsProps) => (
  <>
    <View style={styles.row}>
      <View style={styles.half}>
        <TextInputHoveringLabel
          {...identify('name')}
          label="Ad"
          {...form.field('name')}
          onChangeText={(name) => onChange({ name })}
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
          onChangeText={(surname) => onChange({ surname })}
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
      onChangeText={(text) => onChange(readCardNumber(text))}
      autoComplete="cc-number"
      keyboardType="number-pad"
    />
    <View style={styles.row}>
      <View style={styles.half}>
        <TextInputHoveringLabel
          {...identify('cardExpiry')}
          label="MM/YY"
          {...form.field('cardExpiry')}
          onChangeText={(text) =>
            onChange({ cardExpiry: formatExpiry(text, form.now().cardExpiry) })
          }
          autoComplete="cc-exp"
          keyboardType="number-pad"
        />
      </View>
      <View style={styles.half}>{children}</View>
    </View>
  </>
);

/**
 * Two halves of 48% leave a gap of 4% between them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  half: { width: '48%' },
});
