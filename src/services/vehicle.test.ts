import { getSoldCarInfo } from './vehicle';

test('a cancelled policy counts as cancelled even when the answer is empty', async () => {
  global.fetch = jest.fn(async () => new Response('', { status: 200 }));
  const policy = { policyNumber: '1', renewalNumber: '0' };

  await expect(getSoldCarInfo({ ...policy, justCalculatePremium: false })).resolves.toEqual({});
  await expect(getSoldCarInfo({ ...policy, justCalculatePremium: true })).rejects.toMatchObject({
    status: 200,
  });
});
