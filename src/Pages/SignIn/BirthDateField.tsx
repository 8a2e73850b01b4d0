/*
 * Shows a chosen birth date in a text field and lets the customer pick one in a dialog with
 * wheels. The wheels change a draft kept here; the parent hears of it through onChange when the
 * button is pressed. Closing the dialog otherwise leaves the parent's value as it was.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { DialogWindow } from '../../Components/Overlays/DialogWindow';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useIdentifier } from '../../Components/useIdentifier';
import dayjs from '../../dayjs';
import { DateWheel } from './DateWheel';

interface BirthDateFieldProps {
  /** "YYYY-MM-DD", or empty while none is chosen. */
  value: string;
  onChange: (value: string) => void;
}

/**
 * In years: in 2025 the first wheel year is 2025 - 120 = 1905.
 */
const OLDEST_CUSTOMER = 120;

export function BirthDateField({ value, onChange }: BirthDateFieldProps) {
  const identify = useIdentifier();
  const [isOpen, setIsOpen] = useState(false);
  // Zero-padded year-month-day text sorts like the days themselves, so the dialog can test for a
  // future day with a plain string comparison.
  const today = dayjs().format('YYYY-MM-DD');
  // The draft may be an impossible day such as "2025-02-31"; the strict parse below then disables
  // the button.
  const [turned, setTurned] = useState(today);
  const close = () => setIsOpen(false);
  const choose = () => {
    onChange(turned);
    close();
  };

  return (
    <>
      <TextInputHoveringLabel
        {...identify('birthDate')}
        inputType="searchable"
        label="Doğum Tarihi"
        value={value && dayjs(value).format('DD / MM / YY')}
        onTouch={() => {
          Keyboard.dismiss();
          setIsOpen(true);
        }}
        onChangeText={onChange}
      />
      <DialogWindow
        isOpen={isOpen}
        title="Doğum Tarihi"
        buttons={[{ label: 'Seç', action: choose }]}
        canContinue={dayjs(turned, 'YYYY-MM-DD', true).isValid() && turned <= today}
        onClose={close}
        identifiers={{
          close: identify('closeDatePicker'),
          buttons: [identify('dateSelectButton')],
        }}
      >
        <DateWheel
          {...identify('datePicker')}
          value={turned}
          setValue={setTurned}
          firstYear={dayjs().year() - OLDEST_CUSTOMER}
          lastYear={dayjs().year()}
        />
      </DialogWindow>
    </>
  );
}
