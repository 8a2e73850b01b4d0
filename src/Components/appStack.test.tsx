/*
 * Puts two small screens into a real navigation container with the shared stack options, then
 * makes one of them fail while it is drawn. Navigation goes through `go` and the global
 * `navigationRef`, so the container must hold that ref before the first call.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { go, navigationRef } from '../navigation';
import type { PdfPageParams } from '../navigation/routes/pdfPage';
import { recordError } from '../platform/crashLog';
import { TestStack } from '../testing/TestStack';
import { appStack } from './appStack';
import { Text } from './Text';

// Replaces `recordError` with a mock, whose calls are checked below.
jest.mock('../platform/crashLog');
// Its gestures need a phone.
jest.mock('@react-navigation/stack', () => ({ TransitionPresets: {} }));

const SideMenu = () => <Text>Poliçelerim</Text>;

/**
 * Fails on demand: the params alone decide whether it can be drawn.
 */
function PdfPage({ route: { params } }: { route: { params: PdfPageParams } }) {
  if (!params.name) throw new Error('nameless');
  return <Text>{params.name}</Text>;
}

test('a screen that cannot be drawn is reported, says so, and leads home', async () => {
  // React logs errors that a boundary catches; this keeps them out of the test output.
  jest.spyOn(console, 'error').mockReturnValue();
  await render(
    <NavigationContainer ref={navigationRef}>
      <TestStack.Navigator {...appStack}>
        <TestStack.Screen name="SideMenu" component={SideMenu} />
        <TestStack.Screen name="PdfPage" component={PdfPage} />
      </TestStack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => go('PdfPage', { uri: '' }));
  expect(screen.getByText(/gösteremiyoruz/)).toBeVisible();
  expect(recordError).toHaveBeenCalledWith(new Error('nameless'));

  // New params are enough to recover: the failed screen is drawn again without a press.
  await act(async () => go('PdfPage', { uri: '', name: 'Belge' }));
  expect(screen.getByText('Belge')).toBeVisible();

  // Broken once more, so that the way home can be tried from the error message.
  await act(async () => go('PdfPage', { uri: '' }));
  await userEvent.press(screen.getByText('Ana Sayfa'));
  expect(screen.queryByText(/gösteremiyoruz/)).toBeNull();
  expect(screen.getByText('Poliçelerim')).toBeVisible();
});
