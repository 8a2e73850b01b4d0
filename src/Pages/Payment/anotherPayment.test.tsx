/*
 * Plays whole purchases in which a second insurance is opened while the first stands at its
 * payment, and checks that the points, card and analytics of the first stay its own. comeToPay
 * leads a signed-in customer to the payment, openAnother lays a second one over it and comeBack
 * returns. The tests change the answers of the fake network in between, so that whatever is asked
 * later brings different data.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { buy, buyFromCategories } from '../../journeys/purchases';
import { goBack, navigationRef } from '../../navigation';
import { consoleLine } from '../../platform/consoleLine';
import { products } from '../../products';
import { useAuth } from '../../stores';
import { openAreas } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { atOnce, paidAtOnce, pass, payAsBuyer, paymentAnswers } from '../../testing/payAsBuyer';
import { signInBuyer } from '../../testing/signInBuyer';
import { TestHome } from '../../testing/TestHome';
import { stackOf, TestStack } from '../../testing/TestStack';
import OtherInsuranceStack from '../OtherInsurance';
import { forgetOrder } from './bankOrders';

jest.mock('@react-navigation/stack', () => ({
  TransitionPresets: {},
  // Jest lifts its mocks above the imports, so the factory cannot use the imported TestStack.
  // requireActual fetches it when a stack is created.
  createStackNavigator: () => jest.requireActual('../../testing/TestStack').TestStack,
}));
// The analytics events go through consoleLine, so its recorded calls tell what has been counted.
jest.mock('../../platform/consoleLine', () => ({ consoleLine: jest.fn() }));
jest.mock('../../platform/phoneTurns', () => ({ PhoneTurns: () => null }));
jest.mock('../../services/pushRegistration');

const POINTS = '/userpoint/getCustomerLoyaltyPoints';
const ORDER = '/payment/createOrder';

const HomeInsuranceDetailsNavigator = stackOf({ OtherInsuranceStack });
const HomeBuyInsuranceNavigator = stackOf({
  CategoriesInsuranceNavigator: stackOf({ OtherInsuranceStack }),
});

/**
 * findByText waits until the text is there, so a press can directly follow the step that brings up
 * its page.
 */
const press = async (text: string) => userEvent.press(await screen.findByText(text));

// The signed-in customer and the kept orders live outside the components and can outlast a test.
// An order O1 left behind could be taken for one that may already have paid the next bill.
beforeEach(() => {
  useAuth.getState().logout();
  forgetOrder('O1');
});

/** A customer stands at the payment of an insurance that he has come to from the categories. */
async function comeToPay() {
  // Comes before the first render, so that the timers that the pages start are fake from the
  // beginning.
  jest.useFakeTimers();
  signInBuyer();
  const proposal = { proposalNumber: 'P440', revisionNumber: '1', paymentCacheId: 'KA' };
  const answers = {
    ...paymentAnswers(),
    '/personalAccident/createPersonalAccidentProposals': [
      { ...proposal, grossPremiumTl: 745, availableInstallments: atOnce(745) },
    ],
    [POINTS]: { data: { transactionId: 'of this payment', loyaltyPointsToBeUsed: 5000 } },
    '/proposal/updateProposal': {
      ...proposal,
      revisionNumber: '2',
      paymentCacheId: 'KU',
      grossPremiumTL: 745,
      availableInstallments: atOnce(745),
    },
  };
  // Gets the very object that is returned below: the tests change it after this call and count on
  // later requests being answered from it.
  const sent = fakeNetwork(answers);
  await render(
    <TestHome>
      <TestStack.Screen name="HomeBuyInsuranceNavigator" component={HomeBuyInsuranceNavigator} />
      <TestStack.Screen
        name="HomeInsuranceDetailsNavigator"
        component={HomeInsuranceDetailsNavigator}
      />
    </TestHome>,
  );
  await act(async () => buyFromCategories(products.nelvi));
  await press('Devam');
  await press('Devam');
  await pass(1);
  // orders is a function because sent goes on growing; it filters what has been sent by the time
  // of the call.
  return { answers, orders: () => sent.filter(({ path }) => path === ORDER) };
}

/** The customer follows a link to the payment of another insurance. */
async function openAnother() {
  await act(async () => buy(products.accident));
  await press('Devam');
  await press('Seç');
  await pass(1);
}

async function comeBack() {
  // Three steps back undo the page that buy opens and the two that the presses in openAnother lead
  // to.
  for (let page = 0; page < 3; page++) await act(async () => goBack());
}

test('who looks at another payment in between pays his own, with the points that he has spent on it', async () => {
  const { answers, orders } = await comeToPay();
  // The 100 points bring the price from 745 down to 645. Only the instalments say so:
  // grossPremiumTL stays 745 in the answer, and in the order below.
  answers['/proposal/updateProposal'].availableInstallments = atOnce(645);
  await fireEvent.changeText(await screen.findByTestId(/:pointsInput/), '100');
  await press('Kullan');
  await pass(1);

  // From here on the network names another transaction for points, so an order that took the
  // latest one would carry the wrong id.
  answers[POINTS].data.transactionId = 'of the other';
  await openAnother();
  await comeBack();
  await payAsBuyer();
  // Revision '2' and key 'KU' come from the answer to spending the points; the proposal itself
  // began with '1' and 'KA'.
  expect(orders()).toEqual([
    {
      path: ORDER,
      body: {
        ...paidAtOnce,
        proposalNumber: 'P440',
        revisionNumber: '2',
        paymentCacheId: 'KU',
        grossPremiumTL: 745,
        moneyPointAmount: '100.00',
        moneyPointTransactionId: 'of this payment',
      },
    },
  ]);
});

test('who has chosen a card pays with it, whatever cards another payment lists in between', async () => {
  const { answers, orders } = await comeToPay();
  await userEvent.press(screen.getByTestId(/:creditCard\/0/));
  const customer = answers['/profile/getContactByTckn'];
  // Builds new card objects instead of changing the old ones, so a card that is already loaded
  // keeps B1 and T1 and only a later lookup brings B2 and T2.
  customer.contactBankAccountList = customer.contactBankAccountList.map((card) => ({
    ...card,
    bankAccountId: 'B2',
    cardToken: 'T2',
  }));
  await openAnother();
  await comeBack();
  // No card is pressed again here: the choice made before the detour has to be enough.
  for (const control of [/:privacyCheckBox/, /:salesCheckBox/, /:payButton/]) {
    await userEvent.press(screen.getByTestId(control));
  }
  await pass(10);
  expect(orders()).toMatchObject([{ body: { bankAccountId: 'B1', cardToken: 'T1' } }]);
});

test('a payment is counted for the insurance that is paid, whatever lies in front when it ends', async () => {
  await comeToPay();
  for (const control of [/:creditCard\/0/, /:privacyCheckBox/, /:salesCheckBox/, /:payButton/]) {
    await userEvent.press(await screen.findByTestId(control));
  }
  // Drops what was logged on the way to the payment, so that only later events are counted.
  jest.mocked(consoleLine).mockClear();
  // Opened after the pay button but before time moves on, so that the cyber insurance lies in
  // front when the payment ends.
  await act(async () => buy(products.cyber));
  await pass(10);
  const counted = jest.mocked(consoleLine).mock.calls.filter(([, event]) => event === 'purchase');
  // One payment logs two purchase events, one with the policy's name and one with its items and
  // price. Matching against an array also fixes their number, so a third would fail.
  expect(counted).toMatchObject([
    ['analytics', 'purchase', { policy_name: 'nelvı ferdi kaza' }],
    ['analytics', 'purchase', { items: [{ item_name: 'nelvı ferdi kaza', price: 745 }] }],
  ]);
});

test('who has paid finds nothing below that he could buy once more', async () => {
  await comeToPay();
  await openAnother();
  await payAsBuyer();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  // Goes back once more from Home, where a payment left below would come to light.
  await act(async () => goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  // The areas of both insurances have to be closed as well, the unpaid one included.
  expect([...openAreas].map(({ name }) => name)).toEqual(['app', 'Home']);
});
