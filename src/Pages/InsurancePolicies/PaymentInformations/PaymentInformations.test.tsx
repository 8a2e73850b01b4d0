/*
 * Tests the instalment page through what it shows and what it sends: choosing, handing over to the
 * payment, coming back from it, the cases where nothing can be paid, and the receipts. Each test
 * calls open, which renders the screens and then opens the page for a variation of one policy. The
 * network is faked by a table of answers by path, which a test may change before or after the page
 * is open. What was requested is collected in sent, and handedOver reads the parameters of the
 * route in front.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { handleDeeplink } from '../../../journeys/deeplinkController';
import { policyDetailsParams } from '../../../journeys/policyDetails';
import { goBack, navigationRef } from '../../../navigation';
import { openArea } from '../../../navigation/areas';
import {
  type IPolicy,
  noPolicy,
  useAuth,
  useContact,
  useInsurance,
  useSelectedPolicy,
} from '../../../stores';
import { areaInFront } from '../../../stores/areas';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { TestHome } from '../../../testing/TestHome';
import { stackOf, TestStack } from '../../../testing/TestStack';
import PaymentInformationsPage from '.';

/**
 * These are the keys of the table of answers. The channelType of the policy decides between the
 * first two: "IDIT" asks the first, "AS400" and an empty one ask the second.
 */
const VSOS = '/policy/getVsosInstallments';
const AS400 = '/policy/getAs400Installments';
const RECEIPTS = '/policy/getDocumentPdfByDocumentType';

/**
 * The day is built from the number, so it works for a single digit: instalment 3 falls on
 * 03-01-2027. The default status counts as open, as it is not "3".
 */
const installment = (installmentNumber: number, amount: number, status = '1') => ({
  installmentNumber,
  amount,
  status,
  date: `0${installmentNumber}-01-2027`,
  currency: 'TRY',
});
/**
 * The first one is paid, so the open rows 0, 1 and 2 are the instalments 2, 3 and 4.
 */
const owed = [
  installment(1, 50, '3'),
  installment(2, 100.1),
  installment(3, 200.2),
  installment(4, 7),
];

const casco: IPolicy = {
  ...noPolicy(),
  policyNumber: 'P1',
  renewalNumber: '2',
  endorsementNumber: '01',
  policyGroup: 'VEHICLE',
  policyType: { extCode: '701', value: '' },
  productType: { extCode: '1000032', value: '' },
  startDate: '01-01-2027',
  endDate: '01-01-2028',
  channelType: 'IDIT',
};

const Policies = stackOf({ PaymentInformations: PaymentInformationsPage });

/**
 * Rendering comes first, as openArea needs the navigation to be there. The screen for the payment
 * shows nothing, since the tests look only at the parameters it is opened with.
 */
async function open(change: Partial<IPolicy> = {}) {
  await render(
    <TestHome>
      <TestStack.Screen name="PaymentInformations" component={PaymentInformationsPage} />
      <TestStack.Screen name="HomePayment">{() => null}</TestStack.Screen>
      <TestStack.Screen name="HomeInsurancePoliciesNavigator" component={Policies} />
    </TestHome>,
  );
  const policy = { ...casco, ...change };
  // areaInFront is called inside the callback and not before, so that the policy goes into the
  // store of the area being opened. The asynchronous act lets the first reading come back before
  // the test goes on.
  await act(async () =>
    openArea('PaymentInformations', policyDetailsParams(policy), () =>
      useSelectedPolicy.in(areaInFront()).setPolicy(policy),
    ),
  );
}

const user = userEvent.setup();
/**
 * A test ID ends in a colon and the name, whatever stands before it. The $ keeps "installment/1"
 * from also matching "installment/10".
 */
const control = (name: string) => screen.getByTestId(new RegExp(`:${name}$`));
const press = (name: string) => user.press(control(name));
/**
 * Finds the open instalments only, as the paid ones are given no identifier. It throws if there
 * are none, so it is of no use for an empty list.
 */
const rows = () => screen.getAllByTestId(/:installment/);
/** Which of the open instalments can be pressed, and which are chosen. */
const choice = () => ({
  free: rows().flatMap((row, index) => (row.props.accessibilityState.disabled ? [] : [index])),
  chosen: rows().flatMap((row, index) => (row.props.accessibilityState.checked ? [index] : [])),
});
const handedOver = () => navigationRef.getCurrentRoute()?.params;

let answers: Record<string, unknown>;
let sent: ReturnType<typeof fakeNetwork>;

// The table is made anew for each test, so a change in one does not reach the next. fakeNetwork
// gets the very object that the tests change later.
beforeEach(() => {
  useAuth.getState().login('token', 'refresh');
  useContact.setState({ tckn: '11111111110', externalContactNumber: 'C1' });
  answers = { [VSOS]: { policyInstallmentDtoList: owed, paymentCacheId: 'K1' }, [RECEIPTS]: [] };
  sent = fakeNetwork(answers);
});

test('instalments are chosen from the oldest on, without a gap', async () => {
  await open();
  expect(choice()).toEqual({ free: [0], chosen: [] });
  await press('installment/0');
  await press('installment/1');
  // Row 0 is chosen but locked: giving it up would leave a gap before row 1.
  expect(choice()).toEqual({ free: [1, 2], chosen: [0, 1] });
  await press('installment/1');
  expect(choice()).toEqual({ free: [0, 1], chosen: [0] });

  await press('selectAll');
  // With all three chosen there is no next row, so the last one alone can be pressed, to give it
  // up.
  expect(choice()).toEqual({ free: [2], chosen: [0, 1, 2] });
  await press('selectAll');
  expect(choice()).toEqual({ free: [0], chosen: [] });
  expect(control('continueButton')).toBeDisabled();
});

test('the payment is for just these instalments, to the kuruş', async () => {
  await open();
  await press('installment/0');
  await press('installment/1');
  await press('continueButton');

  // Rows 0 and 1 stand for the instalments 2 and 3, because the paid instalment 1 is not among the
  // rows. The price is a text without a trailing zero.
  expect(handedOver()).toMatchObject({
    summary: { title: 'Borç Ödeme', price: '300.3', type: 'debt' },
    packageLine: '',
    informationForm: expect.stringContaining('kasko'),
    requestData: {
      policyNumber: 'P1',
      renewalNumber: '2',
      endorsementNumber: '01',
      paymentCacheId: 'K1',
      debtInstallmentNumberList: [2, 3],
      externalContactNumber: 'C1',
      policyTypeCode: '701',
    },
  });
  // The product is looked up in the store of the area now in front, that of the payment, which
  // payDebt fills while opening it.
  expect(useInsurance.in(areaInFront()).product.name).toBe('KASKO');
});

test('an instalment can be paid whose day and status the insurer writes in his own way', async () => {
  // The number is a string here and has to reach the request unchanged, as "7". The empty status
  // makes the instalment an open one.
  const odd = {
    installmentNumber: '7',
    date: '15 Mart 2026',
    amount: 90,
    currency: null,
    status: '',
  };
  answers[VSOS] = { policyInstallmentDtoList: [odd], paymentCacheId: 'K1' };
  await open({ startDate: '', endDate: 'Mart 2027' });
  expect(screen.getByText('15 Mart 2026')).toBeOnTheScreen();
  expect(screen.getByText('90')).toBeOnTheScreen();
  expect(screen.queryByText(/NaN|Invalid|undefined/)).toBeNull();
  await press('installment/0');
  await press('continueButton');
  expect(handedOver()).toMatchObject({ requestData: { debtInstallmentNumberList: ['7'] } });
});

test('a link to a debt opens its instalments, not those of the policy looked at before', async () => {
  await open();
  // Both policies are in the group VEHICLE, so the link has to tell them apart by something other
  // than their group.
  const traffic = {
    ...casco,
    policyNumber: 'P2',
    renewalNumber: '3',
    policyType: { extCode: '410', value: '' },
    productType: { extCode: '1000031', value: '' },
  };
  answers['/policy/getActivePolicies'] = { activePoliciesMap: { VEHICLE: [casco, traffic] } };
  await act(() => handleDeeplink('https://www.velmira.example/debtpayment-trafik'));
  // The last request counts, since opening the first policy has already asked the same path about
  // P1.
  expect(sent.findLast(({ path }) => path === VSOS)?.body).toEqual({
    nationalityId: '11111111110',
    policyNumber: 'P2',
    renewalNumber: '3',
    policyTypeExtCode: '410',
    productTypeExtCode: '1000031',
  });
});

test('who comes back from the payment sees what he has paid, though he has not heard of it', async () => {
  await open();
  await press('installment/0');
  await press('continueButton');
  // Changed before going back, as the page reads again as soon as it has the focus. Nothing else
  // tells it about the payment.
  answers[VSOS] = { policyInstallmentDtoList: [installment(2, 100.1, '3'), installment(3, 200.2)] };
  await act(async () => goBack());
  // Gives the new reading time to come back and be shown.
  await act(async () => {});
  // Instalment 3 is now the first open row and is not chosen: the changed statuses gave the list a
  // new key, which dropped the earlier choice of one row.
  expect(choice()).toEqual({ free: [0], chosen: [] });
  expect(rows()).toHaveLength(1);
});

// The last value says whether the button stays. It does when one instalment blocks the others, and
// does not when the type of the policy is not paid here.
test.each([
  ['an instalment has to be paid elsewhere', {}, [...owed, installment(5, 1, '8')], true],
  [
    'the type of the policy is not paid here',
    { policyType: { extCode: '440', value: '' } },
    owed,
    false,
  ],
])('nothing can be paid where %s', async (_, policy, policyInstallmentDtoList, hasButton) => {
  answers[VSOS] = { policyInstallmentDtoList };
  await open(policy);
  expect(screen.getByText(/kanalımız üzerinden yapılamamaktadır/)).toBeOnTheScreen();
  expect(screen.queryAllByText('Devam')).toHaveLength(hasButton ? 1 : 0);
  expect(choice().free).toEqual([]);
});

test.each([['AS400'], ['']])(
  'a policy of the system "%s" has no key for its payment',
  async (channelType) => {
    answers[AS400] = owed;
    await open({ channelType });
    await press('installment/0');
    await press('continueButton');
    // On this path productTypeExtCode carries the code of the policy type, "701", and not the
    // "1000032" of the product type. The request for the instalments is the first one, since
    // receipts are asked for only once there are instalments to show.
    expect(sent[0]).toMatchObject({ path: AS400, body: { productTypeExtCode: '701' } });
    // The answer is a bare list here and brings no key, so payDebt falls back to an empty one.
    expect(handedOver()).toMatchObject({
      requestData: { paymentCacheId: '', debtInstallmentNumberList: [2] },
    });
  },
);

test('instalments that could not be loaded are not said to be missing', async () => {
  const nothing = 'Ödeme işleminiz bulunmamaktadır.';
  // With no answer for its path the reading fails, which must not look like an empty list. The
  // later answer without a list is a reading that worked and found nothing.
  delete answers[VSOS];
  await open();
  expect(screen.queryByText(nothing)).toBeNull();
  answers[VSOS] = {};
  await press('again');
  expect(screen.getByText(nothing)).toBeOnTheScreen();
  // Receipts are mounted inside the list of instalments, so without instalments nobody asks for
  // them.
  expect(sent.map(({ path }) => path)).not.toContain(RECEIPTS);
});

test('receipts are listed by their days', async () => {
  // The first eight digits are the day; the "987" behind them is dropped from the label.
  answers[RECEIPTS] = [{ documentPIID: '20270105987', documentBinaryData: 'QQ==' }];
  await open();
  await press('receipts');
  expect(screen.getByText('2027 / 01 / 05')).toBeOnTheScreen();
});
