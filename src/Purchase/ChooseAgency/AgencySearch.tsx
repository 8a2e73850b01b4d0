import { StyleSheet, View } from 'react-native';
import { ChoiceField } from '../../Components/ChoiceField';
import type { Form } from '../../Components/useForm';
import { AlertController } from '../../controllers/overlayControllers';
import { heard } from '../../navigation/heard';
import { compareNames, getDistricts, type IChoice } from '../../services/address';
import { EXCLUDED_AGENCY_CODES, getAgencyByCityCodeAndCountyCode } from '../../services/agency';
import type { IAgency } from '../../stores';
import { AgencyField } from './AgencyField';

interface Search {
  city?: IChoice;
  districts: IChoice[];
  district?: IChoice;
  agencies: IAgency[];
}

/** What was found in one place says nothing about another. */
const inNoDistrict = { district: undefined, agencies: [] };
export const inNoCity: Search = { ...inNoDistrict, city: undefined, districts: [] };

interface AgencySearchProps {
  search: Form<Search>;
  cities: IChoice[];
  agency?: IAgency;
  /** Called without one when the agency chosen before no longer counts. */
  onPick: (agency?: IAgency) => void;
}

/** Finds an agency by its city and district. */
export function AgencySearch({ search, cities, agency, onPick }: AgencySearchProps) {
  const { city, districts, district, agencies } = search.values;

  const chooseCity = async (chosen: IChoice) => {
    search.set({ ...inNoCity, city: chosen });
    onPick();
    const districts = await heard(() => getDistricts(chosen.key), {
      about: () => search.now().city,
    });
    if (districts) search.set({ districts });
  };

  const chooseDistrict = async (chosen: IChoice) => {
    search.set({ ...inNoDistrict, district: chosen });
    onPick();
    const place = { cityCode: city?.key ?? '', countyCode: chosen.key };
    const found = await heard(() => getAgencyByCityCodeAndCountyCode(place), {
      about: () => search.now().district,
    });
    if (!found) return;
    const agencies = found
      .filter(({ agencyCode }) => !EXCLUDED_AGENCY_CODES.includes(agencyCode))
      .map(({ agencyCode, agencyName }) => ({ agencyName, agencyNumber: agencyCode }))
      .sort((one, other) => compareNames(one.agencyName, other.agencyName));
    if (agencies.length === 0) warnOfNoAgency();
    search.set({ agencies });
  };

  return (
    <>
      <View style={styles.places}>
        <View style={styles.place}>
          <ChoiceField
            control="city"
            label="İl"
            choices={cities}
            value={city?.value}
            onChoose={chooseCity}
          />
        </View>
        <View style={styles.place}>
          <ChoiceField
            control="district"
            label="İlçe"
            choices={districts}
            value={district?.value}
            onChoose={chooseDistrict}
          />
        </View>
      </View>
      <AgencyField agencies={agencies} agency={agency} onPick={onPick} />
    </>
  );
}

const warnOfNoAgency = () =>
  new AlertController().warning('Uyarı.', 'Seçilen kriterlere ait acente bulunamamıştır.');

const styles = StyleSheet.create({
  places: { flexDirection: 'row', gap: 12 },
  place: { flex: 1 },
});
