import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';

export interface Position {
  latitude: number;
  longitude: number;
}

/** What is "denied" may still be asked for; what is "blocked" only the settings can change. */
export type SystemPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

export const locationPermission = async (): Promise<SystemPermission> =>
  (await hasServicesEnabledAsync())
    ? meaning(await getForegroundPermissionsAsync())
    : 'unavailable';

/** Shows the system's question, where it may still be asked. */
export const askForLocation = async (): Promise<SystemPermission> =>
  meaning(await requestForegroundPermissionsAsync());

/**
 * Shows the system's question to a customer whom somebody will come to: a rough place would lead to
 * another street. An iPhone also asks those who let apps know no more than the neighbourhood.
 */
export async function askForExactLocation(): Promise<boolean> {
  const permission = await requestForegroundPermissionsAsync();
  if (permission.ios?.accuracy !== 'reduced') return meaning(permission) === 'granted';
  const { Location, LocationAccuracy } = await import('expo-location/next');
  return (await Location.requestForegroundPermissions()).accuracy === LocationAccuracy.FULL;
}

export interface PositionRequest {
  /** How long to wait for the position, in milliseconds. */
  timeout: number;
  /** How old a known position may be, in milliseconds. Otherwise it is looked for afresh. */
  maximumAge?: number;
}

/** Where the customer is, as exactly as the phone can tell. Fails when it takes too long. */
export async function currentPosition({
  timeout,
  maximumAge = 0,
}: PositionRequest): Promise<Position> {
  const known = maximumAge > 0 ? await getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
  const { coords } =
    known ??
    (await Promise.race([
      getCurrentPositionAsync({ accuracy: Accuracy.High }),
      failAfter(timeout),
    ]));
  return { latitude: coords.latitude, longitude: coords.longitude };
}

const failAfter = (time: number) =>
  new Promise<never>((_, reject) => setTimeout(reject, time, new Error('No position in time')));

function meaning({ granted, canAskAgain, android }: LocationPermissionResponse) {
  // Android lets the customer allow no more than a rough position.
  if (granted && android?.accuracy !== 'coarse') return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}
