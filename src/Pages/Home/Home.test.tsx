/*
 * Renders the home page against real stores and a fake network, and checks what it loads, shows
 * and leaves alone. Most tests set the sign-in and the stores first, then name the paths that get
 * an answer, then render. What a test does not name counts as something that could not be loaded.
 * Several tests go on to change the answers or the session and check that the page catches up.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect as mockUseEffect } from 'react';
import { subscribe } from '../../controllers/eventBus';
import { reloadPolicies } from '../../services/sessionStart';
import {
  noPolicy,
  useAffinities,
  useAuth,
  useCampaigns,
  useContact,
  useDataApproval,
  useInsurance,
  useNotifications,
  usePolicies,
  useTarvoCascoKmNotifications,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { sampleNotification, samplePolicy } from '../../testing/sampleAnswers';
import { watchPages } from '../../testing/watchPages';
import { Home } from '.';

// Jest lifts this call above the imports and lets its factory use outer names only if they begin
// with "mock", hence the alias of useEffect.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Runs the effect without a navigator: once after mounting, and again whenever the page passes a
  // new function.
  useFocusEffect: (effect: () => void) => mockUseEffect(effect, [effect]),
}));
// Scrolling is replaced by a function that does nothing.
jest.mock('../../platform/scrollToTop', () => ({ scrollToTop: jest.fn() }));

/**
 * The number 17 returns in the approval paths below, which end in the contact number.
 */
const visitor = { tckn: '44444444440', externalContactNumber: '17' };

const reminder = { policyNumber: '1', renewalNumber: '0', plate: '34KRT35' };
const reminders = () => useTarvoCascoKmNotifications.getState().tarvoCascoKmNotifications;

/**
 * For tests in which the maintenance check should succeed and have nothing to announce.
 */
const maintenance = { '/maintenance/mode': { mode: false, message: '' } };

// Every test starts signed out with this contact, and those about a customer sign in themselves.
beforeEach(() => {
  useAuth.getState().logout();
  useContact.setState(visitor);
});

test('maintenance is announced, and does not keep the reminders from being renewed', async () => {
  useAuth.getState().login('token', 'refreshToken');
  useTarvoCascoKmNotifications.getState().setTarvoCascoKmNotifications([reminder]);
  const alerts = jest.fn();
  // Subscribed before rendering, so that an alert raised while the page mounts is not missed.
  subscribe('is:alert', alerts);
  fakeNetwork({ '/maintenance/mode': { mode: true, message: 'Ödemeler kapalıdır.' } });
  await render(<Home />);

  await waitFor(() =>
    expect(alerts).toHaveBeenCalledWith(
      expect.objectContaining({ title: 'Uyarı.', message: 'Ödemeler kapalıdır.' }),
    ),
  );
  // The reminder set above is gone although maintenance is on.
  expect(reminders()).toEqual([]);
});

test('what cannot be loaded leaves the rest as it is', async () => {
  useAuth.getState().login('token', 'refreshToken');
  useTarvoCascoKmNotifications.getState().setTarvoCascoKmNotifications([reminder]);
  // Only the notifications get an answer. Everything else the page asks for is without one.
  fakeNetwork({
    '/notifications/checkNotifications': {
      notificationList: [
        sampleNotification({ id: 1, createdAt: '2027-01-01' }),
        sampleNotification({ id: 2, createdAt: '2027-02-01' }),
      ],
      newNotification: true,
    },
  });
  await render(<Home />);

  await waitFor(() => expect(useNotifications.getState().isNewNotification).toBe(true));
  // The answer had January before February, but the store holds the newest first.
  expect(useNotifications.getState().notificationList).toMatchObject([{ id: 2 }, { id: 1 }]);
  expect(useCampaigns.getState().campaigns).toEqual([]);
  expect(screen.queryByText('KAMPANYA VE DUYURULAR')).toBeNull();
  expect(screen.getByText('ARAÇ')).toBeOnTheScreen();
  expect(screen.getByText('HASAR MERKEZİ')).toBeOnTheScreen();
  expect(await screen.findByText('BANA ÖZEL')).toBeOnTheScreen();
  // The list still has the reminder from before, so a failed loading has not emptied it.
  expect(reminders()).toEqual([reminder]);
});

test('campaigns and partners that could not be loaded at the start are there after the next return', async () => {
  // At the first rendering neither campaigns nor partners have an answer. The second fake network,
  // set after it, supplies both.
  fakeNetwork(maintenance);
  await render(<Home />);
  const affinityDtoList = [{ affinityId: '916' }];
  const sent = fakeNetwork({
    ...maintenance,
    '/campaign/campaigns': [{ header: 'Kasko', campaignAmount: '%15', showOnParam: 0 }],
    '/profile/getAllAffinityList': { affinityDtoList },
  });
  // A sign-in plays the part of the return to the page here.
  const comeHome = () => act(async () => useAuth.getState().login('token', 'refreshToken'));
  await comeHome();
  expect(await screen.findByText('%15')).toBeOnTheScreen();
  expect(useAffinities.getState().affinities).toEqual(['916']);

  // Empties the very array in which the requests are recorded, so the last assertion sees only
  // those of the second return. Campaigns that are already there must not be among them.
  sent.length = 0;
  await act(async () => useAuth.getState().logout());
  await comeHome();
  expect(sent.map(({ path }) => path)).not.toContain('/campaign/campaigns');
});

test('a customer whose record was lost at the sign-in is known after the next return', async () => {
  // Here the token needs a readable middle part, because the customer's number is taken from it
  // while the stored contact has none.
  useAuth.getState().login(`e30.${btoa(JSON.stringify({ tckn: '1' }))}.x`, 'refreshToken');
  useContact.setState({ externalContactNumber: '', isMissing: true });
  fakeNetwork({ '/profile/getContactByTckn': { tckn: '1', externalContactNumber: '18' } });
  await render(<Home />);

  await waitFor(() => expect(useContact.getState().externalContactNumber).toBe('18'));
});

test('policies that could not be loaded at the sign-in are there after the next return', async () => {
  useAuth.getState().login('token', 'refreshToken');
  // Marks the policies as not fully loaded, which is what the page is to make up for.
  usePolicies.getState().setIsIncomplete(true);
  fakeNetwork({ '/policy/getActivePolicies': { activePoliciesMap: { PET: [samplePolicy()] } } });
  await render(<Home />);

  await waitFor(() => expect(usePolicies.getState().activePolicies.PET).toHaveLength(1));
});

test('a customer hears that his policies could not be loaded, and has them loaded again', async () => {
  useAuth.getState().login('token', 'refreshToken');
  fakeNetwork(maintenance);
  await render(<Home />);
  // No answer is set for the policies, so this loading fails and the page has to say so.
  await act(() => reloadPolicies());
  expect(screen.getByText(/^Poliçeleriniz ve hizmetleriniz yüklenemedi/)).toBeOnTheScreen();

  const pet = samplePolicy({ policyNumber: '7' });
  // Replaced before the press, so that the second try finds a policy.
  fakeNetwork({ '/policy/getActivePolicies': { activePoliciesMap: { PET: [pet] } } });
  await userEvent.press(screen.getByText('Tekrar Dene'));
  expect(await screen.findByText('POLİÇE NO: 7')).toBeOnTheScreen();
  expect(screen.queryByText('Tekrar Dene')).toBeNull();
});

test('a policy that lacks a member leaves out its section alone, until there is a sound one', async () => {
  // Takes policyType out of the policy and keeps it aside, to put it back for the sound version at
  // the end.
  const { policyType, ...broken } = { ...noPolicy(), policyNumber: '7' };
  // The way through JSON gives plain data without a static type, so the store accepts a policy
  // that lacks a member.
  const show = (policy: object) =>
    usePolicies.getState().setActivePolicies(JSON.parse(JSON.stringify({ PET: [policy] })));
  // React reports errors from rendering on the console, and the broken policy is meant to cause
  // one.
  jest.spyOn(console, 'error').mockReturnValue();
  useAuth.getState().login('token', 'refreshToken');
  fakeNetwork(maintenance);
  show(broken);
  await render(<Home />);
  expect(screen.getByText('ARAÇ')).toBeOnTheScreen();
  expect(screen.queryByText('POLİÇE NO: 7')).toBeNull();

  await act(async () => show({ ...broken, policyType }));
  expect(screen.getByText('POLİÇE NO: 7')).toBeOnTheScreen();
});

test('an answer for a customer who has signed out is dropped', async () => {
  useAuth.getState().login('token', 'refreshToken');
  // The Promise below runs its function at once, so answer is already the real resolver when the
  // page is rendered. The empty function only gives it a first value.
  let answer = (_: object) => {};
  const path = '/profile/getContactDataApprovalStatus/17';
  const sent = fakeNetwork({
    [path]: new Promise((resolve) => {
      answer = resolve;
    }),
  });
  await render(<Home />);
  // The request must be under way before the sign-out, or there would be no late answer to drop.
  await waitFor(() => expect(sent).toContainEqual(expect.objectContaining({ path })));

  // The sign-out comes first, so the answer meets a session that has already ended.
  await act(async () => {
    useAuth.getState().logout();
    answer({ campaignApproval: true, personalApproval: true });
  });
  expect(useDataApproval.getState().approvals.campaignApproval).toBe(false);
});

test('who has consented and has nothing to be told sees no personal part', async () => {
  useAuth.getState().login('token', 'refreshToken');
  fakeNetwork({
    '/profile/getContactDataApprovalStatus/17': { campaignApproval: true, personalApproval: true },
  });
  await render(<Home />);

  await waitFor(() => expect(useDataApproval.getState().approvals.campaignApproval).toBe(true));
  // Lets outstanding updates finish, so that the missing text is not merely one that has yet to
  // appear.
  await act(async () => {});
  expect(screen.queryByText('BANA ÖZEL')).toBeNull();
});

test('a category opens with its products', async () => {
  fakeNetwork(maintenance);
  const pages = watchPages();
  await render(<Home />);
  await userEvent.press(screen.getByText('DİĞER'));

  // The press stores the category's code as well as opening the page, and both are checked.
  expect(useInsurance.in(noArea).insurance.extCode).toBe(1003);
  expect(pages).toEqual([
    [
      expect.stringMatching(/HomeBuyInsuranceNavigator > CategoriesInsuranceNavigator > Offer$/),
      {},
    ],
  ]);
});
