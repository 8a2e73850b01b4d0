/*
 * Checks how a quote for a home becomes a request, and how the answers to a new and to a changed
 * proposal become the same offer. Branch and sales channel come from shared stores, which the
 * tests set before they build a request. Where a proposal is sent, a faked network answers in the
 * back-end's place.
 */
import { useContact, useHousingStore, useSalesChannel } from '../stores';
import { noArea } from '../stores/areas';
import { fakeNetwork } from '../testing/fakeNetwork';
import {
  createCalculatePremiumReq,
  getUpdateProposalRequestOnPayment,
  residanceCreateOrUpdateProposal,
} from './house';

const { residanceCalculatePremium: home } = useHousingStore.getInitialState();
/**
 * Changes only the given fields of the store's untouched quote, so that a test names just what it
 * is about.
 */
const ask = (change: Partial<typeof home> = {}) =>
  createCalculatePremiumReq({ residanceCalculatePremium: { ...home, ...change } });

const setBranch = (branchCode: string) =>
  useContact.getState().setKormoBranch({ branchCode, branchName: '' });

// The store outlives a test: a branch left over from one would replace the agency in the next.
beforeEach(() => setBranch(''));

test('a policy without dates begins today and lasts a year', () => {
  // Months count from 0, so this is 29 February 2028. The next year has no such day, and the
  // policy ends on the 28th.
  jest.useFakeTimers({ now: new Date(2028, 1, 29, 12) });
  expect(ask()).toMatchObject({ policyStartDate: '29-02-2028', policyEndDate: '28-02-2029' });
  jest.useRealTimers();
  const dates = { policyStartDate: '01-03-2030', policyEndDate: '01-03-2031' };
  expect(ask(dates)).toMatchObject(dates);
});

// After the name come the branch, the chosen agency, and then what is expected: the agency, the
// channel of a price and that of an update. Without a branch the two channels differ, as only the
// update follows the active channel set below. With one, 611042 replaces the chosen 110001 and
// both channels are 2000021.
test.each([
  ['nobody yet', '', '', '10040', '2000010', '2000030'],
  ['an agency', '', '110001', '110001', '2000010', '2000030'],
  ['the branch that he comes from', '611042', '110001', '611042', '2000021', '2000021'],
])('a customer buys from %s', (_, branch, chosen, agencyCode, salesChannel, channelOfUpdate) => {
  setBranch(branch);
  useSalesChannel.getState().setActiveChannel('2000030');
  const described = { ...home, agencyCode: chosen };
  expect(ask(described)).toMatchObject({ agencyCode, salesChannel });
  expect(getUpdateProposalRequestOnPayment(described, 'P1', '1', '', 'K1')).toMatchObject({
    numOfInstallment: '1',
    policyHeader: { agencyCode, salesChannelVORef: { extCode: channelOfUpdate } },
  });
});

test('a campaign is only named where there is one', () => {
  // The key itself must be absent; one that holds undefined would fail here.
  expect(ask()).not.toHaveProperty('campaignExtCode');
  const campaign = { campaignExtCode: '5', campaignCodeNumber: 'POLIKSA10' };
  expect(ask(campaign)).toMatchObject(campaign);
});

test('a changed proposal tells the same as a new one', async () => {
  // These fields are named alike in both answers. The others differ in name but not in value, such
  // as `daskRequired` and `daskPolicyStatus`, so that the two offers can be compared.
  const offer = { proposalNumber: 'P1', paymentCacheId: 'K1', grossPremium: 5, covers: [] };
  const sent = fakeNetwork({
    '/house/create-proposal': {
      data: {
        ...offer,
        revisionNumber: '1',
        grossPremiumTl: 5,
        daskRequired: true,
        renewalDiscount: 10,
      },
    },
    '/proposal/updateProposal': {
      ...offer,
      revisionNumber: '1',
      grossPremiumTL: 5,
      daskPolicyStatus: true,
      discountRate: 10,
    },
  });
  const created = await residanceCreateOrUpdateProposal(noArea, ask(), '', '');
  // The number of a proposal turns the same call into an update, which is why it is the second
  // request sent.
  const updated = await residanceCreateOrUpdateProposal(noArea, ask(), 'P1', '1');
  expect(updated).toMatchObject(created);
  expect(sent[1]?.body).toMatchObject({ proposalNumber: 'P1', revisionNumber: '1' });
});

// The second column is what the back-end sends and the third what remains of it. A blank amount
// stays blank, and covers that are no objects leave an empty list.
test.each([
  ['a cover without an amount', [{ extCode: '5', value: '' }], [{ extCode: '5', value: '' }]],
  ['covers that cannot be read', ['Hırsızlık'], []],
])('%s costs a home nothing of its price', async (_, came, covers) => {
  const offer = { proposalNumber: 'P1', revisionNumber: 1, paymentCacheId: 'K1' };
  fakeNetwork({
    '/house/create-proposal': { data: { ...offer, grossPremiumTl: 5, covers: came } },
  });
  const created = await residanceCreateOrUpdateProposal(noArea, ask(), '', '');
  expect(created).toMatchObject({ ...offer, grossPremiumTl: 5, covers });
});
