/*
 * Drives the agency page through its test ids, with the network, position, map and sheet replaced.
 * `open` decides how the search for the position ends and then mounts the page. Tests change the
 * `network` record between presses, so the next request gets another answer, or fails once its
 * entry is deleted.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { currentPosition, type Position } from '../../platform/location';
import { MapCanvas } from '../../platform/map';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { Agency } from './Agency';

jest.mock('../../platform/location');
// The map is a mock function so that the props it was last given can be read. It draws nothing, so
// the tests see cards but no pins.
jest.mock('../../platform/map', () => ({
  MapCanvas: jest.fn(() => null),
  MapMarker: () => null,
}));
// Jest lifts this call above the imports, which is why the factory fetches the fake by itself
// instead of using an imported name.
jest.mock('../../platform/sheet', () => jest.requireActual('../../testing/fakeSheet'));

const AGENCIES = '/agency/getAgenciesByCoordinates';
const TOWNS = '/agency/getTownListByCode';

/**
 * X is the longitude and Y the latitude, both as strings. 41.01 lies 0.01 degrees north of `here`,
 * which makes about 1.1 km.
 */
const agency = (agencyTitle: string, agencyPhone: string | null = '2165550000') => ({
  agencyTitle,
  agencyPhone,
  address: 'Moda Cd.',
  coordinateX: '29',
  coordinateY: '41.01',
});

/**
 * All tests share this object, so beforeEach has to put back the entries that a test has replaced
 * or deleted.
 */
const network: Record<string, unknown> = {};
const user = userEvent.setup();
const press = (name: string) => user.press(screen.getByTestId(`:${name}`));
/**
 * Cards are found by the end of their title, so every agency made up here has to end in "Sigorta".
 */
const shown = () => screen.queryAllByText(/Sigorta$/).map(({ props }) => props.children);
const askedAt = () =>
  jest
    .mocked(global.fetch)
    .mock.calls.map(([url]) => new URL(String(url)))
    .filter(({ pathname }) => pathname === AGENCIES)
    .map(({ search }) => search);

/**
 * Both waits are needed, as a field may not be ready yet and its choices may appear later than the
 * press.
 */
async function choose(field: string, name: string) {
  await waitFor(() => expect(screen.getByTestId(`:${field}`)).toBeEnabled());
  await press(field);
  await user.press(await screen.findByText(name));
}

const here = { latitude: 41, longitude: 29 };
const findHim = async () => here;
/**
 * The rejection is created on the call, not when the module loads, so no promise fails before
 * somebody handles it.
 */
const missHim = () => Promise.reject(new Error());

async function open(findPosition: () => Promise<Position>) {
  jest.mocked(currentPosition).mockImplementation(findPosition);
  await openScreens({ Agency });
  // An empty act lets the promises that are already settled reach the page before the test looks
  // at it.
  await act(async () => {});
}

beforeEach(() => {
  Object.assign(network, {
    [AGENCIES]: [agency('Moda Sigorta')],
    '/agency/getTurkishCities': {
      cities: [
        { name: 'Ankara', code: '06' },
        { name: 'İzmir', code: '35' },
      ],
    },
    [TOWNS]: { towns: [{ name: 'Çeşme', code: '3509', coorX: 26.3, coorY: 38.32 }] },
  });
  fakeNetwork(network);
});

test('the agencies around the customer are shown with their distance, and can be called', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const silent = agency('Sessiz Sigorta', null);
  network[AGENCIES] = [agency('Moda Sigorta', ' 2165550000 '), silent, silent];
  await open(findHim);
  expect(askedAt()).toEqual(['?coordinateX=29&coordinateY=41']);
  // Three agencies were answered, two of them equal. The pair is shown once, which leaves two
  // cards.
  expect(screen.getAllByText('1.1 km')).toHaveLength(2);

  await press('agency/0');
  await press('call');
  // The spaces around the number are gone and the country code stands before it.
  expect(openURL).toHaveBeenCalledWith('tel:+902165550000');
  await press('agency/1');
  expect(screen.queryByTestId(':call')).toBeNull();
});

test('another city leaves nothing of the county chosen before', async () => {
  await open(missHim);
  await choose('city', 'İzmir');
  await choose('county', 'Çeşme');
  // The request for Ankara's towns now fails, so a county still on the page could only be the one
  // left over from İzmir.
  delete network[TOWNS];
  await choose('city', 'Ankara');
  expect(screen.queryByText('Çeşme')).toBeNull();

  expect(screen.getByTestId(':filterButton')).toBeDisabled();
});

test('who does not say where he is chooses a county, and reads then where he looks', async () => {
  network[AGENCIES] = [];
  await open(missHim);
  expect(screen.getByText(/İl ve ilçe seçiniz/)).toBeOnTheScreen();
  await choose('city', 'İzmir');
  await choose('county', 'Çeşme');
  await press('filterButton');
  expect(askedAt()).toEqual(['?coordinateX=26.3&coordinateY=38.32']);
  expect(screen.getByText('Aradığınız Kriterde Acente Bulunamamıştır')).toBeOnTheScreen();

  network[AGENCIES] = [agency('Çeşme Sigorta')];
  await press('notFoundButton');
  await press('filterButton');
  await press('filter');
  // The city is changed but the window is closed without a search, so the page must go on naming
  // the town whose agencies it shows.
  await choose('city', 'Ankara');
  await press('filterClose');
  expect(screen.getByText('İzmir, Çeşme')).toBeOnTheScreen();
});

test('agencies of a county stay when those around the customer are found late', async () => {
  let answerLate = (_: unknown) => {};
  // The promise runs its function at once, so `answerLate` is the real resolver before the page
  // opens.
  network[AGENCIES] = new Promise((resolve) => {
    answerLate = resolve;
  });
  await open(findHim);
  await press('filter');
  await choose('city', 'İzmir');
  await choose('county', 'Çeşme');
  // The first request already holds the open promise, so this answer goes to the county's search
  // alone, which ends before the other.
  network[AGENCIES] = [agency('Çeşme Sigorta')];
  await press('filterButton');
  await act(async () => answerLate([agency('Moda Sigorta')]));
  expect(shown()).toEqual(['Çeşme Sigorta']);

  // A search that fails must leave the agencies found before in place.
  delete network[AGENCIES];
  await press('filter');
  await press('filterButton');
  expect(shown()).toEqual(['Çeşme Sigorta']);
});

test.each([
  ['found', findHim],
  ['missed', missHim],
])('a customer who is %s late stays where he has looked himself', async (_, end) => {
  // Replaced once the page asks for the position. The test then decides when that search ends,
  // well or badly.
  let endLate = () => {};
  await open(
    () =>
      new Promise((resolve, reject) => {
        endLate = () => end().then(resolve, reject);
      }),
  );
  await press('filter');
  await choose('city', 'İzmir');
  await choose('county', 'Çeşme');
  await press('filterButton');
  // Reads the region from the latest drawing of the map, so a camera move by the late position
  // would show up here.
  const lookedAt = () => jest.mocked(MapCanvas).mock.lastCall?.[0].region;
  const county = lookedAt();

  await act(async () => endLate());
  expect(lookedAt()).toEqual(county);
  expect(screen.queryByText('İl ve İlçe Seç')).toBeNull();
});

test('agencies that could not be loaded can be asked for again', async () => {
  delete network[AGENCIES];
  await open(findHim);
  network[AGENCIES] = [agency('Moda Sigorta')];
  await press('again');
  expect(shown()).toEqual(['Moda Sigorta']);
});
