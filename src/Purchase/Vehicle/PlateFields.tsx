import { StyleSheet, View } from 'react-native';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import type { Form } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import plateCityCodes from './plateCityCodes';

interface PlateFieldsProps {
  form: Form<{ cityCode: string; plate: string }>;
  /** Until it is known who asks. */
  isLocked: boolean;
}

/** The number plate of a vehicle. Upper case and blanks do not matter: see `plateNumber`. */
export function PlateFields({ form, isLocked }: PlateFieldsProps) {
  const identify = useProductIdentifier();
  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <CityCodeField form={form} isLocked={isLocked} />
      </View>
      <View style={styles.half}>
        <TextInputHoveringLabel
          {...identify('plate')}
          label="Plaka Kodu"
          placeholder="Örn. ABC123"
          {...form.field('plate')}
          autoCapitalize="characters"
          autoCorrect={false}
          editable={!isLocked}
          forceDisabled={isLocked}
        />
      </View>
    </View>
  );
}

/** The city in which a vehicle is registered, or will be. */
export function CityCodeField({ form, isLocked }: PlateFieldsProps) {
  const identify = useProductIdentifier();
  return (
    <TextInputHoveringLabel
      {...identify('cityCode')}
      inputType="searchable"
      label="İl Kodu"
      searchableInputPlaceHolder="Örn. 34"
      placeHolder="Örn. 34"
      data={plateCityCodes}
      {...form.field('cityCode')}
      forceDisabled={isLocked}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
});
