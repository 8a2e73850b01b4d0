import { useState } from 'react';
import { lazyComponent } from '../../Components/lazyComponent';
import { useAuth, usePolicies, useTarvoCascoKmNotifications } from '../../stores';

const TarvoCascoSheets = lazyComponent(
  () => import('./TarvoCascoSheets'),
  () => null,
);

const USAGE_BASED_CASCO = '762';

/**
 * Fetches the sheets when there is the first one to show. From then on they stay, because they know
 * which of them the customer has closed.
 */
export function HomeSheets() {
  const { isUserLoggedIn } = useAuth();
  const { tarvoCascoKmNotifications } = useTarvoCascoKmNotifications();
  const { activePolicies } = usePolicies();
  const [areNeeded, setAreNeeded] = useState(false);

  const isRenewalDue = activePolicies.VEHICLE.some(
    ({ policyType, inRenewalPeriod }) =>
      inRenewalPeriod && String(policyType.extCode) === USAGE_BASED_CASCO,
  );
  if (!areNeeded && (isRenewalDue || tarvoCascoKmNotifications.length > 0)) setAreNeeded(true);

  return isUserLoggedIn && areNeeded && <TarvoCascoSheets />;
}
