/*
 * Renders two linked fields, city and county, with choices read from the address service. The
 * parent owns the town: a choice goes out through onChange and comes back as a prop, and a new
 * city then brings its own list of counties.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceField } from '../../../Components/ChoiceField';
import { useReading } from '../../../Components/useReading';
import { getCitiesForNetworks, getDistrictsForNetworks } from '../../../services/address';

export interface Town {
  /**
   * Empty while none is chosen.
   */
  city: string;
  /** The county. */
  district: string;
}

interface TownFieldsProps {
  town: Town;
  onChange: (town: Town) => void;
  /** The names of the fields, for tests and screen readers. */
  controls: { city: string; district: string };
}

/** Names a town that has institutions. Another city leaves its county open. */
export function TownFields({ town: { city, district }, onChange, controls }: TownFieldsProps) {
  const cities = useReading(getCitiesForNetworks);
  // The city is the key of this reading, so another city reads its counties. Without a city the
  // answer is an empty list and nothing is requested.
  const districts = useReading(async () => (city ? getDistrictsForNetworks(city) : []), city);

  // Retries only the lists that failed, when the screen comes into focus. As an effect event it
  // sees the latest states while the focus callback stays the same. If the callback depended on
  // the states, it would run again at each change and could repeat a failing request endlessly.
  const askAgain = useEffectEvent(() => {
    if (cities.state === 'failed') cities.again();
    if (districts.state === 'failed') districts.again();
  });
  useFocusEffect(useCallback(() => askAgain(), []));

  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <ChoiceField
          control={controls.city}
          label="İl"
          choices={cities.answer ?? []}
          value={city}
          loading={cities.state === 'loading'}
          onChoose={({ value }) => onChange({ city: value, district: '' })}
        />
      </View>
      <View style={styles.field}>
        <ChoiceField
          control={controls.district}
          label="İlçe"
          choices={districts.answer ?? []}
          value={district}
          loading={districts.state === 'loading'}
          onChoose={({ value }) => onChange({ city, district: value })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  field: { flex: 1 },
});
