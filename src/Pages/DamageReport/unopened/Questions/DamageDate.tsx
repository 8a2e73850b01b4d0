/*
 * Asks for the date and time of the damage, stores both for the current area and lets `afterDate`
 * decide where to go. A date outside the insurance opens a warning and the customer stays on the
 * page, where he can pick another date and continue again.
 */
import { useState } from 'react';
import { DateAndTime } from '../../../../Components/DateAndTime';
import { Prompt } from '../../../../Components/Prompt';
import { StepPage } from '../../../../Components/StepPage';
import { WarningModal } from '../../../../Components/WarningModal';
import { useVehicleAndHousingStore } from '../../../../stores';
import { useArea } from '../../../../stores/areas';
import { DamagePicture } from './DamagePicture';
import { afterDate } from './questionOrder';
import { useDamage, useWay } from './useDamage';

/** When the damage has happened. */
export function DamageDate() {
  const area = useArea();
  const leadTo = useWay();
  const damage = useDamage();
  const [damageDate, setDamageDate] = useState('');
  const [damageTime, setDamageTime] = useState('');
  const [isWarned, setIsWarned] = useState(false);

  const goOn = () => {
    useVehicleAndHousingStore.setIn(area, { damageDate, damageTime });
    // The date is passed separately because `damage` was read when this render began and does not
    // carry the date stored just above.
    const next = afterDate(damage, damageDate);
    // 'not insured' is an answer, not a step, so it has to be caught before `leadTo`. With no next
    // step at all, nothing happens.
    if (next === 'not insured') setIsWarned(true);
    else if (next) leadTo(next);
  };

  return (
    <StepPage
      canContinue={damageDate !== '' && damageTime !== ''}
      onContinue={goOn}
      picture={<DamagePicture />}
    >
      <Prompt>Lütfen hasar tarih ve saat bilgilerini giriniz.</Prompt>
      <DateAndTime
        dateState={damageDate}
        timeState={damageTime}
        onChangeDate={setDamageDate}
        onChangeTime={setDamageTime}
      />
      <WarningModal
        visible={isWarned}
        setIsVisible={setIsWarned}
        header="Uyarı!"
        text="Seçtiğiniz tarih poliçe kapsamı dışındadır."
        buttonText="Tamam"
        onPress={() => setIsWarned(false)}
      />
    </StepPage>
  );
}
