import { useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import type { IPolicy } from '../../../stores';
import { CARD_GAP, MARGIN, PolicyCard, useCardWidth } from './PolicyCard';

/** Between the entrances of two neighbouring cards, in milliseconds. */
const ENTRANCE_STEP = 400;

/** The customer's active policies, a card for each. */
export function HomePolicyCard({ policies }: { policies: IPolicy[] }) {
  const [begin] = useState(Date.now);
  const { width } = useWindowDimensions();
  // Cards beyond the edge come in together: who scrolls there at once must not find them missing.
  const step = useCardWidth() + CARD_GAP;
  const cardsInView = Math.ceil(width / step);

  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={policies}
      keyExtractor={({ policyNumber }) => policyNumber}
      renderItem={({ item, index }) => (
        <PolicyCard
          policy={item}
          position={index}
          appearsAt={begin + ENTRANCE_STEP * (Math.min(index, cardsInView) + 1)}
        />
      )}
      getItemLayout={(_, index) => ({
        length: step,
        offset: MARGIN + step * index,
        index,
      })}
      initialNumToRender={2}
      style={styles.row}
      contentContainerStyle={styles.cards}
    />
  );
}

const SHADOW = 8;

const styles = StyleSheet.create({
  // A list cuts off what reaches beyond it, as the shadows of the cards do.
  row: { flexGrow: 0, marginVertical: -SHADOW },
  cards: { paddingHorizontal: MARGIN, paddingVertical: SHADOW },
});
