import type { MapPoint } from '../../platform/map.types';

/** Nowhere, where the record of a place does not tell both. */
export const pointAt = (latitude?: number, longitude?: number): MapPoint | undefined =>
  latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
