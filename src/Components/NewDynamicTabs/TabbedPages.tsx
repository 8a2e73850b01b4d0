import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { type IDynamicTab, NewDynamicTabs } from '.';

interface TabbedPagesProps<Tab extends IDynamicTab> {
  tabs: Tab[];
  /** Draws the page of a tab. */
  renderPage: (tab: Tab, width: number) => ReactNode;
  /** The customer has chosen a page by its tab. */
  onItemPress?: (tab: number) => void;
  testID?: string;
  accessibilityLabel?: string;
}

/** Pages side by side, as wide as the content of a screen, with their tab bar above. */
export function TabbedPages<Tab extends IDynamicTab>({
  tabs,
  renderPage,
  onItemPress,
  ...identifier
}: TabbedPagesProps<Tab>) {
  const pager = useRef<ScrollViewInstance>(null);
  const [scrollX] = useState(() => new Animated.Value(0));
  const window = useWindowDimensions();
  const pageWidth = window.width - 48;

  return (
    <>
      <View style={styles.tabs}>
        <NewDynamicTabs
          {...identifier}
          data={tabs}
          scrollX={scrollX}
          tabsWidth={window.width - 30}
          onItemPress={(tab) => {
            pager.current?.scrollTo({ x: tab * pageWidth });
            onItemPress?.(tab);
          }}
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
        })}
        style={[styles.pager, { width: pageWidth }]}
      >
        {tabs.map((tab) => (
          <View key={tab.key} style={{ width: pageWidth }}>
            {renderPage(tab, pageWidth)}
          </View>
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { height: 64 },
  pager: { alignSelf: 'center' },
});
