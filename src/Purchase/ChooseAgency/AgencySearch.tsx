import { StyleSheet, View } from 'react-native';
import { ChoiceField } from '../../Components/ChoiceField';
import type { Form } from '../../Components/useForm';
import { AlertController, LoadingController } from '../../controllers/overlayControllers';
import { compareNames, getDistricts, type IChoice } from '../../services/address';
import { EXCLUDED_AGENCY_CODES, getAgencyByCityCodeAndCountyCode } from '../../services/agency';
import { unchanged } from '../../services/client/lateAnswers';
import type { IAgency } from '../../stores';
import { AgencyField } from './AgencyField';

interface Search {
  city?: IChoice;
  districts: IChoice[];
  district?: IChoice;
  agencies: IAgency[];
}

const loading = new LoadingController();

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
    const isStillChosen = unchanged(() => search.now().city);
    try {
      const found = await loading.during(() => getDistricts(chosen.key));
      if (isStillChosen()) search.set({ districts: found });
    } catch {
      // The customer has been told. Choosing the city once more asks again.
    }
  };

  const chooseDistrict = async (chosen: IChoice) => {
    search.set({ ...inNoDistrict, district: chosen });
    onPick();
    const isStillChosen = unchanged(() => search.now().district);
    try {
      const found = await loading.during(() =>
        getAgencyByCityCodeAndCountyCode({ cityCode: city?.key ?? '', countyCode: chosen.key }),
      );
      if (!isStillChosen()) return;
      if (found.length === 0) warnOfNoAgency();
      search.set({
        agencies: found
          .filter(({ agencyCode }) => !EXCLUDED_AGENCY_CODES.includes(agencyCode))
          .map(({ agencyCode, agencyName }) => ({ agencyName, agencyNumber: agencyCode }))
          .sort((one, other) => compareNames(one.agencyName, other.agencyName)),
      });
    } catch {
      // The same holds for the district.
    }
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
