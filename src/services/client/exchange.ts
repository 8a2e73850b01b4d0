import { AlertHandler } from './AlertHandler';
import type { BackendAnswer, BackendRequest } from './backend.types';
import { Logger } from './Logger';
import {
  requestPerfMonitor,
  responsePerfMonitor,
  salesChannelInjector,
  tokenInjector,
} from './requestSteps';

/** Sends a request once. Resolves with whatever came back, or with nothing when nothing did. */
export async function exchange(given: BackendRequest): Promise<BackendAnswer | undefined> {
  const request = tokenInjector(salesChannelInjector(given));
  Logger.logDispatchedRequest(request);
  const metric = requestPerfMonitor(request);

  const answer = await transfer(request);

  if (answer && isSuccess(answer)) {
    Logger.logDispatchedResponse(request);
  } else {
    Logger.logDispatchedResponseError(request, answer);
    AlertHandler.handleHttpError(request, answer);
  }
  responsePerfMonitor(metric, answer);
  return answer;
}

export const isSuccess = ({ status }: BackendAnswer) => status >= 200 && status < 300;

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
