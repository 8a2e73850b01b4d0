import { ReadingNotice } from '../../Components/ReadingNotice';
import { reloadPolicies } from '../../services/sessionStart';
import { usePolicies } from '../../stores';
import { awaited } from '../../stores/areas';

/** Stands among the homes that policies name, until those have come. */
export function MissingPolicies() {
  const { activeState } = usePolicies();
  const again = async () => {
    await awaited(reloadPolicies);
  };
  return (
    activeState !== 'ready' && <ReadingNotice of={{ state: activeState, again }} nothing="" isLow />
  );
}
