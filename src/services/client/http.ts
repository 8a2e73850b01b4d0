import type { HttpMethod } from '../../platform/performanceMetric';
import { useAuth } from '../../stores';
import type { BackendRequest } from './backend.types';
import { getBaseUrl } from './environment';
import { exchange, isSuccess } from './exchange';
import { Logger } from './Logger';
import { sameSession } from './lateAnswers';
import type { Path } from './path';
import { refreshAuthLogic, renewalEnd } from './tokenRefresh';

/** What a call does beside sending its request. It stands at the endpoint function. */
interface Options extends Partial<Pick<BackendRequest, 'headers' | 'isQuiet' | 'isAnonymous'>> {
  /** A 403 answer goes straight to the caller instead of renewing the token. */
  skipAuthRefresh?: boolean;
}

/**
 * The calls of the endpoint functions. Each resolves with the answer's body and fails with the
 * answer when it is no success, or with nothing when there was none.
 */
export const get = (path: Path, options?: Options) => call('GET', path, undefined, options);
export const post = (path: Path, body?: object, options?: Options) =>
  call('POST', path, body, options);
export const put = (path: Path, body: object, options?: Options) =>
  call('PUT', path, body, options);
export const del = (path: Path, body: object, options?: Options) =>
  call('DELETE', path, body, options);

type AnswerListener = (url: string) => void;

const answerListeners = new Set<AnswerListener>();

/** Hears of each successful answer; the caller of the request does not wait for it. */
export const onAnswer = (listener: AnswerListener) => answerListeners.add(listener);

const call = (
  method: HttpMethod,
  path: Path,
  body?: object,
  { headers = {}, skipAuthRefresh = false, ...options }: Options = {},
) => send({ method, url: getBaseUrl() + path, headers, body, ...options }, skipAuthRefresh);

async function send(request: BackendRequest, skipAuthRefresh: boolean): Promise<unknown> {
  // Waiting even without a renewal lets the caller finish its step first: the request then goes out
  // for the session that this step leaves behind.
  try {
    await renewalEnd();
  } catch {
    Logger.logDispatchedRequestError(request);
    return Promise.reject();
  }

  const { authToken } = useAuth.getState();
  const isSameSession = sameSession();
  const answer = await exchange(request);

  if (answer && isSuccess(answer)) {
    for (const listener of answerListeners) listener(request.url);
    return answer.data;
  }
  if (answer?.status !== 403 || skipAuthRefresh) return Promise.reject(answer);

  try {
    await refreshAuthLogic(authToken);
  } catch {
    return Promise.reject();
  }
  // What one customer asked for must not go out with the token of the next.
  if (authToken && !isSameSession()) return Promise.reject(answer);
  return send(request, true);
}
