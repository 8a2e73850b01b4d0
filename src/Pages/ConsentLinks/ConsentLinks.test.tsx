/*
 * Runs both consent pages against a fake network, from the token in the link to the request that
 * confirms. Each test opens a page with open(), presses controls by their identifiers, then
 * compares the last alert and the bodies sent. The alerts are gathered by one listener for all
 * tests, which is why the mocks are cleared before each.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { subscribe } from '../../controllers/eventBus';
import { useContact } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { EPostaTeyitleme } from './EPostaTeyitleme';
import { SmsKvkkTeyit } from './SmsKvkkTeyit';

const VERIFY = '/profile/verifyCommunication';
const APPROVE = '/profile/approveKvkk';

const ayse = {
  firstName: 'Ayşe',
  lastName: 'Yılmaz',
  tckn: '11111111110',
  email: 'ayse@ornek.com',
};

const NO_TOKEN = 'Sistemsel bir hata oluştu, lütfen daha sonra tekrar deneyiniz.';
const NOBODY = 'Kişisel bilgilerinize ulaşılamadı, lütfen daha sonra tekrar deneyiniz.';

const user = userEvent.setup();
/**
 * Matches only the end of a test ID, after its last colon, so what stands before it does not
 * matter.
 */
const press = (control: string) => user.press(screen.getByTestId(new RegExp(`:${control}$`)));

const alert = jest.fn();
subscribe('is:alert', alert);
/**
 * The latest alert, or undefined if none has come yet.
 */
const told = () => alert.mock.lastCall?.[0];

async function open(
  component: ComponentType<never>,
  token: string | null | undefined,
  answers: Record<string, unknown>,
) {
  // Returns a function rather than a list, so that the requests are filtered when a test asks,
  // after its presses.
  const sent = fakeNetwork(answers);
  await openScreens({ page: component }, { params: { token } });
  // The points that any answer may have earned are asked for by the client.
  return () => sent.filter(({ path }) => [VERIFY, APPROVE].includes(path)).map(({ body }) => body);
}

beforeEach(() => jest.clearAllMocks());

test.each([
  ['verifyMail', false],
  ['deleteMail', true],
])('the receiver of a link chooses %s', async (box, deleteMail) => {
  // The blank and the slash show that the token is sent encoded: "a b/1" becomes "a%20b%2F1".
  const sent = await open(EPostaTeyitleme, 'a b/1', { [VERIFY]: ayse });
  await screen.findByDisplayValue('Ayşe Yılmaz');
  await press('continue/verifyOrDeleteMail');
  expect(told().message).toMatch(/tercihinde bulunmanız/);
  // Both boxes are now ticked, which the page refuses.
  await press('verifyMail');
  await press('deleteMail');
  await press('continue/verifyOrDeleteMail');
  expect(told().message).toMatch(/sadece bir seçim/);

  // Pressing the unwanted box again unticks it and leaves the one under test.
  await press(deleteMail ? 'verifyMail' : 'deleteMail');
  await press('continue/verifyOrDeleteMail');
  expect(screen.getByTestId(new RegExp(`:${box}$`))).toBeChecked();
  await waitFor(() => expect(told().title).toBe('Başarılı'));
  expect(sent()).toEqual([
    { processType: 1, token: 'a%20b%2F1' },
    { processType: 2, token: 'a%20b%2F1', email: 'ayse@ornek.com', deleteMail },
  ]);
});

test('an address that a signed-in customer has had deleted leaves his profile, too', async () => {
  const { tckn, email } = ayse;
  // Puts the same customer into the store as signed in, by the tckn that the link gives, too.
  useContact.setState({ tckn, email: { email, emailType: '', updateDate: '', verified: true } });
  const record = { tckn, externalContactNumber: '1001', name: 'Ayşe', lastName: 'Yılmaz' };
  // The record that is read anew carries no address.
  await open(EPostaTeyitleme, 'x', { [VERIFY]: ayse, '/profile/getContactByTckn': record });
  await screen.findByDisplayValue(email);
  await press('deleteMail');
  await press('continue/verifyOrDeleteMail');
  await waitFor(() => expect(useContact.getState().email?.email).toBeUndefined());
});

test('a health consent is given in the name of the receiver, once he has ticked it', async () => {
  // An empty body has to count as success here.
  const sent = await open(SmsKvkkTeyit, 'a b/1', { [VERIFY]: ayse, [APPROVE]: new Response('') });
  await screen.findByText('Ayşe Yılmaz');
  await press('continue/approveKvkk');
  expect(told().message).toMatch(/onay vermeniz gerekmektedir/);

  await press('smsKvkkCheckbox');
  await press('continue/approveKvkk');
  await waitFor(() => expect(told().title).toBe('Başarılı'));
  // Leaves out the first request, which only asked who the receiver is.
  expect(sent().slice(1)).toEqual([
    { fullName: 'Ayşe Yılmaz', tckn: '11111111110', token: 'a%20b%2F1' },
  ]);
});

test('a receiver who could not be asked for at first is asked for again', async () => {
  const answers: Record<string, unknown> = {};
  await open(EPostaTeyitleme, 'x', answers);
  // Filled in after the page has opened, so the first request finds no answer and the retry does.
  answers[VERIFY] = ayse;
  await user.press(await screen.findByText('Tekrar Dene'));
  expect(await screen.findByDisplayValue('Ayşe Yılmaz')).toBeOnTheScreen();
  expect(screen.queryByText('Tekrar Dene')).not.toBeOnTheScreen();
});

describe.each([
  ['e-mail', EPostaTeyitleme, 'verifyMail', 'verifyOrDeleteMail'],
  ['health', SmsKvkkTeyit, 'smsKvkkCheckbox', 'approveKvkk'],
])('the %s link confirms nothing', (_, component, box, button) => {
  // The first two rows must send nothing at all, the text "null" counting as no token. The last
  // two send the request for the receiver but never the one that confirms.
  test.each([
    ['without a token', undefined, ayse, NO_TOKEN],
    ['with a broken token', 'null', ayse, NO_TOKEN],
    ['that nobody knows', 'x', Response.json({}, { status: 400 }), NOBODY],
    ['that names nobody', 'x', {}, NOBODY],
  ])('%s', async (_, token, answer, message) => {
    const sent = await open(component, token, { [VERIFY]: answer, [APPROVE]: {} });
    await press(box);
    await press(`continue/${button}`);
    await waitFor(() => expect(told()?.message).toBe(message));
    expect(sent()).toEqual(message === NO_TOKEN ? [] : [{ processType: 1, token: 'x' }]);
  });
});
