/*
 * Runs the search for contracted hospitals with a faked position, map and network, and checks what
 * is listed, what was asked and where the customer goes next. Each test opens the screen through
 * open, which settles whether a position may be used and which one it is. The answers sit in one
 * shared object that a test may change between two presses, so a later request can get another
 * answer than an earlier one.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { MapPoint } from '../../../Components/CustomMapView';
import { handleLocationFlow } from '../../../controllers/location';
import { navigationRef } from '../../../navigation';
import { currentPosition } from '../../../platform/location';
import { useAgency, useAuth, useHealth } from '../../../stores';
import { noArea } from '../../../stores/areas';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { openScreens } from '../../../testing/openScreens';
import { ContractedInstitutions } from '.';

jest.mock('../../../controllers/location');
jest.mock('../../../platform/location');
jest.mock('../../../platform/map', () => ({
  MapCanvas: () => null,
  MapCircle: () => null,
  MapMarker: () => null,
}));
jest.mock('../../../platform/sheet', () => jest.requireActual('../../../testing/fakeSheet'));

const AROUND = '/health/getCorporationByDistance';
const IN_TOWN = '/health/getCorporationByCityCodeAndCountyCode';
const RULES = '/policy/getAgentRules';
const ECO = 'TSS_Tamamlayıcı_Eko';

/**
 * The coordinates are text, as the insurer sends them. The meridian is the same throughout, so
 * only the parallel decides the distance.
 */
const institution = (organizationName: string, parallel: number) => ({
  organizationId: organizationName,
  organizationName,
  address: '',
  parallel: String(parallel),
  meridian: '29',
});

const user = userEvent.setup();
const network: Record<string, unknown> = {};
let sent: ReturnType<typeof fakeNetwork>;

/**
 * Takes the whole identifier after the colon, index included, such as 'continueButton/0'.
 */
const press = (name: string) => user.press(screen.getByTestId(`:${name}`));
/**
 * Gives the names in the order on the screen, and an empty list rather than an error when there
 * are none.
 */
const shown = () => screen.queryAllByText(/Hastanesi$/).map(({ props }) => props.children);
/**
 * The bodies of the requests to one path, in the order they were sent.
 */
const asked = (path: string) => sent.filter((call) => call.path === path).map(({ body }) => body);
const arriveAt = (name: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));

/**
 * The field opens only when its list has arrived, and the districts are not asked for until a city
 * is chosen; hence the wait before the press.
 */
async function choose(field: string, name: string) {
  await waitFor(() => expect(screen.getByTestId(`:${field}/0`)).toBeEnabled());
  await press(`${field}/0`);
  await user.press(await screen.findByText(name));
}

/**
 * Without a position the permission counts as refused. A test that wants it granted but the
 * position failing passes true itself.
 */
async function open(position?: MapPoint, isAllowed = position !== undefined) {
  jest.mocked(handleLocationFlow).mockResolvedValue(isAllowed);
  if (position) jest.mocked(currentPosition).mockResolvedValue(position);
  await openScreens(
    { ContractedInstitutions },
    { leadsTo: ['ChooseHealthAgencyNew', 'HealthPacketOffers'] },
  );
}

// Stores and answers outlive a test, so the customer is signed out and every answer that a test
// may have changed is put back.
beforeEach(() => {
  useAuth.getState().logout();
  Object.assign(network, {
    [AROUND]: [institution('Uzak Hastanesi', 41.2), institution('Yakın Hastanesi', 41.01)],
    [IN_TOWN]: [institution('Çankaya Hastanesi', 39.9)],
    [RULES]: { showAgentScreen: false },
    '/health/getCitiesForNetworks': [{ value: 'Ankara' }],
    '/health/getDistrictsForNetworks/Ankara': [{ value: 'Çankaya' }],
  });
  sent = fakeNetwork(network);
});

const kadikoy = { latitude: 41, longitude: 29 };

test('the hospitals around the customer are shown, the nearest first, with their distance', async () => {
  await open(kadikoy);
  // The network names the farther one first, 41.2 before 41.01, so the order on the screen must
  // come from sorting.
  await waitFor(() => expect(shown()).toEqual(['Yakın Hastanesi', 'Uzak Hastanesi']));
  // A hundredth of a degree of latitude is about 1.1 km.
  expect(screen.getByText('1.1 km')).toBeVisible();
  expect(asked(AROUND)).toEqual([{ ...kadikoy, distance: 10, networkCode: 'TSS_Tamamlayıcı' }]);
});

test('hospitals of one network never stand under the name of the other', async () => {
  // Holds the first answer back until the test calls this, so that the networks can be switched
  // while it is still under way.
  let answer = (_: unknown) => {};
  network[AROUND] = new Promise((resolve) => {
    answer = resolve;
  });
  await open(kadikoy);
  await waitFor(() => expect(asked(AROUND)).toHaveLength(1));
  // Only the request after the switch gets this; the first still waits for its promise.
  network[AROUND] = [institution('Eko Hastanesi', 41)];
  await press('networkSegments/0/1');
  await waitFor(() => expect(shown()).toEqual(['Eko Hastanesi']));
  // The late answer belongs to the network that was left and must not replace the list of the
  // current one.
  await act(async () => answer([institution('Pahalı Hastanesi', 41)]));
  expect(shown()).toEqual(['Eko Hastanesi']);

  // Back on the first network, the failure must also take away the hospitals of the second.
  network[AROUND] = new Response('{}', { status: 500 });
  await press('networkSegments/0/0');
  await waitFor(() => expect(screen.getByText('Tekrar Dene')).toBeVisible());
  expect(shown()).toEqual([]);
});

test('who does not say where he is looks for a town', async () => {
  await open();
  expect(screen.getByText('İl ve İlçe seçimi yaparak kurum araması yapabilirsiniz.')).toBeVisible();
  await choose('city', 'Ankara');
  await choose('district', 'Çankaya');
  await waitFor(() => expect(shown()).toEqual(['Çankaya Hastanesi']));

  // The town stays chosen when the network changes, so the same town is asked for again in the
  // other network.
  network[IN_TOWN] = [];
  await press('networkSegments/0/1');
  await screen.findByText('Aradığınız bilgilerle kurum bulunamamıştır.');
  const town = { cityName: 'Ankara', countyName: 'Çankaya' };
  // Exactly two requests: choosing the city alone has not started a search.
  expect(asked(IN_TOWN)).toEqual([
    { ...town, networkCode: 'TSS_Tamamlayıcı' },
    { ...town, networkCode: ECO },
  ]);
  expect(asked(AROUND)).toEqual([]);
});

test('without a position only a town can be looked for on the map', async () => {
  // Allowed to use the position, but the phone cannot tell it.
  jest.mocked(currentPosition).mockRejectedValue(new Error());
  await open(undefined, true);
  await waitFor(() => expect(screen.getByText(/İl ve ilçe seçiniz/)).toBeVisible());
  await press('openAddressSelectionModal/0');
  // With no town chosen the button is shut, so this press must send nothing.
  await user.press(screen.getByText('Filtrele'));
  expect(asked(AROUND)).toEqual([]);

  await choose('addressSelectionModalCity', 'Ankara');
  await choose('addressSelectionModalDistrict', 'Çankaya');
  await user.press(screen.getByText('Filtrele'));
  await waitFor(() => expect(shown()).toEqual(['Çankaya Hastanesi']));
  // The window has closed once the search was made.
  expect(screen.queryByText('Filtrele')).toBeNull();
});

// Rules that cannot be read count like rules without a choice: the purchase goes on to the offers
// and does not stop.
test.each([
  ['does not let him choose an agency', { showAgentScreen: false }, 'HealthPacketOffers'],
  ['has no rules', new Response('{}', { status: 500 }), 'HealthPacketOffers'],
  ['lets him choose an agency', { showAgentScreen: true }, 'ChooseHealthAgencyNew'],
])('the customer goes on with his network where the insurer %s', async (_, rules, page) => {
  network[RULES] = rules;
  await open();
  await press('networkSegments/0/1');
  await press('continueButton/0');
  await arriveAt(page);
  expect(useHealth.in(noArea).healthRequest.networkCode).toBe(ECO);
  // Where the choice is skipped an agency has already been set; otherwise that is left to the
  // agency screen.
  expect(useAgency.in(noArea).selectedAgency.agencyNumber).toBe(
    page === 'HealthPacketOffers' ? '10040' : '',
  );
});
