import { ReadingNotice } from '../../Components/ReadingNotice';
import { useReading } from '../../Components/useReading';
import { LoadingController } from '../../controllers/overlayControllers';
import { reloadPolicies } from '../../services/sessionStart';
import { usePolicies } from '../../stores';

const loading = new LoadingController();

/** Asks for policies that did not come with the sign-in, and says so while their homes are missing. */
export function MissingPolicies() {
  const policies = usePolicies();
  const { state, again } = useReading<object>(
    () => loading.during(reloadPolicies),
    '',
    policies.isIncomplete ? undefined : policies,
  );
  if (!policies.isIncomplete || state === 'loading') return null;
  return <ReadingNotice of={{ state: 'failed', again }} nothing="" isLow />;
}
