/*
 * Checks that an id from a link stays within one path segment, and that status updates need an SMS
 * id.
 */
import { fakeNetwork } from '../testing/fakeNetwork';
import { getCAProposalValue, updateCallOperatorProposalStatus } from './callOperator';
import { getProposalBySmsId } from './policyOperations';

test.each([
  [getCAProposalValue, '/callOperator/get-call-operator-proposal-value/'],
  [getProposalBySmsId, '/policyOperations/getProposalBySmsId/'],
])('the id of a crafted link leads to no other endpoint: %#', async (ask, path) => {
  const sent = fakeNetwork({});
  await ask('../../login/logout?x=').catch(() => undefined);
  await ask('..').catch(() => undefined);
  // Slashes and the question mark are percent-encoded once. A bare ".." is encoded twice, to
  // %252E%252E, because URL parsers treat %2E%2E as a step up.
  expect(sent.map((request) => request.path)).toEqual([
    `${path}..%2F..%2Flogin%2Flogout%3Fx%3D`,
    `${path}%252E%252E`,
  ]);
});

test('a call operator hears of the sales that he began, and of no other', async () => {
  const sent = fakeNetwork({});
  updateCallOperatorProposalStatus({ smsId: undefined, status: 'BANK_SUCCESS' });
  updateCallOperatorProposalStatus({ smsId: '', status: 'BANK_SUCCESS' });
  updateCallOperatorProposalStatus({ smsId: '77', status: 'BANK_FAIL' });
  // The update function returns no promise to await, so a short pause lets its requests go out
  // first.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(sent.map(({ body }) => body)).toEqual([{ smsId: '77', status: 'BANK_FAIL' }]);
});
