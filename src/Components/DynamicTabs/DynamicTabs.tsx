/*
 * Draws a row of equally wide tabs with a pill that slides beneath their titles. Two inputs
 * describe the position: scrollX moves the pill and colours the titles continuously, while page
 * only marks the selected tab for accessibility. A press merely reports its index; the caller has
 * to scroll the pages and update page, so both must be kept in step there.
 */
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CommonStyles, GlobalFonts } from '../../theme';
import type { IDynamicTab } from '../NewDynamicTabs';
import { follow, followTitle } from '../NewDynamicTabs/follow';
import { Pressable } from '../Pressable';
import { type Identifier, partOf } from '../useIdentifier';

export interface DynamicTabsProps extends Partial<Identifier> {
  data: IDynamicTab[];
  /** How far the pages, as wide as the window, are scrolled. */
  scrollX: Animated.Value;
  /** The one on show. */
  page: number;
  onItemPress: (index: number) => void;
  /** Of the pill under the title of the page on show. */
  color?: string;
}

/** Equally wide tabs over a pager. The pill moves along with the pages. */
export function DynamicTabs({
  data,
  scrollX,
  page,
  onItemPress,
  color = 'rgb(1, 143, 236)',
  ...identifier
}: DynamicTabsProps) {
  const { width: pageWidth } = useWindowDimensions();
  // The tabs share the window's width less 48. A window 375 wide with three tabs gives 327 / 3 =
  // 109 each, and the pill rests at 0, 109 and 218.
  const tabWidth = (pageWidth - 48) / data.length;

  // The pill comes before the tabs so that the titles are painted over it. Each tab's identifier
  // is extended by its index, which means that reordering data changes the identifiers.
  return (
    <View role="tablist" style={styles.bar}>
      <Indicator
        color={color}
        width={tabWidth}
        left={follow(
          scrollX,
          pageWidth,
          data.map((_, index) => index * tabWidth),
        )}
      />
      {data.map(({ key, title }, index) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={index === page}
          hitSlop={4}
          onPress={() => onItemPress(index)}
          {...partOf(identifier, `:insurance/${index}`)}
          style={[styles.tab, { width: tabWidth }]}
        >
          <Animated.Text
            allowFontScaling={false}
            numberOfLines={1}
            style={[styles.title, { color: followTitle(scrollX, pageWidth, data.length, index) }]}
          >
            {title}
          </Animated.Text>
        </Pressable>
      ))}
    </View>
  );
}

interface IndicatorProps {
  color: string;
  width: number;
  left: Animated.AnimatedInterpolation<number>;
}

/**
 * Placed absolutely, the pill takes no room in the row, so the first tab still starts at the left
 * edge. It is moved by translateX from there, and its width has to equal that of a tab to cover
 * one exactly.
 */
function Indicator({ color, width, left }: IndicatorProps) {
  return (
    <Animated.View
      style={[styles.pill, { width, backgroundColor: color, transform: [{ translateX: left }] }]}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 36,
    borderRadius: 18,
    backgroundColor: '#fff',
    ...CommonStyles.shadow,
  },
  pill: { position: 'absolute', height: 36, borderRadius: 18 },
  tab: { alignItems: 'center', justifyContent: 'center' },
  title: { ...GlobalFonts.bold, fontSize: 14 },
});
