/*
 * Lays packages out as columns and their covers as rows in a window over the current screen. The
 * caller owns `isOpen`; the close button, going back and a turn of the phone all report through
 * `setIsOpen`. The window shows only while the screen has focus, and that same condition drives
 * the orientation, so the two change together. Column widths are worked out anew from the window
 * size at each render, which lets the layout follow a turn.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { Text } from '../../Components/Text';
import type { Identifier } from '../../Components/useIdentifier';
import { keepLandscape, keepPortrait } from '../../platform/orientation';
import { OverlayWindow } from '../../platform/overlayWindow';
import { PhoneTurns } from '../../platform/phoneTurns';
import { withoutFailing } from '../../platform/withoutFailing';
import { useColors } from '../../theme';
import { CoverValue } from './CoverValue';
import type { IComparison } from './packages';

/** Points. The columns share the width of the screen as long as they stay readable. */
const COLUMN = { narrowest: 80, narrow: 100, widest: 200 };
const MARGIN = 12;

interface ComparisonTableProps {
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
  title: string;
  /**
   * The values of a row stand in the order of `titles`, since a value is matched to its package by
   * position alone. Rows are keyed by `label`, so two rows need different labels.
   */
  comparison: IComparison;
  closeIdentifier: Partial<Identifier>;
}

/**
 * All packages side by side on a screen that lies on its side. Turning the phone opens and closes
 * it, too.
 */
export function ComparisonTable({
  isOpen,
  setIsOpen,
  title,
  comparison: { titles, rows },
  closeIdentifier,
}: ComparisonTableProps) {
  const isFocused = useIsFocused();
  // Losing focus hides the table without resetting `isOpen`, so it can come back with the screen.
  // `PhoneTurns` is likewise mounted only under focus, so that turning the phone on another screen
  // does not open this table.
  const isShown = isOpen && isFocused;
  useEffect(() => {
    if (!isShown) return;
    withoutFailing(keepLandscape);
    // Runs on closing, on losing focus and on unmounting. Without it the screens that follow would
    // be left in landscape.
    return () => {
      withoutFailing(keepPortrait);
    };
  }, [isShown]);

  const { primary } = useColors();
  const { width } = useWindowDimensions();
  const { left, right } = useSafeAreaInsets();
  // Insets and margins come off first, as the columns may use only what is left: 800 points
  // without insets leave 776.
  const available = width - left - right - 2 * MARGIN;
  // A browser may leave the screen upright. There the covers get lines of their own.
  const isNarrow = available / (titles.length + 1) < COLUMN.narrow;
  // With three packages, 776 / 4 = 194 is wide enough, so the covers keep a column of their own.
  // At 366 points, 366 / 4 = 91.5 is below 100, so only the three packages count as columns.
  const columns = isNarrow ? titles.length : titles.length + 1;
  // In the narrow case above a column gets 366 / 3 = 122. Five packages would get 73.2, which is
  // raised to 80; the 400 points they then need exceed the table's 366, and the horizontal
  // scrolling reaches the rest. Two packages on 900 points would get 300, which is cut to 200, and
  // the table is centred at 600.
  const column = Math.min(Math.max(available / columns, COLUMN.narrowest), COLUMN.widest);
  const cell = [styles.cell, { width: column }];
  // In the narrow layout a cover's name spans all the package columns, above its values.
  const line = [styles.line, { width: titles.length * column }];
  const close = () => setIsOpen(false);
  return (
    <>
      {isFocused && <PhoneTurns onTurn={setIsOpen} />}
      <OverlayWindow isOpen={isShown} isStill label={title} onBack={close}>
        <SafeAreaView style={styles.page}>
          <View style={[styles.table, { width: Math.min(available, columns * column) }]}>
            <View style={[styles.bar, { backgroundColor: primary }]}>
              <Text typography="h2" color="white" style={styles.title}>
                {title}
              </Text>
              <CloseButton {...closeIdentifier} color="white" onPress={close} />
            </View>
            <ScrollView horizontal>
              <View>
                <View style={[styles.row, styles.head]}>
                  {!isNarrow && <View style={cell} />}
                  {titles.map((name, position) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: two packages may have one name
                    <View key={position} style={cell}>
                      <Text typography={column < COLUMN.narrow ? 'h6' : 'h5'} color="navyBlue">
                        {name}
                      </Text>
                    </View>
                  ))}
                </View>
                <ScrollView>
                  {rows.map(({ label, values }) => (
                    <View key={label} style={[styles.row, isNarrow && styles.lines]}>
                      <View style={isNarrow ? line : cell}>
                        <Text color="blueGrey">{label}</Text>
                      </View>
                      <View style={styles.values}>
                        {values.map((value, position) => (
                          // biome-ignore lint/suspicious/noArrayIndexKey: a value stands under its package
                          <View key={position} style={cell}>
                            <CoverValue value={value} />
                          </View>
                        ))}
                      </View>
                    </View>
                  ))}
                </ScrollView>
              </View>
            </ScrollView>
          </View>
        </SafeAreaView>
      </OverlayWindow>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  table: { flex: 1, alignSelf: 'center', paddingTop: MARGIN },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  title: { flex: 1 },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: '#eef1f6' },
  head: { backgroundColor: '#f5f8fc' },
  cell: { justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 8 },
  values: { flexDirection: 'row' },
  lines: { flexDirection: 'column' },
  line: { paddingTop: 10, paddingHorizontal: 8 },
});
