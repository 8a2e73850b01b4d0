/*
 * Runs the screen for dates and country against a fake network and checks what the insurer is
 * asked, what lands in the store and where the customer ends up. The helper "travel" does the
 * whole visit: it opens the screen, picks Germany, lets the test choose its days and presses on.
 * Alerts are gathered by one subscription for all tests, so they are cleared before each.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import dayjs from '../../dayjs';
import { navigationRef } from '../../navigation';
import { useContact, useTempTravelStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { DateAndCountry } from './DateAndCountry';

const CHECK = '/yds/checkExistingTravelPolicy';
/**
 * Days are counted from today, because the screen's limits move with the calendar too.
 */
const inDays = (days: number, format = 'DD-MM-YYYY') => dayjs().add(days, 'day').format(format);

const alerts = jest.fn();
subscribe('is:alert', alerts);

const user = userEvent.setup();
/**
 * The picker is given year first, while the request and the store are expected to have the day
 * first.
 */
const choose = (field: string, days: number) =>
  fireEvent(screen.getByLabelText(`:${field}/0`), 'change', inDays(days, 'YYYY-MM-DD'));

/** Goes to Germany, on the days that the test has chosen. */
async function travel(check: unknown, chooseDays = async () => {}) {
  const sent = fakeNetwork({
    '/yds/getCountryList': [{ extCode: 'DE', value: 'Almanya', mainDescriptionExtCode: '1' }],
    [CHECK]: check,
  });
  await openScreens({ DateAndCountry }, { leadsTo: ['PersonAndTravelInfo'] });
  // The countries come from the network, so the press waits until the field is enabled.
  await waitFor(() => expect(screen.getByTestId(':countryToTravel/0')).toBeEnabled());
  await user.press(screen.getByTestId(':countryToTravel/0'));
  await user.press(await screen.findByText('Almanya'));
  // Without chosen days the screen's own stand: tomorrow and the day after.
  await chooseDays();
  await user.press(screen.getByText('Devam'));
  // The body of the check, which is undefined if the insurer was not asked.
  return sent.find(({ path }) => path === CHECK)?.body;
}

beforeEach(() => {
  alerts.mockClear();
  useContact.setState({ tckn: '11111111110' });
  // Empties the journey, so that an empty departure afterwards proves that nothing was stored.
  useTempTravelStore.in(noArea).clearTravelObject();
});

// The journey starts as day 1 to day 2. Departure on day 5 pushes the return to 6, and departure
// on day 364 pushes it to 365, the last day on offer. In the third case the return is moved to 9
// first; a departure on 8 then leaves it, as 9 is just late enough.
test.each([
  ['begins later than it was to end', [['departureDate', 5]], 5, 6],
  ['begins on the last possible day', [['departureDate', 364]], 364, 365],
  [
    'ends after it begins',
    [
      ['returnDate', 9],
      ['departureDate', 8],
    ],
    8,
    9,
  ],
] as const)('a journey that %s', async (_, choices, departure, arrival) => {
  const asked = await travel('no_policy', async () => {
    for (const [field, days] of choices) await choose(field, days);
  });
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PersonAndTravelInfo'));
  expect(asked).toEqual({
    tckn: '11111111110',
    travelStartDate: inDays(departure),
    travelEndDate: inDays(arrival),
  });
  // The store gets the same days as the insurer, and the country's mainDescriptionExtCode under
  // the name "destination".
  expect(useTempTravelStore.in(noArea).travelInfo).toEqual({
    dateOfDeparture: inDays(departure),
    dateOfReturn: inDays(arrival),
    country: { extCode: 'DE', value: 'Almanya', destination: '1' },
  });
});

// A null answer counts like an active policy, so the journey is stopped when the insurer does not
// clearly say that there is none. A refusal shows the insurer's own message instead.
test.each([
  ['active_policy', 'Seçilen tarih aralığında'],
  [null, 'Seçilen tarih aralığında'],
  [Response.json({ exceptionMsg: 'Olmadı.' }, { status: 400 }), 'Olmadı.'],
])('after the answer %j the customer stays, and is told why', async (answer, reason) => {
  await travel(answer);
  await waitFor(() =>
    expect(alerts).toHaveBeenCalledWith(
      expect.objectContaining({ message: expect.stringContaining(reason) }),
    ),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe('DateAndCountry');
  expect(useTempTravelStore.in(noArea).travelInfo.dateOfDeparture).toBe('');
});
