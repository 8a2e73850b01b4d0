/*
 * Shows agencies as pins on a map and as cards in a sheet over it. The customer's position leads
 * to a reading of those nearby, while TownSearch delivers those of a county, which from then on
 * win in the list, the map's centre and the name of the place. A press on a pin or a card goes
 * through `select`, which moves the sheet, the list and the camera together by their refs.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { MapHandle, MapPoint } from '../../Components/CustomMapView';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import type { SheetListMotion, SheetMotion } from '../../platform/sheet';
import { getAgenciesByCoordinates } from '../../services/agency';
import { useColors } from '../../theme';
import { AgencyCard, CARD_STEP } from './AgencyCard';
import { noTown } from './CityAndCountyModal';
import { PlacesMap } from './PlacesMap';
import { PlacesSheet } from './PlacesSheet';
import { CLOSE_ZOOM, distanceBetween, eachOnce, type Place, placeOfAgency } from './places';
import { type SearchWindow, TownSearch } from './TownSearch';
import { useStartingPlace } from './useStartingPlace';

/**
 * LOW and HIGH are indexes into the sheet's snapPoints, 30% and 50%, and have to follow their
 * order.
 */
const LOW = 0;
const HIGH = 1;

/** In degrees, from the selected pin to the middle of the map, whose lower half the high sheet covers. */
const BELOW_PIN = 0.018;

/** The agencies around the customer or, if he prefers, those of a county. */
export function Agency() {
  const identify = useIdentifier();
  const { primary, brownGrey } = useColors();
  const map = useRef<MapHandle>(null);
  const sheet = useRef<SheetMotion>(null);
  const list = useRef<SheetListMotion>(null);
  const [openWindow, setOpenWindow] = useState<SearchWindow>();
  // It starts as the shared noTown object, which the callback below compares by identity to tell
  // whether a town has been chosen.
  const [town, setTown] = useState(noTown);
  const [selected, setSelected] = useState('');

  const place = useStartingPlace(() => {
    // He may have chosen a town while the phone was still looking.
    if (town === noTown) setOpenWindow('filter');
  });
  const { position, address } = place;
  // Without a position nothing is requested and the list is empty. The position is turned into
  // text because that is equal for equal coordinates, even when the object is a new one.
  const nearby = useReading(
    async () => (position ? findAgencies(position) : []),
    JSON.stringify(position),
  );
  /** The agencies of a county take the place of those around the customer, however late these are found. */
  const [ofCounty, setOfCounty] = useState<{ agencies: Place[]; name: string }>();
  const agencies = ofCounty?.agencies ?? nearby.answer ?? [];

  // The name is fixed at the moment of the find, so a town picked later without a search does not
  // change what the page says. An empty result returns early and leaves the former agencies
  // standing.
  const showOfCounty = (found: Place[]) => {
    const [first] = found;
    if (!first) return;
    setOfCounty({ agencies: found, name: `${town.city}, ${town.county}` });
    sheet.current?.snapTo(LOW);
    // The list jumps without animation, as its old offset means nothing for the new agencies.
    list.current?.scrollToOffset({ offset: 0, animated: false });
    if (first.position) map.current?.animateCamera({ center: first.position, zoom: CLOSE_ZOOM });
  };

  const select = ({ id, position }: Place, index: number) => {
    setSelected(id);
    sheet.current?.snapTo(HIGH);
    if (position) {
      // A smaller latitude puts the centre south of the pin, so the pin appears above the middle:
      // one at 41.018 gives a centre at 41.
      const center = { ...position, latitude: position.latitude - BELOW_PIN };
      map.current?.animateCamera({ center, zoom: CLOSE_ZOOM });
    }
    // The card above stays in sight as a whole.
    const offset = Math.max(0, (index - 1) * CARD_STEP);
    // With 104 from card to card, index 3 scrolls to 208, where card 2 begins. Index 0 and 1 both
    // stay at 0.
    list.current?.scrollToOffset({ offset, animated: true });
  };

  // The sheet is left out as long as there are no agencies and either the position is missing or
  // the reading still runs. After that it also appears empty, to carry its notice.
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <PlacesMap
        map={map}
        center={ofCounty?.agencies[0]?.position ?? position}
        place={place}
        town={ofCounty?.name}
        onFilter={() => setOpenWindow('filter')}
        places={agencies}
        pinColor={({ id }) => (id === selected ? primary : brownGrey)}
        onPin={select}
      >
        {(agencies.length > 0 || (position && nearby.state !== 'loading')) && (
          <PlacesSheet
            {...identify('agencies')}
            sheet={sheet}
            list={list}
            snapPoints={['30%', '50%']}
            places={agencies}
            renderItem={({ item: agency, index }) => (
              <AgencyCard
                {...identify(`agency/${index}`)}
                agency={agency}
                distance={position && agency.position && distanceBetween(position, agency.position)}
                isSelected={agency.id === selected}
                onPress={() => select(agency, index)}
                start={address || ofCounty?.name || ''}
              />
            )}
            of={nearby}
            nothing="Yakınınızda acente bulunmamaktadır."
          />
        )}
      </PlacesMap>
      <TownSearch
        open={openWindow}
        setOpen={setOpenWindow}
        town={town}
        setTown={setTown}
        find={({ coordinates: { x, y } }) => findAgencies({ longitude: x, latitude: y })}
        onFound={showOfCounty}
        agency
      />
    </SafeAreaView>
  );
}

/**
 * The service takes the longitude first, the reverse of the usual spoken order. Repeated agencies
 * are dropped here, so both searches get a list without them.
 */
const findAgencies = async ({ longitude, latitude }: MapPoint) =>
  eachOnce((await getAgenciesByCoordinates(longitude, latitude)).map(placeOfAgency));

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
