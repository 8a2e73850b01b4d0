import { useState } from 'react';
import { lazyComponent } from '../../Components/lazyComponent';
import { isDueForRenewal } from '../../products/usageBasedCasco';
import { useAuth, usePolicies, useTarvoCascoKmNotifications } from '../../stores';

const TarvoCascoSheets = lazyComponent(
  () => import('./TarvoCascoSheets'),
  () => null,
);

/**
 * Fetches the sheets when there is the first one to show. From then on they stay, because they know
 * which of them the customer has closed. They don't come up behind the dialog of the raffle.
 */
export function HomeSheets({ mustWait }: { mustWait: boolean }) {
  const { isUserLoggedIn } = useAuth();
  const { tarvoCascoKmNotifications } = useTarvoCascoKmNotifications();
  const { activePolicies } = usePolicies();
  const [areNeeded, setAreNeeded] = useState(false);

  const hasSheets =
    tarvoCascoKmNotifications.length > 0 || activePolicies.VEHICLE.some(isDueForRenewal);
  if (!areNeeded && hasSheets && !mustWait) setAreNeeded(true);

  return isUserLoggedIn && areNeeded && <TarvoCascoSheets />;
}
