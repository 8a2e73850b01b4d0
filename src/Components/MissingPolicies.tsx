import { reloadPolicies } from '../services/sessionStart';
import { type PolicyListState, usePolicies } from '../stores';
import { awaited } from '../stores/areas';
import { ReadingNotice } from './ReadingNotice';

const NOT_READ = 'Poliçelerinizin tamamı yüklenemedi. Lütfen tekrar deneyiniz.';

interface MissingPoliciesProps {
  /** Of those that are shown here, if not only those in force are. */
  state?: PolicyListState;
}

/** Stands beside policies, or what they bring along, until all of them have come. */
export function MissingPolicies({ state }: MissingPoliciesProps) {
  const { activeState } = usePolicies();
  const known = state ?? activeState;
  const again = async () => {
    await awaited(reloadPolicies);
  };
  return (
    known !== 'ready' && (
      <ReadingNotice of={{ state: known, again, reason: NOT_READ }} nothing="" isLow />
    )
  );
}
