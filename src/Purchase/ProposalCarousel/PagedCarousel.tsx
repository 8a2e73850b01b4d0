import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Pressable } from '../../Components/Pressable';
import { Pager } from '../../platform/pager';
import { useColors } from '../../theme';

interface PagedCarouselProps<Item> {
  data: readonly Item[];
  renderItem: (shown: { item: Item; index: number }) => ReactNode;
  /** The card on show. */
  index: number;
  onSnapToItem: (index: number) => void;
}

/** On both sides of the card on show, as on the rest of the page. The next one peeks in there. */
const MARGIN = 24;
const GAP = 8;

/** Cards to swipe through one by one, with a dot for each. */
export function PagedCarousel<Item>({
  data,
  renderItem,
  index: shown,
  onSnapToItem,
}: PagedCarouselProps<Item>) {
  const { primary } = useColors();
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.carousel, { width }]}>
      <Pager page={shown} onPage={onSnapToItem} isWithinPage peek={MARGIN - GAP / 2}>
        {data.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a card is known by its position
          <View key={index} style={styles.page}>
            {renderItem({ item, index })}
          </View>
        ))}
      </Pager>
      {data.length > 1 && (
        <View role="tablist" style={styles.dots}>
          {data.map((_, index) => (
            <Pressable
              // biome-ignore lint/suspicious/noArrayIndexKey: a card is known by its position
              key={index}
              role="tab"
              aria-selected={index === shown}
              accessibilityLabel={`${index + 1} / ${data.length}`}
              onPress={() => onSnapToItem(index)}
              style={styles.touchArea}
            >
              <View
                style={[
                  styles.dot,
                  { backgroundColor: primary, opacity: index === shown ? 0.9 : 0.2 },
                ]}
              />
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { alignSelf: 'center' },
  // Above and below there is room for the shadow of the card.
  page: { paddingHorizontal: GAP / 2, paddingVertical: 12 },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  touchArea: { padding: 8 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
