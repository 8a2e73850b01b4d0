/*
 * Stands between a form's text and the picker. Days go in as "YYYY-MM-DD" through readDate and
 * come back through formDay, while times stay "HH:mm" both ways. DateField and WheelField take the
 * same props, so the rest need not know which one is in use.
 */
import { StyleSheet } from 'react-native';
import dayjs, { formDay, shownDate } from '../../dayjs';
import { DateField } from '../../platform/dateField';
import { useColors } from '../../theme';
import { Icon } from '../Icon';
import { Text } from '../Text';
import type { FieldProps } from './field.types';
import { readDate, readTime } from './formDate';
import { RightSlot } from './RightSlot';
import { valueText } from './valueText';
import { WheelField } from './WheelField';

/**
 * Limits get the same form as the value, without a time of day, because WheelField compares them
 * as text. A missing limit stays undefined and does not bind.
 */
const limit = (date?: Date) => date && dayjs(date).format('YYYY-MM-DD');

const USUAL_BIRTH_DATE = '1985-01-01';

interface DateTimeFieldProps extends FieldProps {
  onFocusChange: (isFocused: boolean) => void;
}

/** Chosen in the phone's own date or time dialog, or on wheels where there is none. */
export function DateTimeField({
  label,
  value,
  onChangeText,
  dateType = 'date',
  isBirthDate = false,
  hasWheels = false,
  dateFormat,
  minDateValue,
  maxDateValue,
  forceDisabled,
  textStyle,
  testID,
  accessibilityLabel,
  'aria-labelledby': labelledBy,
  onFocusChange,
}: DateTimeFieldProps) {
  const { navyBlue, primary } = useColors();
  const isTime = dateType === 'time';
  const icon = (
    <RightSlot loading={false}>
      <Icon name={isTime ? 'Clock' : 'Calendar'} size={24} color={primary} strokeWidth={5} />
    </RightSlot>
  );
  // Nothing can be pressed then, and the value is not drawn either, only the icon.
  if (forceDisabled) return icon;

  // DateField may be undefined, and hasWheels passes over it even where it exists.
  const Field = (!hasWheels && DateField) || WheelField;
  return (
    <Field
      label={label}
      mode={dateType}
      value={isTime ? readTime(value) : readDate(value)}
      begin={isBirthDate ? USUAL_BIRTH_DATE : undefined}
      min={limit(minDateValue)}
      max={limit(maxDateValue)}
      onChange={(chosen) => onChangeText(isTime ? chosen : formDay(chosen))}
      onFocusChange={onFocusChange}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      aria-labelledby={labelledBy}
    >
      <Text style={[valueText, styles.value, { color: navyBlue }, textStyle]}>
        {isTime ? readTime(value) : shownDate(value ?? readDate(), dateFormat)}
      </Text>
      {icon}
    </Field>
  );
}

const styles = StyleSheet.create({ value: { paddingHorizontal: 12 } });
