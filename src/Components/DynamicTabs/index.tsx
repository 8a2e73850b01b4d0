/*
 * Lays a row of tabs over a pager and keeps the two in step. The page index is state here, and a
 * pressed tab and the pager change it through the same setter. The animated scroll offset is
 * created here too and handed to both. The first page follows from the route and the store by way
 * of firstPage.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Pager } from '../../platform/pager';
import { useUtilStore } from '../../stores';
import { Fade } from '../Gradients';
import type { IDynamicTab } from '../NewDynamicTabs';
import { DynamicTabs, type DynamicTabsProps } from './DynamicTabs';
import { firstPage } from './firstPage';

interface DynamicTabsWithFlatlistProps<Tab extends IDynamicTab>
  extends Omit<DynamicTabsProps, 'data' | 'scrollX' | 'page' | 'onItemPress'> {
  data: Tab[];
  /** Draws a page, as wide as the window. Its top 26 points lie under the fading edge of the tabs. */
  renderInnerPage: (tab: Tab) => ReactNode;
}

/** Lists side by side, with their tabs above. The route may name the group to begin with. */
export function DynamicTabsWithFlatlist<Tab extends IDynamicTab>({
  data,
  renderInnerPage,
  ...tabs
}: DynamicTabsWithFlatlistProps<Tab>) {
  const { params } = useRoute<RouteProp<{ list: { policyType?: string } | undefined }>>();
  const { fromTulvarBank } = useUtilStore();
  const { width } = useWindowDimensions();
  const first = firstPage(params?.policyType, fromTulvarBank, data.length);
  const [page, setPage] = useState(first);
  // The offset has to agree with the first page from the start: page 2 in a window 390 wide begins
  // at 780.
  const [scrollX] = useState(() => new Animated.Value(first * width));

  // useState reads its argument on the first render only, so a flag that changes later would not
  // move the page. Comparing it with the remembered one during render does. The new flag must be
  // stored along with the move, or the condition would stay true and the component would render
  // without end.
  const [wasFromBank, setWasFromBank] = useState(fromTulvarBank);
  if (wasFromBank !== fromTulvarBank) {
    setWasFromBank(fromTulvarBank);
    setPage(first);
  }

  return (
    <View style={styles.container}>
      <View style={styles.band}>
        <Fade height="100%" edge={{ top: 0 }} opacities={[1, 1, 0.3, 0]} />
        <DynamicTabs {...tabs} data={data} scrollX={scrollX} page={page} onItemPress={setPage} />
      </View>
      <View style={styles.pages}>
        <Pager page={page} onPage={setPage} scrollX={scrollX} isWithinPage>
          {data.map((tab) => (
            <View key={tab.key} style={styles.page}>
              {renderInnerPage(tab)}
            </View>
          ))}
        </Pager>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  pages: { flex: 1, marginTop: 50 },
  page: { flex: 1 },
  band: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 24,
    right: 24,
    height: '10%',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
