/*
 * Lets a customer set the place of a service by touching the map, by searching, or by starting
 * from the device's position. All three end in one point, which centres the map, places the marker
 * and triggers the lookup of the address in words. Two guards keep late answers out: a counter for
 * lookups that would move the point, and a flag in the effect for addresses of a point that has
 * been left. The request with its location then goes to the review window.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CustomMapView, MapMarker, type MapPoint } from '../../../../Components/CustomMapView';
import { Icon } from '../../../../Components/Icon';
import { PressableOpacity } from '../../../../Components/PressableOpacity';
import { RadiusButton } from '../../../../Components/RadiusButton';
import { SearchableSelectPicker } from '../../../../Components/SearchableSelectPicker';
import { Text } from '../../../../Components/Text';
import { useIdentifier } from '../../../../Components/useIdentifier';
import type { PoliciesRoutes } from '../../../../navigation/routes/policies';
import { currentPosition } from '../../../../platform/location';
import {
  getAddressDetailsFromLocation,
  getAddressWithPlacesAPI,
  getCoordinatesFromAddress,
  type IAddressRecord,
} from '../../../../services/places';
import { GlobalShadows, useColors } from '../../../../theme';
import { MipReviewRequestPage } from './MipReviewRequestPage';
import { districts } from './places';

/**
 * The point before anything else is known. It stays if the position cannot be read and the
 * customer chooses nothing.
 */
const ISTANBUL: MapPoint = { latitude: 41.0422, longitude: 29.0083 };

/** Asks where a service is needed, by a point on the map. */
export default function MipAddressMapPage({
  route,
}: StackScreenProps<PoliciesRoutes, 'MipAddressMapPage'>) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const [request, setRequest] = useState(route.params.mipRequestToCreate);
  // Must be replaced and not changed in place: the address effect depends on the identity of this
  // object.
  const [point, setPoint] = useState(ISTANBUL);
  const [address, setAddress] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  const [isReviewing, setIsReviewing] = useState(false);
  // What the customer has chosen is not replaced by an answer to an earlier question.
  const wish = useRef(0);

  // A touch on the map takes effect at once. Raising the counter also makes any lookup still under
  // way outdated.
  const moveTo = (next: MapPoint) => {
    wish.current++;
    setPoint(next);
  };

  // Runs a lookup that may take a while and moves the point only if nothing newer was asked for.
  // Say the position at the start is asked as number 1 and the customer then touches the map,
  // which makes the counter 2: when the position arrives, 1 is not 2 and it is dropped.
  const moveOnce = async (find: () => Promise<MapPoint | undefined>) => {
    const asked = ++wish.current;
    // A place that was not found leaves the point where it is.
    const found = await find().catch(() => undefined);
    // A failed lookup and one without a result both arrive as undefined, so this one check covers
    // them.
    if (found && asked === wish.current) setPoint(found);
  };

  // As an effect event this may be called from the effect below without being a dependency. The
  // device is therefore asked when the page is mounted, not after each render.
  const beginHere = useEffectEvent(() => {
    moveOnce(() => currentPosition({ timeout: 15_000, maximumAge: 10_000 }));
  });
  useEffect(() => beginHere(), []);

  // Runs for the starting point too, so an address is looked up before the customer has done
  // anything.
  useEffect(() => {
    let isCurrent = true;
    // The failure handler is the second argument of then, so it covers a failed lookup but not an
    // error thrown while the answer is handled.
    getAddressDetailsFromLocation({ lat: point.latitude, lng: point.longitude }).then(
      ([nearest]) => {
        // The flag is cleared when the point changes or the page goes away. A lookup that finds no
        // record leaves the former address standing.
        if (!isCurrent || !nearest) return;
        const location = inWords(nearest);
        setAddress(location);
        // Works on the latest request instead of the one this effect closed over. Otherwise an
        // address that arrives late would wipe out a note written in the meantime.
        setRequest((request) => ({ ...request, location }));
      },
      // The address before it stays, and the customer can move the point again.
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [point]);

  // Goes from text to predictions, and from the first prediction to its coordinates. Both calls
  // run within one moveOnce, so a touch on the map during either of them wins over the result.
  const search = (text: string) =>
    moveOnce(async () => {
      const [first] = (await getAddressWithPlacesAPI(text)).predictions;
      // Without a prediction the point stays, just as after a failure.
      if (!first) return undefined;
      const { location } = await getCoordinatesFromAddress(first.place_id);
      // The service speaks of lat and lng, the map of latitude and longitude.
      return { latitude: location.lat, longitude: location.lng };
    });

  const confirm = () => {
    setRequest({ ...request, address });
    setIsReviewing(true);
  };

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <CustomMapView
        {...identify('map')}
        center={{ ...point, latitudeDelta: 0.01, longitudeDelta: 0.01 }}
        onPress={moveTo}
        style={styles.map}
      >
        <MapMarker coordinate={point} pinColor={primary} />
      </CustomMapView>
      <View style={styles.top}>
        <PressableOpacity
          {...identify('search')}
          onPress={() => setIsSearching(true)}
          style={[styles.strip, styles.search]}
        >
          <Text color="blueGrey">Ara</Text>
        </PressableOpacity>
        <View style={styles.strip}>
          <Icon name="Location" size={24} color={primary} strokeWidth={10} />
          <Text color="darkGreyBlue" style={styles.address}>
            {address}
          </Text>
        </View>
      </View>
      <View style={styles.card}>
        <Text color="blueGrey" center>
          Farklı bir adres seçmek için haritaya dokunarak simgenin konumunu değiştirebilirsiniz.
        </Text>
        <RadiusButton
          {...identify('confirmLocation')}
          innerText="Konumu Onayla"
          disabled
          onPress={confirm}
        />
      </View>
      <SearchableSelectPicker
        {...identify('places')}
        visible={isSearching}
        label="Ara"
        data={districts}
        onDismiss={(place) => {
          // The picker closes with or without a choice; a search starts only when a place was
          // chosen.
          setIsSearching(false);
          if (place) search(place.value);
        }}
      />
      <MipReviewRequestPage
        isOpen={isReviewing}
        request={request}
        onNote={(notes) => setRequest({ ...request, notes })}
        onClose={() => setIsReviewing(false)}
      />
    </SafeAreaView>
  );
}

/**
 * Street 'Moda Cad.', number '5', locality 'Kadıköy' and area 'İstanbul' give 'Moda Cad. No: 5
 * Kadıköy / İstanbul'. With an empty number the part with 'No:' drops out.
 */
const inWords = ({ streetName, streetNumber, locality, adminArea }: IAddressRecord) =>
  `${streetName} ${streetNumber && `No: ${streetNumber} `}${locality} / ${adminArea}`;

/**
 * The search strip and the address float over the map. With box-none their container takes no
 * touches itself, so a touch beside the strips still reaches the map and moves the point.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  map: { flex: 1 },
  top: { position: 'absolute', top: 12, left: 24, right: 24, gap: 8, pointerEvents: 'box-none' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: 'white',
    ...GlobalShadows[5],
  },
  search: { borderRadius: 22 },
  address: { flex: 1 },
  card: { gap: 16, padding: 24, backgroundColor: 'white' },
});
