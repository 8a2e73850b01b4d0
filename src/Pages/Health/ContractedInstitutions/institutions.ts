import type { MapPoint } from '../../../Components/CustomMapView';
import { pointAt } from '../../../Components/CustomMapView/pointAt';
import { calculateDistanceBetweenTwoCoordinates } from '../../../GlobalFunctions';
import {
  getCorporationByCityCodeAndCountyCode,
  getCorporationByDistance,
  type IHealthInstitution,
  type ITownInstitutionsRequest,
} from '../../../services/health';
import { awaited } from '../../../stores/areas';

/** The hospitals that a policy can open, the larger network first. */
export const networks = [
  { label: 'Tamamlayıcı', code: 'TSS_Tamamlayıcı', analytics: 'A' },
  { label: 'Tamamlayıcı Eko', code: 'TSS_Tamamlayıcı_Eko', analytics: 'B' },
] as const;

/** Where institutions are looked for: in a town, or so many kilometres around the customer. */
export type SearchArea =
  Omit<ITownInstitutionsRequest, 'networkCode'> | { around: MapPoint; distance: number };

/** In the order of the insurer, those around the customer by their distance. */
export async function findInstitutions(
  area: SearchArea | undefined,
  networkCode: string,
): Promise<IHealthInstitution[]> {
  if (!area) return [];
  if ('cityName' in area) {
    return awaited(() => getCorporationByCityCodeAndCountyCode({ ...area, networkCode }));
  }
  const { around, distance } = area;
  const found = await getCorporationByDistance({ distance, ...around, networkCode });
  const farness = (institution: IHealthInstitution) =>
    distanceTo(institution, around) ?? Number.POSITIVE_INFINITY;
  return [...found].sort((one, other) => farness(one) - farness(other));
}

/** Unknown for an institution whose record does not say where it is. */
export const placeOf = ({ parallel, meridian }: IHealthInstitution) => pointAt(parallel, meridian);

/** In kilometres. */
export function distanceTo(institution: IHealthInstitution, { latitude, longitude }: MapPoint) {
  const place = placeOf(institution);
  return (
    place &&
    calculateDistanceBetweenTwoCoordinates(latitude, longitude, place.latitude, place.longitude)
  );
}

/** "12.3 km", or "250.0 m" where it is less than a kilometre. */
export const manipulateDistance = (kilometres: number) =>
  kilometres >= 1 ? `${kilometres.toFixed(1)} km` : `${(kilometres * 1000).toFixed(1)} m`;
