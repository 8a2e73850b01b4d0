/*
 * Asks for the amount claimed, stores it for the current area and leads on to
 * 'NoReceiptDamageInfo'. The typed text is the only state; the number is worked out from it on
 * each render, so the two cannot drift apart.
 */
import { useState } from 'react';
import { Picture } from '../../../../Components/Picture';
import { Prompt } from '../../../../Components/Prompt';
import { StepPage } from '../../../../Components/StepPage';
import { TextInputHoveringLabel } from '../../../../Components/TextInputHoveringLabel';
import { useVehicleAndHousingStore } from '../../../../stores';
import { useArea } from '../../../../stores/areas';
import { readAmount } from './amount';
import { useWay } from './useDamage';

/** What the customer claims without a receipt. */
export function CostOfDamage() {
  const area = useArea();
  const leadTo = useWay();
  const [cost, setCost] = useState('');
  // Undefined as long as the text cannot be read as an amount. That one value marks the field as
  // incomplete, holds back the page button and is what gets stored.
  const demandAmount = readAmount(cost);
  const goOn = () => {
    useVehicleAndHousingStore.setIn(area, { demandAmount });
    leadTo('NoReceiptDamageInfo');
  };
  return (
    <StepPage
      canContinue={demandAmount !== undefined}
      onContinue={goOn}
      picture={<Picture group="VehicleAndHousingDamageStack" name="receipt" />}
    >
      <Prompt>Lütfen hasar için talep ettiğiniz tutarı yazınız.</Prompt>
      <TextInputHoveringLabel
        label="Talep Edilen Tutar (₺)"
        value={cost}
        onChangeText={setCost}
        isIncomplete={demandAmount === undefined}
        keyboardType="decimal-pad"
      />
    </StepPage>
  );
}
