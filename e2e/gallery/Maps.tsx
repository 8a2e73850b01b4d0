/*
 * Shows two maps with the address search and the customer's position. The first map follows the
 * `center` state, which a search, the position button or a press on a marker changes. The second
 * keeps a fixed center and is moved through its handle instead. What the services found, or why
 * nothing was found, appears as text between the controls and the maps.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CustomMapView,
  type IMapCenter,
  type MapHandle,
  MapLine,
  MapMarker,
} from '../../src/Components/CustomMapView';
import { Icon } from '../../src/Components/Icon';
import { RadiusButton } from '../../src/Components/RadiusButton';
import { Text, TextInput } from '../../src/Components/Text';
import { handleLocationFlow } from '../../src/controllers/location';
import { currentPosition } from '../../src/platform/location';
import {
  getAddressDetailsFromLocation,
  getAddressWithPlacesAPI,
  getCoordinatesFromAddress,
} from '../../src/services/places';

/**
 * Start of both maps. Its two deltas, the extent of the visible area in degrees, are reused
 * whenever a search or the position moves the first map.
 */
const kadikoy: IMapCenter = {
  latitude: 40.99,
  longitude: 29.029,
  latitudeDelta: 0.0922,
  longitudeDelta: 0.0421,
};

/**
 * Serves as markers and, in this order, as the points of the line. The title is also the marker's
 * key, so titles must differ.
 */
const hospitals = [
  { title: 'Moda Sağlık Merkezi', latitude: 40.9836, longitude: 29.0312 },
  { title: 'Koşuyolu Kalp Hastanesi', latitude: 41.0105, longitude: 29.0372 },
];

export function Maps() {
  const [center, setCenter] = useState(kadikoy);
  const [typed, setTyped] = useState('');
  const [answer, setAnswer] = useState('');
  // Null until the second map has set it, hence the optional call in the button below.
  const ownCamera = useRef<MapHandle>(null);

  // Takes two requests: the typed text gives predictions, and the place_id of the first one gives
  // the coordinates and the parts of the address. The other predictions are ignored.
  const search = async () => {
    const { predictions } = await getAddressWithPlacesAPI(typed);
    const [first] = predictions;
    // With no prediction the map stays where it is, and just the text changes.
    if (!first) return setAnswer('Bulunamadı');
    const { location, formatted_address, county, city } = await getCoordinatesFromAddress(
      first.place_id,
    );
    setAnswer(`${formatted_address} | ${county} | ${city}`);
    // The service says lat and lng, the map wants latitude and longitude. Spreading kadikoy first
    // supplies the deltas.
    setCenter({ ...kadikoy, latitude: location.lat, longitude: location.lng });
  };

  // Asks for permission first, then for the position with a limit of 15 seconds, then for the
  // address there. A refusal ends it before any position is requested.
  const goToCustomer = async () => {
    if (!(await handleLocationFlow())) return setAnswer('Konum izni yok');
    const { latitude, longitude } = await currentPosition({ timeout: 15_000 });
    // Moves the map before the address is looked up, so the position shows without waiting for
    // that answer.
    setCenter({ ...kadikoy, latitude, longitude });
    const [address] = await getAddressDetailsFromLocation({ lat: latitude, lng: longitude });
    setAnswer(address?.formattedAddress ?? 'Adres yok');
  };

  return (
    <View style={styles.page}>
      <View style={styles.row}>
        <TextInput
          value={typed}
          onChangeText={setTyped}
          placeholder="Adres ara"
          style={styles.input}
          testID="search"
        />
        <RadiusButton disabled innerText="Ara" width={60} onPress={search} testID="find" />
        <RadiusButton
          disabled
          innerText="Konumum"
          width={100}
          onPress={goToCustomer}
          testID="locate"
        />
      </View>
      <Text testID="answer">{answer}</Text>
      <CustomMapView center={center} radius={2} style={styles.map} testID="map">
        {hospitals.map(({ title, ...coordinate }) => (
          <MapMarker
            key={title}
            coordinate={coordinate}
            title={title}
            onPress={() => setCenter({ ...center, ...coordinate })}
            testID={`marker/${title}`}
          />
        ))}
        <MapLine coordinates={hospitals} strokeColor="#1099ff" strokeWidth={3} />
      </CustomMapView>
      <CustomMapView center={kadikoy} customRef={ownCamera} style={styles.map} testID="ownCamera">
        <MapMarker coordinate={kadikoy} testID="icon">
          <Icon name="OptionalMarkerOne" size={40} color="#1099ff" />
        </MapMarker>
      </CustomMapView>
      <RadiusButton
        disabled
        innerText="Ankara'ya git"
        onPress={() =>
          ownCamera.current?.animateCamera({
            center: { latitude: 39.92, longitude: 32.854 },
            zoom: 11,
          })
        }
        testID="toAnkara"
      />
    </View>
  );
}

/**
 * Both maps use the same flex, so they share the height that is left equally.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 12, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  input: {
    flex: 1,
    height: 46,
    minWidth: 0,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  map: { flex: 1 },
});
