/*
 * Shows the replacement car terms by handing them to the shared TermsPage.
 */
import { replacementCarTerms } from './replacementCarTerms';
import { TermsPage } from './TermsPage';

export const ClaimFileReplacementVehicleInfo = () => <TermsPage terms={replacementCarTerms} />;
