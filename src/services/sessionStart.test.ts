/*
 * Follows a session from sign-in through loading the customer, his photo and his policies to the
 * repair of what did not come. A fake network answers by path and returns the list of requests
 * sent, so the tests check both what ends up in the stores and what was asked for. Answers held
 * back on purpose let a test sign out, renew the token or look at the stores while a request is
 * still under way. The stores are shared by all tests, hence the logout and new login before each
 * one.
 */
import { subscribe } from '../controllers/eventBus';
import { onNotificationOpened } from '../platform/push';
import { REFRESH_TOKEN_KEY, storage, TOKEN_KEY, useAuth, useContact, usePolicies } from '../stores';
import { noArea } from '../stores/areas';
import { fakeNetwork } from '../testing/fakeNetwork';
import { samplePolicy } from '../testing/sampleAnswers';
import {
  autoLoginWithTokens,
  knownCustomer,
  loadMissingCustomer,
  loadMissingPolicies,
  readCustomer,
  reloadPolicies,
  waitAllServices,
  waitGetContact,
} from './sessionStart';

jest.mock('../platform/push');

const tckn = '10000000146';
const contactPath = '/profile/getContactByTckn';
const photoPath = '/profile/getProfilePhotoUrlByTckn';
const activePath = '/policy/getActivePolicies';
const passivePath = '/policy/getPassivePolicies';

const policy = (policyNumber: string) => samplePolicy({ policyNumber });
/**
 * PET is null among the active policies to show that a missing list ends up as an empty one.
 */
const answers = {
  [contactPath]: {
    tckn,
    externalContactNumber: '4711',
    name: 'Ayşe',
    campaignList: [{ campaignCode: 'A1' }],
  },
  [photoPath]: 'https://photos.example/ayse.jpg',
  [activePath]: { activePoliciesMap: { VEHICLE: [policy('1')], PET: null } },
  [passivePath]: { passivePoliciesMap: { PET: [policy('2')] } },
};

/** A token of hers, as the back-end writes them. */
const token = `e30.${Buffer.from(JSON.stringify({ name: 'Ayşe Öztürk ~?', tckn })).toString('base64url')}.x`;

/**
 * Lets pending promises and timers that are already due run, without moving the clock.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

/**
 * An answer that arrives when the test says so. The executor runs at once, so the real function
 * has replaced the empty one before it is returned.
 */
function later(answer: unknown) {
  let arrive = () => {};
  const promise = new Promise((resolve) => {
    arrive = () => resolve(answer);
  });
  return { promise, arrive };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(onNotificationOpened).mockClear();
  // Logging out first clears the customer and the policies that the previous test left. The plain
  // "token" is enough for tests that pass the TCKN themselves; the others sign in again with the
  // readable one.
  useAuth.getState().logout();
  useAuth.getState().login('token', 'refresh');
});

test('everything about the customer is loaded', async () => {
  // The answers hold no future policies, so this list must survive the loading.
  usePolicies.getState().setFuturePolicies({ TRAVEL: [policy('3')] });
  fakeNetwork(answers);
  await waitAllServices(noArea, tckn);

  expect(useContact.getState()).toMatchObject({
    name: 'Ayşe',
    campaignList: [{ campaignCode: 'A1' }],
    profilePhoto: 'https://photos.example/ayse.jpg',
  });
  expect(usePolicies.getState()).toMatchObject({
    activePolicies: { VEHICLE: [{ policyNumber: '1' }], PET: [] },
    passivePolicies: { PET: [{ policyNumber: '2' }] },
    futurePolicies: { TRAVEL: [{ policyNumber: '3' }] },
  });
});

test('what cannot be loaded does not keep the rest away', async () => {
  // The record has no answer and the past policies cannot be parsed. Only the active policies
  // arrive, and they must still be kept.
  fakeNetwork({ [activePath]: answers[activePath], [passivePath]: 'no JSON', [photoPath]: null });
  await waitAllServices(noArea, tckn);

  expect(useContact.getState()).toMatchObject({ name: '', profilePhoto: '' });
  expect(usePolicies.getState().activePolicies.VEHICLE).toHaveLength(1);
});

test.each([waitAllServices, waitGetContact])(
  'a customer whose record did not come with the sign-in is looked up again until it does',
  async (load) => {
    useAuth.getState().login(token, 'refresh');
    fakeNetwork({ ...answers, [contactPath]: '' });
    await load(noArea, tckn);
    const sent = fakeNetwork(answers);
    // The first call finds the record marked as missing and loads it, which clears the mark. The
    // second returns before it asks, so exactly one request for the record is expected.
    await loadMissingCustomer();
    await loadMissingCustomer();

    expect(useContact.getState().name).toBe('Ayşe');
    // Filtered by path, since a record that has come is followed by requests for the photo and the
    // policies.
    expect(sent.filter(({ path }) => path === contactPath)).toEqual([
      { path: contactPath, body: { tckn } },
    ]);
  },
);

test('a customer whose record cannot be loaded is known by his token', async () => {
  useAuth.getState().login(token, 'refresh');
  fakeNetwork({ ...answers, [contactPath]: 'no JSON' });
  await waitAllServices(noArea, tckn);
  // The TCKN from the token is what a later attempt looks him up by. The name in the token is not
  // taken over.
  expect(useContact.getState()).toMatchObject({ tckn, name: '', isMissing: true });
});

// The first two look him up quietly; the last uses the lookup that announces its failure.
test.each([
  [loadMissingCustomer, 0],
  [readCustomer, 0],
  [knownCustomer, 1],
])('%p tells the customer %d times that his record has not come', async (load, times) => {
  const alert = jest.fn();
  const stop = subscribe('is:alert', alert);
  useAuth.getState().login(token, 'refresh');
  useContact.setState({ isMissing: true });
  const sent = fakeNetwork({});
  // Takes either outcome, as the two that return a customer reject when there is no record.
  await Promise.allSettled([load()]);
  await jest.runAllTimersAsync();
  stop();

  // Photo and policies are not asked for, because they follow only a record that has come.
  expect(sent.map(({ path }) => path)).toEqual([contactPath]);
  expect(alert).toHaveBeenCalledTimes(times);
});

test.each([
  ['could not be loaded', waitAllServices, activePath],
  ['were to follow a record that did not come', waitGetContact, contactPath],
])('policies that %s are asked for again until they come', async (_, load, missing) => {
  useAuth.getState().login(token, 'refresh');
  fakeNetwork({ ...answers, [missing]: '' });
  await load(noArea, tckn);
  const sent = fakeNetwork(answers);
  // The first call clears the mark for incomplete policies, so the second sends nothing. Both
  // lists are asked for again even if just one was lacking.
  await loadMissingPolicies();
  await loadMissingPolicies();

  expect(usePolicies.getState().activePolicies.VEHICLE).toHaveLength(1);
  expect(sent).toEqual([
    { path: activePath, body: { nationalId: tckn } },
    { path: passivePath, body: { nationalId: tckn } },
  ]);
});

test('who has signed out gets no record of the next customer', async () => {
  useAuth.getState().login(token, 'refresh');
  const late = later(answers[contactPath]);
  fakeNetwork({ [contactPath]: late.promise });
  // The rejection is caught at once, so that it is not left unhandled while the test goes on.
  const asked = knownCustomer().catch(() => 'nobody');
  await settle();
  useAuth.getState().logout();
  useAuth.getState().login('token of Can', 'refresh');
  // By the time the late answer arrives, the store holds another customer. Without the check of
  // the session after the lookup, he would be handed out as the one who was asked for.
  useContact.setState({ name: 'Can', externalContactNumber: '4712' });
  late.arrive();
  expect(await asked).toBe('nobody');
});

test('a photo that cannot be looked up is known to be missing', async () => {
  fakeNetwork({ [contactPath]: answers[contactPath] });
  await waitAllServices(noArea, tckn);

  // A failed lookup leaves null, which differs from the empty photo of somebody whose lookup has
  // not finished.
  expect(useContact.getState()).toMatchObject({ name: 'Ayşe', profilePhoto: null });
});

// The third row reaches the part that goes on after waitGetContact has returned, where the session
// is checked once more.
test.each([
  [waitAllServices, contactPath],
  [waitGetContact, contactPath],
  [waitGetContact, activePath],
  [reloadPolicies, activePath],
] as const)(
  'nothing comes back of who has signed out while %p waited for %s',
  async (load, path) => {
    const late = later(answers[path]);
    fakeNetwork({ ...answers, [path]: late.promise });
    const loaded = load(noArea, tckn);
    await settle();
    useAuth.getState().logout();
    // Somebody is signed in again, so a check for a login alone would let the late answer into his
    // stores.
    useAuth.getState().login('token of Can', 'refresh');
    late.arrive();
    await loaded;
    // Photo and policies may still be under way after the load itself is done.
    await settle();

    expect(useContact.getState()).toMatchObject({ name: '', profilePhoto: '' });
    expect(usePolicies.getState().activePolicies.VEHICLE).toEqual([]);
  },
);

test('a token renewed while the answers are on their way keeps them', async () => {
  fakeNetwork(answers);
  const loaded = waitAllServices(noArea, tckn);
  // Replaces the token without a new login, so it still counts as the same session.
  useAuth.setState({ authToken: 'renewed' });
  await loaded;

  expect(useContact.getState().name).toBe('Ayşe');
});

test('whoever waits for the customer alone gets him before his policies', async () => {
  const active = later(answers[activePath]);
  fakeNetwork({ ...answers, [activePath]: active.promise });
  await waitGetContact(noArea, tckn);
  // The photo has been answered already, but it is kept together with the policies and so waits
  // for them.
  expect(useContact.getState()).toMatchObject({ name: 'Ayşe', profilePhoto: '' });

  active.arrive();
  await settle();
  expect(useContact.getState().profilePhoto).not.toBe('');
  expect(usePolicies.getState().activePolicies.VEHICLE).toHaveLength(1);
});

describe('a remembered sign-in', () => {
  beforeEach(() => {
    // The outer set-up has signed in, which would hide whether the remembered tokens do.
    useAuth.getState().logout();
    storage.set(TOKEN_KEY, token);
    storage.set(REFRESH_TOKEN_KEY, 'refresh');
  });

  test('is taken up', async () => {
    const sent = fakeNetwork(answers);
    const done = autoLoginWithTokens();
    // Checked before awaiting: the login happens before the first request is answered.
    expect(useAuth.getState()).toMatchObject({ isUserLoggedIn: true, authToken: token });
    await done;

    expect(sent).toContainEqual({ path: contactPath, body: { tckn } });
  });

  test.each([
    ['has lost a token', () => storage.delete(REFRESH_TOKEN_KEY)],
    ['cannot be read', () => storage.set(TOKEN_KEY, 'no token')],
  ])('that %s signs nobody in, but notifications are followed', async (_, damage) => {
    // Either damage ends the attempt before the login, so no request may go out.
    const sent = fakeNetwork(answers);
    damage();
    await autoLoginWithTokens();

    expect(useAuth.getState().isUserLoggedIn).toBe(false);
    expect(sent).toEqual([]);
    expect(onNotificationOpened).toHaveBeenCalledTimes(1);
  });
});
