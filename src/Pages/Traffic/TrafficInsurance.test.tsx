/*
 * Opens the first screen of a traffic purchase as the renewal of a given policy, presses continue
 * once and checks where the customer ends up. `renew` sets the network answers, opens the screen
 * and hands back the calls that were sent; the tests then compare routes, request bodies, stored
 * data and warnings. The look-up answer decides the way: a complete car goes on to the agency
 * rules and the prices, an incomplete one to `CarInfo`, and one that may not be renewed stays. The
 * mocks and the `warnings` list are shared, so they are emptied before each test.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import dayjs from '../../dayjs';
import { navigationRef } from '../../navigation';
import { systemAlert } from '../../platform/systemAlert';
import { products } from '../../products';
import {
  emptyPolicyAssetDetails,
  emptyReferencePolicy,
  noPolicy,
  useInsurance,
  useTempTrafficStore,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { knownCar } from '../../testing/knownCar';
import { openScreens } from '../../testing/openScreens';
import { sampleOffer } from '../../testing/sampleAnswers';
import { signInBuyer } from '../../testing/signInBuyer';
import { TrafficInsurance } from './TrafficInsurance';

jest.mock('../../platform/systemAlert');
jest.mock('../../services/pushRegistration');

const LOOK_UP = '/vehicle/getPolicyAssetDetails';
const RULES = '/policy/getAgentRules';
const PROPOSALS = '/vehicle/traffic/createProposals';

/**
 * Counted from today, so that the distance to the end of a policy stays the same on whatever day
 * the tests run.
 */
const inDays = (days: number) => dayjs().add(days, 'day').format('DD-MM-YYYY');
const lastPolicy = (daysLeft: number) => ({
  ...emptyReferencePolicy(),
  policyNumber: '315',
  policyEndDate: inDays(daysLeft),
  insuranceCompanyCode: '007',
  agencyCode: '110113',
});
/**
 * The flag has to come out again in the body of the proposal request.
 */
const technical = { ...knownCar.vehicleTechnicalDetails, transportationFlag: true };
const minibus = { ...technical, mainVehicleType: { extCode: '09', value: 'MİNİBÜS' } };

/**
 * `change` replaces whole top-level entries: `{ vehicleDetails: null }` takes away that entire
 * part and leaves the others as they are.
 */
const car = (change = {}) => ({
  ...knownCar,
  referencePolicy: lastPolicy(12),
  vehicleTechnicalDetails: technical,
  ...change,
});

const proposal = (grossPremiumTl: number | string) => ({ ...sampleOffer, grossPremiumTl });
/**
 * Lower case and with a space; the proposal request has to carry this plate as `AYS186`.
 */
const policy = {
  ...noPolicy(),
  assets: { licencePlateCityCode: '34', licencePlate: 'ays 186' },
};

const warnings: unknown[] = [];
// The subscription outlives the single test and holds on to this one array, which is why the array
// is emptied through its length and not replaced.
subscribe('is:alert', ({ message }) => warnings.push(message));

const shownRoute = () => navigationRef.getCurrentRoute();
const arriveAt = (name: string) => waitFor(() => expect(shownRoute()?.name).toBe(name));

/** Opens the renewal of a policy, and continues with it. */
async function renew(answers: Record<string, unknown>) {
  const sent = fakeNetwork(answers);
  await openScreens(
    { TrafficInsurance },
    {
      params: { policy, renewal: true },
      leadsTo: ['CarInfo', 'TransactionChannelSelectionNew', 'ChoosePolicy'],
    },
  );
  // Nothing has to be typed before, as the route parameters fill in the process type and the
  // plate.
  await userEvent.press(screen.getByTestId(/continue/));
  return sent;
}

beforeEach(() => {
  // Forgets earlier calls of `systemAlert`, which could otherwise satisfy the check for the next
  // policy that is refused.
  jest.clearAllMocks();
  warnings.length = 0;
  signInBuyer();
  useInsurance.in(noArea).setProduct(products.traffic);
});

test('a car of which everything is known is priced at once, by the agency of its last policy', async () => {
  const sent = await renew({
    [LOOK_UP]: car(),
    [RULES]: { showAgentScreen: false },
    [PROPOSALS]: [proposal(900), proposal('700.5'), proposal(1200)],
  });
  await arriveAt('ChoosePolicy');

  const bodyOf = (path: string) => sent.find((call) => call.path === path)?.body;
  expect(bodyOf(RULES)).toEqual({
    policyTypeExtCode: '410',
    proposalType: 'RENEWAL',
    tckn: '11111111110',
    policyAgentCode: '110113',
  });
  // The last policy ends in 12 days and the new one starts on that very day. The date `22-11-2021`
  // goes out under two names, each time with midnight added.
  expect(bodyOf(PROPOSALS)).toEqual({
    externalContactNumber: '1001',
    packageType: 0,
    makeVORef: '138',
    mainVehicleTypeVORef: '01',
    vehicleTypeVORef: '1000017',
    mainModelVORef: '13801',
    modelVORef: '1380101',
    modelYear: 2021,
    motorNumber: 'M1',
    vinNumber: 'V1',
    plateCityCode: '34',
    plateNumber: 'AYS186',
    purposeofUsageVORef: '1000001',
    ownershipDocumentDate: '22-11-2021T00:00:00',
    registrationDate: '22-11-2021T00:00:00',
    transportationFlag: true,
    policyStartDate: inDays(12),
    referencePolicy: lastPolicy(12),
  });
  // The agency travels in a header and not in the body, so it is read from the mocked `fetch`.
  const pricing = jest.mocked(fetch).mock.calls.find(([url]) => String(url).endsWith(PROPOSALS));
  expect(pricing?.[1]?.headers).toMatchObject({ 'agency-code': '110113' });
  // The prices came as 900, '700.5' and 1200. They must be stored as numbers, cheapest first,
  // because a package gets its title from its place in this list.
  expect(
    useTempTrafficStore.in(noArea).proposals.map(({ grossPremiumTl }) => grossPremiumTl),
  ).toEqual([700.5, 900, 1200]);
});

test('the customer chooses the agency where he may', async () => {
  // No answer is set for the proposals: the way ends at the choice of an agency, before prices are
  // asked for.
  await renew({ [LOOK_UP]: car(), [RULES]: { showAgentScreen: true } });
  await arriveAt('TransactionChannelSelectionNew');
  expect(shownRoute()?.params).toMatchObject({
    policyDetail: [{ vinNumber: 'V1', ownershipDocumentDate: '22-11-2021' }],
    renewal: true,
  });
});

// With the 12 days used above, these rows mark the window: an end today still passes, yesterday or
// 32 days ahead does not. The second row fails on both grounds and expects the reason of the
// window, which is checked before the kind of vehicle.
test.each([
  ['ended yesterday', { referencePolicy: lastPolicy(-1) }, 'henüz'],
  ['ends too late', { referencePolicy: lastPolicy(32), vehicleTechnicalDetails: minibus }, 'henüz'],
  [
    'insures a minibus',
    { referencePolicy: lastPolicy(0), vehicleTechnicalDetails: minibus },
    'marka',
  ],
])('a policy that %s is not renewed', async (_, change, reason) => {
  await renew({ [LOOK_UP]: car(change) });
  await waitFor(() =>
    expect(systemAlert).toHaveBeenCalledWith('Uyarı', expect.stringContaining(reason)),
  );
  expect(shownRoute()?.name).toBe('TrafficInsurance');
});

test('what is missing is asked for, and nothing is left of the car that was to be insured before', async () => {
  useTempTrafficStore.setIn(noArea, {
    registryInfo: { registrySerialCode: 'AB', registrySerialNumber: '123456' },
    policyAssetDetails: { ...emptyPolicyAssetDetails(), referencePolicy: lastPolicy(3) },
  });
  const sent = await renew({ [LOOK_UP]: car({ vehicleDetails: null, referencePolicy: null }) });
  await arriveAt('CarInfo');
  // Empty serials in the very first call show that the store is cleared before the look-up reads
  // it.
  expect(sent[0]?.body).toMatchObject({ registrySerialCode: '', registrySerialNumber: '' });
  const { registryInfo, policyAssetDetails } = useTempTrafficStore.in(noArea);
  expect(registryInfo).toEqual({ registrySerialCode: '', registrySerialNumber: '' });
  // The part that did arrive is kept for `CarInfo`, while the model year falls back to 0.
  expect(policyAssetDetails).toMatchObject({ make: technical.make, modelYear: 0 });
  expect(policyAssetDetails.referencePolicy).toBeUndefined();
});

// Only a refusal by the backend leads on to `CarInfo`, without parameters. After a 503 or no
// answer at all, the customer stays where he is and can press again.
test.each([
  {
    of: 'half a car',
    answers: { [LOOK_UP]: car({ vehicleDetails: null }) },
    opens: { name: 'CarInfo', params: { renewal: true } },
    says: [],
  },
  {
    of: 'a refusal',
    answers: { [LOOK_UP]: Response.json({ exceptionMsg: 'Araç bulunamadı.' }, { status: 400 }) },
    opens: { name: 'CarInfo', params: undefined },
    says: ['Araç bulunamadı.'],
  },
  {
    of: 'an outage',
    answers: { [LOOK_UP]: Response.json({ exceptionMsg: 'Bakımdayız.' }, { status: 503 }) },
    opens: { name: 'TrafficInsurance' },
    says: ['Bakımdayız.'],
  },
  {
    of: 'silence',
    answers: {},
    opens: { name: 'TrafficInsurance' },
    says: ['Lütfen internet bağlantınızı kontrol edip tekrar deneyiniz.'],
  },
])('a look-up that ends in $of', async ({ answers, opens, says }) => {
  await renew(answers);
  // For the rows that stay on the first screen, this is the line that waits for the look-up to
  // end. An empty `says` holds at once, and there the wait for the route does that work.
  await waitFor(() => expect(warnings).toEqual(says));
  await arriveAt(opens.name);
  expect(shownRoute()).toMatchObject(opens);
});
