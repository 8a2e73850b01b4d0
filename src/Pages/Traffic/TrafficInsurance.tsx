/*
 * Shows the form with which a traffic purchase begins, and sends the customer on by the process
 * type he picks. The route parameters prefill it when he comes from an existing policy. On
 * continue, the purchase store is emptied and given the new plate, and then a renewal starts its
 * look-up while a second-hand purchase opens `ProcessType`.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useForm } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { FirstStep } from '../../Purchase/FirstStep';
import { BlueCar } from '../../Purchase/Vehicle/BlueCar';
import { PlateFields } from '../../Purchase/Vehicle/PlateFields';
import { plateNumber } from '../../Purchase/Vehicle/plate';
import { useInsurance, useTempTrafficStore } from '../../stores';
import { type Area, useArea } from '../../stores/areas';
import {
  RENEWAL,
  SECOND_HAND,
  type TrafficFields,
  trafficFields,
  trafficRules,
} from './trafficFields';
import { useRenewal } from './useRenewal';

const processTypes: { value: TrafficFields['processType'] }[] = [
  { value: RENEWAL },
  { value: SECOND_HAND },
];

/** Who buys a traffic insurance, and for which car. */
export function TrafficInsurance({
  navigation,
  route,
}: StackScreenProps<TrafficRoutes, 'TrafficInsurance'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  // A policy passed without `renewal` fills in the plate but leaves the process type to be chosen.
  const form = useForm(trafficRules, () => trafficFields(route.params));
  const renew = useRenewal();
  // The process type and the plate stay locked as long as the TCKN has a fault.
  const isLocked = form.fault('tckn') !== undefined;

  const goOn = () => {
    const { processType, cityCode, plate } = form.now();
    // Has to come before `renew`, which takes no arguments and looks the car up by the stored
    // plate.
    beginPurchase(area, { processType, cityCode, plate: plateNumber({ cityCode, plate }) });
    return processType === RENEWAL ? renew() : navigation.navigate('ProcessType');
  };

  return (
    <FirstStep form={form} action={goOn} picture={<BlueCar />} control="continue">
      <TextInputHoveringLabel
        {...identify('processType')}
        inputType="searchable"
        label="İşlem Tipi"
        data={processTypes}
        {...form.field('processType')}
        forceDisabled={isLocked}
      />
      <PlateFields form={form} isLocked={isLocked} />
    </FirstStep>
  );
}

/** Nothing of a car that was to be insured before reaches the packages for this one. */
function beginPurchase(
  area: Area,
  { processType, cityCode, plate }: Pick<TrafficFields, 'processType' | 'cityCode' | 'plate'>,
) {
  // Clearing comes first, so that it cannot take the new plate along.
  const { clearTrafficObject, setPlateInfo } = useTempTrafficStore.in(area);
  clearTrafficObject();
  setPlateInfo({ plateCityCode: cityCode, plateNumber: plate });
  useInsurance.in(area).setPolicyTransactionType(processType);
}
