/*
 * Pins down which agent numbers make addToUserAgencies append an agency to the list it is handed.
 */
import { noPolicy } from '../stores';
import { addToUserAgencies } from './agency';

const known = { agencyName: 'Kadıköy Sigorta', agencyNumber: '110113' };

test.each([
  ['110001', false, true],
  ['118999', false, true],
  ['110000', false, false],
  ['119000', false, false],
  ['119000', true, true],
  ['10040', true, false],
  ['', false, false],
  ['110113', true, false],
])(
  'agency "%s" (only as agent: %s) becomes one of the customer’s own: %s',
  (number, isOnlyAsAgent, isAdded) => {
    const agencies = [known];
    const policy = { ...noPolicy(), agentName: ' Moda Sigorta ', isOnlyAsAgent };
    // Spaces are trimmed before the last four characters are cut: " 1100010001 " becomes 110001,
    // just inside the exclusive lower bound of 110000.
    addToUserAgencies({ ...policy, agentNumber: ` ${number}0001 ` }, agencies);
    const added = { agencyName: 'Moda Sigorta', agencyNumber: number };
    expect(agencies).toEqual(isAdded ? [known, added] : [known]);
  },
);
