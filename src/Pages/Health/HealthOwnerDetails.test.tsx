/*
 * Drives the owner page through navigation and the stores with a faked network, and checks what is
 * sent, what is kept and which page follows. applyWith carries the path of a signed-in buyer up to
 * the first request, and the tests built on it look at what comes after. The last test opens the
 * page without signing in and types the identity number itself.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { IDialogButton } from '../../controllers/eventBus';
import { subscribe } from '../../controllers/eventBus';
import { navigationRef } from '../../navigation';
import { openArea } from '../../navigation/areas';
import { logEvent } from '../../platform/analytics';
import { products } from '../../products';
import { useAuth, useHealth, useInsurance } from '../../stores';
import { areaInFront } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { signInBuyer } from '../../testing/signInBuyer';
import { TestHome } from '../../testing/TestHome';
import { TestStack } from '../../testing/TestStack';
import { HealthOwnerDetails } from './HealthOwnerDetails';

// A mock, so that the events which a button causes can be read from its calls.
jest.mock('../../platform/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('../../services/pushRegistration');

/**
 * The two requests of the page, in the order in which it sends them.
 */
const CHECK = '/proposal/hasAlreadyProposal';
const PREMIUM = '/health/calculatePremium';

/**
 * Buttons of the latest alert, taken from the event bus so that a test can call their action
 * directly. An alert without buttons empties the list.
 */
let buttons: IDialogButton[] = [];
subscribe('is:alert', (alert) => {
  buttons = ('buttons' in alert && alert.buttons) || [];
});

const control = (name: string) => screen.getByTestId(`:${name}`);
const pageInFront = () => navigationRef.getCurrentRoute()?.name;
const arriveAt = (name: string) => waitFor(() => expect(pageInFront()).toBe(name));

/**
 * The next step is an empty screen, as only the arrival there is tested.
 */
const Purchase = () => (
  <TestStack.Navigator>
    <TestStack.Screen name="HealthOwnerDetails" component={HealthOwnerDetails} />
    <TestStack.Screen name="ContractedInstitutions">{() => null}</TestStack.Screen>
  </TestStack.Navigator>
);

/**
 * chooseBefore lets a test put earlier choices into the stores of the area before the form is
 * filled in.
 */
async function open(chooseBefore?: () => void) {
  await render(
    <TestHome>
      <TestStack.Screen name="HomeInsuranceDetailsNavigator" component={Purchase} />
      <TestStack.Screen name="HomeToUserOffers">{() => null}</TestStack.Screen>
    </TestHome>,
  );
  await act(async () => openArea('HomeInsuranceDetailsNavigator', undefined, chooseBefore));
}

/**
 * Returns once the check has been sent. The list of requests goes on growing after that, so a test
 * that needs the premium request has to wait for it.
 */
async function applyWith(answers: Record<string, unknown>, chooseBefore?: () => void) {
  signInBuyer();
  const sent = fakeNetwork(answers);
  await open(chooseBefore);
  await fireEvent.changeText(control('height/0'), '170');
  // A weight of 0 must keep the button disabled though the rest is filled in. The 65 below then
  // lets the form through.
  await fireEvent.changeText(control('weight/0'), '0');
  await userEvent.press(control('checkBoxComponent/0/1'));
  expect(control('continueButton/0')).toBeDisabled();
  await fireEvent.changeText(control('weight/0'), '65');
  await userEvent.press(control('continueButton/0'));
  await waitFor(() => expect(sent.map(({ path }) => path)).toContain(CHECK));
  return sent;
}

// The auth store outlives a test, and the last one needs a visitor who is not signed in.
afterEach(() => useAuth.getState().logout());

test('the insurer takes a customer with his height and weight, and nothing is left of another', async () => {
  // Leaves a request made for someone else, with his identity, package and birth cover. Only the
  // network code is expected to survive.
  const applyForAnother = () =>
    useHealth.setIn(areaInFront(), ({ healthRequest }) => ({
      healthRequest: {
        ...healthRequest,
        tckn: '33333333330',
        extContactNumber: '1003',
        networkCode: 'TSS_Tamamlayıcı_Eko',
        packageTypeVORef: '2000005',
        birthCoverageAdded: true,
      },
    }));
  const taken = { [CHECK]: { hasAlreadyProposal: false }, [PREMIUM]: {} };
  const sent = await applyWith(taken, applyForAnother);
  await arriveAt('ContractedInstitutions');

  // Height and weight are typed as text and expected as numbers.
  const owner = { height: 170, weight: 65, tckn: '11111111110', extContactNumber: '1001' };
  expect(sent.map(({ path }) => path)).toEqual([CHECK, PREMIUM]);
  expect(sent.map(({ body }) => body)).toEqual([
    { nationalId: '11111111110', policyTypeExtCode: '956' },
    owner,
  ]);
  // Compares the whole request, so a packageTypeVORef left from the other customer would fail
  // here. Both cover flags must be false, although birth was true before.
  expect(useHealth.in(areaInFront()).healthRequest).toEqual({
    ...owner,
    networkCode: 'TSS_Tamamlayıcı_Eko',
    healthDeclared: true,
    birthCoverageAdded: false,
    ivfCoverageAdded: false,
  });
});

test('whom the insurer refuses goes no further, and nothing of him is kept', async () => {
  const refused = Response.json({ exceptionMsg: 'Olmaz.' }, { status: 400 });
  const sent = await applyWith({ [CHECK]: { hasAlreadyProposal: false }, [PREMIUM]: refused });
  await waitFor(() => expect(sent).toHaveLength(2));
  expect(pageInFront()).toBe('HealthOwnerDetails');
  // The form was given 170, but the store must still say 0 after the refusal.
  expect(useHealth.in(areaInFront()).healthRequest.height).toBe(0);
});

/**
 * The event expected on the way to the offers, with the name of the policy in it.
 */
const lookingAtOffers = ['view_my_offers_click', { policy_name: 'tamamlayıcı sağlık sigortası' }];

// Looking at the open proposal leads to the offers and is counted once. Declining leads on to the
// next step and is not counted.
test.each([
  ['İncele', 'HomeToUserOffers', [lookingAtOffers]],
  ['Hayır', 'ContractedInstitutions', []],
])('who has an open proposal is asked about it first: %s', async (label, page, counted) => {
  const sent = await applyWith({ [CHECK]: { hasAlreadyProposal: true }, [PREMIUM]: {} });
  await waitFor(() => expect(buttons).toHaveLength(2));
  // Only the check has gone out: the premium is not asked for while the question is open.
  expect(sent).toHaveLength(1);
  // Set before the button is pressed, so that the event can name the product.
  await act(async () => useInsurance.in(areaInFront()).setProduct(products.health));
  // Drops the events of the way here, so that only those of the button are compared.
  jest.mocked(logEvent).mockClear();
  await act(async () => buttons.find((button) => button.label === label)?.action());
  await arriveAt(page);
  expect(jest.mocked(logEvent).mock.calls).toEqual(counted);
});

test('what a visitor has said of himself is not taken for that of another', async () => {
  fakeNetwork({});
  await open();
  const type = (tckn: string) => fireEvent.changeText(control('tckn/0'), tckn);
  await type('11111111110');
  await fireEvent.changeText(control('height/0'), '170');
  await userEvent.press(control('checkBoxComponent/0/1'));
  // Takes away the last digit and types it again. An unfinished number in between must not clear
  // the answers, as the same person comes back.
  await type('1111111111');
  await type('11111111110');
  expect(control('height/0')).toHaveDisplayValue('170');

  // A complete number of someone else must empty both the height and the ticked box.
  await type('33333333330');
  expect(control('height/0')).toHaveDisplayValue('');
  expect(control('checkBoxComponent/0/1')).not.toBeChecked();
});
