/*
 * Changes a campaign consent on a faked network and checks the log entry sent after it. The entry
 * takes its flow from the product name kept for the area and its channel from the branch in the
 * contact store, so both stores are filled before the call.
 */
import { waitFor } from '@testing-library/react-native';
import { useContact, useInsurance } from '../stores';
import { noArea } from '../stores/areas';
import { fakeNetwork } from '../testing/fakeNetwork';
import { updateContactCampaignStatus } from './profile';

const noBranch = { branchCode: '', branchName: '' };
const branch = { branchCode: '0042', branchName: 'Kadıköy' };

// Flag 2 must be logged as permission false. "TRAFİK" becomes "trafik" by Turkish lower-casing and
// gains the missing "Sigortası".
test.each([
  ['kasko sigortası', 2, noBranch, 'Kasko Sigortası', false, 'POLIKSA'],
  ['TRAFİK', 1, branch, 'Trafik Sigortası', true, 'KORMOSS'],
  ['', 1, noBranch, 'Profil', true, 'POLIKSA'],
] as const)(
  'a consent given while buying "%s" is logged with its place in the app',
  async (name, campaignFlag, kormoBranchInfo, flow, permission, channelName) => {
    const sent = fakeNetwork({ '/profile/updateContactCampaignStatus': {} });
    useContact.setState({ externalContactNumber: '4711', kormoBranchInfo });
    useInsurance.in(noArea).setProduct({ ...useInsurance.in(noArea).product, name });

    await updateContactCampaignStatus(noArea, { externalContactNumber: '4711', campaignFlag });

    // Nobody waits for the second call.
    await waitFor(() => expect(sent).toHaveLength(2));
    expect(sent.at(-1)).toEqual({
      path: '/profile/logContactApproval',
      body: { externalContactNumber: '4711', channelName, flow, permission },
    });
  },
);
