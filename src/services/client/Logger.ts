import { recordError, writeCrashLog } from '../../platform/crashLog';
import { withoutFailing } from '../../platform/withoutFailing';
import { type BackendAnswer, type BackendRequest, refusal } from './backend.types';
import { withoutCardDigits } from './withoutCardDigits';

const write = (...lines: string[]) =>
  withoutFailing(() => lines.map(withoutCardDigits).forEach(writeCrashLog));

/** Headers and bodies hold tokens, codes and cards: a record names the call and its outcome only. */
function record({ method, url }: BackendRequest, answer?: BackendAnswer) {
  const outcome = [answer?.status, refusal(answer).exceptionCode].filter(Boolean).join(' ');
  const call = `${method} ${withoutCardDigits(url)}`;
  withoutFailing(() => recordError(new Error(`${call} ${outcome || 'no answer'}`)));
}

/** The trace of each request in the crash reports. */
export const Logger = {
  logDispatchedRequest({ url }: BackendRequest) {
    write('[1/2][REQUEST DISPATCHED SUCCESS]', `[2/2][REQUEST DISPATCHED SUCCESS URL] = ${url}`);
  },

  logDispatchedRequestError(request: BackendRequest) {
    write(
      '[1/2][REQUEST DISPATCHED ERROR]',
      `[2/2][REQUEST DISPATCHED ERROR URL] = ${request.url}`,
    );
    record(request);
  },

  /** What the insurer answers otherwise than the app expects it. */
  logRemarks({ url }: BackendRequest, remarks: string[]) {
    if (remarks.length > 0) write(`[UNEXPECTED ANSWER] ${url}: ${remarks.join(', ')}`);
  },

  logDispatchedResponse({ url }: BackendRequest) {
    write('[1/3][RESPONSE INCOMING SUCCESS]', `[2/3][REQUEST INCOMING SUCCESS URL] = ${url}`);
  },

  logDispatchedResponseError(request: BackendRequest, answer?: BackendAnswer) {
    write('[1/2][RESPONSE INCOMING ERROR]', `[2/2][RESPONSE INCOMING ERROR URL] = ${request.url}`);
    record(request, answer);
  },
};
