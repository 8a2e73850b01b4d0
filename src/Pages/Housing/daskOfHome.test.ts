/*
 * Calls buyDaskOfHome directly, without screens, and compares two things: the body sent to price
 * the insurance, and the order handed to the payment page. The two differ on purpose in sales
 * channel and in naming the creditor, so the tests look at both. The helper buy runs one purchase
 * with a changed home or bank branch and returns the pair.
 */
import { handOver } from '../../Purchase/handOver';
import { useContact, useSalesChannel } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { buyDaskOfHome } from './daskOfHome';

/**
 * A new, pledged home by default: daskRenewalInfo is empty, and bankInfo is set. Tests override
 * single properties.
 */
const home = {
  uavtCode: 'of the home',
  storeyArea: 90,
  agencyCode: '110113',
  bankInfo: '612',
  bankBranchInfo: '61242',
  financeInfo: '',
  daskRenewalInfo: '',
};
const proposal = { proposalNumber: 'H1', grossPremiumTl: 4870, paymentCacheId: 'K1' };

/** What the insurer is asked, and what is ordered then. */
async function buy(change: Partial<typeof home> = {}, branchCode = '') {
  const sent = fakeNetwork({
    '/daskoperation/daskCalculatePremium': { data: { grossPremiumTl: 1, conversationId: 'c-1' } },
  });
  // Written on every call, so a branch from an earlier purchase does not carry over into the next.
  useContact.setState({ kormoBranchInfo: { branchCode, branchName: '' } });
  const navigate = jest.fn();
  await buyDaskOfHome(
    noArea,
    { constructionDates: '3', constractionFloor: '2' },
    {
      home: { ...home, ...change },
      payment: handOver(noArea, 'Konut', proposal, { extCode: 732 }),
    },
    { navigate },
  );
  // The second argument of navigate holds the route's parameters, with the order inside
  // requestData.
  const [, { requestData }] = navigate.mock.lastCall;
  return { asked: sent[0]?.body, ordered: requestData.earthQuakeModelDto };
}

beforeEach(() => useSalesChannel.getState().setActiveChannel('2000030'));

// The text is split at the slashes into policy, renewal and endorsement number, kept as strings,
// and a flag. Only the exact word true counts, so TRUE gives false.
test.each([
  ['123/2/0/true', true],
  ['123/2/0/false', false],
  ['123/2/0/TRUE', false],
])('%s names the policy to renew', async (daskRenewalInfo, otherCompany) => {
  const { asked, ordered } = await buy({ daskRenewalInfo });
  // Channel 2000030 is active, yet a renewal without a bank branch is priced under the default
  // one, 2000010.
  expect(asked).toMatchObject({
    renewal: true,
    policyNumber: '123',
    renewalNumber: '2',
    endorsementNumber: '0',
    otherCompany,
    salesChannel: '2000010',
  });
  expect(ordered.renewal).toBe(true);
});

test('who has a claim on the home is named when its price is asked', async () => {
  const pledge = { mortgageFlag: '1', bankInfo: '612', bankBranchInfo: '61242' };
  const { asked, ordered } = await buy();
  // The area of 90 goes out as a string. As bankInfo is filled, the bank and its branch are sent
  // with the mortgage flag.
  expect(asked).toMatchObject({ uavtCode: 'of the home', storeyArea: '90', ...pledge });
  expect(ordered).not.toHaveProperty('bankInfo');
});

test('a branch of the partner bank sells to its customers', async () => {
  const { asked, ordered } = await buy({}, '611042');
  expect(asked).toMatchObject({ agencyCode: '611042', salesChannel: '2000021' });
  expect(ordered).toMatchObject({ agencyCode: '611042', salesChannel: '2000010' });
  // Without a branch, the agency of the home and the active channel are used again.
  const own = await buy();
  expect(own.asked).toMatchObject({ agencyCode: '110113', salesChannel: '2000030' });
});
