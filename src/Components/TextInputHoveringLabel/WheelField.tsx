/*
 * Keeps a draft of the day or time while a dialog with wheels is open, and reports it only when
 * "Seç" is pressed. That button waits until the draft lies within the limits and, for a day,
 * really exists. Drafts and limits are text with leading zeros and the largest unit first, so
 * comparing them as strings puts them in order.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import dayjs from '../../dayjs';
import type { DateFieldProps } from '../../platform/dateField';
import { DialogWindow } from '../Overlays/DialogWindow';
import { Pressable } from '../Pressable';
import { Text } from '../Text';
import { useIdentifier } from '../useIdentifier';
import { Wheels, wheelsOfDay, wheelsOfTime } from '../Wheels';

const OLDEST_CUSTOMER = 120;
/** Nobody plans further ahead. */
const YEARS_AHEAD = 10;

const yearOf = (day: string) => Number(day.slice(0, 4));

/** Shows its children, and on a press wheels that turn to a day or a time. */
export function WheelField({
  label,
  mode,
  value,
  begin = dayjs().format(mode === 'date' ? 'YYYY-MM-DD' : 'HH:mm'),
  min,
  max,
  onChange,
  onFocusChange,
  children,
  ...identifier
}: DateFieldProps) {
  const identify = useIdentifier();
  const [isOpen, setIsOpen] = useState(false);
  // The wheels stay where they were left, until the field gets another value.
  const [turned, setTurned] = useState(value || begin);
  const [known, setKnown] = useState(value);
  // Set while rendering, so React starts over before it draws the old draft. Storing the new value
  // ends the repetition. An emptied value leaves the wheels alone.
  if (known !== value) {
    setKnown(value);
    if (value) setTurned(value);
  }
  // The limit that the draft breaks, if any: with a min of 2024-03-10, a draft of 2024-02-28 gives
  // that min. It also locks the button and fills the line below the wheels.
  const limit = min && turned < min ? min : max && turned > max ? max : undefined;

  const open = () => {
    Keyboard.dismiss();
    // The dialog thus opens on a day within the limits, though the wheels may be turned out of
    // them again.
    if (limit) setTurned(limit);
    setIsOpen(true);
    onFocusChange(true);
  };
  const close = () => {
    setIsOpen(false);
    onFocusChange(false);
  };

  // Each missing limit gets a year of its own: in 2025, with neither given, the wheels run from
  // 1905 to 2035.
  const year = dayjs().year();
  return (
    <>
      <Pressable role="button" onPress={open} style={styles.field} {...identifier}>
        {children}
      </Pressable>
      <DialogWindow
        isOpen={isOpen}
        title={label}
        buttons={[
          {
            label: 'Seç',
            // The value is reported before the field counts as left.
            action: () => {
              onChange(turned);
              close();
            },
          },
        ]}
        canContinue={!limit && (mode === 'time' || dayjs(turned, 'YYYY-MM-DD', true).isValid())}
        onClose={close}
        identifiers={{
          close: identify('closeDatePicker'),
          buttons: [identify('dateSelectButton')],
        }}
      >
        <Wheels
          {...identify('datePicker')}
          wheels={
            mode === 'time'
              ? wheelsOfTime
              : wheelsOfDay(
                  min ? yearOf(min) : year - OLDEST_CUSTOMER,
                  max ? yearOf(max) : year + YEARS_AHEAD,
                )
          }
          value={turned}
          setValue={setTurned}
        />
        <Text typography="text" color="blueGrey" center style={styles.limit}>
          {limit &&
            `${limit === min ? 'En erken' : 'En geç'} ${dayjs(limit).format('D MMMM YYYY')}`}
        </Text>
      </DialogWindow>
    </>
  );
}

const styles = StyleSheet.create({
  field: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  // Keeps its place while there is nothing to say.
  limit: { height: 20, marginTop: 8, lineHeight: 20 },
});
