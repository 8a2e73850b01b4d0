/*
 * Shows garages on a map and as cards in a sheet over it, from one of two sources. If the route
 * brings a request, its garages are read at once; a search through `TownSearch` then replaces them
 * for as long as the screen lives. The text in the search field narrows whichever list counts, for
 * the markers and the cards alike. Windows, selection and search text are state of this component,
 * while the map and the sheet are moved through refs.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { MapHandle } from '../../../Components/CustomMapView';
import { findChoices } from '../../../Components/SearchableSelectPicker/choices';
import { SearchField } from '../../../Components/SearchField';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useReading } from '../../../Components/useReading';
import type { IAutoServicesParams } from '../../../navigation/routes/nearest';
import type { SheetMotion } from '../../../platform/sheet';
import { getAutoServices } from '../../../services/autoService';
import { noTown, type Town } from '../CityAndCountyModal';
import { PlacesMap } from '../PlacesMap';
import { PlacesSheet } from '../PlacesSheet';
import { CLOSE_ZOOM, eachOnce, type Place, placeOfService } from '../places';
import { type SearchWindow, TownSearch } from '../TownSearch';
import { useStartingPlace } from '../useStartingPlace';
import { AutoServiceCard } from './AutoServiceCard';
import { SuperiorServiceModal } from './SuperiorServiceModal';

interface AutoServiceMapProps {
  /** Without a request nothing is looked for until the customer chooses a town. */
  route: { params?: Partial<IAutoServicesParams> };
}

/**
 * The index of '100%' in the sheet's `snapPoints`, so the two have to be changed together.
 */
const HIGH = 1;

/** The garages that repair for the insurer, where the customer has looked for them. */
export default function AutoServiceMap({ route: { params } }: AutoServiceMapProps) {
  const request = params?.request;
  const identify = useIdentifier();
  const map = useRef<MapHandle>(null);
  const sheet = useRef<SheetMotion>(null);
  // One state for both windows, so they can never be open at once. Undefined means that neither
  // is.
  const [openWindow, setOpenWindow] = useState<SearchWindow>();
  const [town, setTown] = useState(noTown);
  const [searchText, setSearchText] = useState('');
  const [selected, setSelected] = useState('');
  const [isBadgeExplained, setIsBadgeExplained] = useState(false);

  const place = useStartingPlace();
  // Without a request this gives an empty list and sends nothing.
  const wanted = useReading(async () =>
    request ? findServices(request, request, request.specialityType) : [],
  );
  // Undefined until a search in a town has succeeded. The county is kept with its garages, because
  // `town` already changes while the customer is still choosing.
  const [ofTown, setOfTown] = useState<{ services: Place[]; county: string }>();
  // `??` passes over undefined only, so a town without garages stays empty and does not bring back
  // those of the request. The map is centred on the first of these, not of the narrowed ones, and
  // so keeps still while the customer types.
  const found = ofTown?.services ?? wanted.answer ?? [];
  // `findChoices` is given the title as `value` to search by. The other fields of the place stay
  // on the item and come back with it.
  const services = findChoices(
    found.map((service) => ({ ...service, value: service.title })),
    searchText,
  ).map(({ item }) => item);

  // The request has to be asked for too: without one the list is empty as well, though nothing has
  // been looked for.
  const isNothingFound = request !== undefined && wanted.state === 'empty';
  // Runs when the flag changes and not at each rendering, so the window stays closed once the
  // customer has closed it.
  useEffect(() => {
    if (isNothingFound) setOpenWindow('nothingFound');
  }, [isNothingFound]);

  // Takes undefined as well, since the first of an empty list is passed to it. The camera then
  // stays where it is, as it does for a garage without a position.
  const show = (service?: Place) => {
    if (!service?.position) return;
    map.current?.animateCamera({ center: service.position, zoom: CLOSE_ZOOM });
  };

  // The sheet appears after a search in a town, or when the reading for a request is no longer
  // loading. After such a search its notice is told 'empty' whatever became of that reading, so an
  // earlier failure is not shown for the new town.
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <SearchField
        {...identify('searchInput')}
        placeholder="Servis ara"
        value={searchText}
        onChangeText={setSearchText}
        autoCapitalize="none"
        frameStyle={styles.search}
      />
      <PlacesMap
        map={map}
        center={found[0]?.position ?? place.position}
        place={place}
        town={ofTown?.county}
        onFilter={() => setOpenWindow('filter')}
        places={services}
        pinColor={() => '#f11'}
        onPin={show}
      >
        {(ofTown || (request && wanted.state !== 'loading')) && (
          <PlacesSheet
            {...identify('autoServices')}
            sheet={sheet}
            snapPoints={['30%', '100%']}
            shade={[0, 0.7]}
            places={services}
            initialNumToRender={5}
            renderItem={({ item: service, index }) => (
              <AutoServiceCard
                {...identify(`autoService/${index}`)}
                autoService={service}
                isSelected={service.id === selected}
                onPress={() => {
                  // Remembered by id and not by index, so the selection stays with its garage when
                  // the search text shortens the list.
                  setSelected(service.id);
                  sheet.current?.snapTo(HIGH);
                }}
                start={place.address || ofTown?.county || ''}
              />
            )}
            of={{ ...wanted, state: ofTown ? 'empty' : wanted.state }}
            nothing="Aradığınız kriterde oto servis bulunamamıştır."
          />
        )}
      </PlacesMap>
      <TownSearch
        open={openWindow}
        setOpen={setOpenWindow}
        town={town}
        setTown={setTown}
        find={(town) => findServices(town, request)}
        onFound={(found) => {
          // This `town` is of the same rendering as the one passed to `find`, so the county
          // belongs to the garages even if another has been chosen meanwhile.
          setOfTown({ services: found, county: town.county });
          show(found[0]);
        }}
      />
      <SuperiorServiceModal visible={isBadgeExplained} setIsVisible={setIsBadgeExplained} />
    </SafeAreaView>
  );
}

/**
 * Brand and service type come from the request, so a search in another town keeps them; without a
 * request they are undefined. Doubles are dropped after the mapping, because `placeOfService`
 * makes the id by which they are known.
 */
const findServices = async (
  { cityCode, countyCode }: Pick<Town, 'cityCode' | 'countyCode'>,
  request?: IAutoServicesParams['request'],
  speciality?: string,
) =>
  eachOnce(
    (
      await getAutoServices(cityCode, countyCode, request?.brand, request?.serviceType, speciality)
    ).map(placeOfService),
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  search: { marginHorizontal: 24, paddingLeft: 14, borderRadius: 23 },
});
