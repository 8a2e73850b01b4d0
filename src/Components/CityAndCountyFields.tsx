import { StyleSheet, View } from 'react-native';
import { choicesOf, NamedChoiceField } from './ChoiceField';
import type { IPickerItem } from './SearchableSelectPicker';
import type { Identifier } from './useIdentifier';
import type { Reading } from './useReading';

interface PlaceFieldProps<Place extends IPickerItem> {
  /** What there is to choose from. Where it could not be read, a press on the field asks again. */
  places: Reading<Place[]>;
  value: string;
  /** What the field says until a place has been chosen. */
  hint?: string;
  onChoose: (place: Place) => void;
  identifier: Identifier;
}

interface CityAndCountyFieldsProps<City extends IPickerItem, County extends IPickerItem> {
  city: PlaceFieldProps<City>;
  county: PlaceFieldProps<County>;
  /** In a window their names would not fit beside each other. */
  isInWindow?: boolean;
}

/** A city, and beside it one of its counties. */
export const CityAndCountyFields = <City extends IPickerItem, County extends IPickerItem>({
  city,
  county,
  isInWindow = false,
}: CityAndCountyFieldsProps<City, County>) => (
  <View style={!isInWindow && styles.row}>
    <View style={!isInWindow && styles.field}>
      <PlaceField label="İl" {...city} />
    </View>
    <View style={!isInWindow && styles.field}>
      <PlaceField label="İlçe" {...county} />
    </View>
  </View>
);

const PlaceField = <Place extends IPickerItem>({
  places,
  identifier,
  ...field
}: PlaceFieldProps<Place> & { label: string }) => (
  <NamedChoiceField {...identifier} {...field} {...choicesOf(places)} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  field: { flex: 1 },
});
