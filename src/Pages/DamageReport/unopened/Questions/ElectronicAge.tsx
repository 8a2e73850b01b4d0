/*
 * Asks for the age of the device and leads on to 'IsRepairComplete', except for the oldest group,
 * which gets a warning and stays here. Once the warning is closed, another age can be chosen.
 */
import { useState } from 'react';
import { WarningModal } from '../../../../Components/WarningModal';
import { ChoiceCards } from './ChoiceCards';
import { useWay } from './useDamage';

/**
 * Used as the option and in the comparison, so the wording can change without breaking the check.
 */
const TOO_OLD = '10 Yaş ve Üzeri';

/** Old devices are not insured. */
export function ElectronicAge() {
  const leadTo = useWay();
  const [age, setAge] = useState('');
  const [isWarned, setIsWarned] = useState(false);
  return (
    <ChoiceCards
      prompt="Lütfen cihaz yaşını (üretim yılına göre) seçin."
      options={['0 - 5 Yaş', '5 - 7 Yaş', '7 - 10 Yaş', TOO_OLD, 'Diğer']}
      chosen={age}
      onChoose={setAge}
      onContinue={() => (age === TOO_OLD ? setIsWarned(true) : leadTo('IsRepairComplete'))}
    >
      <WarningModal
        visible={isWarned}
        setIsVisible={setIsWarned}
        header="Uyarı!"
        text="10 yaş üzeri cihazlar teminat dışıdır."
        buttonText="Tamam"
        onPress={() => setIsWarned(false)}
      />
    </ChoiceCards>
  );
}
