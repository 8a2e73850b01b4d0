import { StyleSheet, View } from 'react-native';
import { Text } from '../../../Components/Text';
import type { IProposal } from '../../../stores';
import { GlobalFonts } from '../../../theme';
import { plateOf } from '../plate';
import { distanceToEnd } from '../validity';

export interface ProposalPartProps {
  proposal: IProposal;
  color: string;
}

/** What is proposed, for what, and by whom. */
export function ProposalHeaderCover({ proposal, color }: ProposalPartProps) {
  const { policyName, proposalNumber, leadingIntermediaryName, validUntil } = proposal;
  return (
    <View>
      <Text role="heading" style={[styles.title, { color }]}>
        {policyName}
      </Text>
      <Detail name="Teklif No" value={proposalNumber} />
      {assetsOf(proposal).map(([name, value]) => (
        <Detail key={name} name={name} value={value} />
      ))}
      <Detail name="Aracı" value={leadingIntermediaryName || '-'} />
      <Text typography="h5" color="blueGrey" style={styles.end}>
        {distanceToEnd(validUntil)}
      </Text>
    </View>
  );
}

function assetsOf(proposal: IProposal): [name: string, value: string][] {
  switch (proposal.proposalGroup) {
    case 'VEHICLE':
      return [
        ['Plaka', plateOf(proposal)],
        ['Marka', proposal.make || '-'],
      ];
    case 'RESIDENCE':
      return [['Adres', proposal.address || '-']];
    default:
      return [];
  }
}

const Detail = ({ name, value }: { name: string; value: string }) => (
  <Text color="blueGrey" style={styles.detail}>
    <Text typography="h5" color="navyBlue">{`${name} : `}</Text>
    {value}
  </Text>
);

const styles = StyleSheet.create({
  title: { ...GlobalFonts.extraBold, marginBottom: 8, fontSize: 18 },
  detail: { paddingVertical: 3 },
  end: { textAlign: 'right' },
});
