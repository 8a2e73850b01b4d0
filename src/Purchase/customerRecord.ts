import { sameSession } from '../services/client/lateAnswers';
import {
  getContactDataApprovalStatus,
  loadApprovals,
  reloadContact,
  saveContactProfession,
  savePolicyLogFromLink,
  updateContactCampaignStatus,
  updateContactInfo,
} from '../services/profile';
import { buyer, useDataApproval, useInsurance, useSalesChannel } from '../stores';
import type { Area } from '../stores/areas';
import { changedContactInfo, chosenOccupation, type Reach } from './identity';
import type { UserFields } from './userFields';

export function logVisitByLink(area: Area, externalContactNumber: string) {
  const { isFromLink, product } = useInsurance.in(area);
  if (!isFromLink) return;
  const { activeAgency, activeChannel } = useSalesChannel.getState();
  const productName = product.name;
  savePolicyLogFromLink({ externalContactNumber, productName }, activeAgency, activeChannel).catch(
    () => undefined,
  );
}

/** Fails when it could not be saved. */
export async function saveContactInfo(
  area: Area,
  fields: UserFields,
  ...before: (Partial<Reach> | undefined)[]
) {
  const info = changedContactInfo(fields, buyer(area), ...before);
  if (!info) return;
  await updateContactInfo(info);
  await reloadContact(fields.tckn);
}

export async function saveOccupation(area: Area, fields: UserFields) {
  const occupation = chosenOccupation(fields, buyer(area));
  if (!occupation) return;
  try {
    await saveContactProfession(occupation);
    await reloadContact(fields.tckn);
  } catch {
    // The purchase needs no occupation. The next one asks again.
  }
}

export async function recordConsent(area: Area, { contactNumber, marketingAuth2 }: UserFields) {
  const { approvals } = useDataApproval.getState();
  // Whose consent is on record has not been asked for it: the ticked box is none of his doing.
  if (!marketingAuth2 || approvals.campaignApproval) return;
  const isSameSession = sameSession();
  try {
    const { campaignApproval } = await getContactDataApprovalStatus(contactNumber);
    if (campaignApproval || !isSameSession()) return;
    await updateContactCampaignStatus(area, {
      externalContactNumber: contactNumber,
      campaignFlag: 1,
    });
    await loadApprovals(contactNumber);
  } catch {
    // The next purchase asks the customer for his consent again.
  }
}
