/*
 * Runs the offers page against a faked network and clock, for a customer and, in the last tests,
 * for a visitor. The helpers build proposals, mount the page, wait out its loading and find the
 * drawn cards by their test identifiers. The stores outlive a mounted page, so the person is set
 * in them first. From there the tests follow tckn through the request, the stored marks and the
 * credentials handed on to the purchase.
 */
import { act, render, renderHook, screen, userEvent, within } from '@testing-library/react-native';
import { type IDialogButton, subscribe } from '../../controllers/eventBus';
import { checkHasCascoProposal } from '../../journeys/existingProposal';
import { navigationRef } from '../../navigation';
import { openArea } from '../../navigation/areas';
import { type IProposal, useAuth, useContact, useLookedUp, useUtilStore } from '../../stores';
import { areaInFront } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { sampleProposal } from '../../testing/sampleAnswers';
import { TestHome } from '../../testing/TestHome';
import { TestStack } from '../../testing/TestStack';
import { useBookmark } from './bookmarks';
import { UserOffers } from './UserOffers';

const PROPOSALS = '/proposal/activeProposals';
const NONE = 'Teklifiniz Bulunmamaktadır';

const cover = (value: string) => ({
  coverExtCode: { extCode: '1', value },
  coverInsuranceAmountSystem: 0,
});

/**
 * The number is the length of the name: 'Kasko' becomes '5' and 'Trafik Paketi' '13'. Names in one
 * test should therefore differ in length, or two proposals share a number. Whatever is in more
 * overrides these values.
 */
const proposal = (proposalGroup: string, policyName: string, more: Partial<IProposal> = {}) =>
  sampleProposal({
    proposalNumber: policyName.length.toString(),
    proposalGroup,
    policyName,
    coverList: ['A', 'B', 'C', 'D', 'E', 'F', 'G'].map(cover),
    ...more,
  });

/**
 * Half a second outlasts the 300 ms that readProposals pauses, and the asynchronous advance lets
 * the promises behind it settle.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(500));

async function open() {
  const view = await openScreens({ UserOffers });
  await wait();
  return view;
}

/**
 * userEvent waits between its steps; on a fake clock those waits end only if it moves the clock
 * itself.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
/**
 * Matches identifiers such as 'x:VEHICLE/1/2', capitals followed by two numbers. Where no card is
 * drawn this is an empty list, not an error.
 */
const cards = () => screen.queryAllByTestId(/^[^:]*:[A-Z]+\/\d+\/\d+$/);
/**
 * Counts the texts that end in ' :'. An absent card gives 0, while a card without such texts makes
 * getAllByText throw.
 */
const rowsOf = (name: string) => {
  const card = cards().find((candidate) => within(candidate).queryByText(name));
  return card ? within(card).getAllByText(/ :$/).length : 0;
};

beforeEach(() => {
  jest.useFakeTimers();
  useUtilStore.setState({ fromTulvarBank: false });
  useContact.setState({ tckn: '1', externalContactNumber: '5001', isMissing: false });
});

test('each proposal says what it is about in six lines, and how it can be used', async () => {
  fakeNetwork({
    [PROPOSALS]: {
      proposalMap: {
        VEHICLE: [proposal('VEHICLE', 'Kasko', { proposalType: 'RENEWAL' })],
        RESIDENCE: [proposal('RESIDENCE', 'Konut Paketi', { proposalValid: false })],
        HEALTH: [proposal('HEALTH', 'Kapanmış Teklif', { activeProposal: false })],
        TRAVEL: [proposal('TRAVEL', 'Seyahat')],
      },
    },
  });
  await open();
  // Kasko and Konut Paketi remain: proposalValid: false does not remove a card, activeProposal:
  // false does.
  expect(cards()).toHaveLength(2);
  expect([rowsOf('Kasko'), rowsOf('Konut Paketi')]).toEqual([6, 6]);
  expect(screen.getByText('Yenileme')).toBeTruthy();
  expect(screen.getByText('Teklifi Görüntüle')).toBeTruthy();
  // Of the last groups there is none that he could still use.
  expect(screen.getAllByText(NONE)).toHaveLength(2);

  await act(async () => useUtilStore.setState({ fromTulvarBank: true }));
  expect(screen.getAllByText('Seç')).toHaveLength(2);
});

test('nobody sees the proposals of somebody else', async () => {
  const answers: Record<string, unknown> = {
    [PROPOSALS]: { proposalMap: { VEHICLE: [proposal('VEHICLE', 'Kasko')] } },
  };
  fakeNetwork(answers);
  await open();
  expect(screen.getByText('Kasko')).toBeTruthy();

  const second = Promise.withResolvers();
  // The answer is swapped in the object that fakeNetwork was given, which lets the test hold back
  // the second customer's proposals.
  answers[PROPOSALS] = second.promise;
  await act(async () => useContact.setState({ tckn: '2' }));
  // The clock has not moved since the change, so no new answer can be there yet: the first
  // customer's list must go at once, not when the next one arrives.
  expect(screen.queryByText('Kasko')).toBeNull();
  second.resolve({ proposalMap: {} });
  await wait();
  expect(screen.getAllByText(NONE)).toHaveLength(4);
});

test.each([
  ['the list', { tckn: '1' }],
  ['his own record', { tckn: '1', isMissing: true }],
])('a customer whose app could not load %s may have proposals', async (_, contact) => {
  useAuth.setState({ isUserLoggedIn: true });
  useContact.setState(contact);
  fakeNetwork({});
  await open();
  expect(screen.queryByText(NONE)).toBeNull();
  // Each of the four tabs offers another try, as a failed reading must not pass for an empty one.
  expect(screen.getAllByText('Tekrar Dene')).toHaveLength(4);
});

test('a mark stays with its proposal from visit to visit, and with the customer', async () => {
  fakeNetwork({
    [PROPOSALS]: {
      proposalMap: {
        VEHICLE: [proposal('VEHICLE', 'Kasko'), proposal('VEHICLE', 'Trafik Paketi')],
      },
    },
  });
  const marks = () =>
    screen.getAllByTestId(/:bookmark\//).map(({ props }) => props['aria-pressed']);
  const { unmount } = await open();
  await user.press(screen.getByTestId(/:bookmark\/1/));
  expect(marks()).toEqual([false, true]);
  await unmount();

  // A new mount starts without the state of the old one, so the mark has to come from storage.
  const again = await open();
  expect(marks()).toEqual([false, true]);
  await again.unmount();
  useContact.setState({ tckn: '2' });
  await open();
  expect(marks()).toEqual([false, false]);
});

test('what a visitor has marked is not marked for the next one', async () => {
  useContact.setState({ tckn: '' });
  const mark = async (tckn: string) => {
    await act(async () => useLookedUp.in(areaInFront()).changePerson({ tckn }));
    const { result } = await renderHook(() => useBookmark(42));
    const [wasMarked, toggle] = result.current;
    await act(async () => toggle());
    return wasMarked;
  };
  // The calls run one after the other, so the third finds what the first has stored for '3'.
  expect([await mark('3'), await mark('4'), await mark('3')]).toEqual([false, false, true]);
});

test('a visitor who has an open proposal for a casco finds it, and buys it himself', async () => {
  useAuth.setState({ isUserLoggedIn: false });
  useContact.setState({ tckn: '' });
  const sent = fakeNetwork({
    '/proposal/hasAlreadyProposal': { hasAlreadyProposal: true },
    [PROPOSALS]: { proposalMap: { VEHICLE: [proposal('VEHICLE', 'Kasko')] } },
  });
  let buttons: IDialogButton[] = [];
  const stop = subscribe('is:alert', (alert) => {
    buttons = ('buttons' in alert && alert.buttons) || [];
  });
  await render(
    <TestHome>
      <TestStack.Screen name="HomeInsuranceDetailsNavigator">{() => null}</TestStack.Screen>
      <TestStack.Screen name="HomeToUserOffers" component={UserOffers} />
    </TestHome>,
  );
  const visitor = { tckn: '3', externalContactNumber: '1003' };
  await act(async () =>
    openArea('HomeInsuranceDetailsNavigator', undefined, () =>
      useLookedUp.in(areaInFront()).changePerson(visitor),
    ),
  );
  await act(() => checkHasCascoProposal(areaInFront(), visitor.tckn, 'ActiveCascoPolicy'));
  stop();
  await act(async () => buttons[0]?.action());
  await wait();
  // The last request is that of the offers page, made for the visitor's number though nobody is
  // logged in.
  expect(sent.at(-1)?.body).toEqual({ nationalId: visitor.tckn });

  await user.press(screen.getByText('Satın Al'));
  // HomeToUserOffers is the plain page here, so the parameters meant for a nested screen stay
  // readable on the route itself.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    params: { userCredentials: visitor },
  });
});
