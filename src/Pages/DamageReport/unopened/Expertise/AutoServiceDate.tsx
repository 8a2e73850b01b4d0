/*
 * Asks for the day and hour of an appointment with an auto service and then leads to the damage
 * summary. The chosen service arrives in the route params and is shown on top as a small card; the
 * params may be missing, and then the page starts with the prompt.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DateAndTime } from '../../../../Components/DateAndTime';
import { Prompt } from '../../../../Components/Prompt';
import { StepPage } from '../../../../Components/StepPage';
import type { DamageReportRoutes } from '../../../../navigation/routes/damageReport';
import { AutoServiceCardMini } from './AutoServiceCardMini';

/** When the car is brought to an auto service. */
export function AutoServiceDate({
  route: { params },
  navigation,
}: StackScreenProps<DamageReportRoutes, 'AutoServiceDate'>) {
  // An empty string stands for "not chosen yet", here and for the time.
  const [date, setDate] = useState('');
  const [time, setTime] = useState('');
  // Both values are needed to go on: a date with the time still '' keeps `canContinue` false.
  return (
    <StepPage
      canContinue={date !== '' && time !== ''}
      onContinue={() => navigation.navigate('NoReceiptDamageInfo')}
    >
      {params && <AutoServiceCardMini autoService={params.autoService} />}
      <Prompt style={styles.prompt}>
        Lütfen randevu almak istediğiniz tarih ve saat bilgilerini giriniz.
      </Prompt>
      <DateAndTime
        dateState={date}
        timeState={time}
        onChangeDate={setDate}
        onChangeTime={setTime}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({ prompt: { marginTop: 24 } });
