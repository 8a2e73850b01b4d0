/*
 * Runs the contact page against a faked network and checks what is sent and what the customer then
 * sees. Each test fills the `useContact` store, names the answers by path, renders the page and
 * acts as a user would. The store has to be filled before `open`, as the form takes its start
 * values from it. A path without an answer, or with a 500, makes that request fail, which
 * separates a change that was stored from a record that could not be read back.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useContact } from '../../../stores';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { ProfileContactInfo } from './ProfileContactInfo';

// Jest moves this above the imports, so the page is loaded with the mock already in place.
jest.mock('../../../services/pushRegistration');

const user = userEvent.setup();
/**
 * Test ids begin with a colon here: control('email') looks for ':email'.
 */
const control = (name: string) => screen.getByTestId(`:${name}`);

const email = (address: string) => ({
  email: address,
  emailType: '',
  updateDate: '',
  verified: true,
});
const phone = (phoneNumber: string) => ({
  phoneNumber,
  type: '',
  updateDate: '',
  verified: true,
});
/**
 * Has no `emailList`. As `setState` merges, a test that leaves it out keeps the list already in
 * the store.
 */
const record = {
  tckn: '11111111110',
  externalContactNumber: '1001',
  email: email('a@ornek.com'),
  phoneNumber: phone('5301'),
};

const open = () => render(<ProfileContactInfo />);

test('who has no e-mail address can add one', async () => {
  useContact.setState({ ...record, email: null });
  const sent = fakeNetwork({
    '/profile/saveContactEmail': {},
    '/profile/getContactByTckn': { ...record, emailList: [record.email] },
  });
  await open();
  expect(screen.queryByTestId(':deleteEmail')).toBeNull();

  // With no address to choose from, touching the field itself opens the dialog.
  await user.press(control('email'));
  await user.type(control('addEmailModalEmail'), 'a@ornek.com');
  await user.press(control('addEmailModalAddButton'));
  expect(await screen.findByText('E-posta adresiniz başarıyla eklenmiştir!')).toBeOnTheScreen();
  expect(control('email')).toHaveTextContent('a@ornek.com');
  expect(sent[0]?.body).toMatchObject({ emailOrPhone: 'a@ornek.com' });
});

test('another number is saved before the rest, and stays if that fails', async () => {
  useContact.setState({ ...record, phoneNumber: phone('5301111111') });
  // The path '/profile/updateContactInfo' has no answer, so the last step fails after the number
  // was stored and read back.
  const sent = fakeNetwork({
    '/profile/saveContactPhoneNumber': {},
    '/profile/getContactByTckn': { ...record, phoneNumber: phone('5302222222') },
  });
  await open();
  await user.clear(control('phoneNumber'));
  await user.type(control('phoneNumber'), '5302222222');
  await user.press(control('updateButton'));

  const changes = sent.filter(({ path }) => path.startsWith('/profile/'));
  // The record is not read a second time: a failed request ends the change before that.
  expect(changes.map(({ path }) => path)).toEqual([
    '/profile/saveContactPhoneNumber',
    '/profile/getContactByTckn',
    '/profile/updateContactInfo',
  ]);
  expect(control('phoneNumber')).toHaveDisplayValue('5302222222');
  expect(screen.queryByText('Bilgileriniz Başarıyla Güncellenmiştir!')).toBeNull();
});

test.each([
  {
    change: 'saved',
    before: [],
    after: [email('b@ornek.com')],
    make: async () => {
      await user.press(control('addEmail'));
      await user.type(control('addEmailModalEmail'), 'b@ornek.com');
      await user.press(control('addEmailModalAddButton'));
    },
    done: 'E-posta adresiniz başarıyla eklenmiştir!',
  },
  {
    change: 'deleted',
    before: [email('b@ornek.com')],
    after: [],
    make: () => user.press(control('deleteEmail')),
    done: 'E-posta adresiniz başarıyla silinmiştir!',
  },
])('an address is $change although the record cannot be read after it', async (address) => {
  // The first address is also the main one, or null for an empty list. When deleting, this fills
  // the field, without which there would be no trash button.
  const [main = null] = address.before;
  useContact.setState({ ...record, email: main, emailList: address.before });
  // Kept in a variable because answers are looked up at each request: the assignment further down
  // changes what the page gets.
  const answers: Record<string, unknown> = {
    '/profile/saveContactEmail': {},
    '/profile/deleteContactEmail': {},
    '/profile/getContactByTckn': new Response('', { status: 500 }),
  };
  const sent = fakeNetwork(answers);
  await open();
  await address.make();
  expect(await screen.findByText(address.done)).toBeOnTheScreen();
  // Closing reads the record again and meets the same 500, so it is still outdated at the second
  // attempt.
  await user.press(screen.getByText('Tamam'));

  // The page still shows what was: he tries again.
  answers['/profile/getContactByTckn'] = { ...record, emailList: address.after };
  await address.make();
  expect(await screen.findByText(address.done)).toBeOnTheScreen();
  // The second attempt reads first, finds the change already stored and sends nothing, yet ends in
  // the same message.
  expect(sent.filter(({ path }) => path.endsWith('ContactEmail'))).toHaveLength(1);
  expect(useContact.getState().emailList).toEqual(address.after);
});

test('what could not be read after a change is read once its message is closed', async () => {
  useContact.setState({ ...record, emailList: [record.email] });
  const answers: Record<string, unknown> = { '/profile/deleteContactEmail': {} };
  fakeNetwork(answers);
  await open();
  await user.press(control('deleteEmail'));
  await screen.findByText('E-posta adresiniz başarıyla silinmiştir!');
  // Set once the message is up, so the read right after the deletion has failed and the one on
  // closing succeeds.
  answers['/profile/getContactByTckn'] = { ...record, email: null, emailList: [] };
  await user.press(screen.getByText('Tamam'));
  expect(await screen.findByText('Lütfen mail bilginizi giriniz.')).toBeOnTheScreen();
});
