import { act, screen, userEvent } from '@testing-library/react-native';
import { useContact } from '../stores';

const customer = { tckn: '11111111110', externalContactNumber: '1001' };
const card = { bankAccountId: 'B1', cardToken: 'T1', cardType: 'VISA', bankName: 'Banka' };

/** What the insurer answers about the buyer and his stored card, and when he pays with it. */
export const paymentAnswers = () => ({
  '/profile/getContactByTckn': {
    ...useContact.getState(),
    contactBankAccountList: [{ ...card, cardNumber: '454360******1234' }],
  },
  '/payment/createOrder': { orderId: 'O1', formId: 'F1' },
  '/payment/redirectTo3ds/F1': '<p>Banka</p>',
  '/payment/isPaymentCompleted/O1': {
    opResult: true,
    status: 'PAYMENT_SUCCESS',
    policyNumber: '77',
  },
});

/** What his order says beside the insurance, without points. */
export const paidAtOnce = {
  ...customer,
  ...card,
  cvv: '',
  installment: '1',
  installmentType: '2000389',
  numberOfInstalment: '1',
  moneyPointAmount: 0,
  moneyPointTransactionId: null,
};

/** The only way to pay that the insurer offers for this total. */
export const atOnce = (total: number) => [
  {
    detailValue: paidAtOnce.installment,
    value: 'Peşin',
    extCode: paidAtOnce.installmentType,
    mainDescriptionExtCode: String(total),
  },
];

/** Lets the screen follow second by second. */
export async function pass(seconds: number) {
  for (let second = 0; second < seconds; second++) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
}

/** From the payment screen until the policy is there. Needs fake timers. */
export async function payAsBuyer() {
  const press = async (control: RegExp) => userEvent.press(await screen.findByTestId(control));
  await press(/:creditCard\/0/);
  await press(/:privacyCheckBox/);
  await press(/:salesCheckBox/);
  await press(/:payButton/);
  await pass(10);
}
