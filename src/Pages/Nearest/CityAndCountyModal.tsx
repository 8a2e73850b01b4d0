/*
 * Offers two choices in a window, a city and then a county of it, and hands each one back as a
 * whole new `Town`. It keeps no choice of its own: the fields show what stands in `town`, and
 * `setTown` is the way a choice gets back to them. The cities are read without any condition, the
 * counties by the code of the city in `town`.
 */
import { CityAndCountyFields } from '../../Components/CityAndCountyFields';
import { DialogWindow } from '../../Components/Overlays/DialogWindow';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { getTownListByCode, getTurkishCities } from '../../services/agency';

/** A city, and a county of it once that is chosen, too. */
export interface Town {
  city: string;
  cityCode: string;
  county: string;
  countyCode: string;
  /** Where the county lies: longitude and latitude. */
  coordinates: { x: number; y: number };
}

/**
 * Spread into a town wherever the county has to go, so that its name, code and point are emptied
 * together. The zeros only fill the type while `county` is empty.
 */
const noCounty = { county: '', countyCode: '', coordinates: { x: 0, y: 0 } };
export const noTown: Town = { city: '', cityCode: '', ...noCounty };

interface CityAndCountyModalProps {
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
  town: Town;
  setTown: (town: Town) => void;
  /** Does not close the window by itself. */
  onFilterPress: () => unknown;
  /** The condition under which the button may be pressed, as `RadiusButton` has it. */
  buttonDisabled: boolean;
}

/** Lets the customer look around another place than his own. */
export function CityAndCountyModal({
  visible,
  setVisible,
  town,
  setTown,
  onFilterPress,
  buttonDisabled,
}: CityAndCountyModalProps) {
  const identify = useIdentifier();
  const { cityCode } = town;
  const cities = useReading(readCities);
  const counties = useReading(() => readCounties(cityCode), cityCode);
  return (
    <DialogWindow
      isOpen={visible}
      title="İl ve İlçe Seç"
      buttons={[{ label: 'Filtrele', action: onFilterPress }]}
      canContinue={buttonDisabled}
      onClose={() => setVisible(false)}
      identifiers={{ close: identify('filterClose'), buttons: [identify('filterButton')] }}
    >
      <CityAndCountyFields
        isInWindow
        city={{
          identifier: identify('city'),
          places: cities,
          value: town.city,
          // Builds on `noCounty` and not on `town`, or a county of the former city would stay
          // beside the new city's code. With Çankaya in Ankara chosen, a change to İzmir leaves
          // `county` and `countyCode` empty.
          onChoose: ({ value, code }) => setTown({ ...noCounty, city: value, cityCode: code }),
        }}
        county={{
          identifier: identify('county'),
          places: counties,
          value: town.county,
          onChoose: ({ value, code, coorX, coorY }) =>
            setTown({
              ...town,
              county: value,
              countyCode: code,
              coordinates: { x: coorX, y: coorY },
            }),
        }}
      />
    </DialogWindow>
  );
}

async function readCities() {
  const { cities } = await getTurkishCities();
  return cities.map(({ name, code }) => ({ value: name, code }));
}

async function readCounties(cityCode: string) {
  // Before a city is chosen there is no code to ask with, so the list is empty and no request is
  // made.
  if (!cityCode) return [];
  const { towns } = await getTownListByCode(cityCode);
  // Only `name` gets another key. The code and the coordinates pass through in the rest, and
  // choosing a county relies on them.
  return towns.map(({ name, ...town }) => ({ value: name, ...town }));
}
