/*
 * Answers the questions about location with the browser's own interfaces, and follows the position
 * for the map. Reading the permission shows no question. The browser has no separate call for
 * asking, so askForLocation requests a position and reads the permission from how that ends.
 */
import type * as phone from './location';

export const locationPermission: typeof phone.locationPermission = async () => {
  if (!navigator.geolocation) return 'unavailable';
  // A browser that cannot tell has to ask.
  const { state } = await permission().catch(() => ({ state: 'prompt' as const }));
  return meanings[state];
};

export const askForLocation: typeof phone.askForLocation = async () => {
  try {
    await position({ maximumAge: Number.POSITIVE_INFINITY });
    return 'granted';
  } catch (error) {
    // A failure for another reason, such as no position found, says nothing of a refusal and
    // counts as granted.
    const isRefused =
      error instanceof GeolocationPositionError && error.code === error.PERMISSION_DENIED;
    return isRefused ? 'blocked' : 'granted';
  }
};

/** Asking takes until the position is known, so nobody is asked twice. */
export const askForExactLocation: typeof phone.askForExactLocation = async () =>
  (await locationPermission()) === 'granted' || (await askForLocation()) === 'granted';

export const currentPosition: typeof phone.currentPosition = async (request) =>
  pointOf(await position({ enableHighAccuracy: true, ...request }));

/** Tells each new position, from the moment on at which the page may know it. */
export function followPosition(tell: (position: phone.Position) => void) {
  const ending = new AbortController();
  const follow = async () => {
    const status = await permission();
    let watch: number | undefined;
    const start = () => {
      // Runs once at the beginning and again at each change of the permission. The caller may have
      // stopped while the query was pending, and a permission that is taken away and given back
      // must not open a second watch.
      if (ending.signal.aborted || watch !== undefined || status.state !== 'granted') return;
      watch = navigator.geolocation.watchPosition((found) => tell(pointOf(found)));
    };
    status.addEventListener('change', start, { signal: ending.signal });
    ending.signal.addEventListener('abort', () => {
      if (watch !== undefined) navigator.geolocation.clearWatch(watch);
    });
    start();
  };
  // Older browsers don't tell without asking the customer.
  follow().catch(() => {});
  return () => ending.abort();
}

const permission = async () => navigator.permissions.query({ name: 'geolocation' });

const position = (options: PositionOptions) =>
  new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, options),
  );

const pointOf = ({ coords }: GeolocationPosition): phone.Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

/**
 * The words shift: what the browser calls "denied" cannot be asked for again, which is "blocked"
 * here, while "prompt" still can.
 */
const meanings = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;
