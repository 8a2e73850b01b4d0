/*
 * Takes a flight through its three screens up to the payment, against a fake network whose answers
 * a test can replace midway. Before each test a flight from Ankara to Dalaman is entered and
 * priced, so the tests start on GuaranteeInfo with one premium request sent. The first group is
 * about when a price is reused, asked anew or kept; the second goes one screen further and is
 * about the account and what the payment receives.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../../controllers/eventBus';
import dayjs from '../../../dayjs';
import { goBack, navigationRef } from '../../../navigation';
import { useContact, usePayment, useTempSerdoStore } from '../../../stores';
import { noArea } from '../../../stores/areas';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { openScreens } from '../../../testing/openScreens';
import { FlightInfo } from './FlightInfo';
import { GuaranteeInfo } from './GuaranteeInfo';
import { IbanInfo } from './IbanInfo';

const PREMIUM = '/serdo/calculatePremium';
const IBAN = '/serdo/saveIban';

const user = userEvent.setup();
/**
 * Shared by all tests and changed in place: an answer that is set here applies to the next request
 * to that path.
 */
const network: Record<string, unknown> = {};
let sent: ReturnType<typeof fakeNetwork>;
/**
 * The bodies sent to one path, in order, so that loading the airports does not disturb the counts.
 */
const sentTo = (path: string) => sent.filter((call) => call.path === path).map(({ body }) => body);

/**
 * Filled by one subscription that lasts for the whole run. It is emptied through its length, since
 * the subscriber keeps writing to this same array.
 */
const warnings: unknown[] = [];
subscribe('is:alert', ({ message }) => warnings.push(message));

const type = (name: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`:${name}/0`), text);
const goOn = () => user.press(screen.getByTestId(':continue/0'));
const arriveAt = (name: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));
const comeBack = () => act(async () => goBack());

async function chooseAirport(name: string, airport: string) {
  // The airports come from the network, and the field has to be enabled before it can be pressed.
  await waitFor(() => expect(screen.getByTestId(`:${name}/0`)).toBeEnabled());
  await user.press(screen.getByTestId(`:${name}/0`));
  await user.press(await screen.findByText(airport));
}

const open = () => openScreens({ FlightInfo, GuaranteeInfo, IbanInfo }, { leadsTo: ['Payment'] });

/** A flight from Ankara to Dalaman has got its price. */
beforeEach(async () => {
  warnings.length = 0;
  useContact.setState({ tckn: '11111111110', externalContactNumber: '1001' });
  // Forgets the flight of the test before. Its price would otherwise count for the same customer
  // and flight, and no request would be sent.
  useTempSerdoStore.in(noArea).clearSerdoObject();
  // Sets every answer afresh, because the tests below overwrite those for the premium and the
  // account.
  Object.assign(network, {
    '/serdo/getAirlines': [
      { extCode: 'ESB', value: 'Ankara' },
      { extCode: 'DLM', value: 'Dalaman' },
    ],
    [PREMIUM]: { grossPremiumTl: 189.9, paymentCacheId: 'K1' },
    [IBAN]: true,
  });
  sent = fakeNetwork(network);
  await open();
  // Typed with a space on purpose: the request below expects "AB123".
  await type('flightNumber', 'AB 123');
  await chooseAirport('departureAirport', 'Ankara');
  await chooseAirport('arrivalAirport', 'Dalaman');
  await goOn();
  await arriveAt('GuaranteeInfo');
});

/**
 * The day is not typed in any test. This is the one the form starts with, two days ahead, in the
 * insurer's format.
 */
const flightDate = dayjs().add(2, 'day').format('DD-MM-YYYY');
/**
 * The body expected for the flight from beforeEach. The same object is later compared with what is
 * kept for the payment.
 */
const request = {
  externalContactNum: '1001',
  flightFromDestinationVORef: 'ESB',
  flightToDestinationVORef: 'DLM',
  flightTicketDate: flightDate,
  flightTicketNumber: 'AB123',
  moneyPointAmount: 0,
};

describe('the price of a flight', () => {
  // Going back and on again without a change leaves a single premium request. The request is also
  // kept in the payment store, under "serdo".
  test('is kept for the same customer and flight', async () => {
    expect(screen.getByText('189.9₺')).toBeVisible();
    await comeBack();
    await goOn();
    await arriveAt('GuaranteeInfo');
    expect(sentTo(PREMIUM)).toEqual([request]);
    expect(usePayment.in(noArea).loyaltyPointReqDto.serdo).toEqual(request);
  });

  // A price belongs to a customer and a flight together, so changing either one sends a second
  // request, and the new key K2 replaces K1.
  test.each([
    ['another customer', () => useContact.setState({ externalContactNumber: '1002' })],
    ['another flight', () => type('flightNumber', 'AB124')],
  ])('is asked anew for %s', async (_, change) => {
    await comeBack();
    await act(async () => change());
    network[PREMIUM] = { grossPremiumTl: 205, paymentCacheId: 'K2' };
    await goOn();
    await arriveAt('GuaranteeInfo');
    expect(sentTo(PREMIUM)).toHaveLength(2);
    expect(useTempSerdoStore.in(noArea).premiumInfo.paymentCacheId).toBe('K2');
  });

  // The answer is either refused or lacks its paymentCacheId. Both give one warning and keep the
  // customer on FlightInfo.
  test.each([
    ['refused', Response.json({ exceptionMsg: 'Uçuş bulunamadı.' }, { status: 400 })],
    ['incomplete', { grossPremiumTl: 205 }],
  ])('stays with its flight when that of another one is %s', async (_, answer) => {
    await comeBack();
    await type('flightNumber', 'AB124');
    network[PREMIUM] = answer;
    await goOn();
    await waitFor(() => expect(warnings).toHaveLength(1));
    expect(navigationRef.getCurrentRoute()?.name).toBe('FlightInfo');
    // Flight and price change together or not at all: the store still has AB123 with K1, although
    // the form now says AB124.
    expect(useTempSerdoStore.in(noArea)).toMatchObject({
      flightInfo: { flightNumber: 'AB123' },
      premiumInfo: { paymentCacheId: 'K1' },
    });
  });
});

describe('the account for a compensation', () => {
  beforeEach(async () => {
    await goOn();
    await arriveAt('IbanInfo');
  });

  // The country is put back however much of it was deleted: "T33" becomes "TR33", and in "3TR" the
  // letters move to the front. The rest is set in groups of four, with what is left over at the
  // end.
  test('is written in groups after the country, which stays', async () => {
    for (const [typed, shown] of [
      ['', 'TR'],
      ['T33', 'TR33'],
      ['3TR', 'TR3'],
      ['TR330006100519786457841326', 'TR33 0006 1005 1978 6457 8413 26'],
    ] as const) {
      await type('ibanNumber', typed);
      expect(screen.getByTestId(':ibanNumber/0')).toHaveDisplayValue(shown);
    }
  });

  // Both false and null count as a refusal: the same warning appears and the screen stays. The
  // second attempt then shows that a corrected account leads on.
  test.each([false, null])('is checked by the insurer before the payment: %s', async (refusal) => {
    await type('ibanNumber', 'TR33 0006 1005 1978 6457 8413 27');
    network[IBAN] = refusal;
    await goOn();
    await waitFor(() => expect(warnings).toEqual(['Iban doğrulanamadı. Lütfen kontrol ediniz.']));
    expect(navigationRef.getCurrentRoute()?.name).toBe('IbanInfo');

    network[IBAN] = true;
    await type('ibanNumber', 'TR33 0006 1005 1978 6457 8413 26');
    await goOn();
    await arriveAt('Payment');
    // The last call is taken, as the refused one was sent before it. The spaces of the display are
    // gone from what is sent.
    expect(sentTo(IBAN).at(-1)).toEqual({
      tckn: '11111111110',
      iban: 'TR330006100519786457841326',
    });
    // The payment gets the price as text, the request that it was priced by, and the key K1, which
    // ties the payment to the price the customer saw.
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
      summary: { title: 'Serdo Sigortası', price: '189.9', type: 'buy' },
      packageLine: '',
      pricing: { by: 'flight', request },
      requestData: {
        serdoCacheDto: {
          flightTicketDate: flightDate,
          flightFromDestinationExtCode: 'ESB',
          flightToDestinationExtCode: 'DLM',
          flightTicketNumber: 'AB123',
        },
        externalContactNumber: '1001',
        paymentCacheId: 'K1',
      },
    });
  });
});
