/*
 * Asks for the day and the hour of the courier's visit. Local state feeds the picker, and two
 * effects copy each change into the damage store, so nothing is left to save when the customer
 * goes on to `ExtraInfo`.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { DateAndTime } from '../../Components/DateAndTime';
import { Picture } from '../../Components/Picture';
import { Prompt } from '../../Components/Prompt';
import { StepPage } from '../../Components/StepPage';
import type { PhoneDamageRoutes } from '../../navigation/routes/phoneDamage';
import { useDamagePhoneStore } from '../../stores';

/** When the courier comes. Who chooses his address anew chooses the time anew, too. */
export function DeliveryDate({ navigation }: StackScreenProps<PhoneDamageRoutes, 'DeliveryDate'>) {
  // Both start empty rather than from the store, and the button waits until both are filled.
  const [date, setDate] = useState('');
  const [time, setTime] = useState('');
  // The store's setters are renamed because the local ones already bear these names.
  const { setDate: keepDate, setTime: keepTime } = useDamagePhoneStore();
  // This also runs on mount, when `date` is still empty, and so clears a day stored on an earlier
  // visit. Without that, the old day would remain in the store while the picker shows none. The
  // effect for the time does the same.
  useEffect(() => keepDate(date), [date, keepDate]);
  useEffect(() => keepTime(time), [time, keepTime]);
  return (
    <StepPage
      canContinue={date !== '' && time !== ''}
      onContinue={() => navigation.navigate('ExtraInfo')}
      picture={<Picture group="PhoneDamageStack" name="bikeMan" style={styles.picture} />}
    >
      <Prompt>Lütfen teslimatın alınmasını istediğiniz tarih ve saat bilgilerini giriniz.</Prompt>
      <DateAndTime
        dateState={date}
        timeState={time}
        onChangeDate={setDate}
        onChangeTime={setTime}
        firstDay={new Date()}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({ picture: { width: 171, height: 128 } });
