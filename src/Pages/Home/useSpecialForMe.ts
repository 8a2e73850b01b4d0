/*
 * Combines campaigns, policies, mileage reminders and approvals from four stores into the lists
 * behind the personal cards, computed anew on each render.
 */
import { convertActivePoliciesToArray } from '../../GlobalFunctions';
import { isUsageBasedCasco } from '../../products/usageBasedCasco';
import {
  type IPolicy,
  useCampaigns,
  useDataApproval,
  usePolicies,
  useTarvoCascoKmNotifications,
} from '../../stores';

/** What the customer's personal cards are about, and his active policies, the most urgent first. */
export function useSpecialForMe() {
  const { campaigns } = useCampaigns();
  const { activePolicies } = usePolicies();
  const { tarvoCascoKmNotifications } = useTarvoCascoKmNotifications();
  const { approvals } = useDataApproval();

  const policies = convertActivePoliciesToArray(activePolicies);
  // Both numbers must match, so a reminder for another renewal of the same policy is not counted.
  const remindersOf = ({ policyNumber, renewalNumber }: IPolicy) =>
    tarvoCascoKmNotifications.filter(
      (reminder) =>
        reminder.policyNumber === policyNumber && reminder.renewalNumber === renewalNumber,
    );
  // `flatMap` repeats a policy once per reminder: two reminders give two entries, none drops it. A
  // `showOnParam` that is not a number becomes NaN and fails the comparison.
  return {
    policies,
    cards: {
      campaignPart: campaigns.filter(({ showOnParam }) => Number(showOnParam) >= 1),
      renewalPart: policies.filter(({ inRenewalPeriod }) => inRenewalPeriod),
      kmNotificationPart: policies
        .filter(isUsageBasedCasco)
        .flatMap((policy) => remindersOf(policy).map(() => policy)),
      campaignApprovalPart: approvals.campaignApproval,
    },
  };
}
