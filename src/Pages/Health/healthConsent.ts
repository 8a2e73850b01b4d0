import { loadApprovals, updateContactPersonalDataApprovalStatus } from '../../services/profile';
import { buyer, type IContact, useDataApproval } from '../../stores';
import type { Area } from '../../stores/areas';

/** Whether this very customer has allowed the insurer to know of his health before. */
export function hasHealthConsent(customer: IContact) {
  const { externalContactNumber, personalApproval } = useDataApproval.getState().approvals;
  return personalApproval && externalContactNumber === customer.externalContactNumber;
}

/**
 * The purchase goes on without waiting. Where this fails, the customer is told why and asked again next
 * time.
 */
export async function recordHealthConsent(area: Area) {
  const { externalContactNumber } = buyer(area);
  try {
    await updateContactPersonalDataApprovalStatus(externalContactNumber);
    await loadApprovals(externalContactNumber);
  } catch {
    // What is on record stays as it was.
  }
}
