import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useState,
} from 'react';
import { Animated, type FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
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

/** Another number whenever the tab of the page around is pressed, and 0 once that of another one is. */
const TabPress = createContext(0);

/** Brings the list of a page back to its top when its tab is pressed. */
export function useTopOnTabPress(list: RefObject<Pick<FlatList, 'scrollToOffset'> | null>) {
  const press = useContext(TabPress);
  useEffect(() => {
    if (press > 0) list.current?.scrollToOffset({ offset: 0 });
  }, [press, list]);
}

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

  const [lastPress, setLastPress] = useState({ tab: 0, number: 0 });
  const press = (tab: number) => {
    setLastPress({ tab, number: lastPress.number + 1 });
    choose(tab);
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
          onItemPress={press}
        />
      </View>
      <SidePages page={chosen} onPage={choose} width={pageWidth} scrollX={scrollX}>
        {tabs.map((tab, position) => (
          <TabPress key={tab.key} value={position === lastPress.tab ? lastPress.number : 0}>
            {renderPage(tab, pageWidth)}
          </TabPress>
        ))}
      </SidePages>
    </>
  );
}

const styles = StyleSheet.create({ tabs: { height: 64 } });
