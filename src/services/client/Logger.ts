import { recordError, writeCrashLog } from '../../platform/crashLog';
import { withoutFailing } from '../../platform/withoutFailing';
import { type BackendAnswer, type BackendRequest, refusal } from './backend.types';
import { getBaseUrl } from './environment';

const urlOf = ({ path }: BackendRequest) => getBaseUrl() + path.logged;

const write = (...lines: string[]) => withoutFailing(() => lines.forEach(writeCrashLog));

const trace = (request: BackendRequest, step: string, urlLabel: string) =>
  write(step, `${urlLabel} = ${urlOf(request)}`);

/** Headers and bodies hold tokens, codes and cards: a record names the call and its outcome only. */
function record(request: BackendRequest, answer?: BackendAnswer) {
  const outcome = [answer?.status, refusal(answer).exceptionCode].filter(Boolean).join(' ');
  const call = `${request.method} ${urlOf(request)}`;
  withoutFailing(() => recordError(new Error(`${call} ${outcome || 'no answer'}`)));
}

/** The trace of each request in the crash reports. */
export const Logger = {
  logDispatchedRequest(request: BackendRequest) {
    trace(request, '[1/2][REQUEST DISPATCHED SUCCESS]', '[2/2][REQUEST DISPATCHED SUCCESS URL]');
  },

  logDispatchedRequestError(request: BackendRequest) {
    trace(request, '[1/2][REQUEST DISPATCHED ERROR]', '[2/2][REQUEST DISPATCHED ERROR URL]');
    record(request);
  },

  /** What the insurer answers otherwise than the app expects it. */
  logRemarks(request: BackendRequest, remarks: string[]) {
    if (remarks.length > 0) write(`[UNEXPECTED ANSWER] ${urlOf(request)}: ${remarks.join(', ')}`);
  },

  logDispatchedResponse(request: BackendRequest) {
    trace(request, '[1/3][RESPONSE INCOMING SUCCESS]', '[2/3][REQUEST INCOMING SUCCESS URL]');
  },

  logDispatchedResponseError(request: BackendRequest, answer?: BackendAnswer) {
    trace(request, '[1/2][RESPONSE INCOMING ERROR]', '[2/2][RESPONSE INCOMING ERROR URL]');
    record(request, answer);
  },
};
