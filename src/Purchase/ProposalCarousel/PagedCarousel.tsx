import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Pressable } from '../../Components/Pressable';
import { nativeDriver } from '../../platform/nativeDriver';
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
  const translateX = useGlimpse(data.length > 1);
  return (
    <View style={[styles.carousel, { width }]}>
      <Pager page={shown} onPage={onSnapToItem} isWithinPage>
        {data.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a card is known by its position
          <Animated.View key={index} style={[styles.page, { transform: [{ translateX }] }]}>
            {renderItem({ item, index })}
          </Animated.View>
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

/** Where the cards are: once, they slide a little and back, so that one sees that there are more. */
function useGlimpse(hasMore: boolean) {
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!hasMore) return;
    const slide = (toValue: number, delay: number) =>
      Animated.timing(place, { toValue, delay, duration: 350, ...nativeDriver });
    const glimpse = Animated.sequence([slide(-44, 700), slide(0, 100)]);
    glimpse.start();
    return () => glimpse.reset();
  }, [hasMore, place]);
  return place;
}

const styles = StyleSheet.create({
  carousel: { alignSelf: 'center' },
  // The cards are as high as the highest. Above and below there is room for their shadow.
  page: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 12 },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  touchArea: { padding: 8 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
