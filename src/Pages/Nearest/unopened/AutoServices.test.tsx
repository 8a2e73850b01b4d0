/*
 * Plays the two screens for auto services through a navigator, with the network, the location, the
 * map and the sheet replaced. Each test presses its way through the fields by their identifiers
 * and then compares what is shown and what has been sent. `network` holds the answers by path and
 * `sent` the calls; both are set up anew before each test.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { currentPosition } from '../../../platform/location';
import { MapCanvas } from '../../../platform/map';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { openScreens } from '../../../testing/openScreens';
import AutoServiceMap from './AutoServiceMap';
import { ContractedAutoServices } from './ContractedAutoServices';

jest.mock('../../../platform/location');
// `MapCanvas` draws nothing, but as a mock function it records its props, from which a test reads
// the region. Markers are left out, so garages are found by their cards.
jest.mock('../../../platform/map', () => ({
  MapCanvas: jest.fn(() => null),
  MapMarker: () => null,
}));
jest.mock('../../../platform/sheet', () => jest.requireActual('../../../testing/fakeSheet'));

const SERVICES = '/auto-service/contracted-services';
/**
 * The phone is a single blank, which trimming turns into none. `coordinateX` is the latitude for
 * auto services.
 */
const service = {
  title: 'Usta Oto',
  address: 'Sanayi',
  phone: ' ',
  coordinateX: 38,
  coordinateY: 26,
};

/**
 * Changed in place, as `fakeNetwork` is handed this very object. That lets a test replace an
 * answer halfway.
 */
const network: Record<string, unknown> = {};
let sent: ReturnType<typeof fakeNetwork>;
const user = userEvent.setup();
const control = (name: string) => screen.getByTestId(`:${name}`);
const press = (name: string) => user.press(control(name));
/**
 * The bodies sent to one path, in the order of the calls.
 */
const asked = (path: string) => sent.filter((call) => call.path === path).map(({ body }) => body);

async function choose(field: string, name: string) {
  // A field depends on the choice before it and can be pressed only when its own places have been
  // read.
  await waitFor(() => expect(control(field)).toBeEnabled());
  await press(field);
  await user.press(await screen.findByText(name));
}

async function open(first: 'ContractedAutoServices' | 'AutoServices') {
  jest.mocked(currentPosition).mockResolvedValue({ latitude: 41, longitude: 29 });
  await openScreens(
    { ContractedAutoServices, AutoServices: AutoServiceMap },
    { routes: [{ name: first }] },
  );
  // Lets the promises begun on opening, such as that of the position, settle inside `act` before a
  // test goes on.
  await act(async () => {});
}

beforeEach(() => {
  // The first type is answered as 'Anlaşmalı Kasko', yet the tests choose 'Kasko', the name that
  // the screen gives to the code CS. GRS has no such name and keeps 'Cam'.
  Object.assign(network, {
    '/auto-service/service-types': [
      { code: 'CS', value: 'Anlaşmalı Kasko' },
      { code: 'GRS', value: 'Cam' },
    ],
    '/auto-service/brands': [{ code: '12', value: 'BMW' }],
    '/auto-service/cities': [{ code: '35', value: 'İzmir' }],
    '/auto-service/counties': [{ code: '3509', value: 'Çeşme' }],
    '/agency/getTurkishCities': { cities: [{ name: 'Ankara', code: '06' }] },
    '/agency/getTownListByCode': {
      towns: [{ name: 'Çankaya', code: '0607', coorX: 32.86, coorY: 39.92 }],
    },
    [SERVICES]: [service],
  });
  sent = fakeNetwork(network);
});

test('a customer finds the garages for his car in a county, and then in another', async () => {
  await open('ContractedAutoServices');
  await choose('serviceType', 'Kasko');
  await choose('brand', 'BMW');
  await choose('city', 'İzmir');
  await choose('county', 'Çeşme');
  await press('continueButton');
  await screen.findByText('Usta Oto');
  // The last rendering counts, as the map is drawn before the garages arrive, too.
  const { region } = jest.mocked(MapCanvas).mock.lastCall?.[0] ?? {};
  expect(region).toMatchObject({ latitude: 38, longitude: 26 });

  // From here on the same request finds nothing, in whatever county.
  network[SERVICES] = [];
  await press('filter');
  // The window begins without a town, although the request was for Çeşme, so there is nothing to
  // filter by yet.
  expect(control('filterButton')).toBeDisabled();
  await choose('city', 'Ankara');
  await choose('county', 'Çankaya');
  await press('filterButton');
  expect(screen.getByText('Aradığınız Kriterde Oto Servis Bulunamamıştır')).toBeOnTheScreen();
  expect(screen.queryByText('Usta Oto')).toBeNull();
  // The second search changes the place only: brand and service type are carried over from the
  // request.
  expect(asked(SERVICES)).toEqual([
    { city: '35', county: '3509', brand: 'BMW', serviceType: 'CS' },
    { city: '06', county: '0607', brand: 'BMW', serviceType: 'CS' },
  ]);
});

test('another kind of service empties what has been chosen for the one before', async () => {
  await open('ContractedAutoServices');
  await choose('serviceType', 'Kasko');
  await choose('brand', 'BMW');
  await choose('city', 'İzmir');
  await choose('county', 'Çeşme');
  await choose('serviceType', 'Cam');
  for (const field of ['brand', 'city', 'county']) expect(control(field)).toBeDisabled();
  expect(control('continueButton')).toBeDisabled();
  expect(screen.getByText(/^Anlaşmalı Cam Servislerimiz için 0850/)).toBeOnTheScreen();
  // Just the one call for CS: for glass no brands are asked for.
  expect(asked('/auto-service/brands')).toEqual([{ serviceType: 'CS' }]);
});

test('opened for no car in particular, the map asks for nothing but the county', async () => {
  await open('AutoServices');
  expect(asked(SERVICES)).toEqual([]);
  await press('filter');
  await choose('city', 'Ankara');
  await choose('county', 'Çankaya');
  await press('filterButton');
  expect(asked(SERVICES)).toEqual([{ city: '06', county: '0607' }]);

  await press('autoService/0');
  expect(control('directions')).toBeEnabled();
  // The blank phone must not bring up a button for a call.
  expect(screen.queryByTestId(':call')).toBeNull();
});
