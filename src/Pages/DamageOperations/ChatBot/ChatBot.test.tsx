/*
 * Mounts the chat button against a faked network and follows whole conversations from opening the
 * window to the shown answer. The helpers build server replies and do what a customer does: open,
 * type, press send. Replies are looked up in one object that the tests change between requests, so
 * each change must precede the press that asks for it. The messages live in a store that outlasts
 * a render, so every test starts from a sign-out.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useAuth, useChatBot } from '../../../stores';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { ChatBot } from '.';

const PATH = '/llm/getLLMResponse';

const link = (text: string, value: string) => [
  { type: 'text', text: 'Kasko', value: '' },
  { type: 'link', text, value },
];
const greeting = {
  default: { text: 'Merhaba', value: '', type: 'text' },
  list: [link('Dosyam', 'Dosyam nerede?'), link('Servis', 'Servis nerede?')],
};
const answer = (text: string) => ({ default: { text }, list: null });

const openChat = async () => {
  await render(<ChatBot />);
  await userEvent.press(screen.getByLabelText('Asistan'));
};
const write = async (text: string) => {
  await userEvent.type(screen.getByPlaceholderText('Mesajınızı Yazınız...'), text);
  await userEvent.press(screen.getByLabelText('Gönder'));
};

beforeEach(() => act(async () => useAuth.getState().logout()));

test('the assistant greets the customer once, and answers what he picks or writes', async () => {
  const answers: Record<string, unknown> = { [PATH]: greeting };
  const sent = fakeNetwork(answers);
  await openChat();
  expect(await screen.findByDisplayValue('Merhaba')).toBeVisible();

  // The greeting has arrived by now, so the new entry answers only what is sent from here on.
  answers[PATH] = answer('Onarımda.');
  await userEvent.press(screen.getByText('Dosyam'));
  expect(await screen.findByDisplayValue('Onarımda.')).toBeVisible();
  expect(screen.getByDisplayValue('Dosyam nerede?')).toBeVisible();
  // The other row went with it.
  await userEvent.press(screen.getByDisplayValue('Servis'));

  await write(' ');
  await render(<ChatBot />);
  // Three requests in all: pressing the second row sent nothing, and the second render found
  // messages and did not greet again. A single space counts as a message, since the text is not
  // trimmed.
  expect(sent.map(({ body }) => body)).toEqual([
    { firstMessage: true, tckn: '', message: '' },
    { firstMessage: false, tckn: '', message: 'Dosyam nerede?' },
    { firstMessage: false, tckn: '', message: ' ' },
  ]);
});

test.each([
  ['says so without a connection', undefined, /^Lütfen internet bağlantınızı/],
  [
    'tells why the insurer refuses',
    Response.json({ exceptionMsg: 'Bakımdayız.' }, { status: 500 }),
    'Bakımdayız.',
  ],
  ['is not silent', answer(''), /^İşleminiz tamamlanamadı/],
])('the assistant %s', async (_, body, text) => {
  fakeNetwork(body ? { [PATH]: body } : {});
  await openChat();
  expect(await screen.findByDisplayValue(text)).toBeVisible();
});

test('the next customer gets a greeting of his own, and no answer to somebody else', async () => {
  let arrive = (_: object) => {};
  // Holds the first customer's greeting back until arrive is called, after the sign-out.
  const late = new Promise<object>((resolve) => {
    arrive = resolve;
  });
  const answers: Record<string, unknown> = { [PATH]: late };
  fakeNetwork(answers);
  await openChat();

  answers[PATH] = greeting;
  await act(async () => useAuth.getState().logout());
  await userEvent.press(screen.getByLabelText('Asistan'));
  expect(await screen.findByDisplayValue('Merhaba')).toBeVisible();
  await act(async () => arrive(answer('Ayşe Hanım, dosyanız onarımda.')));
  // The second customer's hidden opening message and its greeting. The late answer would be the
  // third.
  expect(useChatBot.getState().messages).toHaveLength(2);
});
