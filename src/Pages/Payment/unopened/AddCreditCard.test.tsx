/*
 * Opens the page for storing a card over a faked network and follows the card until it is saved.
 * `enterCard` fills in the contact and the form, `consent` toggles the checkbox and `save` presses
 * the button. One test makes the first attempt fail, the other lets the customer change while his
 * record is still loading.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../../navigation';
import { useAuth, useContact } from '../../../stores';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { openScreens } from '../../../testing/openScreens';
import AddCreditCard from './AddCreditCard';

// The factory loads the fake with `requireActual` because Jest lifts this call above the imports,
// where imported names are not ready yet.
jest.mock('../../../platform/hiddenPage', () =>
  jest.requireActual('../../../testing/fakeHiddenPage'),
);

const params = { policyTypeExtCode: '701' };

const control = (name: string) => screen.getByTestId(new RegExp(`:${name}/`));

const consent = () => fireEvent.press(screen.getByRole('checkbox'));
const save = async () => {
  await waitFor(() => expect(control('save')).toBeEnabled());
  await fireEvent.press(control('save'));
};
const expectHome = () => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));

/** Opens the page and types a card, which cannot be saved before it is complete. */
async function enterCard() {
  // The contact must be set before the page opens a session: its number, 17, is part of the path
  // that the fake network answers.
  useContact.setState({ tckn: '11111111110', externalContactNumber: '17' });
  await openScreens(
    { AddCreditCard },
    { routes: [{ name: 'Home' }, { name: 'AddCreditCard', params }], leadsTo: ['Home'] },
  );
  for (const [field, text] of [
    ['name', 'Ayşe'],
    ['surname', 'Yılmaz'],
    ['cardNumber', '4111111111111111'],
    ['cardExpiry', '12/2099'],
  ] as const) {
    expect(control('save')).toBeDisabled();
    await fireEvent.changeText(control(field), text);
  }
}

test('a card is saved with consent alone; where that fails it is enciphered anew', async () => {
  const answers: Record<string, unknown> = {
    // A getter, so each request for a session gets a token made from the number of requests so
    // far. It may name `sent` before that is assigned, since it runs only when a request arrives.
    get '/payment/getSessionToken/17'() {
      return { walletToken: String(sent.length), nonce: 'nonce' };
    },
    '/profile/getContactByTckn': {
      tckn: '1',
      externalContactNumber: '17',
      contactBankAccountList: [{ bankAccountId: '5', cardToken: 'T', cardNumber: '4' }],
    },
  };
  // '/payment/saveNewCard' has no answer yet, which makes the first attempt fail.
  const sent = fakeNetwork(answers);
  await enterCard();
  await consent();
  await waitFor(() => expect(control('save')).toBeEnabled());
  await consent();
  expect(control('save')).toBeDisabled();
  await consent();

  await save();
  // After the failure the page stays open, so the customer can try again with the same form.
  expect(navigationRef.getCurrentRoute()?.name).toBe('AddCreditCard');
  // Added to the same object that the fake network was given, so the second attempt finds an
  // answer.
  answers['/payment/saveNewCard'] = { bankAccountId: '5', cardToken: 'T' };
  await save();
  await expectHome();

  const saved = sent.filter(({ path }) => path === '/payment/saveNewCard');
  // The first session is request 1, the failed save request 2 and the new session request 3. Token
  // '3' thus proves that the card was enciphered again rather than sent twice.
  expect(saved).toMatchObject([
    { body: { agencyCode: '10040', sessionToken: '1' } },
    { body: { agencyCode: '10040', sessionToken: '3' } },
  ]);
  expect(useContact.getState().contactBankAccountList).toHaveLength(1);
});

test('the cards of a customer who has signed out do not come to the next one', async () => {
  let answer = () => {};
  // The contact is answered with a promise that stays open until the test calls `answer`.
  const sent = fakeNetwork({
    '/payment/getSessionToken/17': { walletToken: '1', nonce: 'nonce' },
    '/payment/saveNewCard': { bankAccountId: '5', cardToken: 'T' },
    '/profile/getContactByTckn': new Promise((resolve) => {
      answer = () =>
        resolve({ tckn: '11111111110', contactBankAccountList: [{ bankAccountId: '5' }] });
    }),
  });
  await enterCard();
  await consent();
  await save();
  // Home is reached while the contact is still loading, so the page does not wait for the reload.
  await expectHome();
  expect(sent.at(-1)?.path).toBe('/profile/getContactByTckn');

  // The next customer signs in before the old answer arrives.
  useAuth.getState().logout();
  useAuth.getState().login('token of another', '');
  useContact.setState({ tckn: '22222222220' });
  answer();
  // Gives the late answer time to do harm before the store is checked.
  await new Promise((done) => setTimeout(done, 50));
  expect(useContact.getState()).toMatchObject({ tckn: '22222222220', contactBankAccountList: [] });
});
