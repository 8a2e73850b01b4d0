import { Children, type ReactNode, useEffect, useRef } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  View,
} from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface SidePagesProps {
  /** The one on show. Another one slides in. */
  page: number;
  /** The customer has swiped to a page. */
  onPage: (page: number) => void;
  /** Of each page. */
  width: number;
  /** Follows the pages while they move. */
  scrollX: Animated.Value;
  children: ReactNode;
}

/** Pages side by side, in the middle of the screen. A screen reader does not find those out of sight. */
export function SidePages({ page, onPage, width, scrollX, children }: SidePagesProps) {
  const scroller = useRef<ScrollViewInstance>(null);
  /** Where it scrolls by itself: the pages on the way there are not chosen. */
  const destination = useRef<number>(undefined);
  const lastPage = useRef(page);

  useEffect(() => {
    if (page === lastPage.current) return;
    lastPage.current = page;
    destination.current = page;
    scroller.current?.scrollTo({ x: page * width });
  }, [page, width]);

  const scrolledTo = (x: number) => {
    if (destination.current === undefined) {
      lastPage.current = Math.round(x / width);
      onPage(lastPage.current);
    } else if (Math.abs(x - destination.current * width) < 1) destination.current = undefined;
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
        useNativeDriver: false,
        listener: ({ nativeEvent }: ScrollEvent) => scrolledTo(nativeEvent.contentOffset.x),
      })}
      onScrollBeginDrag={() => {
        destination.current = undefined;
      }}
      style={{ alignSelf: 'center', width }}
    >
      {Children.map(children, (child, position) => (
        <View aria-hidden={position !== page} style={{ width }}>
          {child}
        </View>
      ))}
    </ScrollView>
  );
}
