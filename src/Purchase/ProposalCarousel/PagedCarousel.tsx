import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Pager } from '../../platform/pager';
import { useColors } from '../../theme';

interface PagedCarouselProps<Item> {
  data: readonly Item[];
  renderItem: (shown: { item: Item; index: number }) => ReactNode;
  /** The card on show. */
  index: number;
  onSnapToItem: (index: number) => void;
}

/**
 * Cards to swipe through one by one, with a dot for each. They come in from the edge of the screen,
 * whatever margin the page around them has.
 */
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
      <Pager page={shown} onPage={onSnapToItem} isWithinPage>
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
  // The cards are as high as the highest. Above and below there is room for their shadow.
  page: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 12 },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  touchArea: { padding: 8 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
