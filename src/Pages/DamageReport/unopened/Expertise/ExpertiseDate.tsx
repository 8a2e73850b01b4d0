/*
 * Asks when the expert should look at the damage by video and stores the answer for the current
 * area. The choice lives in local state while the customer is picking and reaches the store only
 * through `goOn`. `ExpertiseInfo` comes next and reads date and time from that store.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DateAndTime } from '../../../../Components/DateAndTime';
import { Picture } from '../../../../Components/Picture';
import { Prompt } from '../../../../Components/Prompt';
import { StepPage } from '../../../../Components/StepPage';
import type { DamageReportRoutes } from '../../../../navigation/routes/damageReport';
import { useVehicleAndHousingStore } from '../../../../stores';
import { useArea } from '../../../../stores/areas';

/** When the expert looks at the damage. */
export function ExpertiseDate({
  navigation,
}: StackScreenProps<DamageReportRoutes, 'ExpertiseDate'>) {
  const area = useArea();
  // Both fields start empty on each mount, even if the store already holds an earlier appointment.
  const [expertiseDate, setExpertiseDate] = useState('');
  const [expertiseTime, setExpertiseTime] = useState('');
  const goOn = () => {
    // Has to happen before navigating: no params are passed along, so the next screen depends on
    // finding both values in the store. Leaving the page without continuing changes nothing there.
    useVehicleAndHousingStore.setIn(area, { expertiseDate, expertiseTime });
    navigation.navigate('ExpertiseInfo');
  };
  return (
    <StepPage
      canContinue={expertiseDate !== '' && expertiseTime !== ''}
      onContinue={goOn}
      picture={<Picture group="DaskAndHouse" name="illustration" style={styles.picture} />}
    >
      <Prompt>Lütfen görüntülü eksper istediğiniz tarih ve saati seçiniz.</Prompt>
      <DateAndTime
        dateState={expertiseDate}
        timeState={expertiseTime}
        onChangeDate={setExpertiseDate}
        onChangeTime={setExpertiseTime}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({ picture: { width: 200, height: 128 } });
