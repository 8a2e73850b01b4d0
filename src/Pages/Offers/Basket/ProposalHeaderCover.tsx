/*
 * Draws the head of the proposal card: its title, then a CoverRow for each fact about the
 * proposal. assetsOf picks the rows that depend on proposalGroup, and they stand between the
 * number and the intermediary. The row for the end of validity is left out when distanceToEnd
 * gives nothing to show.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../Components/Text';
import type { IProposal } from '../../../stores';
import { GlobalFonts } from '../../../theme';
import { CoverRow } from '../CoverRow';
import { plateOfProposal } from '../plate';
import { distanceToEnd } from '../validity';

export interface ProposalPartProps {
  proposal: IProposal;
  color: string;
}

/** What is proposed, for what, and by whom. */
export function ProposalHeaderCover({ proposal, color }: ProposalPartProps) {
  const { policyName, proposalNumber, leadingIntermediaryName, validUntil } = proposal;
  const end = distanceToEnd(validUntil);
  return (
    <View>
      <Text role="heading" style={[styles.title, { color }]}>
        {policyName}
      </Text>
      <CoverRow isFirst name="Teklif No" value={String(proposalNumber)} color={color} />
      {assetsOf(proposal).map(([name, value]) => (
        <CoverRow key={name} name={name} value={value} color={color} />
      ))}
      <CoverRow name="Aracı" value={leadingIntermediaryName || '-'} color={color} />
      {end && <CoverRow name="Geçerlilik Bitişi" value={end} color={color} />}
    </View>
  );
}

/**
 * CoverRow draws a tick for an empty value, which would read as covered, so a missing make or
 * address becomes '-'. The names are React keys and must differ within a group.
 */
function assetsOf(proposal: IProposal): [name: string, value: string][] {
  switch (proposal.proposalGroup) {
    case 'VEHICLE':
      return [
        ['Plaka', plateOfProposal(proposal)],
        ['Marka', proposal.make || '-'],
      ];
    case 'RESIDENCE':
      return [['Adres', proposal.address || '-']];
    default:
      return [];
  }
}

const styles = StyleSheet.create({
  title: { ...GlobalFonts.extraBold, marginBottom: 8, fontSize: 18 },
});
