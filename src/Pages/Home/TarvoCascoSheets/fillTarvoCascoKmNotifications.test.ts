/*
 * Runs the refresh of the mileage reminders against a fake network and checks what is asked and
 * what the store holds afterwards. Each test puts policies into the store with hold, starts the
 * refresh and reads the result with reminders. The clock stands still, because the choice of ended
 * policies depends on the present time.
 */
import dayjs from '../../../dayjs';
import {
  type IPolicy,
  noPolicy,
  useAuth,
  useContact,
  usePolicies,
  useTarvoCascoKmNotifications,
} from '../../../stores';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { fillTarvoCascoKmNotifications } from './fillTarvoCascoKmNotifications';

const endpoint = '/vehicle/casco/isInNotificationPeriod';
const { activePolicies: none } = usePolicies.getState();
/**
 * Replaces all three policy maps at once, so nothing is left over from the test before.
 */
const hold = (active: IPolicy[], future: IPolicy[] = [], passive: IPolicy[] = []) =>
  usePolicies.setState({
    activePolicies: { ...none, VEHICLE: active },
    futurePolicies: { ...none, VEHICLE: future },
    passivePolicies: { ...none, VEHICLE: passive },
  });
const reminders = () => useTarvoCascoKmNotifications.getState().tarvoCascoKmNotifications;

const casco = (policyNumber: string, more: Partial<IPolicy> = {}): IPolicy => ({
  ...noPolicy(),
  policyNumber,
  renewalNumber: '0',
  policyGroup: 'VEHICLE',
  policyType: { extCode: '762', value: '' },
  assets: { licencePlateCityCode: '34', licencePlate: 'KRT35' },
  ...more,
});
const endedDaysAgo = (days: number) => ({
  endDate: dayjs().subtract(days, 'day').format('DD-MM-YYYY'),
});
/**
 * The flag is typed unknown so that a test can also send a value of the wrong type.
 */
const answer = (policyNumber: string, inNotificationPeriod: unknown = true) => ({
  policyNumber,
  renewalNumber: '0',
  inNotificationPeriod,
});

beforeEach(() => {
  // Months count from 0, so this is 20 May 2027. The hour matters: three days back is 17 May at
  // 9:30, which a policy that ended on 17 May no longer reaches, while one that ended on 18 May
  // does.
  jest.useFakeTimers({ now: new Date(2027, 4, 20, 9, 30), doNotFake: ['nextTick'] });
  useContact.setState({ externalContactNumber: '7' });
  // An old reminder is put in first, so that a refresh that empties the store can be told from one
  // that leaves it alone.
  useTarvoCascoKmNotifications.setState({
    tarvoCascoKmNotifications: [{ policyNumber: 'old', renewalNumber: '0', plate: '' }],
  });
});
afterEach(() => jest.useRealTimers());

test('asks for usage-based cascos that run, begin later or ended less than three days ago', async () => {
  const sent = fakeNetwork({ [endpoint]: {} });
  const traffic = casco('traffic', { policyType: { extCode: '410', value: '' } });

  hold(
    [traffic, casco('active')],
    [casco('future')],
    [casco('two days', endedDaysAgo(2)), casco('three days', endedDaysAgo(3))],
  );

  await fillTarvoCascoKmNotifications();

  expect(sent[0]?.body).toMatchObject({
    notificationPeriodRequestList: [
      { policyNumber: 'active', renewalNumber: '0' },
      { policyNumber: 'future', renewalNumber: '0' },
      { policyNumber: 'two days', renewalNumber: '0' },
    ],
  });
  expect(reminders()).toEqual([]);
});

test('without such a policy nothing is asked, and the old reminders go', async () => {
  const sent = fakeNetwork({});

  hold([]);
  await fillTarvoCascoKmNotifications();

  expect(sent).toEqual([]);
  expect(reminders()).toEqual([]);
});

test('nothing is asked for a customer whose record has not come', async () => {
  useContact.setState({ externalContactNumber: '' });
  const sent = fakeNetwork({});

  // The policy would qualify, so the missing contact number is what keeps the request back.
  hold([casco('active')]);
  await fillTarvoCascoKmNotifications();

  expect(sent).toEqual([]);
});

test('reminds of the policies in their period, with the plate as far as it is known', async () => {
  // Number 3 answers with the text 'true' and is left out, although the text would count as true
  // in a plain condition. Number 4 has no city code, so its plate stays empty. Number 5 is not
  // among the policies held and is still reminded of, without a plate.
  const answers = [answer('1'), answer('2', false), answer('3', 'true'), answer('4'), answer('5')];
  fakeNetwork({ [endpoint]: { notificationPeriodResponseList: answers } });

  hold([casco('1'), casco('2'), casco('3'), casco('4', { assets: { licencePlate: 'X' } })]);
  await fillTarvoCascoKmNotifications();

  expect(reminders()).toEqual([
    {
      policyNumber: '1',
      renewalNumber: '0',
      licencePlateCityCode: '34',
      licencePlate: 'KRT35',
      plate: '34KRT35',
    },
    { policyNumber: '4', renewalNumber: '0', licencePlate: 'X', plate: '' },
    { policyNumber: '5', renewalNumber: '0', plate: '' },
  ]);
});

test("an answer that comes after the sign-out does not show the customer's policies", async () => {
  // The promise below puts its own resolve function here as soon as it is made, so the test can
  // choose when the answer comes.
  let arrive = (_answer: object) => {};
  fakeNetwork({
    [endpoint]: new Promise<object>((resolve) => {
      arrive = resolve;
    }),
  });

  hold([casco('1')]);
  // Not awaited yet: the refresh has noted its session and sent its question by the time the
  // sign-out follows.
  const refresh = fillTarvoCascoKmNotifications();
  useAuth.getState().logout();
  arrive({ notificationPeriodResponseList: [answer('1')] });
  await refresh;

  expect(reminders()).toEqual([]);
});
