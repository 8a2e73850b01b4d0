/*
 * Draws the map in a browser with Leaflet. MapCanvas loads the library once it is mounted, opens a
 * map in its frame, moves it to the region and then hands library and map down through a context;
 * its children are rendered from then on. Markers, circles and the position dot each make one
 * Leaflet layer through useLayer, and their effects carry later props over to it. What a marker
 * looks like is drawn by React, through a portal into an element that Leaflet moves.
 */
import type * as Leaflet from 'leaflet';
import {
  createContext,
  type FocusEvent,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { View } from 'react-native';
import { followPosition } from './location.web';
import type * as phone from './map';
import type { MapPoint, MapRegion } from './map.types';

interface OpenMap {
  leaflet: typeof Leaflet;
  map: Leaflet.Map;
}

const OpenMapContext = createContext<OpenMap | undefined>(undefined);

export const MapCanvas: typeof phone.MapCanvas = ({
  ref,
  region,
  onReady,
  onPress,
  children,
  testID,
  style,
}) => {
  const frame = useRef<HTMLDivElement>(null);
  const [open, setOpen] = useState<OpenMap>();
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;

  // Until the map is open, both calls are dropped, not kept for later.
  useImperativeHandle(
    ref,
    () => ({
      animateCamera: ({ center, zoom }) =>
        open?.map.flyTo(center ? at(center) : open.map.getCenter(), zoom, FLIGHT),
      animateToRegion: (target) => open && show(open.map, target, FLIGHT),
    }),
    [open],
  );

  // An effect event sees the region and onReady of the latest render, though loading began with
  // the first. The region is in place when onReady is called, but the markers are not yet mounted.
  const ready = useEffectEvent((opened: OpenMap) => {
    show(opened.map, region, { animate: false });
    setOpen(opened);
    onReady?.();
  });

  useEffect(() => {
    // The component may be gone before the library has arrived. Then no map is opened, as nobody
    // would be left to remove it.
    let isWanted = true;
    let opened: OpenMap | undefined;
    const draw = async () => {
      const { openMap } = await import('./drawnMap/openMap');
      if (!isWanted || !frame.current) return;
      opened = openMap(frame.current);
      ready(opened);
    };
    // Without its library the map stays an empty pale ground.
    draw().catch(() => {});
    return () => {
      isWanted = false;
      opened?.map.remove();
      setOpen(undefined);
    };
  }, []);

  // Compares the four numbers, not the region object: a new object with the same numbers must not
  // pull the map back from where the customer has moved it.
  useEffect(() => {
    const target = { latitude, longitude, latitudeDelta, longitudeDelta };
    if (open) show(open.map, target, FLIGHT);
  }, [open, latitude, longitude, latitudeDelta, longitudeDelta]);

  useEffect(() => {
    if (!open || !onPress) return;
    const pressed = ({ latlng }: Leaflet.LeafletMouseEvent) =>
      onPress({ latitude: latlng.lat, longitude: latlng.lng });
    open.map.on('click', pressed);
    return () => {
      open.map.off('click', pressed);
    };
  }, [open, onPress]);

  return (
    <View style={style} role="region" testID={testID} aria-label="Harita">
      {/* The map's own layers stay below whatever the screen lays over it. */}
      <div ref={frame} style={{ position: 'absolute', inset: 0, isolation: 'isolate' }} />
      {open && (
        <OpenMapContext value={open}>
          <OwnPosition />
          {children}
        </OpenMapContext>
      )}
    </View>
  );
};

export const MapMarker: typeof phone.MapMarker = ({
  coordinate: { latitude, longitude },
  title,
  pinColor = '#f11',
  onPress,
  testID,
  accessibilityLabel,
  children,
}) => {
  const { leaflet, map } = useOpenMap();
  const [face] = useState(() => document.createElement('div'));
  // The icon has no size, so its corner is the point itself and faceStyle places the face from
  // there. With its keyboard option on, Leaflet would make the icon a second stop for the tab key,
  // beside the button in it.
  const marker = useLayer(() =>
    leaflet.marker([latitude, longitude], {
      icon: leaflet.divIcon({ html: face, className: '', iconSize: [0, 0] }),
      keyboard: false,
    }),
  );

  useEffect(() => {
    marker.setLatLng([latitude, longitude]);
  }, [marker, latitude, longitude]);

  useEffect(() => {
    if (!onPress) return;
    marker.on('click', onPress);
    return () => {
      marker.off('click', onPress);
    };
  }, [marker, onPress]);

  useEffect(() => {
    if (!title) return;
    // Leaflet reads a string as HTML. As the text of an element, a "<" in the title stays a
    // character.
    const text = document.createElement('span');
    text.textContent = title;
    marker.bindPopup(text, { closeButton: false, autoPan: false, offset: [0, -34] });
    // The face is a button, whose Enter key is a click already: the title would open and close.
    marker.off('keypress');
    return () => {
      marker.unbindPopup();
    };
  }, [marker, title]);

  // Only for focus that the browser shows, as after the tab key, so a click does not shift the
  // map. On a map 600 pixels high the marker ends up between 48 and 300 pixels from the top.
  const bringIntoView = ({ target }: FocusEvent) => {
    if (!target.matches(':focus-visible')) return;
    map.panInside(marker.getLatLng(), {
      paddingTopLeft: [MARGIN, MARGIN],
      // The list of what the map shows may lie over its lower half.
      paddingBottomRight: [MARGIN, map.getSize().y / 2],
    });
  };

  // A marker that does nothing when pressed is no stop for the tab key.
  const Face = onPress || title ? 'button' : 'div';
  return createPortal(
    <Face
      data-testid={testID}
      aria-label={title ?? accessibilityLabel}
      onFocus={bringIntoView}
      style={faceStyle}
    >
      {children ?? <Pin color={pinColor} />}
    </Face>,
    face,
  );
};

export const MapCircle: typeof phone.MapCircle = ({
  center: { latitude, longitude },
  radius,
  strokeColor,
  fillColor,
  testID,
}) => {
  const { leaflet } = useOpenMap();
  const circle = useLayer(() =>
    leaflet.circle([latitude, longitude], { radius, interactive: false, weight: 1 }),
  );
  useEffect(() => {
    circle
      .setLatLng([latitude, longitude])
      .setRadius(radius)
      .setStyle({ color: strokeColor, fillColor, fillOpacity: 1 });
  }, [circle, latitude, longitude, radius, strokeColor, fillColor]);
  // The circle has an element only once it is on the map. The effect in useLayer comes first and
  // puts it there.
  useEffect(() => identify(circle.getElement(), testID));
  return null;
};

/** Where the customer is, once the page may know it. The map never asks for that. */
function OwnPosition() {
  const [position, setPosition] = useState<MapPoint>();
  useEffect(() => followPosition(setPosition), []);
  return position && <PositionDot position={position} />;
}

function PositionDot({ position }: { position: MapPoint }) {
  const { leaflet } = useOpenMap();
  // This radius is in pixels, so the dot keeps its size at each zoom, unlike a MapCircle, which is
  // measured in metres.
  const dot = useLayer(() =>
    leaflet.circleMarker(at(position), {
      radius: 8,
      color: '#fff',
      weight: 3,
      fillColor: '#1a73e8',
      fillOpacity: 1,
      interactive: false,
    }),
  );
  useEffect(() => {
    dot.setLatLng(at(position));
    identify(dot.getElement(), 'ownPosition', 'Konumunuz');
  }, [dot, position]);
  return null;
}

const Pin = ({ color }: { color: string }) => (
  <svg width="28" height="36" viewBox="0 0 28 36" aria-hidden style={{ display: 'block' }}>
    <path
      d="M14 35C11 29 2 22 2 13a12 12 0 0 1 24 0c0 9-9 16-12 22Z"
      fill={color}
      stroke="#fff"
      strokeWidth="1.5"
    />
    <circle cx="14" cy="13" r="4.5" fill="#fff" />
  </svg>
);

function useOpenMap(): OpenMap {
  const open = useContext(OpenMapContext);
  if (!open) throw new Error('Markers, lines and circles belong into a map');
  return open;
}

/** Something that lies on the map for as long as its component is there. */
function useLayer<Layer extends Leaflet.Layer>(make: () => Layer): Layer {
  const { map } = useOpenMap();
  // Made at the first render only. Later props do not reach make, so each caller passes them on in
  // its own effects.
  const [layer] = useState(make);
  useEffect(() => {
    layer.addTo(map);
    return () => {
      layer.remove();
    };
  }, [map, layer]);
  return layer;
}

function identify(element: Element | undefined, testID?: string, label?: string) {
  if (testID) element?.setAttribute('data-testid', testID);
  if (!label) return;
  element?.setAttribute('role', 'img');
  element?.setAttribute('aria-label', label);
}

/**
 * Sets the middle of the lower edge on the point: the usual pin, 28 by 36 pixels, moves 14 to the
 * left and 36 up.
 */
const faceStyle = {
  position: 'absolute',
  transform: 'translate(-50%, -100%)',
  padding: 0,
  border: 0,
  background: 'none',
  cursor: 'inherit',
} as const;

/** Between a marker that the tab key leads to and the edge of the map. */
const MARGIN = 48;

/**
 * In seconds.
 */
const FLIGHT = { duration: 0.5 };

/** In degrees. */
const WIDTH_OF_COUNTRY = 15;

/** Whole steps of the zoom keep names sharp, but at none of them a phone is just as wide as a country. */
function show(map: Leaflet.Map, region: MapRegion, flight: Leaflet.FitBoundsOptions) {
  // Leaflet works out the zoom within the call of flyToBounds, so the step can be set back right
  // after it. A region 20 degrees wide on a map 360 pixels wide needs a zoom of about 4.66;
  // rounded down to 4, it would fill only some 228 pixels.
  map.options.zoomSnap = region.longitudeDelta > WIDTH_OF_COUNTRY ? 0 : 1;
  map.flyToBounds(boundsOf(region), flight);
  map.options.zoomSnap = 1;
}

const at = ({ latitude, longitude }: MapPoint): Leaflet.LatLngTuple => [latitude, longitude];

/**
 * The south-west and north-east corners: latitude 39 with a delta of 2 reaches from 38 to 40.
 */
const boundsOf = ({
  latitude,
  longitude,
  latitudeDelta,
  longitudeDelta,
}: MapRegion): Leaflet.LatLngBoundsLiteral => [
  [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
  [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
];
