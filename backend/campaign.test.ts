import { server } from './server.ts';

const mehmet = { tckn: '22222222220', phoneNumber: '5302222222' };

test('a customer joins the open raffle once', async () => {
  jest.spyOn(process.stdout, 'write').mockReturnValue(true);
  const post = async (path: string, body: object, headers = {}) => {
    const answer = await server.request(path, {
      method: 'POST',
      headers: { 'content-type': 'application/json', 'sales-channel': '2000010', ...headers },
      body: JSON.stringify(body),
    });
    return answer.json();
  };
  const { externalContactNumber } = await post('/login/verifyLogin', mehmet);
  const code = { verificationCode: '123456', externalContactNumber };
  const { token } = await post('/login/completeLogin', code);
  const ask = (path: string, campaignId: number) =>
    post(
      `/campaign/${path}`,
      { campaignId, tckn: mehmet.tckn },
      { authorization: `Bearer ${token}` },
    );

  expect(await ask('isUserApplyCampaign', 7)).toEqual({ canApply: false });
  expect(await ask('isUserApplyCampaign', 8)).toEqual({ canApply: true });
  expect(await ask('applyCampaign', 8)).toEqual({ responseMessage: expect.any(String) });
  expect(await ask('isUserApplyCampaign', 8)).toEqual({ canApply: false });
  expect(await ask('applyCampaign', 8)).toMatchObject({ exceptionMsg: expect.any(String) });
});
