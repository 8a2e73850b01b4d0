/*
 * Drives the first casco screen against a faked network and checks where a renewal leads. The
 * helper renew builds an end date relative to today, fakes the vehicle details and the vehicle
 * amount, opens the screen with renewal parameters and presses continue. The tests then read three
 * outcomes: the current route, the calls to the mocked system alert and the messages sent over the
 * event bus. The purchase store and the sign-in outlive a single press, so two tests look at what
 * remains in the store afterwards.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import dayjs from '../../dayjs';
import { navigationRef } from '../../navigation';
import { systemAlert } from '../../platform/systemAlert';
import { emptyReferencePolicy, noPolicy, useAuth, useTempCascoStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { knownCar } from '../../testing/knownCar';
import { openScreens } from '../../testing/openScreens';
import { signInBuyer } from '../../testing/signInBuyer';
import { CascoInsurance } from './CascoInsurance';
import { INVALID_AMOUNT } from './constants';

jest.mock('../../platform/systemAlert');
jest.mock('../../services/pushRegistration');

const vehicleOf = (policyEndDate: string) => ({
  ...knownCar,
  referencePolicy: { ...emptyReferencePolicy(), policyNumber: '315', policyEndDate },
});

const policy = {
  ...noPolicy(),
  assets: { licencePlateCityCode: '34', licencePlate: 'ays 186' },
};
const shownRoute = () => navigationRef.getCurrentRoute();

/** Opens the renewal of a casco that ends in so many days, if that is known, and continues with it. */
async function renew(daysLeft: number | undefined, value: number | Promise<number>) {
  // An unknown end date is passed on as an empty string, which has to lead to a refusal of its own
  // and not count as a date outside the period.
  const policyEndDate =
    daysLeft === undefined ? '' : dayjs().add(daysLeft, 'day').format('DD-MM-YYYY');
  const sent = fakeNetwork({
    '/vehicle/getPolicyAssetDetails': vehicleOf(policyEndDate),
    '/vehicle/casco/getVehicleAmount': value,
  });
  await openScreens(
    { CascoInsurance },
    { params: { policy, renewal: true }, leadsTo: ['CarInfo'] },
  );
  await userEvent.press(screen.getByTestId(':continueButton/0'));
  return sent;
}

const warnings: unknown[] = [];
// Subscribed once for the whole file. The listener holds on to this one array, so it is emptied
// through its length between tests instead of being replaced.
subscribe('is:alert', ({ message }) => warnings.push(message));

beforeEach(() => {
  jest.clearAllMocks();
  warnings.length = 0;
  signInBuyer();
});

// Both ends of the period are covered: 0 and 31 days left open CarInfo, while 32 days left and one
// day past the end are refused. For the amount, 2,999,999 passes and 3,000,000 brings the warning.
test.each([
  { daysLeft: 0, value: 2_999_999, opens: true },
  { daysLeft: 31, value: 900_000, opens: true },
  { daysLeft: 32, value: 900_000, refusal: 'henüz yenileme dönemine girmemiştir' },
  { daysLeft: -1, value: 900_000, refusal: 'henüz yenileme dönemine girmemiştir' },
  { daysLeft: undefined, value: 900_000, refusal: 'bitiş tarihi öğrenilemedi' },
  { daysLeft: 12, value: 3_000_000, warning: INVALID_AMOUNT },
])('a casco to renew: %j', async ({ daysLeft, value, opens, refusal, warning }) => {
  await renew(daysLeft, value);
  // A refused renewal stays on the screen it began on, so the route alone would match at once.
  // Waiting for route, alerts and warnings together lets the late messages arrive.
  await waitFor(() => {
    expect(shownRoute()).toMatchObject(
      opens ? { name: 'CarInfo', params: { renewal: true } } : { name: 'CascoInsurance' },
    );
    expect(jest.mocked(systemAlert).mock.calls).toEqual(
      refusal ? [['Uyarı', expect.stringContaining(refusal)]] : [],
    );
    expect(warnings).toEqual(warning ? [warning] : []);
  });
});

test('nothing of the vehicle that was to be insured before is left', async () => {
  // Leftovers of an earlier purchase: reference 999 and both covers. The renewal must clear them,
  // not merely add to them.
  const store = useTempCascoStore.in(noArea);
  store.setOldCascoReference({ ...emptyReferencePolicy(), policyNumber: '999' });
  store.setGlassDamageCoverValidity(true);
  store.setIncreasedFinancialResponsibilityCoverValidity(true);

  const sent = await renew(12, 900_000);
  await waitFor(() => expect(shownRoute()?.name).toBe('CarInfo'));
  // The plate given as "ays 186" is sent, and kept in the store, without its space and in
  // capitals.
  expect(sent[0]?.body).toMatchObject({ plateCityCode: '34', plateNumber: 'AYS186' });
  expect(useTempCascoStore.in(noArea)).toMatchObject({
    processTypeInfo: { processType: 'Plakam Var', cityCode: '34', plate: 'AYS186' },
    policyAssetDetails: { referencePolicy: { policyNumber: '315' }, modelYear: 2021 },
    oldCascoReference: emptyReferencePolicy(),
    isValidGlassDamageCover: false,
    isValidIncreasedFinancialResponsibility: false,
  });
});

test('what is found for a customer who has signed out is dropped', async () => {
  // Set while the arguments of renew are evaluated, so it is the real resolver by the time renew
  // runs. The amount then stays pending until the test answers.
  let answer = () => {};
  await renew(
    12,
    new Promise((resolve) => {
      answer = () => resolve(900_000);
    }),
  );
  // The order matters: the next customer is already signed in when the amount arrives, so merely
  // checking that somebody is signed in would not be enough to drop it.
  await act(async () => {
    useAuth.getState().logout();
    useAuth.getState().login('token of the next customer', 'refresh');
    answer();
  });

  expect(shownRoute()?.name).toBe('CascoInsurance');
  const { policyAssetDetails, vehicleAmount } = useTempCascoStore.getInitialState();
  expect(useTempCascoStore.in(noArea)).toMatchObject({ policyAssetDetails, vehicleAmount });
});
