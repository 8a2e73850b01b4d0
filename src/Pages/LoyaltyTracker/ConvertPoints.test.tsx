/*
 * Exercises the conversion of points through the rendered page, with a fake network in place of
 * the services. The helpers open the page, choose a platform, type an amount and accept the
 * dialog; purchases() then shows what was sent to buy a gift. The tests cover the limits of the
 * amount, repeated presses, answers without a code, an outdated phone number, refusals, and
 * answers that leave the outcome open. Stores and the alert subscription are shared by all tests,
 * so beforeEach resets what they rely on.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import { go } from '../../navigation';
import type { IGift } from '../../services/gifts';
import { useAuth, useContact, useUserBadgeStore } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { ConvertPoints } from './ConvertPoints';

// Without a factory jest puts a mock in place of the whole module. Calls to jest.mock are hoisted
// above the imports, so the page gets the mocks too.
jest.mock('../../services/pushRegistration');
// Only go is replaced, so that tests can see where the customer is led; the rest of the module
// stays real.
jest.mock('../../navigation', () => ({
  ...jest.requireActual('../../navigation'),
  go: jest.fn(),
}));

const CATALOGUE = '/vehicle/casco/getGiftList';
const BUY = '/vehicle/casco/buyGift';

/**
 * By default a gift can be had, and is paid with vsPoint. A test names only what differs.
 */
const gift = (giftId: number, giftName: string, more: Partial<IGift> = {}): IGift => ({
  giftId,
  giftName,
  pointTypeName: 'vsPoint',
  isAvailable: true,
  isFreeFormat: true,
  ...more,
});

/**
 * Two of the four can be chosen: the first draws on the vsPoints, the second on the loyalty
 * points. The third and fourth each fail one of the two conditions by which the page filters the
 * list.
 */
const giftList = [
  { ...gift(1, 'Kitapçım'), pointTypeName: 'kitapPoint' },
  gift(2, 'Yakıt', { pointTypeName: 'tarvoCascoPoint' }),
  gift(3, 'Sinemaks', { isAvailable: false }),
  gift(4, 'Kafe', { isFreeFormat: false }),
];

const user = userEvent.setup();
const press = (control: string) => user.press(screen.getByTestId(`:${control}`));
/**
 * Cleared first, because typing appends: '50' after '51' would otherwise read '5150'.
 */
const type = async (amount: string) => {
  await user.clear(screen.getByTestId(':point'));
  await user.type(screen.getByTestId(':point'), amount);
};

const alert = jest.fn();
// Subscribed once for all tests. Clearing the mocks between tests forgets the calls but keeps the
// subscription.
subscribe('is:alert', alert);

/**
 * Without an answer there is no entry for the purchase at all, which stands for a request that
 * gets no reply. An answer of any other kind, even an empty object, is entered.
 */
async function open(answer?: unknown) {
  const sent = fakeNetwork({
    [CATALOGUE]: { data: { giftList } },
    ...(answer !== undefined && { [BUY]: answer }),
  });
  // The total of 150 is the sum of the two kinds, 100 and 50, so the three amounts can be told
  // apart on the page.
  const params = { totalPoints: 150, vsPoints: 100, tarvoCascoLoyaltyPoints: 50 };
  await render(<ConvertPoints route={{ key: '', name: 'ConvertPoints', params }} />);
  // A function and not a list, so that a test can look again after further presses.
  return { purchases: () => sent.filter(({ path }) => path === BUY).map(({ body }) => body) };
}

async function choose(platform: string) {
  await press('platform');
  // The gift list is read over the network, so the name has to be waited for.
  await user.press(await screen.findByText(platform));
}

/** 100 points for a code of the bookshop. */
async function convert(answer?: unknown) {
  const { purchases } = await open(answer);
  await choose('Kitapçım');
  // Exactly the whole balance of vsPoints, the highest amount that is allowed.
  await type('100');
  await press('continueButton');
  await press('convertPointsAccept');
  return { purchases };
}

beforeEach(() => {
  jest.clearAllMocks();
  useAuth.getState().login('token', 'refreshToken');
  // setState merges, so a test that sets one field of the contact keeps the others given here.
  useContact.setState({
    externalContactNumber: '1001',
    phoneNumber: { phoneNumber: '5301111111', type: '', updateDate: '', verified: true },
  });
});

test('each platform takes points of one kind, and no more than there are', async () => {
  await open();
  await press('platform');
  await screen.findByText('Kitapçım');
  // By now the list has arrived, so the absence of these names means they were filtered out, not
  // that they are still to come.
  expect(screen.queryByText('Sinemaks')).toBeNull();
  expect(screen.queryByText('Kafe')).toBeNull();

  await user.press(screen.getByText('Kitapçım'));
  expect(screen.getByTestId(':continueButton')).toBeDisabled();
  await type('100');
  expect(screen.getByTestId(':continueButton')).toBeEnabled();

  await choose('Yakıt');
  // Choosing another platform empties the amount.
  expect(screen.getByTestId(':point')).toHaveDisplayValue('');
  // One more than the 50 loyalty points; 50 itself is still allowed.
  await type('51');
  expect(screen.getByTestId(':continueButton')).toBeDisabled();
  await type('50');
  expect(screen.getByTestId(':continueButton')).toBeEnabled();
});

test('a second try while the first is under way buys nothing', async () => {
  // The answer is held back until resolve is called, so the second try falls within the first
  // purchase.
  const { promise, resolve } = Promise.withResolvers();
  const { purchases } = await convert(promise);
  await press('continueButton');
  await press('convertPointsAccept');

  resolve({ data: { giftCode: 'KTP-1' } });
  expect(await screen.findByText('KTP-1')).toBeOnTheScreen();
  // Compares the whole list, so a second purchase would fail the test even with the same body.
  expect(purchases()).toEqual([
    expect.objectContaining({
      contactNumber: '1001',
      contactPhone: '5301111111',
      giftId: 1,
      point: 100,
    }),
  ]);
});

// Four forms of a success without a code, down to a body with nothing in it. None may be taken for
// a failure, as the customer might then spend points again.
test.each([
  ['no code', { data: { giftCode: null } }],
  ['an empty code', { data: { giftCode: '' } }],
  ['no data', {}],
  ['nothing', new Response('')],
])('an answer with %s ends well, too: the points are spent', async (_, answer) => {
  await convert(answer);
  expect(await screen.findByText(/tarafından size bildirilecektir/)).toBeOnTheScreen();
  expect(screen.queryByTestId(':pressable-copyCode')).toBeNull();
});

test('the code goes to the number that the customer has given last', async () => {
  // Marks the stored contact as outdated. The network of the first try has no answer for the
  // contact record, so nothing may be bought with the old number.
  useContact.setState({ tckn: '1', isOutdated: true });
  const { purchases } = await convert({ data: { giftCode: null } });
  expect(purchases()).toEqual([]);

  const phoneNumber = { phoneNumber: '5309999999' };
  const record = { tckn: '1', externalContactNumber: '1001', phoneNumber };
  // Now the record can be read and holds another number. The purchase has to carry 5309999999 and
  // not the 5301111111 from beforeEach.
  const sent = fakeNetwork({ '/profile/getContactByTckn': record, [BUY]: { data: null } });
  await press('continueButton');
  await press('convertPointsAccept');
  await waitFor(() =>
    expect(sent.find(({ path }) => path === BUY)?.body).toMatchObject({
      contactPhone: '5309999999',
    }),
  );
});

test('after a refusal the customer hears why, and can try again', async () => {
  const refused = Response.json({ exceptionMsg: 'Puanınız yetersiz' }, { status: 500 });
  const { purchases } = await convert(refused);
  await waitFor(() =>
    expect(alert).toHaveBeenCalledWith(expect.objectContaining({ message: 'Puanınız yetersiz' })),
  );
  // A refusal leaves no doubt that the points are still there, so the customer stays on the page,
  // unlike after a missing answer.
  expect(go).not.toHaveBeenCalled();
  await press('continueButton');
  await press('convertPointsAccept');
  await waitFor(() => expect(purchases()).toHaveLength(2));
});

test('who can be sent no code is told so, and keeps his points', async () => {
  // Takes away the number alone; the contact number remains.
  useContact.setState({ phoneNumber: null });
  const { purchases } = await convert({ data: { giftCode: null } });
  await waitFor(() =>
    expect(alert).toHaveBeenCalledWith(
      expect.objectContaining({ message: expect.stringContaining('cep telefonu numaranız') }),
    ),
  );
  expect(purchases()).toEqual([]);
  expect(go).not.toHaveBeenCalled();
});

// Neither case tells whether the purchase went through: one has no reply, the other a 504 with a
// body that is not JSON.
test.each([
  ['no answer', undefined],
  ['an answer of a gateway', new Response('<html>', { status: 504 })],
])(
  '%s may hide a conversion: the customer looks into his wallet before he tries again',
  async (_, answer) => {
    // Set to true first, so that the false at the end shows that the conversion reset it.
    useUserBadgeStore.getState().setIsKnown(true);
    await convert(answer);
    await waitFor(() =>
      expect(go).toHaveBeenCalledWith('ProfileNavigator', {
        screen: 'LoyaltyTracker',
        params: { asOf: expect.any(Number) },
      }),
    );
    expect(useUserBadgeStore.getState().isKnown).toBe(false);
    // Compares all calls, which also proves that the customer is alerted once and not twice.
    expect(alert.mock.calls).toEqual([
      [expect.objectContaining({ message: expect.stringContaining('dönüştürülmüş olabilir') })],
    ]);
  },
);
