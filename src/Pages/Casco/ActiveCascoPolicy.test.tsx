/*
 * Plays the question about the old car's policy against a faked network and checks the requests,
 * the page reached and what the casco store holds afterwards. Each test queues its answers in the
 * order in which the page asks: the old car first, where there is one, then the new car. The store
 * and the alert listener are shared by all tests, so both are reset before each one.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import dayjs from '../../dayjs';
import { navigationRef } from '../../navigation';
import { useTempCascoStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { emptyReferencePolicy } from '../../stores/vehicle';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { ActiveCascoPolicy } from './ActiveCascoPolicy';
import { INVALID_ENDDATE, INVALID_OLD_PLATE } from './constants';

const lookUp = '/vehicle/getPolicyAssetDetails';
const today = dayjs().startOf('day');
const user = userEvent.setup();
const alerts = jest.fn();
subscribe('is:alert', alerts);

/**
 * The date is written in the day-first form in which the page reads it. Without a second argument
 * the policy ends today, which is recent enough to count.
 */
const policy = (policyNumber: string, ended = today) => ({
  referencePolicy: {
    ...emptyReferencePolicy(),
    policyNumber,
    policyEndDate: ended.format('DD-MM-YYYY'),
  },
});
/**
 * A refusal by the server, with a code for the page to judge by; a lost connection is a rejected
 * promise instead.
 */
const refusal = (exceptionCode: string) =>
  Response.json({ exceptionCode, exceptionMsg: 'Bulunamadı.' }, { status: 400 });

const purchase = () => useTempCascoStore.in(noArea);
const shownPage = () => navigationRef.getCurrentRoute()?.name;

/** Answers one look-up after the other, and presses "Devam". */
async function goOn(answers: unknown[], oldPlate?: string) {
  // A getter, so the queue moves on by one answer whenever the path is read. Once it is empty the
  // request fails like one without a connection, which is what an empty list of answers is for.
  const sent = fakeNetwork({
    get [lookUp]() {
      return answers.length > 0 ? answers.shift() : Promise.reject(new TypeError('no connection'));
    },
  });
  await openScreens({ ActiveCascoPolicy }, { leadsTo: ['CarInfo'] });
  // "Yok" is chosen at the start, so the field for the old plate appears after "Var" has been
  // pressed.
  if (oldPlate !== undefined) {
    await user.press(screen.getByText('Var'));
    await user.type(screen.getByTestId(/:oldCarCode/), oldPlate);
  }
  await user.press(screen.getByText('Devam'));
  return sent.map(({ body }) => body);
}

beforeEach(() => {
  alerts.mockClear();
  purchase().clearCascoObject();
  purchase().setProcessTypeInfo({
    processType: 'Plakam Var',
    cityCode: '34',
    plate: 'ABC123',
    licenseCode: 'AB',
    licenseNumber: '123456',
  });
});

test('the policy of the old car goes along, and the new car is looked up by its document', async () => {
  // One day inside the limit: a year ago plus a day makes zero full years.
  const answers = [policy('old', today.subtract(1, 'year').add(1, 'day')), policy('current')];
  const sent = await goOn(answers, ' 61 can94');
  await waitFor(() => expect(shownPage()).toBe('CarInfo'));
  // The typed " 61 can94" is tidied to "61CAN94" and split after the second character. The old car
  // goes without a document number, the new one with "AB" and "123456" joined.
  expect(sent).toMatchObject([
    { plateCityCode: '61', plateNumber: 'CAN94', asbisRefNo: '' },
    { plateCityCode: '34', plateNumber: 'ABC123', asbisRefNo: 'AB123456' },
  ]);
  expect(purchase().oldCascoReference.policyNumber).toBe('old');
  expect(purchase().policyAssetDetails.referencePolicy?.policyNumber).toBe('current');
});

// The first case lies exactly on the limit, where one full year has passed and the policy no
// longer counts. The answer queued for the new car must not lead the page on.
test.each([
  ['ended a year ago', policy('old', today.subtract(1, 'year')), INVALID_ENDDATE],
  ['does not exist', { referencePolicy: null }, INVALID_OLD_PLATE],
  ['cannot be found', refusal('GD3000572'), INVALID_OLD_PLATE],
])('an old policy that %s does not count', async (_, answer, message) => {
  await goOn([answer, policy('current')], '61CAN94');
  await waitFor(() => expect(alerts).toHaveBeenCalledWith(expect.objectContaining({ message })));
  expect(shownPage()).toBe('ActiveCascoPolicy');
  expect(purchase().oldCascoReference.policyNumber).toBe('');
});

test.each([
  ['a car without data is typed in', [refusal('GD3000572')], 'CarInfo', 'Bulunamadı.'],
  ['a refused look-up', [refusal('GD1')], 'ActiveCascoPolicy', 'Bulunamadı.'],
  ['no connection', [], 'ActiveCascoPolicy', expect.stringContaining('internet')],
])('%s: nothing is left of an earlier car', async (_, answers, page, message) => {
  // Leftovers of an earlier purchase, planted so that the empty values at the end prove they were
  // removed.
  purchase().setOldCascoReference(policy('earlier').referencePolicy);
  purchase().setPolicyAssetDetails({ ...purchase().policyAssetDetails, vinNumber: 'earlier' });
  await goOn(answers);
  await waitFor(() => expect(alerts).toHaveBeenCalledWith(expect.objectContaining({ message })));
  expect(shownPage()).toBe(page);
  expect(purchase().policyAssetDetails.vinNumber).toBe('');
  expect(purchase().oldCascoReference.policyNumber).toBe('');
});
