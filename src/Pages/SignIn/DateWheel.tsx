/*
 * Lets a day be chosen on three wheels for day, month and year. The date stays one string in the
 * parent: it is split to find the row of each wheel, and a turned wheel replaces its own part of
 * the string. Impossible days are let through, so the parent must check the result before it uses
 * it.
 */
import type { Dispatch, SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../Components/Text';
import type { Identifier } from '../../Components/useIdentifier';
import dayjs from '../../dayjs';
import { TurningRows } from '../../platform/turningRows';
import { useColors } from '../../theme';

interface DateWheelProps extends Partial<Identifier> {
  /**
   * "YYYY-MM-DD". It may be a day that does not exist, such as "2025-02-31": on the way from one
   * month to another the wheel must not lose the day.
   */
  value: string;
  setValue: Dispatch<SetStateAction<string>>;
  firstYear: number;
  lastYear: number;
}

const ROW_HEIGHT = 36;
const ROWS_IN_VIEW = 5;
/**
 * The space that lets the first and last rows reach the middle: 36 * (5 - 1) / 2 = 72, two rows.
 */
const MARGIN = (ROW_HEIGHT * (ROWS_IN_VIEW - 1)) / 2;

/**
 * Both ends are included: numbers(3, 5) gives "3", "4", "5".
 */
const numbers = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => String(first + index));

/**
 * Not shortened for shorter months, so the row of day 31 exists whatever the month.
 */
const days = numbers(1, 31);
const months = numbers(1, 12).map((month) => dayjs(month, 'M').format('MMMM'));

/** A day, turned to on three wheels. */
export function DateWheel({ value, setValue, firstYear, lastYear, ...identifier }: DateWheelProps) {
  const { primary } = useColors();
  // Months and days count from 1 but rows from 0, hence the - 1 and + 1 below. Turning
  // "2025-01-31" to February calls turn(1, 2) and gives "2025-02-31".
  const [year = 0, month = 0, day = 0] = value.split('-').map(Number);

  // Two wheels may turn at once: each changes its own part alone.
  const turn = (part: number, number: number) =>
    setValue((current) =>
      current
        .split('-')
        .map((text, position) => (position === part ? String(number).padStart(2, '0') : text))
        .join('-'),
    );

  return (
    <View {...identifier} style={styles.wheels}>
      <View style={[styles.middle, { borderColor: primary }]} />
      <Wheel label="Gün" rows={days} row={day - 1} onTurn={(row) => turn(2, row + 1)} />
      <Wheel label="Ay" rows={months} row={month - 1} onTurn={(row) => turn(1, row + 1)} />
      <Wheel
        label="Yıl"
        rows={numbers(firstYear, lastYear)}
        row={year - firstYear}
        onTurn={(row) => turn(0, firstYear + row)}
      />
    </View>
  );
}

interface WheelProps {
  label: string;
  rows: string[];
  /**
   * Zero-based. A row outside the list highlights nothing and gets an empty label.
   */
  row: number;
  onTurn: (row: number) => void;
}

/**
 * Clamps the turned row to the list before passing it on: with 31 rows, -1 becomes 0 and 33
 * becomes 30. The texts serve as keys, so they must differ within one wheel.
 */
const Wheel = ({ label, rows, row, onTurn }: WheelProps) => (
  <View style={styles.wheel}>
    <TurningRows
      label={label}
      rowLabel={rows[row] ?? ''}
      row={row}
      // A finger can pull the ends beyond the middle.
      onTurn={(turned) => onTurn(Math.min(Math.max(turned, 0), rows.length - 1))}
      rowHeight={ROW_HEIGHT}
      margin={MARGIN}
    >
      {rows.map((text, position) => (
        <Text
          key={text}
          typography={position === row ? 'h2' : 'text16'}
          color={position === row ? 'navyBlue' : 'lightGreyBlue'}
          center
          style={styles.row}
        >
          {text}
        </Text>
      ))}
    </TurningRows>
  </View>
);

/**
 * The frame lies from 72 to 108, exactly over the third of the five rows, and lets touches through
 * to the wheels beneath it.
 */
const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', height: ROW_HEIGHT * ROWS_IN_VIEW },
  middle: {
    position: 'absolute',
    top: MARGIN,
    width: '100%',
    height: ROW_HEIGHT,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    pointerEvents: 'none',
  },
  wheel: { flex: 1 },
  row: { height: ROW_HEIGHT, lineHeight: ROW_HEIGHT },
});
