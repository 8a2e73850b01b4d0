import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCities } from '../../services/address';
import { getBuildingInfo } from '../../services/daskOperation';
import { useDaskStore } from '../../stores';
import { ChoiceField, choicesOf } from '../ChoiceField';
import type { Form } from '../useForm';
import { useReading } from '../useReading';
import { type AddressValues, type Level, levels, type Place } from './levels';
import { useAddressCascade } from './useAddressCascade';

export { AddressFieldSchema, noAddress } from './levels';

interface AddressFieldsProps {
  form: Form<AddressValues>;
  /** Asks no further than for the district. */
  onlyCityAndCounty?: boolean;
  /** Told the register's code of each province that the customer chooses. */
  setCityCode?: (code: string) => void;
  /** Told the register's code of each district that the customer chooses. */
  setCountyCode?: (code: string) => void;
}

/** An address, chosen step by step from the national register. Its dwelling is what gets insured. */
export function AddressFields({
  form,
  onlyCityAndCounty = false,
  setCityCode,
  setCountyCode,
}: AddressFieldsProps) {
  const cities = useReading(getCities);
  const { choose, placesOf } = useAddressCascade(form);
  const { setBuildingInfo } = useDaskStore();
  // For the questions about the building, which come next. They ask again if need be.
  useEffect(() => {
    getBuildingInfo({ isQuiet: true }).then(setBuildingInfo, () => undefined);
  }, [setBuildingInfo]);

  const fieldOf = ({ field, label }: Level, position: number) => {
    const above = levels[position - 1];
    return (
      <View key={field} style={position < 2 ? styles.half : styles.whole}>
        <ChoiceField
          control={field}
          label={label}
          {...(field === 'city' ? choicesOf(cities) : placesOf(field))}
          value={form.values[field]}
          onChoose={(place: Place) => {
            choose(field, place);
            if (field === 'city') setCityCode?.(place.key);
            if (field === 'district') setCountyCode?.(place.key);
          }}
          disabled={above && form.values[above.field] === ''}
        />
      </View>
    );
  };
  return (
    <View style={styles.fields}>
      {levels.slice(0, onlyCityAndCounty ? 2 : undefined).map(fieldOf)}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  half: { width: '48%' },
  whole: { width: '100%' },
});
