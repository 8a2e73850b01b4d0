/*
 * Searches agencies by city and district and offers those found in a field. The place and the
 * picked agency belong to the parent; this component reads the lists that depend on them. A city
 * leads to its districts, and both together lead to the agencies, so each choice starts the
 * reading after it.
 */
import { choicesOf } from '../../Components/ChoiceField';
import { CityAndCountyFields } from '../../Components/CityAndCountyFields';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { type Reading, useReading } from '../../Components/useReading';
import { AlertController } from '../../controllers/overlayControllers';
import { stillWanted } from '../../navigation/heard';
import { compareNames, getDistricts, type IChoice } from '../../services/address';
import { EXCLUDED_AGENCY_CODES, getAgencyByCityCodeAndCountyCode } from '../../services/agency';
import type { IAgency } from '../../stores';
import { type Area, awaited } from '../../stores/areas';
import { AgencyField } from './AgencyField';

/** Where the customer looks for an agency. */
export interface Place {
  city?: IChoice;
  /**
   * Belongs to `city`, and is never reported without it.
   */
  district?: IChoice;
}

interface AgencySearchProps {
  place: Place;
  onSearch: (place: Place) => void;
  cities: Reading<IChoice[]>;
  agency?: IAgency;
  onPick: (agency?: IAgency) => void;
}

/** Finds an agency by its city and district. */
export function AgencySearch({ place, onSearch, cities, agency, onPick }: AgencySearchProps) {
  const identify = useProductIdentifier();
  const { city, district } = place;
  // Depends on the key of the city. Before one is chosen the list is empty and nothing is
  // requested.
  const districts = useReading(
    async (area) => (city ? awaited(() => getDistricts(city.key), area) : []),
    city?.key,
  );
  // Both keys form the dependency, as in "34/3423", so a change of either one starts a new search.
  const agencies = useReading((area) => findAgencies(area, place), `${city?.key}/${district?.key}`);
  return (
    <>
      <CityAndCountyFields
        city={{
          identifier: identify('city'),
          places: cities,
          value: city?.value ?? '',
          // Leaves the district out on purpose: one from the former city would not fit the new
          // one.
          onChoose: (city) => onSearch({ city }),
        }}
        county={{
          identifier: identify('district'),
          places: districts,
          value: district?.value ?? '',
          onChoose: (district) => onSearch({ city, district }),
        }}
      />
      <AgencyField {...choicesOf(agencies)} agency={agency} onPick={onPick} />
    </>
  );
}

async function findAgencies(area: Area, { city, district }: Place): Promise<IChoice[]> {
  // Returns before any request or warning, so a half-filled place is not reported as a search that
  // found nothing.
  if (!city || !district) return [];
  // Taken before the request starts and asked after it, so that it spans the wait.
  const isWanted = stillWanted();
  const place = { cityCode: city.key, countyCode: district.key };
  const found = await awaited(() => getAgencyByCityCodeAndCountyCode(place), area);
  // Excluded agencies go before the count below, so a district that has only those is treated as
  // empty. `filter` and `map` make new arrays, so the sorting leaves the reply as it was.
  const agencies = found
    .filter(({ agencyCode }) => !EXCLUDED_AGENCY_CODES.includes(agencyCode))
    .map(({ agencyCode, agencyName }) => ({ key: agencyCode, value: agencyName }))
    .sort((one, other) => compareNames(one.value, other.value));
  // The second condition is asked only for an empty result, and keeps the warning away once the
  // search is no longer wanted.
  if (agencies.length === 0 && (await isWanted())) {
    new AlertController().warning('Uyarı.', 'Seçilen kriterlere ait acente bulunamamıştır.');
  }
  return agencies;
}
