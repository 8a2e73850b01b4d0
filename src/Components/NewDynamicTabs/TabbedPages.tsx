import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { SidePage } from '../../platform/sidePage';
import type { Identifier } from '../useIdentifier';
import { type IDynamicTab, NewDynamicTabs } from '.';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface TabbedPagesProps<Tab extends IDynamicTab> extends Partial<Identifier> {
  tabs: Tab[];
  /** Draws the page of a tab. */
  renderPage: (tab: Tab, width: number) => ReactNode;
  /** The customer has chosen another page, by its tab or by a swipe. */
  onChoose?: (tab: number) => void;
}

/** Pages cut off what lies beside them: this is for the shadows of their cards. */
const SHADOW = 4;

/** Pages side by side, as wide as the content of a screen, with their tab bar above. */
export function TabbedPages<Tab extends IDynamicTab>({
  tabs,
  renderPage,
  onChoose,
  ...identifier
}: TabbedPagesProps<Tab>) {
  const pager = useRef<ScrollViewInstance>(null);
  const [scrollX] = useState(() => new Animated.Value(0));
  const window = useWindowDimensions();
  const tabsWidth = window.width - 48;
  const pageWidth = tabsWidth + 2 * SHADOW;

  const [chosen, setChosen] = useState(0);
  /** Of a tab that was pressed: the pages on the way there are not chosen. */
  const destination = useRef<number>(undefined);

  const choose = (tab: number) => {
    if (tab === chosen) return;
    setChosen(tab);
    onChoose?.(tab);
  };

  const scrolledTo = (x: number) => {
    if (destination.current === undefined) choose(Math.round(x / pageWidth));
    else if (Math.abs(x - destination.current * pageWidth) < 1) destination.current = undefined;
  };

  const press = (tab: number) => {
    if (tab !== chosen) destination.current = tab;
    pager.current?.scrollTo({ x: tab * pageWidth });
    choose(tab);
  };

  return (
    <>
      <View style={styles.tabs}>
        <NewDynamicTabs
          {...identifier}
          data={tabs}
          scrollX={scrollX}
          tabsWidth={tabsWidth}
          pageWidth={pageWidth}
          onItemPress={press}
        />
      </View>
      <ScrollView
        ref={pager}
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
        style={[styles.pager, { width: pageWidth }]}
      >
        {tabs.map((tab, position) => (
          <SidePage key={tab.key} isOnShow={position === chosen} width={pageWidth}>
            {renderPage(tab, pageWidth)}
          </SidePage>
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { height: 64 },
  pager: { alignSelf: 'center' },
});
