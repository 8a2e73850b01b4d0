/*
 * Runs the code screen against mocked login services, but with the real stores, event bus and
 * countdown. Fake timers drive the clock, and the helpers type a code, confirm it or let seconds
 * pass. Tests that confirm first queue the answer of completeLogin, then check the session, the
 * loading veil and whether the action was called. Stores and storage outlive a single test, so
 * they are reset before each one.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { subscribe } from '../../controllers/eventBus';
import { go } from '../../navigation';
import { systemAlert } from '../../platform/systemAlert';
import { completeLogin, doLogin } from '../../services/login';
import { waitAllServices, waitGetContact } from '../../services/sessionStart';
import { storage, TOKEN_KEY, useAuth, useContact } from '../../stores';
import { noArea } from '../../stores/areas';
import { TestHome } from '../../testing/TestHome';
import { TestStack } from '../../testing/TestStack';
import { OtpDetails } from '.';

jest.mock('../../services/login');
jest.mock('../../services/sessionStart');
jest.mock('../../platform/systemAlert');

/**
 * Typing and pressing wait between their steps. With fake timers these waits would not end unless
 * the user event moves the clock itself.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

const credentials = { tckn: '11111111110', externalContactNumber: '7', isVerified: true };
const right = { wrongVerificationCode: false, token: 'token', refreshToken: 'refresh' };

/**
 * Mirrors the loading events of the bus. The subscription is made once for all tests, so the value
 * has to be reset before each.
 */
let isVeiled: boolean;
subscribe('is:loading', (isLoading) => {
  isVeiled = isLoading;
});

type Props = Partial<ComponentProps<typeof OtpDetails>>;

const otpDetails = (props: Props) => (
  <OtpDetails
    action={() => {}}
    userCredentials={credentials}
    canWait
    rememberMe={false}
    {...props}
  />
);
const open = (props: Props = {}) => render(otpDetails(props));

const type = (code: string) => user.type(screen.getByTestId(':otpPassword'), code);
const confirm = () => user.press(screen.getByTestId(':continueButton'));
/**
 * Moves the timers and the faked Date together, and act applies the renders that the ticks cause.
 */
const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets recorded calls but not queued answers: one that a test leaves unused would reach the
  // next test.
  jest.clearAllMocks();
  useAuth.getState().logout();
  // Without this the token remembered by one case would still be there in the case that expects
  // none.
  storage.delete(TOKEN_KEY);
  isVeiled = false;
});

test('a code that has run out is good for nothing, until a new one was sent', async () => {
  useAuth.getState().setLoginCredentials('11111111110', '5301111111');
  await open();
  await type('123456');
  expect(screen.getByTestId(':continueButton')).toBeEnabled();

  await pass(121);
  expect(screen.getByText('Süreniz Doldu')).toBeOnTheScreen();
  expect(screen.getByTestId(':continueButton')).toBeDisabled();

  // A failed request must not restart the countdown, so the message that time is up stays.
  jest.mocked(doLogin).mockRejectedValueOnce(undefined);
  await user.press(screen.getByTestId(':sendAgain'));
  expect(screen.getByText('Süreniz Doldu')).toBeOnTheScreen();

  jest.mocked(doLogin).mockResolvedValueOnce({ externalContactNumber: '7', verified: true });
  await user.press(screen.getByTestId(':sendAgain'));
  // The new code is requested with the credentials put into the store at the start of the test.
  expect(doLogin).toHaveBeenLastCalledWith({ tckn: '11111111110', phoneNumber: '5301111111' });
  expect(screen.queryByTestId(':sendAgain')).toBeNull();
  expect(screen.getByRole('timer')).toHaveTextContent('120');
  expect(screen.getByTestId(':continueButton')).toBeEnabled();
});

test('time passes while the customer reads his messages and the app stands still', async () => {
  await open();
  // Sets the clock ahead without firing any timer, as when the app is suspended. The next tick
  // reads the clock again: 120 - 60 - 1 leaves 59.
  jest.setSystemTime(Date.now() + 60_000);
  await pass(1);
  expect(screen.getByRole('timer')).toHaveTextContent('59');
});

test('a wrong code leaves everything as it was', async () => {
  // The answer carries tokens as well, which shows that the flag alone is enough to refuse them.
  jest.mocked(completeLogin).mockResolvedValueOnce({ ...right, wrongVerificationCode: true });
  const action = jest.fn();
  await open({ action });
  await type('123456');
  await confirm();

  expect(systemAlert).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId(':otpPassword')).toHaveDisplayValue('123456');
  expect([isVeiled, useAuth.getState().authToken]).toEqual([false, '']);
  expect(action).not.toHaveBeenCalled();
});

// canWait picks which of the two loaders runs; isVerified decides whether the customer is signed
// in. The token is stored for verified customers only, although rememberMe is true in all three
// cases.
test.each([
  { canWait: true, isVerified: true, remembered: 'token' },
  { canWait: false, isVerified: true, remembered: 'token' },
  { canWait: false, isVerified: false, remembered: undefined },
])('the right code: %j', async ({ canWait, isVerified, remembered }) => {
  jest.mocked(completeLogin).mockResolvedValueOnce(right);
  const loadsAtAction: unknown[] = [];
  await open({
    canWait,
    rememberMe: true,
    userCredentials: { ...credentials, isVerified },
    // Takes its record at the moment of the action, when the data must have been requested and the
    // veil must still be up. The single entry expected below also proves that the action ran once.
    action: () =>
      loadsAtAction.push([
        isVeiled,
        jest.mocked(waitAllServices).mock.calls,
        jest.mocked(waitGetContact).mock.calls,
      ]),
  });
  await type('123456');
  await confirm();

  const load = [noArea, credentials.tckn];
  expect(loadsAtAction).toEqual([[true, canWait ? [load] : [], canWait ? [] : [load]]]);
  expect(isVeiled).toBe(false);
  expect(useAuth.getState()).toMatchObject({ isUserLoggedIn: isVerified, authToken: 'token' });
  expect(storage.getString(TOKEN_KEY)).toBe(remembered);
});

test('nothing of another customer who was signed in stays', async () => {
  // Signed in before the code is confirmed, so this session counts as the same one during the
  // check. It is logged out before the new one starts, which clears the branch as well.
  useAuth.getState().login('token of Mehmet', 'refresh');
  useContact.getState().setKormoBranch({ branchCode: '611042', branchName: 'Kızılay' });
  jest.mocked(completeLogin).mockResolvedValueOnce(right);
  await open();
  await type('123456');
  await confirm();

  expect(useAuth.getState()).toMatchObject({ isUserLoggedIn: true, authToken: 'token' });
  expect(useContact.getState().kormoBranchInfo.branchCode).toBe('');
});

test('who was signed in by a link while the code was checked stays signed in', async () => {
  jest.mocked(completeLogin).mockImplementationOnce(async () => {
    // Here the other login falls between the start of the check and its answer. The session has
    // changed by then, so the right code is dropped and its token never used.
    useAuth.getState().login('token of Mehmet', 'refresh');
    return right;
  });
  await open();
  await type('123456');
  await confirm();

  expect([isVeiled, useAuth.getState().authToken]).toEqual([false, 'token of Mehmet']);
});

test('who was led elsewhere while his data were loading is signed in, and stays there', async () => {
  jest.mocked(completeLogin).mockResolvedValueOnce(right);
  // Leaves the screen in the middle of loading. canWait is false below, so this is the loader that
  // runs.
  jest.mocked(waitGetContact).mockImplementationOnce(async () => go('Notifications'));
  const action = jest.fn();
  await render(
    <TestHome>
      <TestStack.Screen name="ReachUs">
        {() => otpDetails({ action, canWait: false })}
      </TestStack.Screen>
      <TestStack.Screen name="Notifications">{() => null}</TestStack.Screen>
    </TestHome>,
  );
  await act(async () => go('ReachUs'));
  await type('123456');
  await confirm();

  // The action would navigate from a screen that the customer has left. The session was started
  // before the loading, so it remains, and the veil still has to go.
  expect(action).not.toHaveBeenCalled();
  expect([isVeiled, useAuth.getState().isUserLoggedIn]).toEqual([false, true]);
});
