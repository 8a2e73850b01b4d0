import { StyleSheet, View } from 'react-native';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import type { Form } from '../../Components/useForm';
import { useDamagePhoneStore } from '../../stores';
import type { Address } from './AddressWindow';
import type { ContactValues } from './contactRules';
import { districts, provinces } from './samples';

interface SummaryValues extends ContactValues, Address {
  date: string;
  time: string;
}

/** Everything of the summary that the customer can still change. */
export function SummaryFields({ form }: { form: Form<SummaryValues> }) {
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
        keyboardType="number-pad"
        maxLength={10}
      />
      <View style={styles.town}>
        <View style={styles.half}>
          <TextInputHoveringLabel
            inputType="searchable"
            label="İl"
            data={provinces}
            {...form.field('city')}
          />
        </View>
        <View style={styles.half}>
          <TextInputHoveringLabel
            inputType="searchable"
            label="İlçe"
            data={districts}
            {...form.field('county')}
          />
        </View>
      </View>
      <TextInputHoveringLabel label="Adres" {...form.field('address')} />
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

const styles = StyleSheet.create({
  fields: { marginTop: 24 },
  town: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
