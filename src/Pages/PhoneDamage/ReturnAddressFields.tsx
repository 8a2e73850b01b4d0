/*
 * Draws the inputs for city, county and address, with the first two side by side. It holds no
 * values itself: each input gets its props from the caller's form, so `SummaryFields` can place it
 * among its own fields.
 */
import { StyleSheet, View } from 'react-native';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import type { Form } from '../../Components/useForm';
import { districts, provinces } from './samples';

/** Where the repaired phone comes back to. */
export interface ReturnAddress {
  city: string;
  county: string;
  address: string;
}

/**
 * Only `field` is asked for, so a form with more values than these three fits as well, such as
 * that of the summary.
 */
export const ReturnAddressFields = ({ form }: { form: Pick<Form<ReturnAddress>, 'field'> }) => (
  <>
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
  </>
);

/**
 * Equal flex gives both searchable inputs the same width, whatever they contain.
 */
const styles = StyleSheet.create({
  town: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
