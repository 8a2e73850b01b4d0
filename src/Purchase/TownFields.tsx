/*
 * Offers a city and a county, with lists read from the agency service. The component keeps no
 * choice of its own: `city` and `county` come from the caller, and a choice goes back through
 * `onChange`. The code of the city decides which counties are read.
 */
import { CityAndCountyFields } from '../Components/CityAndCountyFields';
import { useProductIdentifier } from '../Components/useIdentifier';
import { useReading } from '../Components/useReading';
import { getCountyListByCity, getTurkishCities, type IPlace } from '../services/agency';
import { awaited } from '../stores/areas';

export interface Town {
  city: IPlace;
  county: IPlace;
}

/**
 * The empty code matters: `readCounties` answers it with an empty list and asks the service
 * nothing.
 */
const nowhere: IPlace = { code: '', name: '' };
export const noTown: Town = { city: nowhere, county: nowhere };

interface TownFieldsProps extends Town {
  /** The names of the two fields, for tests. */
  controls: { city: string; county: string };
  /** What they say until a place has been chosen. */
  hints?: { city: string; county: string };
  /**
   * Gets just the parts that change, so the caller has to merge them into the town it holds.
   */
  onChange: (town: Partial<Town>) => void;
}

/** A city and one of its counties, as the insurer's agencies know them. */
export function TownFields({ city, county, controls, hints, onChange }: TownFieldsProps) {
  const identify = useProductIdentifier();
  const cities = useReading((area) => awaited(readCities, area));
  const counties = useReading(() => readCounties(city.code), city.code);
  return (
    <CityAndCountyFields
      city={{
        identifier: identify(controls.city),
        places: cities,
        value: city.name,
        hint: hints?.city,
        // A new city clears the county in the same change, as the old one lies elsewhere. Choosing
        // the same city again keeps the county.
        onChoose: ({ place }) => {
          if (place.code !== city.code) onChange({ city: place, county: nowhere });
        },
      }}
      county={{
        identifier: identify(controls.county),
        places: counties,
        value: county.name,
        hint: hints?.county,
        onChoose: ({ place }) => onChange({ county: place }),
      }}
    />
  );
}

/**
 * The field works with names; the place travels along so that its code is at hand when one is
 * chosen.
 */
const asChoices = (places: IPlace[]) => places.map((place) => ({ value: place.name, place }));

const readCities = async () => asChoices((await getTurkishCities()).cities);

const readCounties = async (cityCode: string) =>
  cityCode ? awaited(async () => asChoices((await getCountyListByCity(cityCode)).towns)) : [];
