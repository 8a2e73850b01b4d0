/*
 * Lists the proposals from the temporary traffic store as packages and opens Payment with what
 * handOver builds from the chosen one. Each card is built from its proposal, its position and the
 * number of proposals.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { handOver } from '../../Purchase/handOver';
import { PackageStep } from '../../Purchase/PackageStep';
import { useTempTrafficStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { proposalCard } from './proposalCard';

/**
 * Heads the comparison table and also goes into the payment hand-over, so a change here shows in
 * both places.
 */
const TITLE = 'Trafik Sigortası';

/** The packages for a car, the cheapest first. The customer takes one of them. */
export function ChoosePolicy({ navigation }: StackScreenProps<TrafficRoutes, 'ChoosePolicy'>) {
  const area = useArea();
  const { proposals } = useTempTrafficStore();
  return (
    <PackageStep
      proposals={proposals}
      cardOf={(proposal, position) => proposalCard(proposal, position, proposals.length)}
      tableTitle={TITLE}
      documentOf={(proposal) => proposal}
      attribution="buyTraffic"
      control="selectPackageButton"
      onChoose={(proposal) => navigation.navigate('Payment', handOver(area, TITLE, proposal))}
    />
  );
}
