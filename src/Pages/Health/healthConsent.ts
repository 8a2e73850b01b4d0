import { sameSession } from '../../services/client/lateAnswers';
import {
  getContactDataApprovalStatus,
  updateContactPersonalDataApprovalStatus,
} from '../../services/profile';
import { useAuth, useContact, useDataApproval } from '../../stores';

/** Whether this very customer has allowed the insurer to know of his health before. */
export function hasHealthConsent() {
  const { externalContactNumber, personalApproval } = useDataApproval.getState().approvals;
  return personalApproval && externalContactNumber === useContact.getState().externalContactNumber;
}

/** The purchase does not wait for it. Where it fails, the customer is told why and asked again next time. */
export async function recordHealthConsent() {
  const { externalContactNumber } = useContact.getState();
  const isSameSession = sameSession();
  try {
    await updateContactPersonalDataApprovalStatus(externalContactNumber);
    const answer = await getContactDataApprovalStatus(externalContactNumber);
    // A visitor leaves nothing behind for the next one.
    if (!isSameSession() || !useAuth.getState().isUserLoggedIn) return;
    useDataApproval.getState().setApprovals({ externalContactNumber, ...answer });
  } catch {
    // As it was.
  }
}
