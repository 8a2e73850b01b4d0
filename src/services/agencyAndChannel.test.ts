/*
 * Checks that a partner-bank branch replaces the agency passed in, and that an empty or null
 * branch counts as none.
 */
import { useContact, useSalesChannel } from '../stores';
import { getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';

test.each([
  ['"0042"', '2000010', { 'agency-code': '0042', 'sales-channel': '2000021' }],
  ['"0042"', 'KORMOSS', { 'agency-code': '0042', 'sales-channel': 'KORMOSS' }],
  ['""', 'KORMOSS', { 'agency-code': '110113', 'sales-channel': '2000030' }],
  ['null', '2000010', { 'agency-code': '110113', 'sales-channel': '2000030' }],
])('a customer of the branch %s who buys through %s', (branchCode, channel, headers) => {
  // The partner bank may hand a customer over without a branch.
  useContact.getState().setKormoBranch(JSON.parse(`{"branchCode":${branchCode}}`));
  // Differs from both channels asked for, so the rows without a branch show that the stored
  // channel wins over the argument.
  useSalesChannel.getState().setActiveChannel('2000030');

  expect(getHeadersForAgencyAndSalesChannel('110113', channel)).toEqual({ headers });
});
