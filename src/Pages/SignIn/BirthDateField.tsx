import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { DateWheel } from '../../Components/DateWheel';
import { DialogCard } from '../../Components/Overlays/DialogCard';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useIdentifier } from '../../Components/useIdentifier';
import dayjs from '../../dayjs';
import { OverlayWindow } from '../../platform/overlayWindow';

interface BirthDateFieldProps {
  /** "YYYY-MM-DD", or empty while none is chosen. */
  value: string;
  onChange: (value: string) => void;
}

const OLDEST_CUSTOMER = 120;

export function BirthDateField({ value, onChange }: BirthDateFieldProps) {
  const identify = useIdentifier();
  const [isOpen, setIsOpen] = useState(false);
  const today = dayjs().format('YYYY-MM-DD');
  const [turned, setTurned] = useState(today);
  const close = () => setIsOpen(false);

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
      <OverlayWindow isOpen={isOpen} label="Doğum Tarihi" onBack={close}>
        <View style={styles.backdrop}>
          <DialogCard
            width={0.85}
            top={0.6}
            title="Doğum Tarihi"
            buttons={[
              {
                label: 'Seç',
                action: () => {
                  onChange(turned);
                  close();
                },
              },
            ]}
            canContinue={dayjs(turned, 'YYYY-MM-DD', true).isValid() && turned <= today}
            onButton={(button) => button?.action()}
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
          </DialogCard>
        </View>
      </OverlayWindow>
    </>
  );
}

const styles = StyleSheet.create({ backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' } });
