/*
 * Drives the whole page for relatives through its controls, with a fake network in place of the
 * server, and checks which requests leave the app. Both tests change the answers object while the
 * page is open, which works because the network looks an answer up when the request comes. A path
 * without an entry counts as a failed request. They guard the order of lookup, registration and
 * saving.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useContact } from '../../../stores';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { TulvarBankMembership } from './TulvarBankMembership';

jest.mock('../../../services/pushRegistration');

const EXISTS = '/profile/isContactExistsAtVsos';
const REGISTER = '/login/registerUser';
const SAVE = '/profile/saveContactRelationAffinity';

const user = userEvent.setup();
const control = (name: string) => screen.getByTestId(`:${name}`);

test('what is found out about one relative is not taken for true of the next', async () => {
  useContact.setState({ tckn: '22222222220' });
  // A placeholder until the promise below hands out its resolver, so that the test decides when
  // the delayed answer arrives.
  let answerLate = (_isKnown: boolean) => {};
  const late = new Promise((resolve) => {
    answerLate = resolve;
  });
  const answers: Record<string, unknown> = { [EXISTS]: false, [SAVE]: {} };
  const sent = fakeNetwork(answers);
  await render(<TulvarBankMembership />);
  await user.press(control('addRelative'));
  await user.press(control('relation'));
  await user.press(await screen.findByText('Tulvar bankası - Çalışan Eşi'));

  await user.type(control('tckn'), '44444444440');
  await user.type(control('phoneNumber'), '5304444444');

  // From here on a lookup hangs. The first number was answered with false, which opened the extra
  // fields; the second gets no answer yet, so they have to disappear together with the old
  // finding.
  answers[EXISTS] = late;
  await user.clear(control('tckn'));
  await user.type(control('tckn'), '33333333330');
  expect(screen.queryByTestId(':phoneNumber')).toBeNull();

  answers[EXISTS] = true;
  await user.clear(control('tckn'));
  await user.type(control('tckn'), '11111111110');
  // The answer about the second number arrives when the third is already entered and known. If it
  // were applied, isKnown would turn false and the press below would ask for a registration
  // instead of saving.
  await act(async () => answerLate(false));
  await user.press(control('updateButton'));

  expect(await screen.findByText('Tulvar Bankası yakın bağlantınız eklenmiştir.')).toBeVisible();
  expect(sent.some(({ path }) => path.endsWith('registerUser'))).toBe(false);
  // 917 is the code of the relation chosen above. The customer's own number goes into tckn and the
  // relative's into relatedPersonsTckn.
  expect(sent.find(({ path }) => path === SAVE)?.body).toEqual({
    affinity: '917',
    tckn: '22222222220',
    relatedPersonsTckn: '11111111110',
  });
});

test('a relative about whom no answer has come is looked up again, and registered once', async () => {
  useContact.setState({ tckn: '22222222220' });
  const answers: Record<string, unknown> = { [SAVE]: {} };
  const sent = fakeNetwork(answers);
  const registrations = () => sent.filter(({ path }) => path === REGISTER).length;
  await render(<TulvarBankMembership />);
  await user.press(control('addRelative'));
  await user.press(control('relation'));
  await user.press(await screen.findByText('Tulvar bankası - Çalışan Eşi'));
  await user.type(control('tckn'), '44444444440');
  expect(screen.queryByTestId(':phoneNumber')).toBeNull();

  // The first press merely repeats the lookup: it says false, connect stops there, and the fields
  // for phone number and birth date open.
  answers[EXISTS] = false;
  await user.press(control('updateButton'));
  await user.type(await screen.findByTestId(':phoneNumber'), '5304444444');
  await fireEvent(screen.getByLabelText(':birthDate'), 'change', '2000-02-01');
  await user.press(control('updateButton'));
  // There is no answer for the registration, so it fails without a clear refusal, and isKnown
  // falls back to undefined.
  await waitFor(() => expect(registrations()).toBe(1));

  // The next press therefore asks again, learns that the person is known by now and goes straight
  // to saving. The count stays at 1.
  answers[EXISTS] = true;
  await user.press(control('updateButton'));
  expect(await screen.findByText('Tulvar Bankası yakın bağlantınız eklenmiştir.')).toBeVisible();
  expect(registrations()).toBe(1);
});
