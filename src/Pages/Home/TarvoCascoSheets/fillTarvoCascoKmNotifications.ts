import dayjs, { readDay } from '../../../dayjs';
import { type INotificationPeriod, isInNotificationPeriod } from '../../../services/casco';
import { sameSession } from '../../../services/client/lateAnswers';
import {
  type IKmNotificationEntry,
  type IPolicy,
  type IPolicyGroupMap,
  useContact,
  useTarvoCascoKmNotifications,
} from '../../../stores';
import { isUsageBasedCasco } from '../usageBasedCasco';

/**
 * Asks anew for which usage-based casco policies the mileage is to be reported now. The reminders
 * of the last time stay until then: the customer is looking at them.
 */
export async function fillTarvoCascoKmNotifications(
  active: IPolicyGroupMap,
  future: IPolicyGroupMap,
  passive: IPolicyGroupMap,
) {
  const { clearTarvoCascoStore, setTarvoCascoKmNotifications } =
    useTarvoCascoKmNotifications.getState();

  const candidates = [
    ...usageBasedCascos(active),
    ...usageBasedCascos(future),
    ...usageBasedCascos(passive).filter(hasJustEnded),
  ];
  const { externalContactNumber } = useContact.getState();
  // A customer whose record has not come has no number to ask with.
  if (candidates.length === 0 || !externalContactNumber) return clearTarvoCascoStore();

  const isSameSession = sameSession();
  try {
    const { notificationPeriodResponseList = [] } = await isInNotificationPeriod({
      contactNumber: externalContactNumber,
      notificationPeriodRequestList: candidates.map(({ policyNumber, renewalNumber }) => ({
        policyNumber,
        renewalNumber,
      })),
    });
    if (!isSameSession()) return;
    setTarvoCascoKmNotifications(
      notificationPeriodResponseList
        .filter(({ inNotificationPeriod }) => inNotificationPeriod === true)
        .map((period) => reminder(period, candidates)),
    );
  } catch {
    // The failed call has told the customer.
    if (isSameSession()) clearTarvoCascoStore();
  }
}

const usageBasedCascos = ({ VEHICLE = [] }: IPolicyGroupMap) => VEHICLE.filter(isUsageBasedCasco);

/** The last reading can still be handed in for a few days. */
const hasJustEnded = ({ endDate }: IPolicy) =>
  !readDay(endDate).isBefore(dayjs().subtract(3, 'day'));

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
