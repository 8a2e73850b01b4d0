/*
 * Checks which failed calls raise an "is:alert" event and which leave their failure to the caller,
 * and which requests carry the token. A stubbed fetch turns down each request with status 500 and
 * a message, and notes the Authorization header it came with. One listener on the event bus
 * gathers the alerts. Each test sends its calls through the same helper, which swallows the
 * failure, and then looks at what the stub and the listener have noted.
 */
import { type IAlertEvent, subscribe } from '../controllers/eventBus';
import { type IContact, useAuth, useContact, useHealth } from '../stores';
import { noArea } from '../stores/areas';
import { getAddressWithUavtCode } from './address';
import { getAppRatePrompt } from './appRatePrompts';
import { getCAProposalValue } from './callOperator';
import { getCampaigns } from './campaign';
import { getContactCampaignGiftCodes } from './contactCampaigns';
import { createPropasals } from './health';
import {
  completeLogin,
  doLogin,
  logoutUser,
  registerUser,
  registerYdsUser,
  verifyLogin,
} from './login';
import { checkNotifications } from './notifications';
import { getDorvanAgency, getMobileDeviceInfo } from './phone';
import { getActivePolicies, getPassivePolicies, getPaymentPdf } from './policy';
import { getPolicyPdf, sendPolicyMail } from './policyOperations';
import { getContactByIdentifier, getContactDataApprovalStatus } from './profile';
import { getActiveProposals } from './proposal';
import { getCampaignMatchItems, getCustomerLoyaltyPoints, getUserBadgeStatus } from './userpoint';
import { getSoldCarInfo } from './vehicle';

const policy = { policyNumber: '1', renewalNumber: '0' };
const document = {
  ...policy,
  tckn: '1',
  endorsementNumber: '00',
  checkExpiredAndFuturePolicies: false,
};
const person = { tckn: '1', phoneNumber: '5' };

/**
 * Subscribed once for the whole run. The listener holds on to this very array, so it is emptied in
 * place before each test and not replaced.
 */
const alerts: IAlertEvent[] = [];
subscribe('is:alert', (alert) => alerts.push(alert));
/**
 * The header of the latest request, null when it had none.
 */
let authorization: string | null;

beforeEach(() => {
  jest.useFakeTimers();
  alerts.length = 0;
  // With a token at hand, a request without the header shows that the call leaves it out, not that
  // there was none to send.
  useAuth.setState({ authToken: 'token' });
  useContact.setState({ gender: { extCode: '1', value: '' } } as Partial<IContact>);
  // Headers accepts a plain object as well as another Headers and ignores the case of names, so
  // the header is found however the call has written it.
  global.fetch = jest.fn(async (_, init) => {
    authorization = new Headers(init?.headers).get('Authorization');
    return Response.json({ exceptionMsg: 'Olmadı' }, { status: 500 });
  });
});

/**
 * Rejecting and resolving are both fine here, as only the traces of a call matter. The 400 ms of
 * fake time let an alert that waits for a timer within that span come before the test looks.
 */
const failed = async (call: () => Promise<unknown>) => {
  await call().catch(() => undefined);
  await jest.advanceTimersByTimeAsync(400);
};

// These calls meet the same 500 and the same message as the announced ones below, so the silence
// comes from the call and not from the answer.
test.each([
  ['the policies in force', () => getActivePolicies('1')],
  ['a sign-out', logoutUser],
  ['past policies', () => getPassivePolicies('1')],
  ['receipts', () => getPaymentPdf({ ...policy, documentTypeId: [1], endorsementNumber: '00' })],
  ['a policy document', () => getPolicyPdf(document)],
  [
    'a policy by mail',
    () =>
      sendPolicyMail({ ...document, email: 'a@b.c', policyChannel: 'idit', productCode: '710' }),
  ],
  ['consents', () => getContactDataApprovalStatus('1')],
  ['notifications', () => checkNotifications({ nationalId: '1', externalContactNumber: '1' })],
  ['open proposals', () => getActiveProposals({ nationalId: '1' })],
  ['a call operator’s proposal', () => getCAProposalValue('1')],
  ['a cancellation', () => getSoldCarInfo(policy)],
  ['an address by its code', () => getAddressWithUavtCode('1')],
  ['health packages', () => createPropasals(noArea, useHealth.in(noArea).healthRequest)],
  ['the last points', () => getUserBadgeStatus('1')],
  ['ways to earn points', () => getCampaignMatchItems()],
  ['the last rating of the app', () => getAppRatePrompt({ deviceUID: '1', appVersion: '1' })],
  ['the agency for a phone', () => getDorvanAgency('1')],
  ['the names of phones', () => getMobileDeviceInfo({ deviceModelId: '', manufacId: '' })],
  ['gift codes', () => getContactCampaignGiftCodes({ campaignId: 1, contactNumber: '1' })],
])('a failure of %s is left to the screen', async (_, call) => {
  await failed(call);
  expect(alerts).toEqual([]);
});

test.each([
  ['a customer’s record', () => getContactByIdentifier({ tckn: '1' })],
  ['points to pay with', () => getCustomerLoyaltyPoints(noArea, 701)],
  ['a sign-in', () => doLogin(person)],
])('a failure of %s is announced', async (_, call) => {
  await failed(call);
  // An array must match in length too, so a second alert for the same failure would break this.
  // The message is the exceptionMsg of the stubbed answer.
  expect(alerts).toMatchObject([{ message: 'Olmadı' }]);
});

test('the token goes to every call but those of the sign-in, campaigns and call operators', async () => {
  const registration = { registerUserRequest: { ...person, birthDate: '' } };
  const calls = [
    () => doLogin(person),
    () => verifyLogin(person),
    () => completeLogin({ verificationCode: '1', externalContactNumber: '1' }),
    () => registerUser(registration),
    getCampaigns,
    () => getCAProposalValue('1'),
  ];
  // One after the other, because they share the noted header: it has to be checked before the next
  // request overwrites it.
  for (const call of calls) {
    await failed(call);
    expect(authorization).toBeNull();
  }
  // The same registration data as above, but this call does send the token.
  await failed(() => registerYdsUser(registration));
  expect(authorization).toBe('Bearer token');
});
