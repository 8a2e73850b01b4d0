/*
 * Carries one request over the network and returns the answer together with what was read of it.
 * Channel and token go into the request first, so that the log, the metric and the transfer all
 * work on the final one. Only a 2xx answer passes through the schema; a lost connection, an error
 * status and an unreadable body all end as `isRead: false`.
 */
import { whileMoving } from '../../platform/whileMoving';
import type { BackendAnswer, BackendRequest } from './backend.types';
import { getBaseUrl } from './environment';
import { Logger } from './Logger';
import {
  requestPerfMonitor,
  responsePerfMonitor,
  salesChannelInjector,
  tokenInjector,
} from './requestSteps';
import { read, type Schema } from './schemas';

/** Whatever came back, if anything did, and what was asked for, unless the call has failed. */
type Exchanged<Content> = { answer?: BackendAnswer } & (
  | { isRead: true; content: Content }
  | { isRead: false }
);

/** Sends a request once. A success that cannot be read is a failure like any other. */
export async function exchange<Content>(
  given: BackendRequest,
  schema: Schema<Content>,
): Promise<Exchanged<Content>> {
  const request = tokenInjector(salesChannelInjector(given));
  Logger.logDispatchedRequest(request);
  const metric = requestPerfMonitor(request);

  const answer = await transfer(request);
  const reading = answer && isSuccess(answer) ? read(schema, answer.data) : notRead;

  Logger.logRemarks(request, reading.remarks);
  if (reading.isRead) Logger.logDispatchedResponse(request);
  else Logger.logDispatchedResponseError(request, answer);
  responsePerfMonitor(metric, answer);
  return { answer, ...reading };
}

const notRead: { isRead: false; remarks: string[] } = { isRead: false, remarks: [] };

export const isSuccess = ({ status }: BackendAnswer) => status >= 200 && status < 300;

async function transfer(request: BackendRequest): Promise<BackendAnswer | undefined> {
  const { path, method, headers, body } = request;
  try {
    return await whileMoving(async (moved, signal) => {
      const response = await fetch(getBaseUrl() + path.sent, {
        method,
        headers: body ? { 'Content-Type': 'application/json', ...headers } : headers,
        body: body && JSON.stringify(body),
        signal,
      });
      // Reports progress once the headers are in, before the body is read.
      moved();
      return {
        status: response.status,
        contentType: response.headers.get('content-type') ?? undefined,
        data: parsed(await response.text()),
      };
    });
  } catch {
    // Whatever throws here, an abort included, becomes a missing answer, so callers need no catch
    // for it.
    return undefined;
  }
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // An HTML page or an empty body is no JSON and is kept as text; the schema then decides.
    return text;
  }
}
