import { homeArrival } from '../journeys/homeArrival';
import { idle } from '../platform/idle';
import { withoutFailing } from '../platform/withoutFailing';

interface Area {
  fetchNow: () => Promise<void>;
}

/**
 * Fetches the code of areas that are one press away, one after the other, whenever nothing else is
 * going on. Not before the home screen stands, which needs the connection for itself.
 */
export async function fetchAhead(...areas: Area[]) {
  await homeArrival;
  for (const { fetchNow } of areas) {
    await idle();
    await withoutFailing(fetchNow);
  }
}
