/*
 * Pairs a date field with a time field, both run by the same input component in its picker mode.
 * Both values belong to the caller: they come in as strings, and each field reports its changes
 * through its own callback.
 */
import { TextInputHoveringLabel } from './TextInputHoveringLabel';
import { useIdentifier } from './useIdentifier';

interface DateAndTimeProps {
  /** "DD/MM/YYYY", empty until it is chosen. */
  dateState: string;
  /** "HH:mm" */
  timeState: string;
  onChangeDate: (date: string) => void;
  onChangeTime: (time: string) => void;
  /** Any, unless told otherwise. */
  firstDay?: Date;
}

/** When something has happened, or is to happen. */
export function DateAndTime({
  dateState,
  timeState,
  onChangeDate,
  onChangeTime,
  firstDay,
}: DateAndTimeProps) {
  // Gives the fields separate identifiers, "date" and "time". The lower limit firstDay reaches
  // only the date field.
  const identify = useIdentifier();
  return (
    <>
      <TextInputHoveringLabel
        {...identify('date')}
        inputType="dateTimePicker"
        label="Tarih"
        minDateValue={firstDay}
        value={dateState}
        onChangeText={onChangeDate}
      />
      <TextInputHoveringLabel
        {...identify('time')}
        inputType="dateTimePicker"
        dateType="time"
        label="Saat"
        value={timeState}
        onChangeText={onChangeTime}
      />
    </>
  );
}
