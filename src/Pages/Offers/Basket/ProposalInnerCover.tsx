import { StyleSheet, View } from 'react-native';
import { CoverRow } from '../CoverRow';
import { coverLabel } from '../covers';
import type { ProposalPartProps } from './ProposalHeaderCover';

/** All that the proposal covers. */
export const ProposalInnerCover = ({ proposal, color }: ProposalPartProps) => (
  <View style={styles.covers}>
    {proposal.coverList.map((cover, position) => (
      <CoverRow
        // biome-ignore lint/suspicious/noArrayIndexKey: a proposal may name a cover twice
        key={position}
        name={cover.coverExtCode.value}
        value={coverLabel(cover)}
        color={color}
        isFirst={position === 0}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ covers: { marginVertical: 12 } });
