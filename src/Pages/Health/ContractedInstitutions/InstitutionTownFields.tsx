/*
 * Offers the cities that have institutions and, for the chosen one, its counties. The town itself
 * belongs to the caller, who gets a complete new one with each choice.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { CityAndCountyFields } from '../../../Components/CityAndCountyFields';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import { useReading } from '../../../Components/useReading';
import { getCitiesForNetworks, getDistrictsForNetworks } from '../../../services/address';

export interface InstitutionTown {
  city: string;
  /** The county. */
  district: string;
}

interface TownFieldsProps {
  town: InstitutionTown;
  onChange: (town: InstitutionTown) => void;
  /** The names of the fields, for tests and screen readers. */
  controls: { city: string; district: string };
  isInWindow?: boolean;
}

/** Names a town that has institutions. Another city leaves its county open. */
export function InstitutionTownFields({
  town: { city, district },
  onChange,
  controls,
  isInWindow,
}: TownFieldsProps) {
  const identify = useProductIdentifier();
  const cities = useReading(getCitiesForNetworks);
  // The city is the key of this reading, so another city reads its own counties. Without a city
  // the list is empty and no request is made.
  const districts = useReading(async () => (city ? getDistrictsForNetworks(city) : []), city);

  // An effect event sees the latest state of both readings, while the callback below never has to
  // change.
  const askAgain = useEffectEvent(() => {
    if (cities.state === 'failed') cities.again();
    if (districts.state === 'failed') districts.again();
  });
  // Runs when the screen gains focus and not on every render, so a failed list is asked for again
  // when the customer comes back.
  useFocusEffect(useCallback(() => askAgain(), []));

  return (
    <CityAndCountyFields
      isInWindow={isInWindow}
      city={{
        identifier: identify(controls.city),
        places: cities,
        value: city,
        // The county is emptied in the same change, or Çankaya could stay chosen under a city
        // other than Ankara.
        onChoose: ({ value }) => onChange({ city: value, district: '' }),
      }}
      county={{
        identifier: identify(controls.district),
        places: districts,
        value: district,
        onChoose: ({ value }) => onChange({ city, district: value }),
      }}
    />
  );
}
