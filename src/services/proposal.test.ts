/*
 * Checks what goes out when a proposal is priced anew, and which proposal is picked from an answer
 * grouped by policy group. The pricing tests share one request and read the headers and body back
 * from a stubbed fetch.
 */
import { useContact, useProposal, useSalesChannel } from '../stores';
import { noArea } from '../stores/areas';
import { proposalFound, updateProposal } from './proposal';

const proposal = useProposal.in(noArea).selectedProposal;

const request = {
  proposalNumber: '42',
  revisionNumber: '03',
  numOfInstallment: '1',
  paymentCacheId: 'cache',
  policyHeader: {
    ...proposal.policyHeader,
    agencyCode: '110113',
    salesChannelVORef: { extCode: '1', id: '7', value: 'Acente' },
  },
};

const repricing = {
  proposalNumber: '42',
  revisionNumber: 4,
  paymentCacheId: 'K1',
  grossPremium: 1,
  grossPremiumTL: 1,
};

async function sentBy(call: () => Promise<unknown>) {
  const fetch = jest.fn(async (_url: string, _init: RequestInit) => Response.json(repricing));
  global.fetch = fetch as typeof global.fetch;
  await call();
  const { headers, body } = fetch.mock.lastCall?.[1] ?? {};
  return { headers, body: JSON.parse(String(body)) };
}

test('a proposal is priced for the agency and channel that it is bought through', async () => {
  // The header gets a copy of its own. If both objects shared it, a change made to it in place
  // would show up on both sides of the last comparison and go unnoticed.
  const before = { ...request, policyHeader: { ...request.policyHeader } };
  const { headers, body } = await sentBy(() => updateProposal(request, '110113'));

  expect(headers).toMatchObject({ 'agency-code': '110113' });
  // The channel reference is replaced as a whole: its id "7" and value "Acente" must not travel
  // along with the new code.
  expect(body).toEqual({
    ...before,
    policyHeader: { ...before.policyHeader, salesChannelVORef: { extCode: '2000010' } },
  });
  expect(request).toEqual(before);
});

test('a branch customer buys through his branch', async () => {
  useContact.getState().setKormoBranch({ branchCode: '555', branchName: 'Kadıköy' });
  useSalesChannel.getState().setActiveChannel('2000021');
  const { headers, body } = await sentBy(() => updateProposal(request, '555', '2000021'));

  expect(headers).toMatchObject({ 'agency-code': '555', 'sales-channel': '2000021' });
  expect(body.policyHeader.salesChannelVORef).toEqual({ extCode: '2000021' });
});

// An empty group ahead of the proposal must not hide it.
test.each([
  [{ VEHICLE: [], HEALTH: [proposal] }, proposal],
  [{}, undefined],
])('the proposal found in %j', (answer, found) => {
  expect(proposalFound(answer)).toBe(found);
});
