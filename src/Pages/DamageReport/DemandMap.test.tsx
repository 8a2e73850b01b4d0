/*
 * Drives the map page with the phone's location, the waiting time, the alerts and the network
 * replaced, so that each way of missing the customer's place can be brought about at will. The
 * defaults set before each test describe a search that succeeds. A test then overrides single
 * answers for one call, which lets the next search fall back to the defaults.
 */
import { screen, userEvent } from '@testing-library/react-native';
import type { MapPoint } from '../../Components/CustomMapView';
import { navigationRef } from '../../navigation';
import { askForExactLocation, currentPosition } from '../../platform/location';
import { pause } from '../../platform/pause';
import { systemAlert } from '../../platform/systemAlert';
import { vehicleDemandTypes } from '../../products/demands';
import { openScreens } from '../../testing/openScreens';
import { DemandMap } from './DemandMap';

jest.mock('../../platform/location');
jest.mock('../../platform/pause');
jest.mock('../../platform/systemAlert');
// The map draws nothing here: the tests look at the texts, the alerts and the route.
jest.mock('../../platform/map', () => ({ MapCanvas: () => null }));

const request = { demand: vehicleDemandTypes[0], policyNo: '12' };
const place = {
  geometry: { location: { lat: 38.4192345, lng: 27.1 } },
  formatted_address: 'Deniz Sokak 4, İzmir',
  address_components: [],
};
/**
 * Stands for an answer that does not come. As the result of pause it keeps the time limit from
 * ending the search.
 */
const never = new Promise<never>(() => {});
const lookUp = jest.spyOn(globalThis, 'fetch');

const open = () => openScreens({ DemandMap }, { params: request, leadsTo: ['AddFile'] });

const user = userEvent.setup();
const goOn = () => screen.getByRole('button', { name: /Devam/ });

beforeEach(() => {
  // Clears the recorded calls, so that the number of alerts is counted from zero in each test. The
  // answers are set again below.
  jest.clearAllMocks();
  jest.mocked(pause).mockReturnValue(never);
  jest.mocked(askForExactLocation).mockResolvedValue(true);
  jest.mocked(currentPosition).mockResolvedValue({ latitude: 38.4192345, longitude: 27.1 });
  // Builds a new Response for each call, because a body can be read once and a second search reads
  // another.
  lookUp.mockImplementation(async () => Response.json({ results: [place] }));
});

test('the service comes to the street where the customer is, once it is known', async () => {
  // Holds the position back until the test resolves it, so that the page can be seen while it is
  // still looking.
  const found = Promise.withResolvers<MapPoint>();
  jest.mocked(currentPosition).mockReturnValueOnce(found.promise);
  await open();
  expect(goOn()).toBeBusy();
  expect(goOn()).toBeDisabled();
  found.resolve({ latitude: 38.4192345, longitude: 27.1 });
  expect(await screen.findByText('Deniz Sokak 4, İzmir')).toBeOnTheScreen();
  await user.press(goOn());
  // The position reaches the next page as one text, latitude first, next to what the request
  // already held.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'AddFile',
    params: { ...request, address: 'Deniz Sokak 4, İzmir', coordinates: '38.4192345, 27.1' },
  });
});

// A refused permission and a missing position raise one alert each. Trouble with the address
// raises none, and shows in the text alone.
test.each([
  {
    reason: 'the app may know his place roughly only',
    fail: () => jest.mocked(askForExactLocation).mockResolvedValueOnce(false),
    alerts: 1,
  },
  {
    reason: 'the phone does not find him',
    fail: () => jest.mocked(currentPosition).mockRejectedValueOnce(new Error('too late')),
    alerts: 1,
  },
  {
    reason: 'the address cannot be looked up',
    fail: () => lookUp.mockRejectedValueOnce(new Error('no connection')),
    alerts: 0,
  },
  {
    reason: 'the address does not come',
    // The address stays out while pause resolves at once, so the time limit wins the race without
    // thirty seconds of waiting.
    fail: () => {
      lookUp.mockReturnValueOnce(never);
      jest.mocked(pause).mockResolvedValueOnce();
    },
    alerts: 0,
  },
  {
    reason: 'his place has no address',
    fail: () => lookUp.mockResolvedValueOnce(Response.json({ results: [] })),
    alerts: 0,
  },
])('when $reason, he cannot go on, but try again', async ({ fail, alerts }) => {
  // Has to come before the page opens, since the search begins as soon as it is mounted.
  fail();
  await open();
  await screen.findByText('Konumunuz bulunamadı.');
  expect(systemAlert).toHaveBeenCalledTimes(alerts);
  expect(goOn()).toBeDisabled();

  // The failure was set for one call, so this second search gets the default answers and finds the
  // street.
  await user.press(screen.getByText('Tekrar Dene'));
  await screen.findByText('Deniz Sokak 4, İzmir');
  expect(goOn()).toBeEnabled();
});
