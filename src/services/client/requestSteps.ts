/*
 * Adds the sales channel and the sign-in token to a request's headers, and measures its exchange.
 * The injectors return a copy where they add something, so the caller's request stays as it was.
 * The metric that starts before sending is handed back to be stopped with the answer.
 */
import { type HttpMetric, startHttpMetric } from '../../platform/performanceMetric';
import { withoutFailing } from '../../platform/withoutFailing';
import { useAuth, useSalesChannel } from '../../stores';
import { DEFAULT_SALES_CHANNEL } from '../agencyAndChannel';
import type { BackendAnswer, BackendRequest } from './backend.types';
import { getBaseUrl } from './environment';

/** While the channel of this sale link is active, a call may name a channel of its own. */
const CHANNEL_THAT_CALLS_MAY_REPLACE = '61348472';

export function salesChannelInjector(request: BackendRequest): BackendRequest {
  const { activeChannel } = useSalesChannel.getState();
  const channel =
    activeChannel === CHANNEL_THAT_CALLS_MAY_REPLACE
      ? (request.headers['sales-channel'] ?? DEFAULT_SALES_CHANNEL)
      : activeChannel;
  // The channel comes last in the spread, so it overwrites one that the call has named, unless
  // that was picked above.
  return { ...request, headers: { ...request.headers, 'sales-channel': channel } };
}

export function tokenInjector(request: BackendRequest): BackendRequest {
  const { authToken } = useAuth.getState();
  // The request that renews the token is marked so, and goes without the old one.
  if (!authToken || request.isAnonymous) return request;
  return { ...request, headers: { ...request.headers, Authorization: `Bearer ${authToken}` } };
}

export function requestPerfMonitor({ path, method }: BackendRequest): HttpMetric | undefined {
  try {
    return startHttpMetric(getBaseUrl() + path.logged, method);
  } catch {
    return undefined;
  }
}

export const responsePerfMonitor = (metric?: HttpMetric, answer?: BackendAnswer) =>
  withoutFailing(() => metric?.stop(answer?.status, answer?.contentType));
