/*
 * Drives the hook through a real form, with a fake wallet service and a fake of the hidden page.
 * `Screen` puts the hook's latest result in `shown`, `enterCard` fills the form, and `wallet`
 * numbers its tokens, so a test can tell which request an answer belongs to.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { consoleLine } from '../../platform/consoleLine';
import { saveNewCard } from '../../services/payment';
import { useContact } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { cardFields, cardRecord, PaymentFieldSchema, PaymentFields } from '../CardForm';
import { useForm } from '../useForm';
import { useEncryptedCard } from './useEncryptedCard';

jest.mock('../../platform/hiddenPage', () => jest.requireActual('../../testing/fakeHiddenPage'));
jest.mock('../../platform/consoleLine', () => ({ consoleLine: jest.fn() }));

/**
 * Overwritten at each drawing, so a test has to read it anew after each change.
 */
let shown: ReturnType<typeof useEncryptedCard>;

function Screen() {
  const form = useForm(PaymentFieldSchema, cardFields);
  shown = useEncryptedCard({ card: form.values, isWanted: form.isValid });
  return (
    <>
      <PaymentFields form={form} cardType="credit" />
      {shown.page}
    </>
  );
}

/**
 * The colon and the slash bound the field's name: without them "name" would match "surname" as
 * well.
 */
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(new RegExp(`:${field}/`)), text);

async function enterCard() {
  await type('name', 'Ayşe');
  await type('surname', 'Yılmaz');
  await type('cardNumber', '4111111111111111');
  await type('cardExpiry', '12/2099');
}

/**
 * The token has to appear both inside the enciphered data and beside it, which shows that the two
 * belong together.
 */
const enciphered = (holder: string, walletToken: string) => ({
  encryptedCardData: expect.arrayContaining([holder, walletToken]),
  sessionToken: walletToken,
});

/** Hands out the wallet tokens "1", "2" and so on, the given ones only when it is told to. */
function wallet(...late: string[]) {
  let count = 0;
  const waiting: Record<string, () => void> = {};
  fakeNetwork({
    get '/payment/getSessionToken/17'() {
      count += 1;
      const walletToken = String(count);
      const token = { walletToken, nonce: 'nonce' };
      // With `wallet('1')` the first request hangs until `release('1')`, while the second is
      // answered at once and overtakes it.
      if (!late.includes(walletToken)) return token;
      return new Promise((resolve) => {
        waiting[walletToken] = () => resolve(token);
      });
    },
  });
  return (walletToken: string) => waiting[walletToken]?.();
}

beforeEach(() => useContact.setState({ externalContactNumber: '17' }));

test('an edit drops the answer, and the card is enciphered anew for another token', async () => {
  wallet();
  await render(<Screen />);
  await enterCard();
  await waitFor(() => expect(shown.encrypted).toEqual(enciphered('AyşeYılmaz', '1')));

  await type('surname', 'Kaya');
  await waitFor(() => expect(shown.encrypted).toEqual(enciphered('AyşeKaya', '2')));

  await type('cardNumber', '4111111111111112');
  // Read without waiting: the old answer has to be gone as soon as the edit is done.
  expect(shown.encrypted).toBeUndefined();
});

test('what comes late for the values before an edit is ignored', async () => {
  const release = wallet('1');
  await render(<Screen />);
  await enterCard();
  await type('surname', 'Kaya');
  await waitFor(() => expect(shown.encrypted).toEqual(enciphered('AyşeKaya', '2')));

  await act(async () => {
    release('1');
    // Gives the late token time to pass through the hook. Without the pause the check could
    // succeed before anything had arrived.
    await new Promise((resolve) => setTimeout(resolve, 50));
  });
  expect(shown.encrypted).toEqual(enciphered('AyşeKaya', '2'));
});

test('neither the log nor an address holds the number of a card that could not be saved', async () => {
  wallet();
  await render(<Screen />);
  await enterCard();
  await waitFor(() => expect(shown.encrypted).toBeDefined());
  // The number has spaces here, as a form may show it; the last pattern finds it with or without
  // them.
  const card = { ...cardFields(), cardNumber: '4111 1111 1111 1111', cardExpiry: '12 / 99' };
  await saveNewCard({
    ...cardRecord(card),
    ...(shown.encrypted ?? { encryptedCardData: '', sessionToken: '' }),
    tckn: '11111111110',
    externalContactNumber: '17',
    agencyCode: '10040',
    policyTypeExtCode: '701',
  }).catch(() => {});

  const addresses = jest.mocked(fetch).mock.calls.map(([address]) => address);
  const told = JSON.stringify([addresses, jest.mocked(consoleLine).mock.calls]);
  // Proves that something was logged at all, or the next check would pass on an empty log.
  expect(told).toMatch(/begin_checkout.*saveNewCard no answer/);
  expect(told).not.toMatch(/1111 ?1111/);
});
