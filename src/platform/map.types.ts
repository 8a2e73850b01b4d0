import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface MapPoint {
  latitude: number;
  longitude: number;
}

/** A part of the map: its middle, and how many degrees it spans. */
export interface MapRegion extends MapPoint {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** Moves the map. */
export interface MapHandle {
  animateCamera(camera: { center?: MapPoint; zoom?: number }): void;
  animateToRegion(region: MapRegion): void;
}

interface Identified {
  testID?: string;
  accessibilityLabel?: string;
}

/** A rule of the map-style format of the Google Maps SDKs. */
export interface MapStyleRule {
  featureType?: string;
  elementType?: string;
  stylers: Record<string, string | number>[];
}

export interface MapProps extends Identified {
  ref?: Ref<MapHandle>;
  /** The map moves there when it changes; the customer may move it on. */
  region: MapRegion;
  mapStyle?: MapStyleRule[];
  onReady?: () => void;
  /** A press on the map itself, not on a marker. */
  onPress?: (point: MapPoint) => void;
  /** Markers, lines and circles. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export interface MapMarkerProps extends Identified {
  coordinate: MapPoint;
  /** Shown above the marker once it is pressed. */
  title?: string;
  /** The colour of the usual pin. */
  pinColor?: string;
  onPress?: () => void;
  /** Takes the place of the pin. Its lower edge stands on the point. */
  children?: ReactNode;
}

export interface MapCircleProps extends Identified {
  center: MapPoint;
  /** In metres. */
  radius: number;
  strokeColor: string;
  fillColor: string;
}
