/*
 * Runs the screens of the phone purchase in a test navigator against a faked network, and checks
 * what they store, what they send and where they lead. The helpers press buttons by test id and
 * wait for a route, as navigation ends some time after the press. Before each test the contact,
 * the chosen agency and the three network answers are set anew; a test then changes only what it
 * is about.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { checkCameraPermission, checkLocationPermission } from '../../controllers/permissions';
import { navigationRef } from '../../navigation';
import { useContact, usePayment, usePolicies, useTempPhoneStore } from '../../stores';
import { areaInFront, followAreas, noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { samplePolicy } from '../../testing/sampleAnswers';
import { ChooseAgency } from './ChooseAgency';
import { InsurancePrices } from './InsurancePrices';
import { PhoneModel } from './PhoneModel';
import { PolicyInfo } from './PolicyInfo';
import { RequestPermissions } from './RequestPermissions';
import { ScreenDamageTest } from './ScreenDamageTest';

// Each permission check becomes a mock, so a test decides what the customer has allowed.
jest.mock('../../controllers/permissions');

const DEVICES = '/phone/get-phone-devices';
const PREMIUM = '/phone/calculateMobileDeviceInsurancePremium';
const PROPOSAL = '/phone/createMobileDeviceInsuranceProposal';

const user = userEvent.setup();
/**
 * One object for all tests. A test may change an answer after fakeNetwork has received the object,
 * so it must be changed in place and not replaced.
 */
const network: Record<string, unknown> = {};
let sent: ReturnType<typeof fakeNetwork>;
/**
 * Takes the latest call, because a path can be asked more than once; undefined if it never was.
 */
const lastSentTo = (path: string) => sent.findLast((call) => call.path === path)?.body;

const press = (name: string) => user.press(screen.getByTestId(`:${name}/0`));
const arriveAt = (name: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));

const screens = {
  PhoneModel,
  InsurancePrices,
  // Only the arrival at this route matters, so it renders nothing.
  ScreenTest: () => null,
  RequestPermissions,
  ScreenDamageTest,
  PolicyInfo,
  ChooseAgency,
};

const openAt = (name: keyof typeof screens) =>
  openScreens(screens, { routes: [{ name }], leadsTo: ['Payment'] });

/**
 * The device's part of the expected request. The contact number is the one that beforeEach puts
 * into the store; the UID may be any string.
 */
const phone = {
  deviceCapacity: '128 GB',
  deviceManufacture: 'Samsung',
  deviceModel: 'SM-G9738',
  deviceUID: expect.any(String),
  externalContactNumber: '1001',
};

beforeEach(() => {
  useContact.setState({ tckn: '11111111110', externalContactNumber: '1001' });
  useTempPhoneStore.setIn(areaInFront(), { currentAgency: { extCode: '', value: '' } });
  // Overwrites what an earlier test has put in for these paths, such as the empty device list.
  Object.assign(network, {
    [DEVICES]: [{ id: '2', value: 'SM-G9738', extCode: 'Galaxy S10' }],
    [PREMIUM]: { oneInstallmentPremium: 900, twelveInstallmentPremium: 999 },
    [PROPOSAL]: {
      grossPremiumTl: 999,
      proposalNumber: '77',
      revisionNumber: '1',
      paymentCacheId: 'K1',
    },
  });
  sent = fakeNetwork(network);
});

// The second and third case must end alike: without a match the phone keeps its model code,
// whether the list is empty or the request fails with status 500.
test.each([
  ['as customers call it', {}, 'Galaxy S10'],
  ['by its code when the insurer does not list it', { [DEVICES]: [] }, 'SM-G9738'],
  [
    'by its code when the list cannot be read',
    { [DEVICES]: Response.json({}, { status: 500 }) },
    'SM-G9738',
  ],
])('the phone is named %s, also on the bill', async (_, answers, name) => {
  Object.assign(network, answers);
  await openAt('PhoneModel');
  expect(await screen.findByText(name)).toBeVisible();
  expect(usePayment.in(areaInFront()).paymentCardPackageTitle).toBe(` ${name}, 128 GB`);

  await press('continue');
  await arriveAt('InsurancePrices');
  // The IMEI is still empty, as the price is asked for before ScreenDamageTest has stored one, and
  // the request is made for one instalment.
  expect(lastSentTo(PREMIUM)).toEqual({ ...phone, deviceImei: '', numberOfInstallment: 1 });
});

test('the phone is known to its own purchase, also when a link has covered that meanwhile', async () => {
  useTempPhoneStore.in(areaInFront()).clearPhoneObject();
  const elsewhere = { name: 'elsewhere' };
  // Another area is in front while PhoneModel opens and reads the device. Once the front is reset
  // below, the title and the device must be found in the purchase's own area, not lost to the one
  // that covered it.
  followAreas(() => elsewhere);
  await openAt('PhoneModel');
  await screen.findByText('Galaxy S10');
  followAreas(() => noArea);
  expect(usePayment.in(areaInFront()).paymentCardPackageTitle).toBe(' Galaxy S10, 128 GB');
  expect(useTempPhoneStore.in(areaInFront()).deviceInfo).toMatchObject({ deviceModel: 'SM-G9738' });
});

describe('the plan that the customer sees is the one that he buys', () => {
  const swipeTo = async (x: number) => {
    // The pager is recognised by its horizontal prop alone.
    const [pager] = screen.container.queryAll(({ props }) => props.horizontal === true);
    if (!pager) throw new Error('There are no pages to swipe');
    await fireEvent.scroll(pager, { nativeEvent: { contentOffset: { x, y: 0 } } });
  };

  // The last column is the plan expected in the store after going on. An offset of 702 is far
  // enough to choose the second page. An offset of 20 just after the press is only the start of
  // the slide there, and must not set the plan back to 1.
  test.each([
    ['at first', async () => {}, 1],
    ['after a press on its tab', () => user.press(screen.getByText('12 Taksit')), 12],
    ['after a swipe', () => swipeTo(702), 12],
    [
      'while the page of a pressed tab is still on its way',
      async () => {
        await user.press(screen.getByText('12 Taksit'));
        await swipeTo(20);
      },
      12,
    ],
  ])('%s', async (_, choose, plan) => {
    await openAt('InsurancePrices');
    await choose();
    await press('continue');
    await arriveAt('ScreenTest');
    expect(useTempPhoneStore.in(areaInFront()).selectedPlan).toBe(plan);
  });
});

test('what the customer allows in the settings counts when he comes back', async () => {
  // Has to be in place before the screen opens, or the listener that it registers would not be
  // recorded.
  const listen = jest.spyOn(AppState, 'addEventListener');
  jest.mocked(checkLocationPermission).mockResolvedValue(true);
  // The first check is refused, so the button below starts disabled; every later one succeeds.
  jest.mocked(checkCameraPermission).mockRejectedValueOnce(false).mockResolvedValue(true);
  await openAt('RequestPermissions');
  expect(screen.getByTestId(':continue/0')).toBeDisabled();

  const change = (state: AppStateStatus) =>
    act(async () => {
      // Plays the change of state to each recorded listener. The surrounding act lets the checks
      // that this starts settle before the test goes on.
      for (const [event, tell] of listen.mock.calls) if (event === 'change') tell(state);
    });
  await change('active');
  await press('continue');
  await arriveAt('ScreenDamageTest');
});

test('the proposal is made through the chosen agency, for the chosen plan', async () => {
  // The agent's number 1105770001 belongs to agency 110577, the code expected in the request's
  // header below.
  const policy = samplePolicy({ agentName: 'Işık Sigorta', agentNumber: '1105770001' });
  usePolicies.getState().setActivePolicies({ VEHICLE: [policy] });
  useTempPhoneStore.setIn(areaInFront(), { selectedPlan: 12 });
  await openAt('ScreenDamageTest');
  await press('beginTest');
  await arriveAt('PolicyInfo');
  // With no agency chosen the app's own stands there, and pressing it opens the choice.
  await user.press(screen.getByText('POLIKSA'));
  await user.press(await screen.findByText('Işık Sigorta'));
  await press('continueButton');
  await arriveAt('PolicyInfo');
  expect(screen.getByText('Işık Sigorta')).toBeVisible();
  await press('continue');
  await arriveAt('Payment');

  // The IMEI is the text that ScreenDamageTest stored when the test began, and 12 is the plan set
  // above.
  expect(lastSentTo(PROPOSAL)).toMatchObject({ deviceImei: 'debug*imei', numberOfInstallment: 12 });
  // Looks at the very last request, so the proposal must not be followed by another one.
  expect(jest.mocked(fetch).mock.lastCall?.[1]?.headers).toMatchObject({
    'agency-code': '110577',
  });
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    summary: { price: '999', type: 'buy' },
    requestData: { proposalNumber: '77', paymentCacheId: 'K1' },
    availableInstallments: [{ detailValue: '12', extCode: '20000001' }],
  });
});
