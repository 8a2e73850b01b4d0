/*
 * Draws one service as a card to press, and the grid that lays such cards out in two columns. The
 * card keeps no state: its colour and what a press does come from the page.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import type { IDemandType } from '../../navigation/routes/damageOperations';
import { CommonStyles } from '../../theme';

interface NewDemandCardProps {
  /**
   * The card shows the title and the text. The key matters to the page alone, which closes over
   * the whole demand in its press handler.
   */
  item: Omit<IDemandType, 'key'>;
  borderColor: string;
  onPress: () => void;
}

/** A service to choose, in a `DemandGrid`. */
export const NewDemandCard = ({ item, borderColor, onPress }: NewDemandCardProps) => (
  <PressableOpacity onPress={onPress} style={[styles.card, { borderBottomColor: borderColor }]}>
    <Text typography="h3" color="darkGreyBlue">
      {item.title}
    </Text>
    <View style={[styles.rule, { backgroundColor: borderColor }]} />
    <Text color="blueGrey">{item.text}</Text>
  </PressableOpacity>
);

export const DemandGrid = ({ children }: PropsWithChildren) => (
  <View style={styles.grid}>{children}</View>
);

/**
 * Two cards of 48% leave 4% of the row as the space between them, and a third wraps. With five
 * cards the last one stands alone at the left.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  card: {
    width: '48%',
    minHeight: 180,
    padding: 16,
    borderBottomWidth: 8,
    ...CommonStyles.card,
  },
  rule: { width: 39, height: 2, marginVertical: 12, opacity: 0.5 },
});
