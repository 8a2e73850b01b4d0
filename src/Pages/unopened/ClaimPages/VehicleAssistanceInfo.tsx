import { allReplacementCarTerms } from '../../ClaimFile/replacementCarTerms';
import { TermsPage } from '../../ClaimFile/TermsPage';

/** Two routes lead to it. */
export default function VehicleAssistanceInfo() {
  return <TermsPage terms={allReplacementCarTerms} />;
}
