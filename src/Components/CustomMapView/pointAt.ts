import type { MapPoint } from '../../platform/map.types';

/** A point as records tell it: with texts, with numbers or, where nobody knows it, with neither. */
export function pointAt(
  givenLatitude: string | number | null | undefined,
  givenLongitude: string | number | null | undefined,
): MapPoint | undefined {
  const latitude = Number.parseFloat(String(givenLatitude));
  const longitude = Number.parseFloat(String(givenLongitude));
  return Number.isNaN(latitude + longitude) ? undefined : { latitude, longitude };
}
