/*
 * Checks when a message without buttons comes back after a tap beside it. `Alert.alert` is
 * replaced by a spy, and `tapBeside` calls the `onDismiss` that a given call received.
 */
import { Alert } from 'react-native';

// The browser has dialogs of its own.
const { systemAlert } = jest.requireActual<typeof import('./systemAlert')>('./systemAlert.ts');

const shown = jest.spyOn(Alert, 'alert').mockImplementation();
const tapBeside = (position: number) => shown.mock.calls[position]?.[3]?.onDismiss?.();

// The fake timers also drive `performance.now`, so advancing them ages a message.
beforeEach(() => {
  jest.useFakeTimers();
  shown.mockClear();
});

test('the second tap of a double tap does not take away the message that the first one brought', () => {
  systemAlert('Hata', 'Poliçeniz henüz yenileme dönemine girmemiştir.');
  jest.advanceTimersByTime(200);
  tapBeside(0);
  expect(shown).toHaveBeenCalledTimes(2);

  jest.advanceTimersByTime(2000);
  tapBeside(1);
  expect(shown).toHaveBeenCalledTimes(2);
});

test('a message stays away once the next one has taken its place', () => {
  systemAlert('Hata', 'Poliçeniz henüz yenileme dönemine girmemiştir.');
  jest.advanceTimersByTime(200);
  systemAlert('Hata', 'Girdiğiniz kod hatalı.');
  // Only 200 milliseconds have passed, so it is the newer message that keeps this one from
  // returning.
  tapBeside(0);
  expect(shown).toHaveBeenCalledTimes(2);
});
