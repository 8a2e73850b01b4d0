/*
 * Turns a phone from upright to its side and back, and reads the side padding of the page after
 * each turn. The mock stands in for the sensor: it keeps the callback that the page registers, and
 * the test calls it as `turn`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { ScreenOrientation } from '../platform/orientation';
import { PageContainer } from './PageContainer';

let turn: (orientation: ScreenOrientation) => void;
jest.mock('../platform/orientation', () => ({
  onScreenTurned: (tell: typeof turn) => {
    turn = tell;
    return () => {};
  },
}));

test('a phone on its side shows a page from edge to edge', async () => {
  const insets = { top: 0, left: 0, right: 0, bottom: 0 };
  await render(
    <SafeAreaProvider initialMetrics={{ insets, frame: { x: 0, y: 0, width: 390, height: 844 } }}>
      <PageContainer>
        <View testID="content" />
      </PageContainer>
    </SafeAreaProvider>,
  );
  // The padding sits in one entry of a style array, so the array is flattened first. A function,
  // because each turn gives the view a new style.
  const margin = () =>
    StyleSheet.flatten(screen.getByTestId('content').parent?.props.style).paddingHorizontal;
  expect(margin()).toBe(24);
  await act(async () => turn('LANDSCAPE-LEFT'));
  expect(margin()).toBe(0);
  await act(async () => turn('PORTRAIT'));
  expect(margin()).toBe(24);
});
