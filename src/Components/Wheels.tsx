import type { Dispatch, SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';
import dayjs from '../dayjs';
import { TurningRows } from '../platform/turningRows';
import { useColors } from '../theme';
import { Text } from './Text';
import { type Identifier, region } from './useIdentifier';

/** Turns one number of a text such as "2025-03-01" or "09:30". */
interface WheelOf {
  label: string;
  /** Which of the numbers. */
  part: number;
  /** The number of the first row. */
  first: number;
  rows: string[];
}

const numbers = (first: number, last: number, length = 1) =>
  Array.from({ length: last - first + 1 }, (_, index) =>
    String(first + index).padStart(length, '0'),
  );

const months = numbers(1, 12).map((month) => dayjs(month, 'M').format('MMMM'));

export const wheelsOfDay = (firstYear: number, lastYear: number): WheelOf[] => [
  { label: 'Gün', part: 2, first: 1, rows: numbers(1, 31) },
  { label: 'Ay', part: 1, first: 1, rows: months },
  { label: 'Yıl', part: 0, first: firstYear, rows: numbers(firstYear, lastYear) },
];

export const wheelsOfTime: WheelOf[] = [
  { label: 'Saat', part: 0, first: 0, rows: numbers(0, 23, 2) },
  { label: 'Dakika', part: 1, first: 0, rows: numbers(0, 59, 2) },
];

interface WheelsProps extends Partial<Identifier> {
  wheels: WheelOf[];
  /**
   * It may be a day that does not exist, such as "2025-02-31": on the way from one month to another the
   * wheels must not lose the day.
   */
  value: string;
  setValue: Dispatch<SetStateAction<string>>;
}

const ROW_HEIGHT = 36;
const ROWS_IN_VIEW = 5;
const MARGIN = (ROW_HEIGHT * (ROWS_IN_VIEW - 1)) / 2;

/** A day or a time, turned to. */
export function Wheels({ wheels, value, setValue, ...identifier }: WheelsProps) {
  const { primary } = useColors();
  const parts = value.split(/\D/);

  // Two wheels may turn at once: each changes its own part alone.
  const turn = (part: number, number: number) =>
    setValue((current) =>
      current
        .split(/\b/)
        .map((text, position) => (position === 2 * part ? String(number).padStart(2, '0') : text))
        .join(''),
    );

  return (
    <View {...region(identifier)} style={styles.wheels}>
      <View style={[styles.middle, { borderColor: primary }]} />
      {wheels.map(({ label, part, first, rows }) => (
        <Wheel
          key={label}
          label={label}
          rows={rows}
          row={Number(parts[part]) - first}
          onTurn={(row) => turn(part, first + row)}
        />
      ))}
    </View>
  );
}

interface WheelProps {
  label: string;
  rows: string[];
  row: number;
  onTurn: (row: number) => void;
}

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
