import { heard } from '../../navigation/heard';
import { CityAndCountyModal, type Town } from './CityAndCountyModal';
import { NotFoundModal } from './NotFoundModal';
import type { Place } from './places';

/** What lies over the map. */
export type SearchWindow = 'filter' | 'nothingFound';

interface TownSearchProps {
  open?: SearchWindow;
  setOpen: (window?: SearchWindow) => void;
  town: Town;
  setTown: (town: Town) => void;
  find: (town: Town) => Promise<Place[]>;
  /** Not told of a search that has failed: the customer has heard of it, and sees what he saw before. */
  onFound: (places: Place[]) => void;
  /** Agencies are looked for, and not auto services. */
  agency?: boolean;
}

/** Looks around another town than the customer's own, until something is found or he gives up. */
export function TownSearch({
  open,
  setOpen,
  town,
  setTown,
  find,
  onFound,
  agency = false,
}: TownSearchProps) {
  const close = () => setOpen(undefined);

  const onFilterPress = async () => {
    close();
    const places = await heard(() => find(town));
    if (!places) return;
    if (places.length === 0) setOpen('nothingFound');
    onFound(places);
  };

  return (
    <>
      <CityAndCountyModal
        visible={open === 'filter'}
        setVisible={close}
        town={town}
        setTown={setTown}
        onFilterPress={onFilterPress}
        buttonDisabled={town.county !== ''}
      />
      <NotFoundModal
        visible={open === 'nothingFound'}
        setVisible={close}
        onPress={() => setOpen('filter')}
        agency={agency}
      />
    </>
  );
}
