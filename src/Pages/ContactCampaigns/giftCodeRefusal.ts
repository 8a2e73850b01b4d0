import { isRecord, NOT_COMPLETED, refusal } from '../../services/client/backend.types';

/**
 * Why there are no codes. The service that keeps them says it in JSON, which the back-end passes on
 * inside a text of its own: `400 Bad Request: [{"errors":{"errorDescription":"…"}}]`
 */
export function giftCodeRefusal(failure: unknown): string {
  const { exceptionMsg = '' } = refusal(failure);
  const answer = parsed(exceptionMsg.slice(exceptionMsg.indexOf('[') + 1, -1));
  const errors = isRecord(answer) ? answer.errors : undefined;
  const description = isRecord(errors) ? errors.errorDescription : undefined;
  return typeof description === 'string' && description ? description : NOT_COMPLETED;
}

function parsed(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}
