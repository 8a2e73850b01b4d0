/*
 * Wraps the platform's map with a fixed style, an optional circle around the centre and a camera
 * that glides to a new centre. The map reports when it is ready; until then neither the circle is
 * drawn nor the camera moved. An effect compares each centre with the one before it and animates
 * through the component's own reference. A caller that passes its own reference takes over the
 * camera, and the effect then leaves it alone.
 */
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MapCanvas, MapCircle } from '../../platform/map';
import type { MapHandle, MapPoint, MapRegion } from '../../platform/map.types';
import type { Identifier } from '../useIdentifier';
import { dayStyle } from './dayStyle';

export { MapMarker } from '../../platform/map';
export type { MapHandle, MapPoint } from '../../platform/map.types';

export type IMapCenter = MapRegion;

/** For as long as nobody knows where to look. */
export const turkey: IMapCenter = {
  latitude: 39,
  longitude: 35.2,
  latitudeDelta: 7,
  longitudeDelta: 20,
};

interface CustomMapViewProps extends Partial<Identifier> {
  center: IMapCenter;
  /** Of a circle around the centre, in kilometres. */
  radius?: number;
  /** A press on the map itself, not on a marker. */
  onPress?: (point: MapPoint) => void;
  /** Markers and lines. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** For a screen that moves the camera itself. */
  customRef?: RefObject<MapHandle | null>;
}

/** How near the camera comes to a new centre. */
const ZOOM = 13;

export function CustomMapView({
  center,
  radius,
  onPress,
  children,
  style,
  customRef,
  testID,
  accessibilityLabel,
}: CustomMapViewProps) {
  const ownRef = useRef<MapHandle>(null);
  const [isReady, setIsReady] = useState(false);
  // Taken out as numbers so that the effect depends on values: a new center object with equal
  // coordinates does not run it again.
  const { latitude, longitude } = center;
  // For a testID of "map" this is "map/circle"; without a testID it stays undefined.
  const circleId = testID && `${testID}/circle`;
  const lastCenter = useRef({ latitude, longitude });

  useEffect(() => {
    const { current: last } = lastCenter;
    const hasMoved = latitude !== last.latitude || longitude !== last.longitude;
    // Recorded even when the camera stays put. A centre that changes before the map is ready
    // therefore counts as seen, and readiness alone, which also runs this effect, starts no
    // animation.
    lastCenter.current = { latitude, longitude };
    if (isReady && hasMoved && !customRef) {
      ownRef.current?.animateCamera({ center: { latitude, longitude }, zoom: ZOOM });
    }
  }, [isReady, latitude, longitude, customRef]);

  // The circle's radius is turned from kilometres into metres, 5 into 5000. A radius that is
  // missing or 0 draws no circle.
  return (
    <View style={style}>
      <MapCanvas
        ref={customRef ?? ownRef}
        region={center}
        mapStyle={dayStyle}
        onReady={() => setIsReady(true)}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
      >
        {isReady && radius ? (
          <MapCircle
            center={center}
            radius={radius * 1000}
            strokeColor="#4dabff60"
            fillColor="#4dabff10"
            testID={circleId}
            accessibilityLabel={circleId}
          />
        ) : null}
        {children}
      </MapCanvas>
    </View>
  );
}
