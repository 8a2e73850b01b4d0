import type { HttpMethod } from '../../platform/performanceMetric';
import { useAuth } from '../../stores';
import { whenWanted } from '../../stores/areas';
import { AlertHandler } from './AlertHandler';
import type { BackendAnswer, BackendRequest } from './backend.types';
import { exchange } from './exchange';
import { Logger } from './Logger';
import { sameSession } from './lateAnswers';
import type { Path } from './path';
import type { Schema } from './schemas';
import { refreshAuthLogic, renewalEnd } from './tokenRefresh';

/** What a call does beside sending its request. It stands at the endpoint function. */
interface Options extends Partial<Pick<BackendRequest, 'headers' | 'isQuiet' | 'isAnonymous'>> {
  /** A 403 answer goes straight to the caller instead of renewing the token. */
  skipAuthRefresh?: boolean;
}

/**
 * The calls of the endpoint functions. Each resolves with what it reads of the answer's body. It
 * fails with the answer when that is no success or cannot be read, or with nothing when there was
 * none. The customer has heard of the failure then, unless the call is a quiet one.
 */
export const get = <Content>(path: Path, schema: Schema<Content>, options?: Options) =>
  call('GET', path, undefined, schema, options);

const sending =
  (method: HttpMethod) =>
  <Content>(path: Path, body: object | undefined, schema: Schema<Content>, options?: Options) =>
    call(method, path, body, schema, options);

export const post = sending('POST');
export const put = sending('PUT');
export const del = sending('DELETE');

type AnswerListener = (path: Path) => void;

const answerListeners = new Set<AnswerListener>();

/** Hears of each successful answer; the caller of the request does not wait for it. */
export const onAnswer = (listener: AnswerListener) => answerListeners.add(listener);

async function call<Content>(
  method: HttpMethod,
  path: Path,
  body: object | undefined,
  schema: Schema<Content>,
  { headers = {}, skipAuthRefresh = false, ...options }: Options = {},
) {
  const untilWanted = whenWanted();
  const request = { method, path, headers, body, ...options };
  try {
    return await send(request, schema, skipAuthRefresh, untilWanted);
  } finally {
    await untilWanted();
  }
}

async function send<Content>(
  request: BackendRequest,
  schema: Schema<Content>,
  skipAuthRefresh: boolean,
  untilWanted: ReturnType<typeof whenWanted>,
): Promise<Content> {
  // Whoever asks may sign the customer in or out in the same breath, right after this call. Without the
  // pause the request would belong to the session before, and be dropped.
  await Promise.resolve();
  const isSameSession = sameSession();
  const fail = async (answer?: BackendAnswer) => {
    // The page that a link has opened meanwhile has nothing to do with it.
    await untilWanted();
    AlertHandler.handleHttpError(request, answer, isSameSession);
    return Promise.reject(answer);
  };
  const canBeSent = await renewalEnd().then(isSameSession, () => false);
  if (!canBeSent) {
    Logger.logDispatchedRequestError(request);
    return fail();
  }

  const { authToken } = useAuth.getState();
  const { answer, ...reading } = await exchange(request, schema);

  if (reading.isRead) {
    for (const listener of answerListeners) listener(request.path);
    return reading.content;
  }
  if (answer?.status !== 403 || skipAuthRefresh) return fail(answer);

  await refreshAuthLogic(authToken).catch(() => fail());
  // What one customer asked for must not go out with the token of the next.
  if (authToken && !isSameSession()) return Promise.reject();
  return send(request, schema, true, untilWanted);
}
