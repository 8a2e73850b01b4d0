import { Fragment, type ReactNode, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SidePages } from '../../platform/sidePages';
import type { Identifier } from '../useIdentifier';
import { type IDynamicTab, NewDynamicTabs } from '.';

interface TabbedPagesProps<Tab extends IDynamicTab> extends Partial<Identifier> {
  tabs: Tab[];
  /** Of the tab bar, where short titles would stand far apart. */
  tabsWidth?: number;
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
  tabsWidth,
  renderPage,
  onChoose,
  ...identifier
}: TabbedPagesProps<Tab>) {
  const [scrollX] = useState(() => new Animated.Value(0));
  const window = useWindowDimensions();
  const contentWidth = window.width - 48;
  const pageWidth = contentWidth + 2 * SHADOW;

  const [chosen, setChosen] = useState(0);
  const choose = (tab: number) => {
    if (tab === chosen) return;
    setChosen(tab);
    onChoose?.(tab);
  };

  return (
    <>
      <View style={styles.tabs}>
        <NewDynamicTabs
          {...identifier}
          data={tabs}
          scrollX={scrollX}
          tabsWidth={tabsWidth ?? contentWidth}
          pageWidth={pageWidth}
          onItemPress={choose}
        />
      </View>
      <SidePages page={chosen} onPage={choose} width={pageWidth} scrollX={scrollX}>
        {tabs.map((tab) => (
          <Fragment key={tab.key}>{renderPage(tab, pageWidth)}</Fragment>
        ))}
      </SidePages>
    </>
  );
}

const styles = StyleSheet.create({ tabs: { height: 64 } });
