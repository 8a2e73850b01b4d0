import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { type IAlertEvent, subscribe } from '../../controllers/eventBus';
import { fakeNetwork } from '../../services/fakeNetwork';
import { type IPaymentInfo, useAuth, useContact, useInsurance, usePayment } from '../../stores';
import Payment from './Payment';
import type { IPaymentRouteParams } from './routes';

jest.mock('../../platform/hiddenPage', () => jest.requireActual('../../platform/fakeHiddenPage'));

const STATUS = '/payment/isPaymentCompleted/O1';
const paid = { opResult: true, status: 'PAYMENT_SUCCESS_WITHOUT_MAIL', policyNumber: '77' };
const pending = { opResult: false, status: 'PENDING' };

const ways = (total: number) => [
  { detailValue: '1', value: 'Peşin', extCode: '2000389', mainDescriptionExtCode: `${total}` },
];
const priced = (total: number) => ({
  proposalNumber: 'P',
  revisionNumber: 4,
  paymentCacheId: `costs ${total}`,
  grossPremiumTL: 900,
  availableInstallments: ways(total),
});
const storedCard = (bankAccountId: string) => ({
  bankAccountId,
  cardToken: `token ${bankAccountId}`,
  cardType: 'VISA',
  bankName: 'Banka',
  creditCardHolderName: 'AYŞE',
  cardNumber: `45436${bankAccountId.length}******1234`,
});

/** What the insurer answers. Tests change it while the payment is under way. */
let answers: Record<string, unknown>;
let sent: ReturnType<typeof fakeNetwork>;
let alerts: IAlertEvent[] = [];
subscribe('is:alert', (alert) => alerts.push(alert));

const bodies = (path: string) => sent.filter((call) => call.path === path).map(({ body }) => body);
const orders = () => bodies('/payment/createOrder') as Record<string, unknown>[];

/** Lets the screen follow second by second. */
async function pass(seconds: number) {
  for (let left = seconds; left > 0; left -= 1) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 1) * 1000));
  }
}
const control = (name: string) => screen.getByTestId(new RegExp(`:${name}(/|$)`));
const press = async (name: string) => {
  await fireEvent.press(control(name));
  await pass(0.1);
};
const accept = async () => {
  await press('privacyCheckBox');
  await press('salesCheckBox');
};

let lastNumber = 100;

async function open(proposalNumber = String(++lastNumber), payment: Partial<IPaymentInfo> = {}) {
  usePayment.getState().setPayment({ title: 'Kasko', price: '900', type: 'buy', ...payment });
  const params: IPaymentRouteParams = {
    requestData: { proposalNumber, paymentCacheId: 'costs 900', revisionNumber: '3' },
    availableInstallments: ways(900),
  };
  const view = await render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <Payment route={{ params }} />
    </SafeAreaInsetsContext>,
  );
  await pass(0.1);
  return { ...view, proposalNumber };
}

beforeEach(() => {
  jest.useFakeTimers();
  useAuth.getState().login('token', 'renewal');
  useContact.setState({ tckn: '11111111110', externalContactNumber: 'C1' });
  const { product } = useInsurance.getInitialState();
  useInsurance.getState().setProduct({ ...product, extCode: 701, name: 'KASKO' });
  answers = {
    '/profile/getContactByTckn': {
      tckn: '11111111110',
      externalContactNumber: 'C1',
      gender: { extCode: '1', value: '' },
      vlmProfession: { extCode: '1', value: '' },
      contactBankAccountList: [storedCard('B1'), storedCard('B22')],
    },
    '/login/saveDevice': {},
    '/login/updateDeviceLoginStatus': {},
    '/userpoint/getCustomerLoyaltyPoints': {
      data: { transactionId: 'POINTS', loyaltyPointsToBeUsed: 5000 },
    },
    '/proposal/updateProposal': priced(900),
    '/payment/createOrder': { orderId: 'O1', formId: 'F1' },
    '/payment/redirectTo3ds/F1': '<p>Banka</p>',
    [STATUS]: pending,
  };
  for (const start of ['454362**', '454363**']) {
    answers[`/payment/card-is-contracted-or-not/${start}`] = true;
  }
  sent = fakeNetwork(answers);
  alerts = [];
});

test('pressed twice, the button orders once, and the customer is told how it ended', async () => {
  await open();
  await press('creditCard/0');
  await accept();
  await press('payButton');
  await press('payButton');
  await pass(6);
  await press('payButton');
  answers[STATUS] = paid;
  await pass(3);
  expect(orders()).toEqual([
    expect.objectContaining({ bankAccountId: 'B1', installment: '1', paymentCacheId: 'costs 900' }),
  ]);
  expect(alerts).toEqual([expect.objectContaining({ type: 'success', productTypeExtCode: '701' })]);
});

test('who comes back to a payment under way finds his bank again, and no second order', async () => {
  const { unmount, proposalNumber } = await open();
  await press('creditCard/0');
  await accept();
  await press('payButton');
  await pass(7);
  await unmount();

  await open(proposalNumber);
  expect(screen.getByLabelText('Banka')).toBeOnTheScreen();
  await press('creditCard/1');
  await accept();
  expect(control('payButton')).toBeDisabled();

  answers[STATUS] = paid;
  await pass(3);
  expect(screen.queryByLabelText('Banka')).not.toBeOnTheScreen();
  expect(control('payButton')).toBeDisabled();
  expect([orders().length, alerts.length]).toEqual([1, 1]);
});

test('whoever opens the screen for something else pays that', async () => {
  const { rerender } = await open();
  await press('creditCard/0');
  await act(async () => {
    usePayment.getState().setPayment({ title: 'Konut', price: '50', type: 'buy' });
  });
  const params = { requestData: { proposalNumber: '7', paymentCacheId: 'costs 50' } };
  answers['/proposal/updateProposal'] = priced(50);
  await rerender(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <Payment route={{ params }} />
    </SafeAreaInsetsContext>,
  );
  await pass(0.1);
  expect(screen.getByText('50 ₺')).toBeOnTheScreen();
  await press('creditCard/1');
  await accept();
  await press('payButton');
  await pass(6);
  expect(bodies('/proposal/updateProposal')).toMatchObject([{ proposalNumber: '7' }]);
  expect(orders()).toMatchObject([{ bankAccountId: 'B22', paymentCacheId: 'costs 50' }]);
});

test('the next customer cannot pay what the last one has left open', async () => {
  await open();
  await press('creditCard/0');
  await accept();
  expect(control('payButton')).toBeEnabled();
  await act(async () => {
    useAuth.getState().logout();
    useAuth.getState().login('token of another', '');
  });
  expect(control('payButton')).toBeDisabled();
});

describe('points', () => {
  const spend = async (points: string) => {
    await fireEvent.changeText(control('pointsInput'), points);
    await press('usePoints');
  };
  const pay = async () => {
    await press('creditCard/0');
    await accept();
    await press('payButton');
    await pass(7);
  };

  test('that pay for everything need no card, not even a half typed one', async () => {
    await open();
    await press('cardMode');
    answers['/proposal/updateProposal'] = priced(0);
    answers['/payment/createFreePolicy'] = paid;
    await spend('900');
    expect(screen.getByText('0 ₺')).toBeOnTheScreen();
    await press('payButton');
    await pass(1);
    expect(bodies('/payment/createFreePolicy')).toEqual([
      expect.objectContaining({ moneyPointAmount: '900.00', moneyPointTransactionId: 'POINTS' }),
    ]);
    expect([bodies('/payment/saveNewCard'), orders()]).toEqual([[], []]);
    expect(alerts).toHaveLength(1);
  });

  test('that could not be taken off the price are not spent', async () => {
    await open();
    delete answers['/proposal/updateProposal'];
    await spend('100');
    expect(screen.getByText('900 ₺')).toBeOnTheScreen();
    answers['/proposal/updateProposal'] = priced(900);
    await pay();
    expect(orders()).toMatchObject([{ moneyPointAmount: 0 }]);
  });

  test('of an abandoned payment are not spent in the next one', async () => {
    const { unmount } = await open();
    answers['/proposal/updateProposal'] = priced(800);
    await spend('100');
    expect(screen.getByText('800 ₺')).toBeOnTheScreen();
    await unmount();

    answers['/proposal/updateProposal'] = priced(900);
    await open();
    await pay();
    expect(bodies('/proposal/updateProposal').at(-1)).toMatchObject({ moneyPointAmount: 0 });
    expect(orders()).toMatchObject([{ moneyPointAmount: 0, paymentCacheId: 'costs 900' }]);
  });
});

test('a CVV goes to the bank with the card that it was asked for, and with no other', async () => {
  answers[STATUS] = { opResult: false, status: 'CVV_FAILED' };
  await open();
  await press('creditCard/0');
  await accept();
  await press('payButton');
  await pass(7);
  await fireEvent.changeText(control('cvv'), '123');
  answers[STATUS] = { opResult: false, status: 'BANK_FAIL', resultMessage: 'Limit yetersiz' };
  await press('cvvContinue');
  await pass(7);
  expect(alerts).toMatchObject([{ title: 'Uyarı', message: 'Limit yetersiz' }]);

  await press('payButton');
  await pass(7);
  await press('creditCard/1');
  await press('payButton');
  await pass(7);
  const charged = orders().map((order) => [order.bankAccountId, order.cvv]);
  expect(charged).toEqual([
    ['B1', ''],
    ['B1', '123'],
    ['B1', '123'],
    ['B22', ''],
  ]);
});
