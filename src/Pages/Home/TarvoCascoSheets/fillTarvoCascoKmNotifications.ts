import dayjs, { readDay } from '../../../dayjs';
import { isUsageBasedCasco } from '../../../products/usageBasedCasco';
import { type INotificationPeriod, isInNotificationPeriod } from '../../../services/casco';
import { sameSession } from '../../../services/client/lateAnswers';
import {
  type IKmNotificationEntry,
  type IPolicy,
  type IPolicyGroupMap,
  useContact,
  usePolicies,
  useTarvoCascoKmNotifications,
} from '../../../stores';

/**
 * Asks anew for which usage-based casco policies the mileage is to be reported now. The reminders
 * of the last time stay until then: the customer is looking at them.
 */
export async function fillTarvoCascoKmNotifications() {
  const { clearTarvoCascoStore, setTarvoCascoKmNotifications } =
    useTarvoCascoKmNotifications.getState();
  const isSameSession = sameSession();
  try {
    const reminders = await askForReminders();
    if (isSameSession()) setTarvoCascoKmNotifications(reminders);
  } catch {
    // The failed call has told the customer.
    if (isSameSession()) clearTarvoCascoStore();
  }
}

export async function askForReminders(): Promise<IKmNotificationEntry[]> {
  const { activePolicies, futurePolicies, passivePolicies } = usePolicies.getState();
  const candidates = [
    ...usageBasedCascos(activePolicies),
    ...usageBasedCascos(futurePolicies),
    ...usageBasedCascos(passivePolicies).filter(hasJustEnded),
  ];
  const { externalContactNumber } = useContact.getState();
  // A customer whose record has not come has no number to ask with.
  if (candidates.length === 0 || !externalContactNumber) return [];

  const periods = await isInNotificationPeriod({
    contactNumber: externalContactNumber,
    notificationPeriodRequestList: candidates.map(({ policyNumber, renewalNumber }) => ({
      policyNumber,
      renewalNumber,
    })),
  });
  return periods
    .filter(({ inNotificationPeriod }) => inNotificationPeriod)
    .map((period) => reminder(period, candidates));
}

/** The insurer refuses to answer for any of them where one lacks a number. */
const usageBasedCascos = ({ VEHICLE }: IPolicyGroupMap) =>
  VEHICLE.filter(
    (policy) => isUsageBasedCasco(policy) && policy.policyNumber && policy.renewalNumber,
  );

/** The last reading can still be handed in for a few days. */
const hasJustEnded = ({ endDate }: IPolicy) =>
  readDay(endDate).valueOf() >= dayjs().subtract(3, 'day').valueOf();

function reminder(
  { policyNumber, renewalNumber }: INotificationPeriod,
  candidates: IPolicy[],
): IKmNotificationEntry {
  const policy = candidates.find(
    (candidate) =>
      candidate.policyNumber === policyNumber && candidate.renewalNumber === renewalNumber,
  );
  const { licencePlateCityCode, licencePlate } = policy?.assets ?? {};
  return {
    policyNumber,
    renewalNumber,
    licencePlateCityCode,
    licencePlate,
    plate: licencePlateCityCode ? `${licencePlateCityCode}${licencePlate ?? ''}` : '',
  };
}
