import { useState } from 'react';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useForm } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { IPolicyAssetDetails } from '../../stores';
import { PurchaseStep } from '../PurchaseStep';
import { choiceOf, isChosen, type VehicleOffer } from './catalogue';
import { confirmedVehicle, vehicleForm, vehicleRegistration, vehicleRules } from './registration';
import { useVehicleChoice } from './useVehicleChoice';
import { VehicleFields } from './VehicleFields';

interface VehicleStepProps {
  /** As the registries know it. The customer completes and confirms it. */
  known: IPolicyAssetDetails;
  /** What the product insures. */
  offer: VehicleOffer;
  /**
   * What the registries know cannot be changed, and what is typed from the papers belongs to this one
   * vehicle, whatever is chosen anew.
   */
  locksKnown?: boolean;
  control?: string;
  /** While a promise that it returned is under way, the button ignores further presses. */
  onContinue: (vehicle: IPolicyAssetDetails) => unknown;
}

/** Which vehicle is insured: its place in the insurer's catalogue, and its registration. */
export function VehicleStep({
  known,
  offer,
  locksKnown = false,
  control,
  onContinue,
}: VehicleStepProps) {
  const identify = useProductIdentifier();
  const vehicle = useVehicleChoice(offer, () => choiceOf(known), locksKnown);
  const form = useForm(vehicleRules, () => vehicleForm(known));
  const registration = vehicleRegistration(known);
  const isLocked = (field: keyof typeof registration) => locksKnown && registration[field] !== '';
  const fieldFor = (field: keyof typeof registration) => ({
    ...identify(field),
    ...form.field(field),
    editable: !isLocked(field),
    forceDisabled: isLocked(field),
  });
  const isIdentified = isChosen(vehicle.choice.modelDetail);
  const [wasIdentified, setWasIdentified] = useState(isIdentified);

  return (
    <PurchaseStep
      step="Araç Bilgileri"
      control={control}
      canContinue={vehicle.isComplete && form.isValid}
      onContinue={() => onContinue(confirmedVehicle(known, vehicle.choice, form.now()))}
    >
      <VehicleFields
        {...vehicle}
        choose={(level, item) => {
          vehicle.choose(level, item);
          if (level === 'modelDetail') setWasIdentified(true);
          // What was typed belongs to the vehicle chosen before.
          else if (!locksKnown) form.set(registration);
        }}
      />
      {(isIdentified || (locksKnown && wasIdentified)) && (
        <>
          <TextInputHoveringLabel
            {...fieldFor('registrationDate')}
            inputType="dateTimePicker"
            label="Tescil Tarihi"
            maxDateValue={new Date()}
          />
          <TextInputHoveringLabel {...fieldFor('chassisNumber')} label="Şasi Numarası" />
          <TextInputHoveringLabel {...fieldFor('engineNumber')} label="Motor Numarası" />
        </>
      )}
      <CheckBoxWithExplanation
        {...identify('checkBoxComponent')}
        isRequired
        value={form.values.isUndamaged}
        handleValue={(isUndamaged = !form.values.isUndamaged) => form.set({ isUndamaged })}
        explanation="Aracımda hasar olmadığını beyan ediyorum."
      />
    </PurchaseStep>
  );
}
