import { addToUserAgencies } from '../../services/agency';
import type { IAgentRules } from '../../services/policy';
import { useAgency, useInsurance, usePolicies } from '../../stores';
import { AgencyChooser, type ChooserProps } from './AgencyChooser';
import { offerByProduct, offerByRules } from './offers';

interface ChooseAgencyNewProps extends ChooserProps {
  agentRules: IAgentRules;
}

/** Lets the customer say who is to serve his policy, as the insurer's rules allow it. */
export const ChooseAgencyNew = ({ agentRules, onComplete }: ChooseAgencyNewProps) => (
  <AgencyChooser offer={offerByRules(agentRules)} onComplete={onComplete} />
);

interface ChooseAgencyProps extends ChooserProps {
  /** Whether the customer may stay with an agency that he has. */
  hasUserAgencies?: boolean;
}

/** Lets the customer say who is to serve his policy, as the product and his other policies allow it. */
export function ChooseAgency({ hasUserAgencies = false, onComplete }: ChooseAgencyProps) {
  const { product } = useInsurance();
  const { activePolicies } = usePolicies();
  const agencies = [...useAgency().userAgencies];
  for (const policy of Object.values(activePolicies).flat()) addToUserAgencies(policy, agencies);
  return (
    <AgencyChooser
      offer={offerByProduct(product.extCode, agencies, hasUserAgencies)}
      onComplete={onComplete}
    />
  );
}
