/*
 * Runs the gift for holders of the pet card from end to end against a fake network, and judges it
 * by the requests sent and the alerts shown. Each test goes through one helper that resets the
 * shared payment progress, contact and alerts, opens a fresh bill and starts the gift twice at
 * once. So the expected requests and alerts also prove that the second start does nothing.
 */
import type { CardFields } from '../../Components/CardForm';
import { type IAlertEvent, subscribe } from '../../controllers/eventBus';
import { handOver } from '../../Purchase/handOver';
import { isPaying, useContact, usePaymentProgress } from '../../stores';
import { areaInFront, followAreas, noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openBill } from './bill';
import { handleGiftPaymentWhileHasPetCard } from './petCard';

/**
 * The spaces and the leading zero are there on purpose: the name must be sent trimmed, the number
 * without gaps, and 04 / 30 as month 04 and year 2030.
 */
const card: CardFields = {
  name: ' Ayşe ',
  surname: 'Yılmaz',
  cardNumber: '0411 1111 1111 1111',
  cardType: 'visa',
  cardExpiry: '04 / 30',
};

const matched = { creditCardHolderInfoIsMatched: true, creditCardHolder: 'AYŞE YILMAZ' };
const holder = '/paw/validateLumvoCreditCardHolderName';
const petCard = '/paw/isSorvaCard';
const gift = '/paw/giftPayment';

/**
 * One subscription serves all tests, so the array is emptied in place through its length and never
 * replaced.
 */
const alerts: IAlertEvent[] = [];
subscribe('is:alert', (alert) => alerts.push(alert));

async function receive(answers: Record<string, unknown>) {
  usePaymentProgress.getState().setPayments({});
  alerts.length = 0;
  useContact.setState({ name: 'Ayşe', lastName: 'Yılmaz', externalContactNumber: 'C1' });
  const sent = fakeNetwork(answers);
  const proposal = {
    proposalNumber: 'P1',
    revisionNumber: '1',
    grossPremiumTl: 900,
    paymentCacheId: 'K1',
  };
  const bill = openBill(areaInFront(), {
    ...handOver(areaInFront(), 'Lumvo', proposal, { extCode: 255 }),
    petCard: { isGift: true },
  });
  // The first call marks the bill as being worked on before it first waits, so the second finds
  // that progress and returns without a request.
  await Promise.all([
    handleGiftPaymentWhileHasPetCard(bill, card),
    handleGiftPaymentWhileHasPetCard(bill, card),
  ]);
  return sent;
}

test('a holder of the pet card gets his gift, once', async () => {
  const sent = await receive({
    [holder]: matched,
    [petCard]: true,
    [gift]: { policyNumber: '77', email: 'a@b.com' },
  });
  // The order counts: holder, then card, then gift. The first eight digits of the card are
  // 04111111, which as a number become 4111111.
  expect(sent).toEqual([
    {
      path: holder,
      body: {
        name: 'Ayşe',
        surname: 'Yılmaz',
        creditCardHolderName: 'Ayşe',
        creditCardHolderSurname: 'Yılmaz',
      },
    },
    { path: petCard, body: { binNo: 4111111 } },
    {
      path: gift,
      body: {
        creditCardDto: {
          cardNumber: '0411111111111111',
          cardType: 'visa',
          creditCardHolderFirstName: 'Ayşe',
          creditCardHolderLastName: 'Yılmaz',
          creditCardHolderName: 'AYŞE YILMAZ',
          expMonth: '04',
          expYear: '2030',
        },
        externalContactNumber: 'C1',
        proposalNumber: 'P1',
        revisionNumber: '1',
      },
    },
  ]);
  expect(alerts).toEqual([
    expect.objectContaining({ type: 'success', message: expect.stringContaining('77 numaralı') }),
  ]);
});

test('who has left the purchase by then gets his gift all the same', async () => {
  const purchase = { name: 'Purchase' };
  followAreas(() => purchase);
  await receive({
    [holder]: matched,
    [petCard]: true,
    // A getter, so that the customer leaves the purchase just when this answer is read. The
    // success must still be told, and no payment may stay under way.
    get [gift]() {
      followAreas(() => noArea);
      return { policyNumber: '77' };
    },
  });
  expect(isPaying()).toBe(false);
  expect(alerts).toMatchObject([{ type: 'success' }]);
});

const notPetCard = 'Girilen kart Sorva Kart değildir.';

// Each row stops the gift one step later than the row before or for another reason. A null holder
// is an answer without content, an empty one does not match, and a gift of null is told like a
// wrong card. Only a refusal with status 400 brings the insurer's own words.
test.each([
  [{ [holder]: null }, 'Kredi kartı sahibi kontrol aşamasında hata ile karşılaşıldı.'],
  [{ [holder]: {} }, 'Kredi kartı sahibi ile sigorta ettiren aynı kişi olmalıdır.'],
  [{ [holder]: matched, [petCard]: false }, notPetCard],
  [{ [holder]: matched, [petCard]: true, [gift]: null }, notPetCard],
  [
    {
      [holder]: matched,
      [petCard]: true,
      [gift]: Response.json({ exceptionMsg: 'Hediye hakkınız kalmadı.' }, { status: 400 }),
    },
    'Hediye hakkınız kalmadı.',
  ],
])('%j refuses it: %s', async (answers, message) => {
  await receive(answers);
  // Matching the whole array also demands that there is just one alert, although the gift was
  // started twice.
  expect(alerts).toMatchObject([{ title: 'Hata', message }]);
});
