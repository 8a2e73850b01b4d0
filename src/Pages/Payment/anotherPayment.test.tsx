import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { buy, buyFromCategories } from '../../journeys/purchases';
import { goBack } from '../../navigation';
import { products } from '../../products';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { atOnce, paidAtOnce, pass, payAsBuyer, paymentAnswers } from '../../testing/payAsBuyer';
import { signInBuyer } from '../../testing/signInBuyer';
import { TestHome } from '../../testing/TestHome';
import { area, TestStack } from '../../testing/TestStack';
import OtherInsuranceStack from '../OtherInsurance';

jest.mock('@react-navigation/stack', () => ({
  TransitionPresets: {},
  createStackNavigator: () => jest.requireActual('../../testing/TestStack').TestStack,
}));
jest.mock('../../platform/phoneTurns', () => ({ PhoneTurns: () => null }));
jest.mock('../../services/pushRegistration');

const POINTS = '/userpoint/getCustomerLoyaltyPoints';
const ORDER = '/payment/createOrder';

const HomeInsuranceDetailsNavigator = area({ OtherInsuranceStack });
const HomeBuyInsuranceNavigator = area({
  CategoriesInsuranceNavigator: area({ OtherInsuranceStack }),
});

const press = async (text: string) => userEvent.press(await screen.findByText(text));

test('who looks at another payment in between pays his own, with the points that he has spent on it', async () => {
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
      availableInstallments: atOnce(645),
    },
  };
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
  await fireEvent.changeText(await screen.findByTestId(/:pointsInput/), '100');
  await press('Kullan');
  await pass(1);

  answers[POINTS].data.transactionId = 'of the other';
  await act(async () => buy(products.accident));
  await press('Devam');
  await press('Seç');
  await pass(1);
  for (let page = 0; page < 3; page++) await act(async () => goBack());
  await payAsBuyer();
  expect(sent.filter(({ path }) => path === ORDER)).toEqual([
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
