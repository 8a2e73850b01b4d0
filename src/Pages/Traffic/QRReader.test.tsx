/*
 * Drives the QR page with a mocked scanner and a fake network, and checks the requests sent and
 * the resulting stack of routes. The scanner mock exposes its onRead callback, through which the
 * tests deliver codes as a camera would, several times in a row. Between them the tests cover a
 * matching code, a foreign one, a refused look-up and a back-end out of order.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { systemAlert } from '../../platform/systemAlert';
import { useContact, useTempTrafficStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { QRReader } from './QRReader';

jest.mock('../../platform/systemAlert');
// Resolves at once, so the wait before the next page does not slow the tests.
jest.mock('../../platform/pause', () => ({ pause: async () => undefined }));

/**
 * Jest lifts jest.mock calls above the rest of the module and lets their factories refer to outer
 * variables whose names begin with "mock", so the prefix has to stay.
 */
let mockRead: ((text: string) => unknown) | undefined;
jest.mock('../../platform/qrScanner', () => ({
  QrScanner: ({ onRead }: { onRead: (text: string) => void }) => {
    mockRead = onRead;
    return null;
  },
}));

const LOOK_UP = '/vehicle/getPolicyAssetDetails';
/**
 * Fits the plate 34 ABC123 and the tckn that beforeEach puts into the stores. Change one and the
 * other must follow.
 */
const own = 'AB123456-34ABC123-11111111110';

/** A camera reports what it sees again and again. */
const holdBefore = (text: string) =>
  act(async () => {
    // The calls do not wait for each other, so the second and third arrive while the first is
    // still being handled.
    for (const _ of Array(3)) mockRead?.(text);
  });

/**
 * Gives the whole stack and not just the current page, because the tests also check what lies
 * beneath it.
 */
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

const open = () =>
  openScreens(
    { QRReader },
    {
      routes: [{ name: 'TrafficInsurance' }, { name: 'ProcessType' }, { name: 'QRReader' }],
      leadsTo: ['TrafficInsurance', 'ProcessType', 'CarInfo'],
    },
  );

beforeEach(() => {
  // Clears the recorded calls, so that the count of system alerts starts at zero for each code.
  jest.clearAllMocks();
  useContact.setState({ tckn: '11111111110' });
  useTempTrafficStore.setIn(noArea, { plateInfo: { plateCityCode: '34', plateNumber: 'ABC123' } });
});

test('the document of the car is looked up once, and not read again on the way back', async () => {
  const sent = fakeNetwork({ [LOOK_UP]: {} });
  await open();
  await holdBefore(own);
  // QRReader is gone from the stack: CarInfo has taken its place, so going back leads to
  // ProcessType.
  await waitFor(() => expect(routes()).toEqual(['TrafficInsurance', 'ProcessType', 'CarInfo']));
  expect(sent.map(({ body }) => body)).toEqual([
    expect.objectContaining({ registrySerialCode: 'AB', registrySerialNumber: '123456' }),
  ]);
});

// The codes differ from the customer's own in the plate, in the owner, and in lacking the owner
// part altogether.
test.each(['AB123456-34XYZ789-11111111110', 'AB123456-34ABC123-22222222220', 'AB123456-34ABC123'])(
  'the code %s of another car or owner leads back one page, however often it is read',
  async (code) => {
    const sent = fakeNetwork({ [LOOK_UP]: {} });
    await open();
    await holdBefore(code);
    expect(systemAlert).toHaveBeenCalledTimes(1);
    const [, , buttons] = jest.mocked(systemAlert).mock.calls[0] ?? [];
    // The mocked alert shows nothing, so its button is pressed by hand. The page waits for that
    // before it goes back.
    await act(async () => buttons?.[0]?.onPress?.());
    expect(routes()).toEqual(['TrafficInsurance', 'ProcessType']);
    expect(sent).toEqual([]);
  },
);

test('while the customer reads why a look-up has failed, the camera waits', async () => {
  const sent = fakeNetwork({
    [LOOK_UP]: Response.json({ exceptionMsg: 'Servis kapalı.' }, { status: 400 }),
  });
  await open();
  await holdBefore(own);
  expect(await screen.findByText('Servis kapalı.')).toBeVisible();
  // The message is still open, so these readings must not lead to a second request.
  await holdBefore(own);
  expect(sent).toHaveLength(1);

  // From here on the look-up succeeds, which shows that closing the message makes the scanner
  // react again.
  fakeNetwork({ [LOOK_UP]: {} });
  await userEvent.press(screen.getByText('Tamam'));
  await holdBefore(own);
  await waitFor(() => expect(routes()?.at(-1)).toBe('CarInfo'));
});

test('the camera does not go on asking a back-end that is out of order', async () => {
  // The answer has no message to show, so the page is left instead of staying open to further
  // readings.
  const sent = fakeNetwork({ [LOOK_UP]: Response.json({}, { status: 503 }) });
  await open();
  await holdBefore(own);
  await waitFor(() => expect(routes()).toEqual(['TrafficInsurance', 'ProcessType']));
  expect(sent).toHaveLength(1);
});
