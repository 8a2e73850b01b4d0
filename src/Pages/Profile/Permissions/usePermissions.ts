/*
 * Reads the customer's consents and holds his unsaved changes apart from them. What is shown is
 * the stored approvals overlaid with the changes; update sends what differs, puts each saved value
 * into the store, drops the changes and reads again.
 */
import { useState } from 'react';
import { useReading } from '../../../Components/useReading';
import { fireBaseController } from '../../../controllers/fireBaseController';
import { done } from '../../../navigation/heard';
import { sameSession } from '../../../services/client/lateAnswers';
import {
  loadApprovals,
  updateContactCampaignStatus,
  updateContactPersonalDataApprovalStatus,
} from '../../../services/profile';
import { readCustomer } from '../../../services/sessionStart';
import { type IDataApproval, useContact, useDataApproval } from '../../../stores';
import { awaited, useArea } from '../../../stores/areas';

/**
 * Without the contact number, so that a change can touch the consents only.
 */
type Permissions = Omit<IDataApproval, 'externalContactNumber'>;

/** What the customer allows the insurer: as it is on record, and as he changes it. */
export function usePermissions() {
  const area = useArea();
  const { externalContactNumber } = useContact();
  const { approvals, setApprovals } = useDataApproval();
  // Holds just the consents he has touched; an empty object means that the stored ones show
  // through.
  const [changes, setChanges] = useState<Partial<Permissions>>({});
  const reading = useReading(
    () =>
      awaited(async () => {
        // Uses the number from the customer record just read, not the one from this drawing, which
        // it shadows.
        const { externalContactNumber } = await readCustomer();
        return loadApprovals(externalContactNumber);
      }, area),
    externalContactNumber,
  );

  // Changes come last and so win over the store. The comparison is by value: with false on record,
  // switching on gives true and counts as a change, and switching off again gives false and no
  // longer does.
  const { campaignApproval, personalApproval } = { ...approvals, ...changes };
  const changesCampaign = campaignApproval !== approvals.campaignApproval;
  const changesPersonal = personalApproval !== approvals.personalApproval;

  /** One after the other: the second is not sent when the first has failed. */
  const send = async () => {
    // Taken before the first request, so that an answer arriving after a sign-out is not written
    // into the next customer's store.
    const isSameSession = sameSession();
    // At once: should the other one fail, this one can be changed back.
    const keep = (saved: Partial<Permissions>) => {
      // Reads the store afresh, because approvals still dates from before the sending. Spreading
      // that one at the second save would undo the first.
      if (isSameSession()) setApprovals({ ...useDataApproval.getState().approvals, ...saved });
    };
    if (changesCampaign) {
      // The service takes a number here: 1 for given, 2 for refused.
      const campaignFlag = campaignApproval ? 1 : 2;
      await updateContactCampaignStatus(area, { externalContactNumber, campaignFlag });
      keep({ campaignApproval });
    }
    if (changesPersonal) {
      // Sends no value, just the contact number, unlike the campaign call above.
      await updateContactPersonalDataApprovalStatus(externalContactNumber);
      keep({ personalApproval });
    }
  };

  /** Whether all has been saved. */
  const update = async () => {
    // After a failure the changes stay, so what was not saved still shows and can be sent again.
    if (!(await done(send))) return false;
    // Comes after the sending, when the store already has the new values; dropped earlier, the
    // switches would jump back to the old ones.
    setChanges({});
    fireBaseController().logEvents('user_permission_update', {
      marketing_consent: campaignApproval,
      health_info_consent: personalApproval,
    });
    // The answer is that of the second reading, so the caller waits for it before confirming.
    return done(reading.again);
  };

  return {
    reading,
    campaignApproval,
    personalApproval,
    isChanged: changesCampaign || changesPersonal,
    // Adds to the earlier changes, so moving one switch keeps an unsaved change of the other.
    change: (change: Partial<Permissions>) => setChanges({ ...changes, ...change }),
    update,
  };
}
