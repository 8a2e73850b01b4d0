/*
 * Draws the inputs with which the summary is edited: contact, return address and, for the courier,
 * date and time. All values live in the form of `InfoSummary`, which also checks and saves them;
 * only the way of delivery comes from the store.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import type { Form } from '../../Components/useForm';
import { useDamagePhoneStore } from '../../stores';
import type { ContactValues } from './contactRules';
import { type ReturnAddress, ReturnAddressFields } from './ReturnAddressFields';

/**
 * These names have to match the form of `InfoSummary`, as `form.field` finds its value by them.
 */
interface SummaryValues extends ContactValues, ReturnAddress {
  /**
   * Text such as '05/03/2024', and '14:30' for the time, not a `Date`.
   */
  date: string;
  time: string;
}

/** Everything of the summary that the customer can still change. */
export function SummaryFields({ form }: { form: Form<SummaryValues> }) {
  // The fields for date and time depend on the same flag as their rules in `InfoSummary`. If the
  // two differed, a value could be required without a field to enter it.
  const { outOfIstanbul } = useDamagePhoneStore();
  return (
    <View style={styles.fields}>
      <Text color="blueGrey">Bilgilerinizi düzenleyebilirsiniz..</Text>
      <TextInputHoveringLabel
        label="E-Posta"
        {...form.field('email')}
        keyboardType="email-address"
        autoCapitalize="none"
      />
      <TextInputHoveringLabel
        label="İkinci Telefon Numarası"
        {...form.field('tlfn')}
        inputType="phone"
      />
      <ReturnAddressFields form={form} />
      {!outOfIstanbul && (
        <>
          <TextInputHoveringLabel
            inputType="dateTimePicker"
            label="Tarih"
            minDateValue={new Date()}
            {...form.field('date')}
          />
          <TextInputHoveringLabel
            inputType="dateTimePicker"
            dateType="time"
            label="Saat"
            {...form.field('time')}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { marginTop: 24 } });
