import { heard } from '../../navigation/heard';
import { warn } from '../../Purchase/warn';
import { getVehicleAmount } from '../../services/casco';
import { type IPolicyAssetDetails, useTempCascoStore } from '../../stores';
import type { Area } from '../../stores/areas';
import { INVALID_AMOUNT, VALUE_LIMIT } from './constants';

/** Whether the app can make proposals for a vehicle of its value. The customer is told if not. */
export async function hasInsurableValue(area: Area, { model, modelYear }: IPolicyAssetDetails) {
  const value = await heard(() => getVehicleAmount({ modelExtCode: model.extCode, modelYear }));
  if (value === undefined) return false;
  useTempCascoStore.in(area).setVehicleAmount(value);
  if (value >= VALUE_LIMIT) warn(INVALID_AMOUNT);
  return value < VALUE_LIMIT;
}
