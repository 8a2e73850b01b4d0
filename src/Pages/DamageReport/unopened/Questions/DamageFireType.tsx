/*
 * Lets the customer pick the exact type of damage from a searchable list, stores it for the
 * current area and leads on to 'IsStuffDamaged'. Which types are on offer depends on the demand
 * type given earlier.
 */
import { useState } from 'react';
import { Prompt } from '../../../../Components/Prompt';
import { StepPage } from '../../../../Components/StepPage';
import { TextInputHoveringLabel } from '../../../../Components/TextInputHoveringLabel';
import { useVehicleAndHousingStore } from '../../../../stores';
import { useArea } from '../../../../stores/areas';
import { DamagePicture } from './DamagePicture';
import { disasterTypes } from './questionOrder';
import { useDamage, useWay } from './useDamage';

/** What kind of fire, disaster or evil deed it was. */
export function DamageFireType() {
  const area = useArea();
  const leadTo = useWay();
  // Picks the list in `disasterTypes`. A demand type without a list there gives the field
  // undefined as its data instead of failing on `map`.
  const { demandType } = useDamage();
  const [disasterType, setDisasterType] = useState('');
  const goOn = () => {
    useVehicleAndHousingStore.setIn(area, { disasterType });
    leadTo('IsStuffDamaged');
  };
  return (
    <StepPage canContinue={disasterType !== ''} onContinue={goOn} picture={<DamagePicture />}>
      <Prompt>Lütfen hasar tipini seçiniz.</Prompt>
      <TextInputHoveringLabel
        inputType="searchable"
        label="Hasar Tipi"
        data={disasterTypes[demandType]?.map((value) => ({ value }))}
        value={disasterType}
        onChangeText={setDisasterType}
      />
    </StepPage>
  );
}
