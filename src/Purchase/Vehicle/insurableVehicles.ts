import type { IExtCodeRef } from '../../stores';
import type { VehicleOffer } from './catalogue';

/** Main vehicle types that agencies alone insure. */
const SOLD_BY_AGENCIES = ['09', '15'];

export const isInsurable = ({ extCode }: IExtCodeRef) => !SOLD_BY_AGENCIES.includes(extCode);

const OLDEST_YEAR = 1900;

/** Of which vehicles the app insures the liability, within the country and beyond. */
export const insurableVehicles: VehicleOffer = {
  productTypeId: 1000031,
  oldestVehicle: new Date().getFullYear() - OLDEST_YEAR,
  isOffered: (level, item) => level !== 'useType' || isInsurable(item),
};
