import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, useWindowDimensions, View } from 'react-native';

interface PagerProps {
  /** The one on show. Another one slides in. */
  page: number;
  /** The customer has swiped to a page. */
  onPage: (page: number) => void;
  /** The pages, or the one that they are a part of, scroll up and down. */
  isWithinPage?: boolean;
  /** How much of the next page is in sight beside the one on show. */
  peek?: number;
  /** Follows the pages while they move. */
  scrollX?: Animated.Value;
  children: ReactNode;
}

/** Pages side by side, each as wide as the window less what it leaves to its neighbours. */
export function Pager({ page, onPage, peek = 0, scrollX, children }: PagerProps) {
  const width = useWindowDimensions().width - 2 * peek;
  const scroller = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const [start] = useState({ x: page * width, y: 0 });

  useEffect(() => {
    scroller.current?.scrollTo({ x: page * width });
  }, [page, width]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      {...(peek > 0 && {
        snapToInterval: width,
        decelerationRate: 'fast',
        disableIntervalMomentum: true,
        contentContainerStyle: { paddingHorizontal: peek },
      })}
      showsHorizontalScrollIndicator={false}
      contentOffset={start}
      scrollEventThrottle={16}
      onScroll={
        scrollX &&
        Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
          useNativeDriver: false,
        })
      }
      onMomentumScrollEnd={({ nativeEvent }) =>
        onPage(Math.round(nativeEvent.contentOffset.x / width))
      }
    >
      {Children.map(children, (child) => (
        <View style={{ width }}>{child}</View>
      ))}
    </ScrollView>
  );
}
