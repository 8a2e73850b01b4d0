/*
 * Runs the notification page against the real stores and a faked network, and checks where a press
 * leads, what is sent to the insurer and which rows remain. Each test fills the store, renders the
 * page and presses by visible text or identifier. Opened pages are collected in one list and
 * alerts in a mock, and both start empty for each test. Only the focus effect, the refresh control
 * and the renewal router are replaced.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import {
  type INotificationItem,
  useContact,
  useNotifications,
  usePageStore,
  usePolicies,
  useProposal,
  useSelectedPolicy,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import {
  sampleNotification as item,
  samplePolicy,
  sampleProposal,
} from '../../testing/sampleAnswers';
import { watchPages } from '../../testing/watchPages';
import Notifications from '.';

/**
 * Jest lifts the mock factories above this line and lets them refer to outer variables only if
 * their names begin with "mock".
 */
const mockRenew = jest.fn();
// The real focus effect needs a navigator around the page. A plain effect runs after mounting and
// whenever its callback changes, which is enough here.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('../../platform/refreshControl', () => jest.requireActual('react-native'));
jest.mock('../../journeys/RenewalRouter', () => ({
  // mockRenew is read when the router is called, not when the factory runs, so it has its value by
  // then.
  RenewalRouter: () => ({ handleRenewalPressWithPolicyExtCodeAndNumber: mockRenew }),
}));

const CHECK = '/notifications/checkNotifications';
const PROPOSALS = '/proposal/activeProposals';

/**
 * The store is filled before rendering because the page takes the known notifications once, at its
 * first render. An empty call makes it load the list itself.
 */
async function open(...notificationList: INotificationItem[]) {
  useNotifications.setState({ notificationList });
  await render(<Notifications />);
}

const user = userEvent.setup();
const press = (text: string) => user.press(screen.getByText(text));
/**
 * Gives the texts in the order on the screen, leaving out all that do not begin with "Haber".
 */
const texts = () => screen.queryAllByText(/^Haber/).map((text) => text.props.children);

const alert = jest.fn();
// Subscribed once for the whole file; clearing the mocks empties its calls but keeps the
// subscription.
subscribe('is:alert', alert);

let pages: ReturnType<typeof watchPages>;

beforeEach(() => {
  jest.clearAllMocks();
  pages = watchPages();
  fakeNetwork({});
  usePageStore.setState({ pageName: 'Notifications' });
  // The page shows only notifications with this contact number, so the samples have to carry the
  // same one.
  useContact.setState({ tckn: '10000000146', externalContactNumber: '5001' });
});

test('a debt opens the instalments of its policy, as long as the customer has it', async () => {
  const policy = samplePolicy({ policyNumber: 'P1', policyGroup: 'VEHICLE' });
  usePolicies.getState().setActivePolicies({ VEHICLE: [policy] });
  await open(
    item({ classType: 'DEBT', policyNumber: 'P1' }),
    item({ id: 2, text: 'Bilinmeyen', classType: 'DEBT', policyNumber: 'P2' }),
  );
  // The unknown policy is pressed first, while the list of pages is still empty, so that an
  // opening by mistake would be seen.
  await press('Bilinmeyen');
  expect(pages).toEqual([]);
  expect(alert).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringMatching(/^Bu poliçe artık/) }),
  );

  await press('Merhaba');
  // Checks for the very same object, not for an equal one.
  expect(useSelectedPolicy.in(noArea).selectedPolicy).toBe(policy);
  expect(pages).toEqual([
    [
      expect.stringMatching(/PaymentInformations$/),
      expect.objectContaining({ policyNo: 'P1', color: '#ffb94a' }),
    ],
  ]);
});

test.each([
  [
    'are loaded now',
    { activePoliciesMap: { VEHICLE: [samplePolicy({ policyNumber: 'P1' })] } },
    1,
    0,
  ],
  ['cannot be loaded now, either', '', 0, 1],
])('a debt of policies that %s', async (_, answer, openings, warnings) => {
  fakeNetwork({ '/policy/getActivePolicies': answer });
  // With the store emptied and marked as incomplete, the policy can only come from the answer set
  // above.
  usePolicies.getState().clearPolicyStore();
  usePolicies.getState().setIsIncomplete(true);
  await open(item({ classType: 'DEBT', policyNumber: 'P1' }));
  await press('Merhaba');
  // Both counts start at 0, so the wait ends only when the page or the warning has come: 1 and 0
  // in the first case, 0 and 1 in the second.
  await waitFor(() => {
    expect(pages).toHaveLength(openings);
    expect(alert).toHaveBeenCalledTimes(warnings);
  });
});

test('a renewal goes to the router, unless it is not to be renewed here', async () => {
  const renewal = { classType: 'RENEWAL', policyCode: 701, policyNumber: 'P1' };
  await open(
    item(renewal),
    item({ ...renewal, id: 2, text: 'Acentenizde', disablePolicyRenewal: true }),
  );
  // Two renewals are listed, but the row leaves out the word for the disabled one.
  expect(screen.getAllByText('Yenileme')).toHaveLength(1);
  await press('Acentenizde');
  expect(mockRenew).not.toHaveBeenCalled();
  await press('Merhaba');
  expect(mockRenew.mock.calls).toEqual([[701, 'P1']]);
});

test('missing documents lead to their claim file', async () => {
  await open(item({ classType: 'MISSING_DOC', claimNumber: 'H1', category: 'OTO' }));
  await press('Merhaba');
  expect(pages).toEqual([['DetailedDamageFile', { file: { fileNumber: 'H1', category: 'OTO' } }]]);
});

test('a proposal is looked up and opened', async () => {
  // The number stands in proposalNo here, which is used when proposalNumber is missing. The
  // proposal lies in the second group, behind an empty one, so the search has to go on past that.
  const proposal = sampleProposal({ proposalNumber: 'T1' });
  const sent = fakeNetwork({ [PROPOSALS]: { proposalMap: { HEALTH: [], PET: [proposal] } } });
  await open(item({ classType: 'PROPOSAL', proposalNo: 'T1' }));
  await press('Merhaba');

  await waitFor(() => expect(pages).toHaveLength(1));
  expect(sent[0]?.body).toEqual({ nationalId: '10000000146', proposalNumber: 'T1' });
  expect(useProposal.in(noArea).selectedProposal).toMatchObject({ proposalNumber: 'T1' });
  expect(pages[0]).toEqual([
    expect.stringMatching(/HomeToUserOffers > Basket$/),
    {
      type: 'salesFromLink',
      userCredentials: { tckn: '10000000146', externalContactNumber: '5001' },
    },
  ]);
});

// The first two answers succeed without containing a proposal and lead to the page's own message;
// the third is a refusal, whose message is passed on to the customer.
test.each([
  ['has gone', { proposalMap: {} }, /^Kullanmak istediğiniz teklif numarası/],
  ['is in an empty group', { proposalMap: { PET: [] } }, /^Kullanmak istediğiniz/],
  ['is refused', Response.json({ exceptionMsg: 'Olmadı' }, { status: 400 }), /^Olmadı$/],
])('a proposal that %s is told of', async (_, answer, message) => {
  fakeNetwork({ [PROPOSALS]: answer });
  await open(item({ classType: 'PROPOSAL', proposalNumber: 'T1' }));
  await press('Merhaba');
  await waitFor(() =>
    expect(alert).toHaveBeenCalledWith(
      expect.objectContaining({ title: 'Uyarı', message: expect.stringMatching(message) }),
    ),
  );
  expect(pages).toEqual([]);
});

// Number 3 drops out because it is not active, number 4 because it belongs to another contact. Of
// the other two, 2 March comes before 1 March.
test("the list holds the customer's own active ones, the newest first", async () => {
  await open(
    item({ id: 1, text: 'Haber 1', createdAt: '2026-03-01T10:00:00Z' }),
    item({ id: 2, text: 'Haber 2', createdAt: '2026-03-02T10:00:00Z' }),
    item({ id: 3, text: 'Haber 3', active: 0 }),
    item({ id: 4, text: 'Haber 4', externalContactNumber: '5002' }),
  );
  expect(texts()).toEqual(['Haber 2', 'Haber 1']);
});

test('only an unread one is marked as read, which loads the list anew', async () => {
  // The texts have changed places compared with the list at opening, so their new order proves
  // that the answer was taken over. Number 1 is shown although inactive, since the page looks at
  // that field only in the list it finds at opening.
  const answer = [item({ text: 'Haber 2', active: 0 }), item({ id: 2, text: 'Haber 1' })];
  const sent = fakeNetwork({
    '/notifications/markAsRead': {},
    [CHECK]: { notificationList: answer, newNotification: false },
  });
  await open(item({ text: 'Haber 1', read: 0 }), item({ id: 2, text: 'Haber 2' }));
  await press('Haber 2');
  expect(sent).toEqual([]);

  await press('Haber 1');
  await waitFor(() => expect(texts()).toEqual(['Haber 2', 'Haber 1']));
  expect(useNotifications.getState().notificationList).toMatchObject([{ id: 1 }, { id: 2 }]);
  // The order matters: the list is asked for only after the mark has been accepted.
  expect(sent.map(({ path }) => path)).toEqual(['/notifications/markAsRead', CHECK]);
});

// In the first case the unseen notification is there at once and nothing is loaded; in the second
// it comes with the answer. The request for the list is filtered out so that one expectation fits
// both.
test.each([
  ['known before', [item({ seen: 0 })]],
  ['loaded now', []],
])('a notification %s is marked as seen', async (_, known) => {
  const sent = fakeNetwork({
    [CHECK]: { notificationList: [item({ seen: 0 })], newNotification: true },
    '/notifications/markAsSeen': {},
  });
  await open(...known);
  await waitFor(() =>
    expect(sent.filter(({ path }) => path !== CHECK)).toEqual([
      {
        path: '/notifications/markAsSeen',
        body: { nationalId: '10000000146', externalContactNumber: '5001' },
      },
    ]),
  );
});

test('a deleted one leaves at once, and comes back if the insurer has kept it', async () => {
  // The promise sets this at once, so the test decides when the insurer refuses and can look at
  // the page in between.
  let refuse = () => {};
  const refused = new Promise((resolve) => {
    refuse = () => resolve(new Response('', { status: 500 }));
  });
  fakeNetwork({ '/notifications/remove': refused });
  await open(item({ text: 'Haber 1' }));
  await user.press(screen.getByTestId('Notifications:notificationDelete/0'));
  // The only row has gone while the request is still pending, so the empty notice stands in its
  // place.
  expect(screen.getByText('Bildiriminiz bulunmamaktadır.')).toBeOnTheScreen();

  refuse();
  await waitFor(() => expect(texts()).toEqual(['Haber 1']));
});

test('the insurer gets one back as he has given it', async () => {
  // Has an id as text, numbers where texts are usual, a null and an unknown field. The removal
  // must send all of it back unchanged, whatever the page works with in the meantime.
  const given = {
    ...{ id: '7', text: 'Haber 1', externalContactNumber: 5001, createdAt: 'Dün', seen: 1 },
    ...{ policyNumber: 12, category: null, channel: { code: 3 } },
  };
  const sent = fakeNetwork({
    [CHECK]: { notificationList: [given] },
    '/notifications/remove': {},
  });
  await open();
  // "Dün" is no date that can be read, so the row shows it as it came.
  expect(await screen.findByText('Dün')).toBeOnTheScreen();
  await user.press(screen.getByTestId('Notifications:notificationDelete/0'));
  expect(sent.at(-1)).toEqual({ path: '/notifications/remove', body: given });
});

test('who finds no list is not told that it is empty before the insurer has answered', async () => {
  const sent = fakeNetwork({});
  await open();
  await user.press(await screen.findByText('Tekrar Dene'));
  // One request comes from opening the page and one from the first retry; neither has brought a
  // list.
  expect(sent.map(({ path }) => path)).toEqual([CHECK, CHECK]);
  expect(screen.queryByText('Bildiriminiz bulunmamaktadır.')).toBeNull();

  fakeNetwork({
    [CHECK]: { notificationList: [item({ text: 'Haber 1' })], newNotification: false },
  });
  await user.press(screen.getByText('Tekrar Dene'));
  await waitFor(() => expect(texts()).toEqual(['Haber 1']));
});
