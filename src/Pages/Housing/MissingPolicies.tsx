import { ReadingNotice } from '../../Components/ReadingNotice';
import { LoadingController } from '../../controllers/overlayControllers';
import { reloadPolicies } from '../../services/sessionStart';
import { usePolicies } from '../../stores';

const loading = new LoadingController();

/** Stands among the homes that policies name, when those could not be loaded. */
export function MissingPolicies() {
  const { activeState } = usePolicies();
  const again = async () => {
    await loading.during(reloadPolicies);
  };
  return (
    activeState === 'failed' && (
      <ReadingNotice of={{ state: activeState, again }} nothing="" isLow />
    )
  );
}
