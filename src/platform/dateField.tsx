import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import dayjs from 'dayjs';
import { type ComponentType, type PropsWithChildren, useState } from 'react';
import {
  Button,
  Platform,
  // biome-ignore lint/style/noRestrictedImports: no browser has this field
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import { OverlayWindow } from './overlayWindow';

/** Days are "YYYY-MM-DD" and times "HH:mm", so that no time zone can shift them. */
export interface DateFieldProps extends PropsWithChildren {
  /** What is chosen. */
  label: string;
  mode: 'date' | 'time';
  /** Empty while nothing is chosen. */
  value: string;
  /** Where an empty one begins, instead of now. */
  begin?: string;
  min?: string;
  max?: string;
  onChange: (value: string) => void;
  /** While the dialog is open. */
  onFocusChange: (isFocused: boolean) => void;
  testID?: string;
  accessibilityLabel?: string;
  'aria-labelledby'?: string;
}

const formats = { date: 'YYYY-MM-DD', time: 'HH:mm' };
const now = (mode: DateFieldProps['mode']) => dayjs().format(formats[mode]);

/**
 * On old days the app's clock and that of the phone's dialogs may be an hour apart. So days are told
 * at noon, and times as today's.
 */
const toDate = (mode: DateFieldProps['mode'], text: string) =>
  dayjs(mode === 'date' ? `${text}T12:00` : `${now('date')}T${text}`).toDate();

function PhoneDateField({
  label,
  mode,
  value,
  begin,
  min,
  max,
  onChange,
  onFocusChange,
  children,
  ...identifier
}: DateFieldProps) {
  const [turned, setTurned] = useState<Date>();
  const minimumDate = min ? toDate(mode, min) : undefined;
  const maximumDate = max ? toDate(mode, max) : undefined;
  const choose = (date: Date) => onChange(dayjs(date).format(formats[mode]));

  const open = () => {
    onFocusChange(true);
    const wished = value || begin || now(mode);
    // Unturned, the wheels would show the nearest day that is allowed, and give the one wished.
    const current = toDate(mode, min && wished < min ? min : max && wished > max ? max : wished);
    if (Platform.OS === 'ios') {
      setTurned(current);
      return;
    }
    DateTimePickerAndroid.open({
      mode,
      value: current,
      minimumDate,
      maximumDate,
      is24Hour: true,
      firstDayOfWeek: 1,
      positiveButton: { label: 'Tamam' },
      negativeButton: { label: 'Vazgeç' },
      onValueChange: (_, date) => {
        choose(date);
        onFocusChange(false);
      },
      onDismiss: () => onFocusChange(false),
    });
  };
  const close = () => {
    setTurned(undefined);
    onFocusChange(false);
  };

  return (
    <>
      <Pressable role="button" onPress={open} style={styles.field} {...identifier}>
        {children}
      </Pressable>
      <OverlayWindow slides label={label} isOpen={turned !== undefined} onBack={close}>
        <Pressable accessibilityLabel="Vazgeç" onPress={close} style={styles.above} />
        <View style={styles.wheels}>
          <View style={styles.buttons}>
            <Button title="Vazgeç" onPress={close} />
            <Button
              title="Tamam"
              onPress={() => {
                if (turned) choose(turned);
                close();
              }}
            />
          </View>
          {turned && (
            <DateTimePicker
              mode={mode}
              value={turned}
              minimumDate={minimumDate}
              maximumDate={maximumDate}
              display="spinner"
              locale="tr-TR"
              themeVariant="light"
              onValueChange={(_, date) => setTurned(date)}
            />
          )}
        </View>
      </OverlayWindow>
    </>
  );
}

/** Shows its children, and on a press the phone's own date or time dialog. */
export const DateField: ComponentType<DateFieldProps> | undefined = PhoneDateField;

const styles = StyleSheet.create({
  field: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  above: { flex: 1 },
  wheels: {
    paddingBottom: 30,
    backgroundColor: '#fff',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    boxShadow: '0 0 20px rgba(0, 0, 0, 0.2)',
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', padding: 12 },
});
