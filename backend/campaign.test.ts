/*
 * Follows a signed-in customer from being free to join a raffle to having joined it. The requests
 * change shared state, so their order matters.
 */
import { post, signIn } from './testClient.ts';

const mehmet = { tckn: '22222222220', phoneNumber: '5302222222' };

test('a customer joins the open raffle once', async () => {
  jest.spyOn(process.stdout, 'write').mockReturnValue(true);
  const { bearer } = await signIn(mehmet);
  const ask = async (path: string, campaignId: number) =>
    (await post(`/campaign/${path}`, { campaignId, tckn: mehmet.tckn }, bearer)).body;

  // Campaign 7 can't be joined even before he has joined anything.
  expect(await ask('isUserApplyCampaign', 7)).toEqual({ canApply: false });
  expect(await ask('isUserApplyCampaign', 8)).toEqual({ canApply: true });
  expect(await ask('applyCampaign', 8)).toEqual({ responseMessage: expect.any(String) });
  expect(await ask('isUserApplyCampaign', 8)).toEqual({ canApply: false });
  // A second application is refused with a message in exceptionMsg.
  expect(await ask('applyCampaign', 8)).toMatchObject({ exceptionMsg: expect.any(String) });
});
