/*
 * Follows one renewal from sign-in through the list of active policies and the renewal offer to
 * the price, asked for once with the offer's renewal number and once without.
 */
import { ask, post, signIn } from './testClient.ts';

test('an earthquake insurance is renewed at one price, also when points are spent on it', async () => {
  const { externalContactNumber, bearer } = await signIn({
    tckn: '11111111110',
    phoneNumber: '5301111111',
  });
  const { body: policies } = await post(
    '/policy/getActivePolicies',
    { nationalId: '11111111110' },
    bearer,
  );
  const due = policies.activePoliciesMap.RESIDENCE.find(
    ({ policyType }: { policyType: { extCode: string } }) => policyType.extCode === '800',
  );
  const query = new URLSearchParams({ externalContactNumber, policyNumber: due.policyNumber });
  const offer = (
    await ask('GET', `/daskoperation/checkDaskPolicyIsRenewal?${query}`, undefined, bearer)
  ).body.data;
  expect(offer).toMatchObject({ renewal: true, riskAddress: due.information });

  // Sends the offer back without a policy number and with 10 points to spend, so the renewal
  // number alone marks it as a renewal.
  const priced = async (renewalNumber: string) => {
    const request = { ...offer, externalContactNumber, renewal: false, renewalNumber };
    return (
      await post('/daskoperation/daskCalculatePremium', { ...request, moneyPointAmount: '10.00' })
    ).body.data;
  };
  expect(await priced(offer.renewalNumber)).toMatchObject({
    netPremiumTl: offer.grossPremiumTl,
    grossPremiumTl: offer.grossPremiumTl - 10,
  });
  // Without the number it is priced as a new policy: 12 times the offered area of 115, or 1380.
  expect(await priced('')).not.toMatchObject({ netPremiumTl: offer.grossPremiumTl });
});
