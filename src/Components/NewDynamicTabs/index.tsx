/*
 * Draws a row of tabs whose highlight follows the scroll position of a pager that the parent owns.
 * The titles report their widths once laid out; from these the frames are computed that size the
 * tabs and, when no title is left unmeasured, place the pill. A press selects nothing here: it
 * goes to the parent, and the change comes back through scrollX, which drives the pill, the title
 * colours and the selected state for screen readers.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useInsurance } from '../../stores';
import { CommonStyles, GlobalFonts } from '../../theme';
import { Pressable } from '../Pressable';
import { type Identifier, partOf } from '../useIdentifier';
import { followTitle } from './follow';
import { Pill } from './Pill';

export interface IDynamicTab {
  /** Its position, counted from 0. */
  key: number;
  title: string;
}

interface NewDynamicTabsProps extends Partial<Identifier> {
  data: IDynamicTab[];
  /** How far the pager of the screen is scrolled. */
  scrollX: Animated.Value;
  /** The screen scrolls its pager to this page. */
  onItemPress: (index: number) => void;
  /**
   * Falls back to the window width less 72.
   */
  tabsWidth?: number;
  /**
   * Has to match the pages of the pager, since scroll offsets are divided by it. Falls back to the
   * window width less 48.
   */
  pageWidth?: number;
}

/** The tab bar over a pager. Its pill and colours move along with the finger. */
export function NewDynamicTabs({
  data,
  scrollX,
  onItemPress,
  tabsWidth,
  pageWidth: ownPageWidth,
  ...identifier
}: NewDynamicTabsProps) {
  const window = useWindowDimensions();
  const { product } = useInsurance();
  // Kept by the key of the tab, so two tabs with one key would overwrite each other's width.
  const [titleWidths, setTitleWidths] = useState<Record<number, number>>({});
  const barWidth = tabsWidth ?? window.width - 72;
  const pageWidth = ownPageWidth ?? window.width - 48;
  const shownPage = useShownPage(scrollX, pageWidth);

  const widths = data.map(({ key }) => titleWidths[key] ?? 0);
  // A title not yet measured counts as 0 wide and would put the pill in a wrong place. The length
  // is checked because every() is true for an empty list.
  const isMeasured = data.length > 0 && widths.every((width) => width > 0);
  const frames = place(widths, barWidth);

  return (
    <View role="tablist" style={[styles.bar, { width: barWidth }]}>
      {isMeasured && <Pill scrollX={scrollX} pageWidth={pageWidth} frames={frames} />}
      {data.map(({ key, title }, index) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={index === shownPage}
          onPress={() => onItemPress(index)}
          {...partOf(identifier, `/${index}:${product.extCode}`)}
          style={[styles.tab, { width: frames[index]?.width }]}
        >
          <Animated.Text
            allowFontScaling={false}
            numberOfLines={1}
            onLayout={({ nativeEvent }) => {
              const { width } = nativeEvent.layout;
              // Several titles may report before the next render; merging into the latest state
              // keeps the widths of the others.
              setTitleWidths((known) => ({ ...known, [key]: width }));
            }}
            style={[styles.title, { color: followTitle(scrollX, pageWidth, data.length, index) }]}
          >
            {title}
          </Animated.Text>
        </Pressable>
      ))}
    </View>
  );
}

/** Tabs with equal space between them. Long titles take from the margins around them. */
function place(titleWidths: number[], barWidth: number) {
  const count = titleWidths.length;
  const free = barWidth - titleWidths.reduce((total, width) => total + width, 0);
  // At most 30 on either side of a title, and never negative. Titles of 50 and 70 in a bar of 327
  // leave 207 free: the margin is 30, the gap 87, and the frames are 110 wide at 0 and 130 wide at
  // 197.
  const margin = Math.max(0, Math.min(30, free / count / 2));
  const gap = (free - 2 * margin * count) / Math.max(count - 1, 1);
  let x = 0;
  return titleWidths.map((titleWidth) => {
    const frame = { x, width: titleWidth + 2 * margin };
    x += frame.width + gap;
    return frame;
  });
}

/** Screen readers learn of a new page when it has come into view. */
function useShownPage(scrollX: Animated.Value, pageWidth: number) {
  const [page, setPage] = useState(0);
  useEffect(() => {
    // Rounding changes the page halfway: with pages 300 wide, an offset of 140 is still page 0 and
    // 160 is page 1.
    const listener = scrollX.addListener(({ value }) => setPage(Math.round(value / pageWidth)));
    return () => scrollX.removeListener(listener);
  }, [scrollX, pageWidth]);
  return page;
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 5,
    zIndex: 1,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 42,
    backgroundColor: '#fff',
    borderRadius: 99,
    ...CommonStyles.shadow,
  },
  tab: { alignItems: 'center', justifyContent: 'center' },
  title: { ...GlobalFonts.bold, flexShrink: 0, fontSize: 14 },
});
