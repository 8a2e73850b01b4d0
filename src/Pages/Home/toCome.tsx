/*
 * Draws pale, empty shapes in the size of the campaign bubbles and policy cards.
 */
import { StyleSheet, View } from 'react-native';
import { CARD_GAP, CARD_HEIGHT, MARGIN, useCardWidth } from './HomePolicyCard/PolicyCard';

/** Stand in for rows that are still on their way, so that nothing below moves when they arrive. */
export const CampaignsToCome = () => (
  <View style={styles.campaigns}>
    {[0, 1, 2, 3, 4].map((position) => (
      <View key={position} style={styles.bubble} />
    ))}
  </View>
);

export function PoliciesToCome() {
  // The width comes from the same hook as that of the real cards, so both change together.
  const width = useCardWidth();
  return (
    <View style={styles.policies}>
      <View style={[styles.policy, { width }]} />
      <View style={[styles.policy, { width }]} />
    </View>
  );
}

const PALE = '#f3f6fa';

/**
 * Five bubbles need 24 + 5 × 70 + 4 × 15 = 434 points; on a narrower screen `overflow` cuts the
 * row off. A radius of 35 makes circles of 70.
 */
const styles = StyleSheet.create({
  campaigns: {
    flexDirection: 'row',
    gap: 15,
    height: 148,
    paddingTop: 28,
    paddingLeft: 24,
    overflow: 'hidden',
  },
  bubble: { width: 70, height: 70, borderRadius: 35, backgroundColor: PALE },
  policies: { flexDirection: 'row', gap: CARD_GAP, paddingLeft: MARGIN, overflow: 'hidden' },
  policy: { height: CARD_HEIGHT, borderRadius: 12, backgroundColor: PALE },
});
