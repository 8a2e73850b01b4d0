/*
 * Tests how the map component drives its camera and draws its circle, with the platform's map
 * replaced by plain views. The fake map hands out one shared handle with mocked methods and keeps
 * the latest onReady callback. Each test decides through that callback when the map becomes ready,
 * then rerenders with other props and looks at the calls or the tree.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { MapCircleProps, MapHandle, MapProps } from '../../platform/map.types';
import { CustomMapView } from '.';

const mockMap: MapHandle = { animateCamera: jest.fn(), animateToRegion: jest.fn() };
/**
 * Overwritten on each render of MockMap, so a test has to render before it calls this.
 */
let mockReady = () => {};

function MockMap({ ref, onReady = () => {}, children }: MapProps) {
  useImperativeHandle(ref, () => mockMap, []);
  mockReady = onReady;
  return <View>{children}</View>;
}

const MockCircle = ({ radius, testID }: MapCircleProps) => (
  <View testID={testID} accessibilityValue={{ now: radius }} />
);

// Jest hoists this call above the imports and lets its factory use outer variables only if their
// names begin with "mock". The arrow functions put off reading MockCircle until a render, when the
// constant has been set.
jest.mock('../../platform/map', () => ({
  MapCanvas: (props: MapProps) => <MockMap {...props} />,
  MapCircle: (props: MapCircleProps) => <MockCircle {...props} />,
}));

const istanbul = { latitude: 41, longitude: 29, latitudeDelta: 0.1, longitudeDelta: 0.1 };
const ankara = { ...istanbul, latitude: 39.9, longitude: 32.8 };
const izmir = { ...istanbul, latitude: 38.4, longitude: 27.1 };

beforeEach(() => jest.clearAllMocks());

test('the camera follows the centre once the map is ready', async () => {
  await render(<CustomMapView center={istanbul} />);
  await screen.rerender(<CustomMapView center={ankara} />);
  // Ankara arrived before the map was ready, and becoming ready must not replay that move.
  await act(async () => mockReady());
  expect(mockMap.animateCamera).not.toHaveBeenCalled();

  await screen.rerender(<CustomMapView center={izmir} />);
  // A new object with the same coordinates is no move, so Izmir yields one call, not two.
  await screen.rerender(<CustomMapView center={{ ...izmir }} />);
  expect(jest.mocked(mockMap.animateCamera).mock.calls).toEqual([
    [{ center: { latitude: 38.4, longitude: 27.1 }, zoom: 13 }],
  ]);
});

test('a screen with a reference of its own moves the camera itself', async () => {
  const own = createRef<MapHandle>();
  await render(<CustomMapView center={istanbul} customRef={own} />);
  await act(async () => mockReady());
  await screen.rerender(<CustomMapView center={ankara} customRef={own} />);

  expect(own.current).toBe(mockMap);
  expect(mockMap.animateCamera).not.toHaveBeenCalled();
});

test('a radius in kilometres draws a circle', async () => {
  await render(<CustomMapView center={istanbul} radius={5} testID="map" />);
  await act(async () => mockReady());
  expect(screen.getByTestId('map/circle')).toHaveAccessibilityValue({ now: 5000 });

  await screen.rerender(<CustomMapView center={istanbul} testID="map" />);
  expect(screen.queryByTestId('map/circle')).toBeNull();
});
