/*
 * Shows garages as markers on a map and as cards in a sheet, narrowed by the search text. The
 * request from the route fills the list at first, and the result of a town search replaces it from
 * then on. Markers and cards are drawn from the same filtered list, so they agree in content and
 * order. If the request finds nothing, a window opens from which the customer can go on.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import {
  CustomMapView,
  type MapHandle,
  MapMarker,
  type MapPoint,
  turkey,
} from '../../Components/CustomMapView';
import { FramedInput } from '../../Components/FramedInput';
import { Icon } from '../../Components/Icon';
import { PlaceBand } from '../../Components/PlaceBand';
import { findChoices } from '../../Components/SearchableSelectPicker/choices';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import type { IAutoServicesParams } from '../../navigation/routes/nearest';
import { Sheet, SheetList, type SheetMotion } from '../../platform/sheet';
import { getAutoServices } from '../../services/autoService';
import { AutoServiceCard } from './AutoServiceCard';
import { noTown, type Town } from './CityAndCountyModal';
import { CLOSE, type Place, placeOfService, regionAround } from './places';
import { SheetNotice } from './SheetNotice';
import { SuperiorServiceModal } from './SuperiorServiceModal';
import { type SearchWindow, TownSearch } from './TownSearch';
import { useStartingPlace } from './useStartingPlace';

interface AutoServiceMapProps {
  /** Without a request nothing is looked for until the customer chooses a town. */
  route: { params?: Partial<IAutoServicesParams> };
}

/**
 * An index into the sheet's snapPoints, where 1 stands for the full height.
 */
const HIGH = 1;

/** The garages that repair for the insurer, where the customer has looked for them. */
export default function AutoServiceMap({ route: { params } }: AutoServiceMapProps) {
  const request = params?.request;
  const identify = useIdentifier();
  const map = useRef<MapHandle>(null);
  const sheet = useRef<SheetMotion>(null);
  const [openWindow, setOpenWindow] = useState<SearchWindow>();
  const [town, setTown] = useState(noTown);
  // The text only filters what has already been loaded. Typing sends no request.
  const [searchText, setSearchText] = useState('');
  const [selected, setSelected] = useState('');
  const [isBadgeExplained, setIsBadgeExplained] = useState(false);

  // The position serves to centre the map, and the address to name the place and the start of the
  // way. Neither decides which garages are looked for.
  const { position, address } = useStartingPlace();
  // Without a request this gives an empty list and asks the backend for nothing.
  const wanted = useReading(async () => (request ? findServices(request) : []));
  // Undefined means that no town has been searched yet. An empty array would already count as a
  // result, since ?? passes over null and undefined only.
  const [ofTown, setOfTown] = useState<Place[]>();
  // The title is lent to each garage as `value` for the search that the select picker uses, and
  // the map at the end takes the garages out of its matches again.
  const services = findChoices(
    (ofTown ?? wanted.answer ?? []).map((service) => ({ ...service, value: service.title })),
    searchText,
  ).map(({ item }) => item);

  // The request has to be checked as well, because a reading without one also yields an empty list
  // although nothing was looked for.
  const isNothingFound = request !== undefined && wanted.state === 'empty';
  // The effect depends on the boolean alone, so the window opens when it turns true and is not
  // opened again by later renders after the customer has closed it.
  useEffect(() => {
    if (isNothingFound) setOpenWindow('nothingFound');
  }, [isNothingFound]);

  // Does nothing for a garage without a position, or while the map is not there yet.
  const show = (center?: MapPoint) => center && map.current?.animateCamera({ center, zoom: CLOSE });

  // The town comes from the window, while brand and service type are carried over from the route's
  // request. Without a request both are undefined and do not narrow the search.
  const findInTown = ({ cityCode, countyCode }: Town) =>
    findServices({
      cityCode,
      countyCode,
      brand: request?.brand,
      serviceType: request?.serviceType,
    });

  // The customer's own position comes first, then that of the first garage found for the request,
  // whatever the search text. With neither, the map shows the whole country. A town search does
  // not enter here, as it moves the camera itself.
  const center = position ?? wanted.answer?.[0]?.position;
  // The sheet waits for a town search or for the end of the request's reading, so without either
  // the map stays bare. A garage without a position gets no marker but keeps its index, so
  // marker/2 and autoService/2 are the same garage.
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <FramedInput
        {...identify('searchInput')}
        role="searchbox"
        icon={<Icon name="Search" size={20} color="#797e9f" />}
        placeholder="Servis ara"
        placeholderTextColor="#797e9f"
        value={searchText}
        onChangeText={setSearchText}
        autoCapitalize="none"
        autoCorrect={false}
        frameStyle={styles.search}
      />
      <PlaceBand
        address={address}
        onFilter={() => setOpenWindow('filter')}
        identifier={identify('filter')}
      />
      <View style={styles.map}>
        <CustomMapView
          {...identify('map')}
          customRef={map}
          center={center ? regionAround(center) : turkey}
          style={styles.map}
        >
          {services.map(
            ({ id, title, position }, index) =>
              position && (
                <MapMarker
                  key={id}
                  {...identify(`marker/${index}`)}
                  coordinate={position}
                  title={title}
                  pinColor="#f11"
                  onPress={() => show(position)}
                />
              ),
          )}
        </CustomMapView>
        {(ofTown || (request && wanted.state !== 'loading')) && (
          <Sheet
            ref={sheet}
            snapPoints={['30%', '100%']}
            shade={[0, 0.7]}
            handle={null}
            style={styles.sheet}
          >
            <SheetList
              {...identify('autoServices')}
              data={services}
              keyExtractor={({ id }) => id}
              initialNumToRender={5}
              renderItem={({ item: service, index }) => (
                <AutoServiceCard
                  {...identify(`autoService/${index}`)}
                  autoService={service}
                  isSelected={service.id === selected}
                  onPress={() => {
                    // The id is kept rather than the index, because the search text can change a
                    // garage's place in the list.
                    setSelected(service.id);
                    sheet.current?.snapTo(HIGH);
                  }}
                  start={address || town.county}
                />
              )}
              ListEmptyComponent={
                <SheetNotice of={wanted} nothing="Aradığınız kriterde oto servis bulunamamıştır." />
              }
              showsVerticalScrollIndicator={false}
              contentContainerStyle={styles.cards}
            />
          </Sheet>
        )}
      </View>
      <TownSearch
        open={openWindow}
        setOpen={setOpenWindow}
        town={town}
        setTown={setTown}
        find={findInTown}
        onFound={(found) => {
          setOfTown(found);
          // The camera goes to the first garage of the town. If there is none, it stays where it
          // is.
          show(found[0]?.position);
        }}
        needsTown
      />
      <SuperiorServiceModal visible={isBadgeExplained} setIsVisible={setIsBadgeExplained} />
    </SafeAreaView>
  );
}

/**
 * City and county are required and the rest is optional, so one function serves both the route's
 * request and a town search.
 */
type Request = Pick<IAutoServicesParams['request'], 'cityCode' | 'countyCode'> &
  Partial<IAutoServicesParams['request']>;

/**
 * The fields come in by name and are handed on by place, so the order in the call below has to
 * match that of getAutoServices.
 */
const findServices = async ({
  cityCode,
  countyCode,
  brand,
  serviceType,
  specialityType,
}: Request) =>
  (await getAutoServices(cityCode, countyCode, brand, serviceType, specialityType)).map(
    placeOfService,
  );

/**
 * The sheet has neither background nor shadow, so that the cards seem to lie on the map itself.
 * Elevation is Android's counterpart of the iOS shadow, which is why both are set to 0.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  search: { marginHorizontal: 24, paddingLeft: 14, borderRadius: 23 },
  map: { flex: 1 },
  sheet: { backgroundColor: 'transparent', shadowOpacity: 0, elevation: 0 },
  cards: { paddingHorizontal: 24, paddingBottom: 24 },
});
