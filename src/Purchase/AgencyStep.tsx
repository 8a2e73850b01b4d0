import { useState } from 'react';
import { AlertController } from '../controllers/overlayControllers';
import { logInPurchase } from '../controllers/purchaseLog';
import { type IAgentRules, refusalOfAgency } from '../services/policy';
import type { IAgency } from '../stores';
import { useArea } from '../stores/areas';
import { ChooseAgency, ChooseAgencyNew } from './ChooseAgency';
import type { ChooserProps } from './ChooseAgency/AgencyChooser';
import { PurchaseStep } from './PurchaseStep';

interface AgencyStepProps {
  /** Without them, the older way of choosing is shown. */
  agentRules?: IAgentRules;
  /** For the older way: whether the customer may stay with an agency that he has. */
  hasUserAgencies?: boolean;
  /** Counts the chosen channel as well, which not every product does. */
  logsChannel?: boolean;
  /** The name of the button, for tests and screen readers. */
  control?: string;
  /** While a promise that it returned is under way, the button ignores further presses. */
  onContinue: (agency: IAgency, channel: string) => unknown;
}

/** The step of a purchase in which the customer says who is to serve his policy. */
export function AgencyStep({
  agentRules,
  hasUserAgencies,
  logsChannel = false,
  control,
  onContinue,
}: AgencyStepProps) {
  const area = useArea();
  const [choice, setChoice] = useState<{ agency: IAgency; channel: string }>();
  const keep: ChooserProps['onComplete'] = (complete, agency, channel) =>
    setChoice(complete ? { agency, channel } : undefined);

  const goOn = () => {
    if (!choice) return;
    const { agency, channel } = choice;
    logInPurchase(area, 'agency_choice', { choice: agency.agencyName });
    if (logsChannel) {
      logInPurchase(area, 'transaction_channel_selection', { channel, detail: agency.agencyName });
    }
    const refusal = agentRules && refusalOfAgency(agentRules, agency.agencyNumber);
    if (refusal === undefined) return onContinue(agency, channel);
    new AlertController().warning('Uyarı.', refusal);
  };

  return (
    <PurchaseStep
      step="Acente Seçimi"
      control={control}
      canContinue={choice !== undefined}
      onContinue={goOn}
    >
      {agentRules ? (
        <ChooseAgencyNew agentRules={agentRules} onComplete={keep} />
      ) : (
        <ChooseAgency hasUserAgencies={hasUserAgencies} onComplete={keep} />
      )}
    </PurchaseStep>
  );
}
