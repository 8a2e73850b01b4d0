import { StyleSheet } from 'react-native';
import dayjs from '../../dayjs';
import { DateField } from '../../platform/dateField';
import { useColors } from '../../theme';
import { Text } from '../Text';
import type { FieldProps } from './field.types';
import { readDate, readTime, shownDate } from './formDate';
import { valueText } from './valueText';

const limit = (date?: Date) => date && dayjs(date).format('YYYY-MM-DD');

interface DateTimeFieldProps extends FieldProps {
  onFocusChange: (isFocused: boolean) => void;
}

/** Chosen in the phone's or the browser's own date or time dialog. */
export function DateTimeField({
  value,
  onChangeText,
  dateType = 'date',
  dateFormat,
  minDateValue,
  maxDateValue,
  textStyle,
  testID,
  accessibilityLabel,
  'aria-labelledby': labelledBy,
  onFocusChange,
}: DateTimeFieldProps) {
  const { navyBlue } = useColors();
  const common = { onFocusChange, testID, accessibilityLabel, 'aria-labelledby': labelledBy };
  const style = [valueText, styles.value, { color: navyBlue }, textStyle];

  if (dateType === 'time') {
    const time = readTime(value);
    return (
      <DateField {...common} mode="time" value={time} onChange={onChangeText}>
        <Text style={style}>{time}</Text>
      </DateField>
    );
  }
  return (
    <DateField
      {...common}
      mode="date"
      value={readDate(value)}
      min={limit(minDateValue)}
      max={limit(maxDateValue)}
      onChange={(chosen) => onChangeText(dayjs(chosen).format('DD/MM/YYYY'))}
    >
      <Text style={style}>{shownDate(value, dateFormat)}</Text>
    </DateField>
  );
}

const styles = StyleSheet.create({
  value: { height: '100%', paddingHorizontal: 12, lineHeight: 44 },
});
