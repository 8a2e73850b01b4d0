import { StyleSheet, View } from 'react-native';
import { ChoiceField } from '../Components/ChoiceField';
import { useReading } from '../Components/useReading';
import { LoadingController } from '../controllers/overlayControllers';
import { getCountyListByCity, getTurkishCities, type IPlace } from '../services/agency';

export interface Town {
  city: IPlace;
  county: IPlace;
}

const nowhere: IPlace = { code: '', name: '' };
export const noTown: Town = { city: nowhere, county: nowhere };

interface TownFieldsProps extends Town {
  /** The names of the two fields, for tests. */
  controls: { city: string; county: string };
  onChange: (town: Partial<Town>) => void;
}

const loading = new LoadingController();

/** A city and one of its counties, as the insurer's agencies know them. */
export function TownFields({ city, county, controls, onChange }: TownFieldsProps) {
  const cities = useReading(() => loading.during(readCities));
  const counties = useReading(() => readCounties(city.code), city.code);
  return (
    <View style={styles.fields}>
      <View style={styles.field}>
        <ChoiceField
          control={controls.city}
          label="İl"
          choices={asChoices(cities.answer)}
          value={city.name}
          loading={cities.state === 'loading'}
          askAgain={cities.state === 'failed' ? cities.again : undefined}
          onChoose={({ place }) => {
            if (place.code !== city.code) onChange({ city: place, county: nowhere });
          }}
        />
      </View>
      <View style={styles.field}>
        <ChoiceField
          control={controls.county}
          label="İlçe"
          choices={asChoices(counties.answer)}
          value={county.name}
          loading={counties.state === 'loading'}
          askAgain={counties.state === 'failed' ? counties.again : undefined}
          onChoose={({ place }) => onChange({ county: place })}
        />
      </View>
    </View>
  );
}

const asChoices = (places: IPlace[] = []) => places.map((place) => ({ value: place.name, place }));

const readCities = async () => (await getTurkishCities()).cities;

const readCounties = async (cityCode: string) =>
  cityCode ? loading.during(async () => (await getCountyListByCity(cityCode)).towns) : [];

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: 16 },
  field: { flex: 1 },
});
