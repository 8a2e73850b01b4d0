/*
 * Puts a band with the starting place above a map and draws a marker for each place whose position
 * is known. It holds no state: the owner passes the places, decides the colour of a pin and what
 * pressing it does, and can move the camera through `map`. Without a `center` the map shows the
 * whole of Turkey.
 */
import type { ComponentProps, PropsWithChildren, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CustomMapView,
  type MapHandle,
  MapMarker,
  type MapPoint,
  turkey,
} from '../../Components/CustomMapView';
import { PlaceBand } from '../../Components/PlaceBand';
import { useIdentifier } from '../../Components/useIdentifier';
import { type Place, regionAround } from './places';

interface PlacesMapProps
  extends PropsWithChildren,
    Pick<ComponentProps<typeof PlaceBand>, 'place' | 'town' | 'onFilter'> {
  map: RefObject<MapHandle | null>;
  /** The map goes there when it changes. */
  center?: MapPoint;
  places: Place[];
  pinColor: (place: Place) => string;
  /**
   * The index is that in `places`, where those without a position count too. If the first of three
   * has none, the markers are numbered 1 and 2, so they still agree with a list drawn from the
   * same array.
   */
  onPin: (place: Place, index: number) => void;
}

/** Where the places are. What lies over the map are its children. */
export function PlacesMap({
  map,
  center,
  places,
  pinColor,
  onPin,
  children,
  ...band
}: PlacesMapProps) {
  const identify = useIdentifier();
  return (
    <>
      <PlaceBand {...band} identifier={identify('filter')} />
      <View style={styles.map}>
        <CustomMapView
          {...identify('map')}
          customRef={map}
          center={center ? regionAround(center) : turkey}
          style={styles.map}
        >
          {places.map(
            (place, index) =>
              place.position && (
                <MapMarker
                  key={place.id}
                  {...identify(`marker/${index}`)}
                  coordinate={place.position}
                  title={place.title}
                  pinColor={pinColor(place)}
                  onPress={() => onPin(place, index)}
                />
              ),
          )}
        </CustomMapView>
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
