/*
 * Drives the first green card step against a faked network and looks at the screen that opens, the
 * last request sent and what the store holds. Both tests go through goOn, which renders the step,
 * presses continue and hands back the recorded requests. Only the answer to the look-up differs: a
 * complete car goes straight on to the price request, a car without its details to the form for
 * completing it.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { useTempGreenCardStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { knownCar } from '../../testing/knownCar';
import { openScreens } from '../../testing/openScreens';
import { signInBuyer } from '../../testing/signInBuyer';
import { GreenCard } from './GreenCard';

jest.mock('../../services/pushRegistration');
// Only the starting values are replaced; the rules and the date helpers stay the real ones. The
// plate is lower case with a space, so that its clean-up on the way to the insurer is seen as
// well.
jest.mock('./greenCardFields', () => {
  const actual = jest.requireActual('./greenCardFields');
  return {
    ...actual,
    greenCardFields: () => ({
      ...actual.greenCardFields(),
      cityCode: '34',
      plate: 'ays 186',
      startDate: '01/03/2027',
      endDate: '15/03/2027',
      acceptedOne: true,
    }),
  };
});

const LOOK_UP = '/vehicle/greenCard/getPolicyAssetDetails';
const PROPOSAL = '/vehicle/greenCard/createProposal';

async function goOn(answers: Record<string, unknown>) {
  const sent = fakeNetwork(answers);
  await openScreens(
    { GreenCardFlow: GreenCard },
    { leadsTo: ['CarInfo', 'PolicyShippingAddress'] },
  );
  await userEvent.press(screen.getByTestId(/:continue\//));
  return sent;
}

const opened = (name: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));

beforeEach(signInBuyer);

test('a car that the registries know is priced at once, for the chosen days', async () => {
  const sent = await goOn({
    [LOOK_UP]: { ...knownCar, vehicleRegistryDetails: { registrationDate: '23/11/2021' } },
    [PROPOSAL]: {
      proposalNumber: '870',
      revisionNumber: '1',
      paymentCacheId: 'K1',
      grossPremiumTl: 1234.5,
    },
  });
  await opened('PolicyShippingAddress');
  // The plate 'ays 186' has become 'AYS186', and the days go out with dashes where the form has
  // slashes.
  expect(sent.at(-1)).toMatchObject({
    path: PROPOSAL,
    body: {
      plateCityCode: '34',
      plateNumber: 'AYS186',
      policyStartDate: '01-03-2027',
      policyEndDate: '15-03-2027',
      velmiraAssistance: true,
      registrationDate: '23-11-2021',
      purposeofUsageVORef: '',
      transportationFlag: 'false',
    },
  });
  expect(useTempGreenCardStore.in(noArea).proposalInfo).toMatchObject({
    proposalNumber: '870',
    grossPremiumTl: 1234.5,
  });
});

test('a car that is half known is completed first', async () => {
  const sent = await goOn({ [LOOK_UP]: { ...knownCar, vehicleDetails: null } });
  await opened('CarInfo');
  // The look-up itself is among the requests, so it is the price request alone that must be
  // absent.
  expect(sent.map(({ path }) => path)).not.toContain(PROPOSAL);
  expect(useTempGreenCardStore.in(noArea).policyAssetDetails.make).toEqual(
    knownCar.vehicleTechnicalDetails.make,
  );
});
