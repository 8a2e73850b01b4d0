import { TextInputHoveringLabel } from './TextInputHoveringLabel';
import { useIdentifier } from './useIdentifier';

interface DateAndTimeProps {
  /** "DD/MM/YYYY", empty until it is chosen. */
  dateState: string;
  /** "HH:mm" */
  timeState: string;
  onChangeDate: (date: string) => void;
  onChangeTime: (time: string) => void;
}

/** When something has happened, or is to happen. */
export function DateAndTime({
  dateState,
  timeState,
  onChangeDate,
  onChangeTime,
}: DateAndTimeProps) {
  const identify = useIdentifier();
  return (
    <>
      <TextInputHoveringLabel
        {...identify('date')}
        inputType="dateTimePicker"
        label="Tarih"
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
