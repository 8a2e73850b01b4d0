/*
 * Runs the location flow through the real permission functions, with only the platform's location
 * and alert modules mocked. Each row gives the status found first, the answer to the system's
 * question, the system, the expected result and the message shown.
 */
import { Platform } from 'react-native';
import { askForLocation, locationPermission, type SystemPermission } from '../platform/location';
import { systemAlert } from '../platform/systemAlert';
import { handleLocationFlow } from './location';

jest.mock('../platform/location');
jest.mock('../platform/systemAlert');

type Status = SystemPermission | 'failing';

const mocked = (ask: typeof locationPermission, status: Status) =>
  jest
    .mocked(ask)
    .mockImplementation(async () => (status === 'failing' ? Promise.reject() : status));

const wanted = 'Poliksa konumunuza erişmek istiyor.';
const off =
  'Konum bilgilerinize ulaşabilmemiz için konum servislerinizin açık olması gerekmektedir.';
const blocked =
  'Adresinizi ekleyebilmemiz için ayarlardan lokasyon izinlerini açmanız gerekmektedir.';

// In the fourth row the check rejects on "denied", Android's `'ask'` leads on to the question, and
// its answer "blocked" brings the `wanted` message and `false`.
test.each<[Status, Status | 'not asked', typeof Platform.OS, boolean, string | undefined]>([
  ['granted', 'not asked', 'android', true, undefined],
  ['denied', 'granted', 'android', true, undefined],
  ['denied', 'granted', 'ios', true, undefined],
  ['denied', 'blocked', 'android', false, wanted],
  ['denied', 'failing', 'android', false, undefined],
  ['unavailable', 'not asked', 'ios', false, off],
  ['blocked', 'not asked', 'android', false, blocked],
  ['blocked', 'not asked', 'ios', false, undefined],
  ['failing', 'not asked', 'ios', false, undefined],
])('%s before, %s when asked, on %s: %s', async (before, asked, system, allowed, message) => {
  // Clears the recorded calls but keeps the implementations, so the counts below belong to this
  // row alone.
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', system);
  // The flow reads a status other than "granted" twice, in the check and again before asking, so
  // the mock has to answer every call.
  mocked(locationPermission, before);
  if (asked !== 'not asked') mocked(askForLocation, asked);

  expect(await handleLocationFlow()).toBe(allowed);
  expect(askForLocation).toHaveBeenCalledTimes(asked === 'not asked' ? 0 : 1);
  expect(jest.mocked(systemAlert).mock.calls.map(([, text]) => text)).toEqual(
    message ? [message] : [],
  );
});
