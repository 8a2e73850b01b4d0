/*
 * Draws the map, its markers and its circles with react-native-maps, always on Google's map. Props
 * pass through mostly unchanged; the rest is renamed, and press events are cut down to what the
 * callbacks take.
 */
import { type ReactNode, useImperativeHandle, useRef } from 'react';
import MapView, { Circle, Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapCircleProps, MapMarkerProps, MapProps } from './map.types';

/** A map with the customer's own position, where the app may know it. */
export function MapCanvas({ ref, mapStyle, onReady, onPress, ...props }: MapProps) {
  const map = useRef<MapView>(null);
  // Callers get these two movements instead of the whole MapView. Before it is mounted they do
  // nothing.
  useImperativeHandle(
    ref,
    () => ({
      animateCamera: (camera) => map.current?.animateCamera(camera),
      animateToRegion: (region) => map.current?.animateToRegion(region),
    }),
    [],
  );
  return (
    <MapView
      {...props}
      ref={map}
      provider={PROVIDER_GOOGLE}
      customMapStyle={mapStyle}
      showsUserLocation
      onMapReady={onReady}
      onPress={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
    />
  );
}

export const MapMarker = ({ onPress, ...props }: MapMarkerProps) => (
  <Marker {...props} onPress={() => onPress?.()} />
);

export const MapCircle = (props: MapCircleProps): ReactNode => <Circle {...props} />;
