import { homeArrival } from '../journeys/homeArrival';
import { idle } from '../platform/idle';
import { withoutFailing } from '../platform/withoutFailing';

/**
 * Fetches the code of screens that are one press away, one after the other, whenever nothing else is
 * going on. Not before the home screen stands, which needs the connection for itself.
 */
export async function fetchAhead(...screens: { fetchNow: () => Promise<void> }[]) {
  await homeArrival;
  for (const { fetchNow } of screens) {
    await idle();
    await withoutFailing(fetchNow);
  }
}
