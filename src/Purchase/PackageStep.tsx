import { useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { useIdentifier } from '../Components/useIdentifier';
import { logInPurchase } from '../controllers/purchaseLog';
import { eventkeys, SDKController } from '../controllers/SDKController';
import { DigitalSaleNote } from './DigitalSaleNote';
import { type ICarouselPackage, ProposalCarousel } from './ProposalCarousel';
import { PurchaseStep } from './PurchaseStep';
import { useProposalPdf } from './useProposalPdf';

interface Priced {
  proposalNumber: string;
  revisionNumber: string;
}

interface PackageStepProps<Proposal extends Priced> extends PropsWithChildren {
  /** How the analytics call the step. */
  step?: string;
  proposals: Proposal[];
  cardOf: (proposal: Proposal, position: number) => ICarouselPackage;
  /** Over the comparison of the packages. */
  tableTitle: string;
  /** While a promise that it returned is under way, the button ignores further presses. */
  onChoose: (proposal: Proposal, position: number) => unknown;
  /** As what the attribution service counts the choice. */
  attribution?: keyof typeof eventkeys;
  /** The insurer has a document on each proposal. */
  hasDocuments?: boolean;
  /** The policy is sold by the insurer itself. */
  isSoldDigitally?: boolean;
  /** False while something below the packages is still to be answered. */
  canContinue?: boolean;
  /** The name of the button, for tests and screen readers. */
  control?: string;
}

const sdk = new SDKController();

/** The packages that the insurer offers. The customer takes the one on show. */
export function PackageStep<Proposal extends Priced>({
  step = 'Poliçe İşlemleri',
  proposals,
  cardOf,
  tableTitle,
  onChoose,
  attribution,
  hasDocuments = false,
  isSoldDigitally = false,
  canContinue = true,
  control,
  children,
}: PackageStepProps<Proposal>) {
  const navigation = useNavigation();
  const identify = useIdentifier();
  const { showProposalPdf, viewer } = useProposalPdf();
  const [position, setPosition] = useState(0);
  const cards = proposals.map(cardOf);
  const proposal = proposals[position];

  const choose = () => {
    // A second press, while the next screen is on its way, would count as another choice.
    if (!proposal || !navigation.isFocused()) return;
    logInPurchase('plan_type_selection', { plan_type: cards[position]?.title ?? '' });
    if (attribution) sdk.trackEvent(eventkeys[attribution]);
    return onChoose(proposal, position);
  };

  const showDocument = () => {
    if (!proposal) return;
    logInPurchase('policy_coverage_click');
    showProposalPdf(proposal.proposalNumber, proposal.revisionNumber);
  };

  return (
    <PurchaseStep
      step={step}
      button="Seç"
      control={control}
      canContinue={canContinue}
      onContinue={choose}
    >
      <ProposalCarousel
        {...identify('packageCarousel')}
        proposalArray={cards}
        tableTitle={tableTitle}
        selectedPackageIndex={setPosition}
        isThereGuaranteePdf={hasDocuments}
        onShowGuaranteePdf={showDocument}
      />
      {isSoldDigitally && <DigitalSaleNote />}
      {children}
      {viewer}
    </PurchaseStep>
  );
}
