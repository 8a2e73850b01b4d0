import { asRegistered, plateNumber } from '../../Purchase/Vehicle/plate';
import { useInsurance, useTempCascoStore } from '../../stores';
import type { Area } from '../../stores/areas';
import type { CascoFields } from './cascoFields';

/**
 * Keeps what the customer has entered, and answers it as the registries write it. Nothing of a vehicle
 * that was to be insured before reaches the proposals for this one.
 */
export function beginPurchase(area: Area, entered: CascoFields): CascoFields {
  const plate = plateNumber(entered);
  const licenseCode = asRegistered(entered.licenseCode);
  const { processType, cityCode, licenseNumber } = entered;
  const { clearCascoObject, setProcessTypeInfo } = useTempCascoStore.in(area);
  clearCascoObject();
  setProcessTypeInfo({ processType, cityCode, plate, licenseCode, licenseNumber });
  useInsurance.in(area).setPolicyTransactionType(processType);
  return { ...entered, plate, licenseCode };
}
