import type { Reader } from './answers';
import type { BackendAnswer, BackendRequest } from './backend.types';
import { Logger } from './Logger';
import {
  requestPerfMonitor,
  responsePerfMonitor,
  salesChannelInjector,
  tokenInjector,
} from './requestSteps';

interface Exchanged<Content> {
  /** Whatever came back. Missing when nothing did. */
  answer?: BackendAnswer;
  /** What was asked for. Missing when the call has failed. */
  content?: Content;
}

/** Sends a request once. A success that cannot be read is a failure like any other. */
export async function exchange<Content>(
  given: BackendRequest,
  read: Reader<Content>,
): Promise<Exchanged<Content>> {
  const request = tokenInjector(salesChannelInjector(given));
  Logger.logDispatchedRequest(request);
  const metric = requestPerfMonitor(request);

  const answer = await transfer(request);
  const content = answer && isSuccess(answer) ? read(answer.data) : undefined;

  if (content === undefined) Logger.logDispatchedResponseError(request, answer);
  else Logger.logDispatchedResponse(request);
  responsePerfMonitor(metric, answer);
  return { answer, content };
}

const isSuccess = ({ status }: BackendAnswer) => status >= 200 && status < 300;

async function transfer(request: BackendRequest): Promise<BackendAnswer | undefined> {
  const { url, method, headers, body } = request;
  try {
    const response = await fetch(url, {
      method,
      headers: body ? { 'Content-Type': 'application/json', ...headers } : headers,
      body: body && JSON.stringify(body),
    });
    return {
      status: response.status,
      contentType: response.headers.get('content-type') ?? undefined,
      data: parsed(await response.text()),
    };
  } catch {
    return undefined;
  }
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
