import { useState } from 'react';
import { useReading } from '../../../Components/useReading';
import { fireBaseController } from '../../../controllers/fireBaseController';
import { LoadingController } from '../../../controllers/overlayControllers';
import { sameSession } from '../../../services/client/lateAnswers';
import {
  loadApprovals,
  updateContactCampaignStatus,
  updateContactPersonalDataApprovalStatus,
} from '../../../services/profile';
import { type IDataApproval, useContact, useDataApproval } from '../../../stores';

type Permissions = Omit<IDataApproval, 'externalContactNumber'>;

const loading = new LoadingController();

/** What the customer allows the insurer: as it is on record, and as he changes it. */
export function usePermissions() {
  const { externalContactNumber } = useContact();
  const { approvals, setApprovals } = useDataApproval();
  const [changes, setChanges] = useState<Partial<Permissions>>({});
  const reading = useReading(
    () => loading.during(() => loadApprovals(externalContactNumber)),
    externalContactNumber,
  );

  const { campaignApproval, personalApproval } = { ...approvals, ...changes };
  const changesCampaign = campaignApproval !== approvals.campaignApproval;
  const changesPersonal = personalApproval !== approvals.personalApproval;

  /** One after the other: the second is not sent when the first has failed. */
  const send = async (keep: (saved: Partial<Permissions>) => void) => {
    if (changesCampaign) {
      const campaignFlag = campaignApproval ? 1 : 2;
      await updateContactCampaignStatus({ externalContactNumber, campaignFlag });
      keep({ campaignApproval });
    }
    if (changesPersonal) {
      await updateContactPersonalDataApprovalStatus(externalContactNumber);
      keep({ personalApproval });
    }
  };

  /** Whether all has been saved. If not, the customer has been told why. */
  const update = async () => {
    const isSameSession = sameSession();
    try {
      await loading.during(() =>
        // At once: should the other one fail, this one can be changed back.
        send((saved) => {
          if (isSameSession()) setApprovals({ ...useDataApproval.getState().approvals, ...saved });
        }),
      );
    } catch {
      return false;
    }
    if (!isSameSession()) return false;
    setChanges({});
    await reading.again();
    fireBaseController().logEvents('user_permission_update', {
      marketing_consent: campaignApproval,
      health_info_consent: personalApproval,
    });
    return isSameSession();
  };

  return {
    reading,
    campaignApproval,
    personalApproval,
    isChanged: changesCampaign || changesPersonal,
    change: (change: Partial<Permissions>) => setChanges({ ...changes, ...change }),
    update,
  };
}
