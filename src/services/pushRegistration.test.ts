/*
 * Follows a device from the loading of a customer's record to its registration for notifications,
 * and its release. Loading the record starts a wait of ten seconds, which fake timers step
 * through. Each test then compares the requests sent and the calls to the mocked push platform.
 */
import { forgetPushUser, identifyPushUser, readPushDevice } from '../platform/push';
import { useAuth, useContact, useLookedUp } from '../stores';
import { noArea } from '../stores/areas';
import { fakeNetwork } from '../testing/fakeNetwork';
import { getContactByIdentifier } from './profile';
import { unregisterDevice } from './pushRegistration';

jest.mock('../platform/push');

const ayse = { tckn: '10000000146', externalContactNumber: '4711' };

async function loadContact() {
  const sent = fakeNetwork({
    '/profile/getContactByTckn': ayse,
    '/login/saveDevice': {},
    '/login/updateDeviceLoginStatus': {},
  });
  useContact.setState(await getContactByIdentifier(ayse));
  // Emptied in place, since later requests are expected in this same array; the look-up itself is
  // not to be counted.
  sent.length = 0;
  return sent;
}

beforeEach(() => {
  // The clock has to be faked before a record is loaded, because the look-up is what starts the
  // wait.
  jest.useFakeTimers();
  jest.mocked(identifyPushUser).mockClear();
  jest.mocked(readPushDevice).mockResolvedValue({ pushToken: 'token', userId: 'push id' });
  useAuth.getState().login('token', 'refresh');
});

test('10 s after his record was loaded, a customer gets his notifications on this device', async () => {
  const sent = await loadContact();
  // He is looking at the proposal of a relative by then.
  useLookedUp.in(noArea).changePerson({ tckn: '33333333330', externalContactNumber: '4713' });
  // 9,999 ms and then 1 ms more pin the registration to the full 10,000 ms.
  await jest.advanceTimersByTimeAsync(9_999);
  expect(sent).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);

  expect(identifyPushUser).toHaveBeenCalledWith('4711', expect.anything());
  expect(sent).toMatchObject([
    {
      path: '/login/saveDevice',
      body: { externalContactNumber: '4711', oneSignalToken: 'push id', loginStatus: true },
    },
    { path: '/login/updateDeviceLoginStatus', body: { loginStatus: true } },
  ]);
});

// Each change happens after the load but before the wait is over, so the conditions must be
// checked when the time is up, not when it starts.
test.each([
  ['has signed out meanwhile', () => useAuth.getState().logout()],
  ['has not had his identity verified', () => useAuth.getState().loggedoutFlow('token', 'refresh')],
  [
    'refused notifications',
    () => jest.mocked(readPushDevice).mockResolvedValue({ userId: 'push id' }),
  ],
  [
    'uses a phone without the push service',
    () => jest.mocked(readPushDevice).mockRejectedValue(new Error('no service')),
  ],
])('nobody is registered when the customer %s', async (_, happen) => {
  const sent = await loadContact();
  happen();
  await jest.advanceTimersByTimeAsync(10_000);

  expect(identifyPushUser).not.toHaveBeenCalled();
  expect(sent).toEqual([]);
});

test('without a connection, the push service hears from the phone that it is nobody’s', async () => {
  global.fetch = jest.fn().mockRejectedValue(new TypeError('Network request failed'));
  unregisterDevice();

  // Nothing is awaited before this check, so the push service has to be told without waiting for
  // the back-end's answer.
  expect(forgetPushUser).toHaveBeenCalled();
});
