import { useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { useIdentifier } from '../Components/useIdentifier';
import { logInPurchase } from '../controllers/purchaseLog';
import { eventkeys, SDKController } from '../controllers/SDKController';
import type { IOffer } from '../stores';
import { useArea } from '../stores/areas';
import { DigitalSaleNote } from './DigitalSaleNote';
import { type ICarouselPackage, ProposalCarousel } from './ProposalCarousel';
import { PurchaseStep } from './PurchaseStep';
import { useProposalPdf } from './useProposalPdf';

interface PackageStepProps<Proposal> extends PropsWithChildren {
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
  /** What the insurer's document on a proposal is asked for by, where there is one. */
  documentOf?: (proposal: Proposal) => Pick<IOffer, 'proposalNumber' | 'revisionNumber'>;
  /** The policy is sold by the insurer itself. */
  isSoldDigitally?: boolean;
  /** False while something below the packages is still to be answered. */
  canContinue?: boolean;
  /** The names of the packages and of the button, for tests and screen readers. */
  carousel?: string;
  control?: string;
}

const sdk = new SDKController();

/** The packages that the insurer offers. The customer takes the one on show. */
export function PackageStep<Proposal>({
  step = 'Poliçe İşlemleri',
  proposals,
  cardOf,
  tableTitle,
  onChoose,
  attribution,
  documentOf,
  isSoldDigitally = false,
  canContinue = true,
  carousel = 'packageCarousel',
  control,
  children,
}: PackageStepProps<Proposal>) {
  const area = useArea();
  const navigation = useNavigation();
  const identify = useIdentifier();
  const { showProposalPdf, viewer } = useProposalPdf();
  const [position, setPosition] = useState(0);
  const cards = proposals.map(cardOf);
  const proposal = proposals[position];

  const choose = () => {
    // A second press, while the next screen is on its way, would count as another choice.
    if (!proposal || !navigation.isFocused()) return;
    logInPurchase(area, 'plan_type_selection', { plan_type: cards[position]?.title ?? '' });
    if (attribution) sdk.trackEvent(eventkeys[attribution]);
    return onChoose(proposal, position);
  };

  const showDocument = () => {
    if (!proposal || !documentOf) return;
    logInPurchase(area, 'policy_coverage_click');
    const { proposalNumber, revisionNumber } = documentOf(proposal);
    showProposalPdf(proposalNumber, revisionNumber);
  };

  return (
    <PurchaseStep
      step={step}
      button="Seç"
      control={control}
      canContinue={canContinue}
      // Without packages the page says so itself.
      missing=""
      onContinue={choose}
    >
      <ProposalCarousel
        {...identify(carousel)}
        proposalArray={cards}
        tableTitle={tableTitle}
        selectedPackageIndex={setPosition}
        isThereGuaranteePdf={documentOf !== undefined}
        onShowGuaranteePdf={showDocument}
      />
      {isSoldDigitally && <DigitalSaleNote />}
      {children}
      {viewer}
    </PurchaseStep>
  );
}
