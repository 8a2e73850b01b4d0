/*
 * Drives the sign-in and registration pages through a real navigation container, with the network
 * faked and the stores real. Each test gives canned answers by path, opens a page, types and
 * presses as a customer would, and then checks the current page, the requests sent and the tokens
 * kept. The cases cover the way to the code page, where the customer lands after it, and the
 * answers that must hold him back. The stores outlive a single test, so they are reset before each
 * one.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { handleDeeplink } from '../../journeys/deeplinkController';
import { navigationRef, overHome } from '../../navigation';
import type { RootRoutes } from '../../navigation/routes';
import { systemAlert } from '../../platform/systemAlert';
import { REFRESH_TOKEN_KEY, storage, TOKEN_KEY, useAuth, useUtilStore } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { samplePolicy } from '../../testing/sampleAnswers';
import { TestStack } from '../../testing/TestStack';
import SignIn from '.';

jest.mock('../../platform/systemAlert');
jest.mock('../../services/sessionStart');
// Jest moves this call above the imports, so the factory has to fetch the test stack itself
// instead of using the imported name.
jest.mock('@react-navigation/stack', () => ({
  createStackNavigator: () => jest.requireActual('../../testing/TestStack').TestStack,
  TransitionPresets: {},
}));

const ayse = { tckn: '11111111110', phoneNumber: '5301111111' };
/**
 * The contact number must reappear in the request that checks the code; codeSent below expects the
 * same "1001".
 */
const known = { verified: true, externalContactNumber: '1001' };
const codeSent = {
  path: '/login/completeLogin',
  body: { verificationCode: '123456', externalContactNumber: '1001' },
};
/**
 * Both parts matter: the flag says that the code was right, and the token is what signs the
 * customer in.
 */
const tokens = { wrongVerificationCode: false, token: 'token', refreshToken: 'refresh' };

const dask = samplePolicy({
  policyGroup: 'RESIDENCE',
  policyType: { extCode: '800', value: 'DASK' },
});

/**
 * A refusal with a message, used for policies that cannot be loaded.
 */
const refused = Response.json({ exceptionMsg: 'Olmadı' }, { status: 400 });

/** The page that a link led to before it turned out that nobody is signed in. */
const toNotifications = {
  isFromAnotherPage: true,
  fromPage: { root: 'SideMenu', flow: overHome('Notifications') },
};

const user = userEvent.setup();
/**
 * Identifiers carry a prefix that ends in a colon; here the prefix is empty.
 */
const control = (name: string) => screen.getByTestId(`:${name}`);
const press = (name: string) => user.press(control(name));
const page = () => navigationRef.getCurrentRoute()?.name;
/**
 * Reads the device storage, not the auth store, so it shows what would survive a restart.
 */
const storedTokens = () => [TOKEN_KEY, REFRESH_TOKEN_KEY].map((key) => storage.getString(key));

/**
 * Empty pages are enough: the tests ask only for the name of the page reached.
 */
const HomeArea = () => (
  <TestStack.Navigator>
    <TestStack.Screen name="Home">{() => null}</TestStack.Screen>
    <TestStack.Screen name="Notifications">{() => null}</TestStack.Screen>
    <TestStack.Screen name="HomeInsurancePoliciesNavigator">{() => null}</TestStack.Screen>
  </TestStack.Navigator>
);

const SideMenu = () => (
  <TestStack.Navigator>
    <TestStack.Screen name="HomeNav" component={HomeArea} />
  </TestStack.Navigator>
);

/** Opens a screen of the sign-in, over the rest of the app. */
async function open(target: RootRoutes['AuthFlow']) {
  // The area insets are given by hand, as there is no device to measure them.
  await render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <NavigationContainer ref={navigationRef}>
        <TestStack.Navigator>
          <TestStack.Screen name="SideMenu" component={SideMenu} />
          <TestStack.Screen name="AuthFlow" component={SignIn} />
        </TestStack.Navigator>
      </NavigationContainer>
    </SafeAreaInsetsContext>,
  );
  // The container must be mounted before its ref can navigate, so the page is opened as a second
  // step, on top of the home area.
  await act(async () => navigationRef.navigate('AuthFlow', target));
}

async function enterCredentials() {
  await user.type(control('tckn'), ayse.tckn);
  await user.type(control('phoneNumber'), ayse.phoneNumber);
}

async function signIn() {
  await enterCredentials();
  await press('login');
}

async function enterCode(code: string) {
  // A wrong code may still stand in the field, and typing would add to it.
  await user.clear(control('otpPassword'));
  await user.type(control('otpPassword'), code);
  await press('continueButton');
}

beforeEach(() => {
  jest.clearAllMocks();
  // Signs out whoever the test before left signed in.
  useAuth.getState().logout();
  // A leftover flag would send the next customer to an old goal instead of home.
  useUtilStore.setState({ isFromAnotherLink: false });
});

test.each([
  ['home', undefined, 'Home'],
  ['where he was going', toNotifications, 'Notifications'],
])('a known customer gets %s with the right code alone', async (_, params, target) => {
  // Kept in a variable because the test swaps one answer halfway: the first code is refused and
  // the second accepted.
  const answers: Record<string, unknown> = {
    '/login/verifyLogin': known,
    '/login/completeLogin': { wrongVerificationCode: true },
  };
  const sent = fakeNetwork(answers);
  await open({ screen: 'LogIn', params });
  await signIn();
  // Exact equality also proves that no other request went out before the code was entered.
  expect(sent).toEqual([{ path: '/login/verifyLogin', body: ayse }]);

  await enterCode('654321');
  // The second argument of the alert is its message.
  expect(jest.mocked(systemAlert).mock.lastCall?.[1]).toMatch('hatalı');
  // A wrong code leaves the customer on the code page and signed out.
  expect([page(), useAuth.getState().isUserLoggedIn]).toEqual(['OTP', false]);

  answers['/login/completeLogin'] = tokens;
  await enterCode('123456');
  await waitFor(() => expect(page()).toBe(target));
  expect(sent).toContainEqual(codeSent);
  expect(useAuth.getState()).toMatchObject({ isUserLoggedIn: true, authToken: 'token' });
  // The sign-in page passes rememberMe as false, so the tokens live in memory and nothing reaches
  // the storage.
  expect(storedTokens()).toEqual([undefined, undefined]);
});

test('the page that one customer was led to is not the goal of the next one', async () => {
  fakeNetwork({ '/login/verifyLogin': known, '/login/completeLogin': tokens });
  // Both customers share one test on purpose: the reset before each test does not run between
  // them, so the goal of the first must be cleared by the sign-in itself. The order matters, the
  // one with a goal coming first.
  for (const [params, target] of [
    [toNotifications, 'Notifications'],
    [undefined, 'Home'],
  ] as const) {
    await open({ screen: 'LogIn', params });
    await signIn();
    await enterCode('123456');
    await waitFor(() => expect(page()).toBe(target));
    // The next round renders a new container with the same ref, so the old one has to go first.
    await screen.unmount();
    useAuth.getState().logout();
  }
});

/**
 * The policy number is expected as the text "1".
 */
const instalments = { screen: 'PaymentInformations', params: { policyNo: '1' } };

// With one matching policy the link can open its instalments directly; when the policies fail to
// load, the customer still has to land somewhere, which is home.
test.each([
  [
    'to the instalments of his only policy',
    { activePoliciesMap: { RESIDENCE: [dask] } },
    { name: 'HomeInsurancePoliciesNavigator', params: instalments },
  ],
  ['home, where his policies cannot be loaded', refused, { name: 'Home' }],
])('a debt link leads a customer who has signed in %s', async (_, policies, target) => {
  fakeNetwork({
    '/login/verifyLogin': known,
    '/login/completeLogin': tokens,
    '/policy/getActivePolicies': policies,
  });
  await open({ screen: 'LogIn' });
  // The link arrives while nobody is signed in and the sign-in page is already open, so its goal
  // has to wait in the store until the code is accepted.
  await act(() => handleDeeplink('https://www.velmira.example/debtpayment-dask'));
  await signIn();
  await enterCode('123456');
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject(target));
});

test('a code that is answered with neither tokens nor a refusal signs nobody in', async () => {
  // Says that the code was not wrong, yet brings no token: the flag alone must not count as
  // success.
  fakeNetwork({ '/login/completeLogin': { ...tokens, token: null } });
  const customer = { ...ayse, externalContactNumber: '1001', isVerified: true };
  await open({ screen: 'OTP', params: { flow: 'login', rememberMe: false, user: customer } });
  await enterCode('123456');
  expect([page(), useAuth.getState().isUserLoggedIn]).toEqual(['OTP', false]);
});

/**
 * Assumes that the credentials are already filled in. The date dialog is confirmed without turning
 * a wheel, so the day it opens on is taken, and the optional consent is left unticked.
 */
async function register() {
  await press('birthDate');
  await press('dateSelectButton');
  await press('userAgreementCheckbox');
  await press('clarificationTextCheckbox');
  await press('continueButton');
}

/**
 * The sign-in is refused, which leads to the registration with the typed credentials.
 */
const fromSignIn = async () => {
  await open({ screen: 'LogIn' });
  await signIn();
};
/**
 * Opens the registration directly, with both a goal and known credentials in the parameters.
 */
const fromLink = () => open({ screen: 'Registration', params: { ...toNotifications, user: ayse } });

test.each([
  ['from the sign-in', fromSignIn, 'Home'],
  ['from a link', fromLink, 'Notifications'],
])('somebody unknown registers with what is known of him: %s', async (_, arrive, target) => {
  // The 400 with an exception code is a refusal and so means an unknown customer; compare the 502
  // further down, which does not.
  const sent = fakeNetwork({
    '/login/verifyLogin': Response.json({ exceptionCode: 'GD1000002' }, { status: 400 }),
    '/login/registerUser': known,
    '/login/completeLogin': tokens,
  });
  await arrive();
  // Neither way types into the registration form, so these values can come only from the route
  // parameters.
  expect(control('tckn')).toHaveDisplayValue(ayse.tckn);
  expect(control('phoneNumber')).toHaveDisplayValue(ayse.phoneNumber);

  await register();
  // Matches loosely because the body also holds the birth date, which depends on the day the test
  // runs.
  expect(sent.at(-1)).toMatchObject({ path: '/login/registerUser', body: ayse });
  await enterCode('123456');
  await waitFor(() => expect(page()).toBe(target));
  expect(sent).toContainEqual(codeSent);
  expect(storedTokens()).toEqual([undefined, undefined]);
});

// Neither answer says that the customer is unknown: one is a gateway fault, the other an empty
// success that cannot be read as a customer.
test.each([
  ['a fault of the back-end', Response.json({ message: 'Bad Gateway' }, { status: 502 })],
  ['an answer without content', new Response('')],
])('a known customer is not sent to register by %s', async (_, answer) => {
  fakeNetwork({ '/login/verifyLogin': answer });
  await open({ screen: 'LogIn' });
  await signIn();
  expect(page()).toBe('LogIn');
});

// Unverified comes in three shapes: with a contact number, without one, and as an empty object
// where the field is absent. All three must be treated alike.
test.each([
  ['LogIn', '/login/verifyLogin', { ...known, verified: false }, () => press('login')],
  ['LogIn', '/login/verifyLogin', { verified: false }, () => press('login')],
  ['Registration', '/login/registerUser', {}, register],
] as const)(
  'whose number is not verified is asked to call, and gets no further: %s',
  async (name, path, answer, goOn) => {
    fakeNetwork({ [path]: answer });
    await open({ screen: name });
    await enterCredentials();
    await goOn();

    expect(screen.getByText('Çağrı Merkezini Ara')).toBeOnTheScreen();
    // The warning opens over the page, so the route has not changed.
    expect(page()).toBe(name);
  },
);

// The tokens are stored when the customer is verified and wants to be remembered; each of the
// other rows drops one of the two conditions.
test.each([
  { rememberMe: true, isVerified: true, stored: ['token', 'refresh'] },
  { rememberMe: false, isVerified: true, stored: [undefined, undefined] },
  { rememberMe: true, isVerified: false, stored: [undefined, undefined] },
])(
  'the device keeps the tokens of who wants it: %j',
  async ({ rememberMe, isVerified, stored }) => {
    fakeNetwork({ '/login/completeLogin': tokens });
    const customer = { ...ayse, externalContactNumber: '1001', isVerified };
    // Opens the code page directly, because the pages before it pass rememberMe as false and
    // isVerified as true.
    await open({ screen: 'OTP', params: { flow: 'login', rememberMe, user: customer } });
    await enterCode('123456');
    await waitFor(() => expect(page()).toBe('Home'));

    // All three customers reach home, but the unverified one arrives there signed out.
    expect(useAuth.getState().isUserLoggedIn).toBe(isVerified);
    expect(storedTokens()).toEqual(stored);
  },
);
