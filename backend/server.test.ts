import { server } from './server.ts';
import { post, signIn } from './testClient.ts';

const ayse = { tckn: '11111111110', phoneNumber: '5301111111' };
const mehmet = { tckn: '22222222220', phoneNumber: '5302222222' };

const terminal = jest.spyOn(process.stdout, 'write').mockReturnValue(true);
beforeEach(() => terminal.mockClear());

test('a wrong code opens nothing, the right one the policies of every group', async () => {
  const { externalContactNumber } = (await post('/login/verifyLogin', ayse)).body;
  const wrong = await post('/login/completeLogin', {
    verificationCode: '654321',
    externalContactNumber,
  });
  expect(wrong.body).toEqual({ wrongVerificationCode: true, token: '', refreshToken: '' });

  const { bearer } = await signIn(ayse);
  const { body } = await post('/policy/getActivePolicies', { nationalId: ayse.tckn }, bearer);
  const groups = Object.entries<{ inRenewalPeriod: boolean }[]>(body.activePoliciesMap);
  expect(groups.filter(([, policies]) => policies.length === 0)).toEqual([]);
  const due = groups.flatMap(([, policies]) => policies).filter((policy) => policy.inRenewalPeriod);
  expect(due).toHaveLength(3);
});

test.each([
  ['a missing key', '/login/verifyLogin', { tckn: ayse.tckn }, {}, 400, '"phoneNumber"'],
  ['a wrong type', '/login/verifyLogin', { ...ayse, phoneNumber: 53 }, {}, 400, '"phoneNumber"'],
  ['a wrong TCKN', '/login/verifyLogin', { ...ayse, tckn: '11111111111' }, {}, 400, '"tckn"'],
  ["another's phone", '/login/verifyLogin', { ...ayse, phoneNumber: '5309' }, {}, 400, 'phone'],
  ['no agency', '/profile/getContactByTckn', ayse, { 'agency-code': 'null' }, 400, 'agency-code'],
  ['no sign-in', '/policy/getActivePolicies', { nationalId: ayse.tckn }, {}, 403, 'signed-in'],
  ['a bad bearer', '/profile/isContactExistsAtVsos', ayse, { authorization: 'x' }, 403, 'unknown'],
])('%s is refused, and the terminal says why', async (_, path, body, headers, status, mistake) => {
  const answer = await post(path, body, headers);
  expect(answer).toEqual({
    status,
    body: { exceptionCode: expect.any(String), exceptionMsg: expect.any(String) },
  });
  expect(terminal).toHaveBeenCalledTimes(1);
  expect(terminal.mock.lastCall?.[0]).toMatch(`POST ${path} was refused (${status})`);
  expect(terminal.mock.lastCall?.[0]).toMatch(mistake);
});

test('a token runs out, is renewed, and ends with the sign-out', async () => {
  const policies = (bearer: object) =>
    post('/policy/getPassivePolicies', { nationalId: ayse.tckn }, bearer);

  process.env.TOKEN_SECONDS = '-1';
  const { bearer, refreshToken } = await signIn(ayse);
  delete process.env.TOKEN_SECONDS;
  expect((await policies(bearer)).status).toBe(403);

  const renewal = { deviceId: 'phone', refreshToken, externalContactNumber: '' };
  const { token } = (await post('/login/refreshToken', renewal)).body;
  const renewed = { authorization: `Bearer ${token}` };
  expect((await policies(renewed)).status).toBe(200);

  await post('/login/logout', { token, refreshToken });
  expect((await policies(renewed)).status).toBe(403);
  expect((await post('/login/refreshToken', renewal)).status).toBe(403);
});

test('a customer reads only his own data; a visitor sees masked contact data', async () => {
  const { bearer } = await signIn(mehmet);
  const others = await post('/policy/getActivePolicies', { nationalId: ayse.tckn }, bearer);
  expect(others.status).toBe(400);

  const own = await post('/profile/getContactByTckn', { tckn: mehmet.tckn }, bearer);
  expect(own.body.phoneNumber.phoneNumber).toBe(mehmet.phoneNumber);

  const seen = await post('/profile/getContactByTckn', { tckn: mehmet.tckn });
  const { phoneNumber } = seen.body.phoneNumber;
  expect(phoneNumber).toMatch(/\*/);
  // The purchase forms send it back like this.
  expect((await post('/login/doLogin', { tckn: mehmet.tckn, phoneNumber })).status).toBe(200);
});

test('an unknown person registers and is known from then on', async () => {
  const person = { tckn: '44444444440', phoneNumber: '5304444444' };
  expect((await post('/login/verifyLogin', person)).status).toBe(400);
  const sentByBank = { state: 'kormo', authCode: '444444' };
  expect((await post('/app-to-app/user-info/', sentByBank)).body.exceptionMsg).toMatch('REGISTER');

  await post('/login/registerUser', { ...person, birthDate: '05-03-1990T00:00:00' });

  const { bearer } = await signIn(person);
  const { body } = await post('/profile/getContactByTckn', { tckn: person.tckn }, bearer);
  expect(body).toMatchObject({ dateOfBirth: '05-03-1990', tckn: person.tckn });
  expect((await post('/app-to-app/user-info/', sentByBank)).body.userName).toBe(person.tckn);
});

test('who mistypes his number when he registers can correct it, until a code has reached him', async () => {
  const person = { tckn: '55555555550', phoneNumber: '5305555555' };
  const mistyped = { ...person, phoneNumber: '5305555554' };
  await post('/login/registerUser', { ...mistyped, birthDate: '05-03-1990T00:00:00' });
  await signIn(person);
  expect((await post('/login/doLogin', mistyped)).status).toBe(400);
});

test('a changed phone number is the one to sign in with', async () => {
  const { bearer } = await signIn(mehmet);
  const change = { channel: 'POLIKSA', emailOrPhone: '5551234567', tckn: mehmet.tckn };
  await post('/profile/saveContactPhoneNumber', change, bearer);

  expect((await post('/login/verifyLogin', mehmet)).status).toBe(400);
  expect((await post('/login/verifyLogin', { ...mehmet, phoneNumber: '5551234567' })).status).toBe(
    200,
  );
});

test('a gift costs points, and no more than there are', async () => {
  const { bearer, externalContactNumber } = await signIn(ayse);
  const customer = { contactNumber: externalContactNumber, processId: 'phone' };
  const points = async () => {
    const request = { ...customer, pointStatus: ['ACTIVE', 'USED'], pointTypes: ['vsPoint'] };
    const path = '/userpoint/getCustomerLoyaltyDetailPoints/';
    return (await post(path, request, bearer)).body.data.loyaltyPointDetails[0].loyaltyPoints;
  };
  const buy = (point: number) =>
    post(
      '/vehicle/casco/buyGift',
      { ...customer, contactPhone: ayse.phoneNumber, giftId: 11, point },
      bearer,
    );

  const before = await points();
  expect((await buy(before + 1)).status).toBe(400);
  expect((await buy(100)).body.data.giftCode).toMatch(/\w/);
  expect(await points()).toBe(before - 100);
});

test('the traffic policy of a sold car can be cancelled and is a past one then', async () => {
  const { bearer } = await signIn(ayse);
  const numbers = async (path: string, map: string) => {
    const { body } = await post(path, { nationalId: ayse.tckn }, bearer);
    return body[map].VEHICLE.map((policy: { policyNumber: string }) => policy.policyNumber);
  };
  const running = () => numbers('/policy/getActivePolicies', 'activePoliciesMap');
  const past = () => numbers('/policy/getPassivePolicies', 'passivePoliciesMap');

  const cancel = (policyNumber: string, justCalculatePremium: boolean) =>
    post(
      '/vehicle/traffic/cancelPolicy',
      { policyNumber, renewalNumber: '0', justCalculatePremium },
      bearer,
    );
  const refunds = await Promise.all(
    (await running()).map((number: string) => cancel(number, true)),
  );
  const sold = (await running())[refunds.findIndex(({ status }) => status === 200)];

  await cancel(sold, false);
  expect(await running()).not.toContain(sold);
  expect(await past()).toContain(sold);
});

test('an uploaded photo becomes the profile photo', async () => {
  const { bearer } = await signIn(ayse);
  const photo = new Uint8Array([0xff, 0xd8, 0x00, 0x80, 0xfe]);
  const body = new FormData();
  body.append('file', new Blob([photo]), 'me.jpg');
  body.append('payload', new Blob([JSON.stringify({ tckn: ayse.tckn })]));
  const path = '/profile/saveProfilePhotoUrlWithTckn';
  expect((await server.request(path, { method: 'POST', headers: bearer, body })).status).toBe(200);

  const address = await post('/profile/getProfilePhotoUrlByTckn', { tckn: ayse.tckn }, bearer);
  const served = await server.request(address.body);
  expect(new Uint8Array(await served.arrayBuffer())).toEqual(photo);
});
