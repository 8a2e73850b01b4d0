/*
 * Carries the registration entries from the purchase's vehicle record into the form and back. The
 * rules hold the form until its fields are filled and the box is ticked; then the entries and the
 * catalogue choice are laid over the known vehicle, whose reference policy is dropped.
 */
import { MISSING, type Rules } from '../../Components/useForm';
import { dayFromInsurer, formDay } from '../../dayjs';
import type { IPolicyAssetDetails } from '../../stores';
import type { VehicleChoice } from './catalogue';

/** What is written in the registration document. */
export interface Registration {
  /** "DD/MM/YYYY" */
  registrationDate: string;
  chassisNumber: string;
  engineNumber: string;
}

interface VehicleForm extends Registration {
  isUndamaged: boolean;
}

export const vehicleRules: Rules<VehicleForm> = {
  registrationDate: ({ registrationDate }) => !registrationDate && MISSING,
  // The trim serves this check only: blanks count as missing, but the entry is passed on as typed.
  chassisNumber: ({ chassisNumber }) => !chassisNumber.trim() && MISSING,
  engineNumber: ({ engineNumber }) => !engineNumber.trim() && MISSING,
  // The form starts with false, so it cannot pass until the customer ticks the box himself.
  isUndamaged: ({ isUndamaged }) => !isUndamaged && MISSING,
};

export const vehicleRegistration = (vehicle: IPolicyAssetDetails): Registration => ({
  registrationDate: dayFromInsurer(vehicle.ownershipDocumentDate),
  chassisNumber: vehicle.vinNumber,
  engineNumber: vehicle.motorNumber,
});

/**
 * The date is set after the spread so that it wins over an empty one from the record. An empty
 * string must fall back too, hence || and not ??.
 */
export const vehicleForm = (known: IPolicyAssetDetails): VehicleForm => ({
  ...vehicleRegistration(known),
  registrationDate: vehicleRegistration(known).registrationDate || formDay(),
  isUndamaged: false,
});

/** The vehicle as the customer has confirmed it. */
export const confirmedVehicle = (
  { referencePolicy: _, ...known }: IPolicyAssetDetails,
  choice: VehicleChoice,
  registration: Registration,
): IPolicyAssetDetails => ({
  ...known,
  modelYear: Number(choice.modelYear.value),
  make: choice.brand,
  mainVehicleType: choice.useType,
  vehicleType: choice.usageType,
  mainModel: choice.model,
  model: choice.modelDetail,
  ownershipDocumentDate: registration.registrationDate,
  vinNumber: registration.chassisNumber,
  motorNumber: registration.engineNumber,
});
