import { NOT_COMPLETED, refusal } from '../../services/client/backend.types';
import { json, read, record, text } from '../../services/client/schemas';

const refusalOfService = json(record({ errors: record({ errorDescription: text }) }));

/**
 * Why there are no codes. The service that keeps them says it in JSON, which the back-end passes on
 * inside a text of its own: `400 Bad Request: [{"errors":{"errorDescription":"…"}}]`
 */
export function giftCodeRefusal(failure: unknown): string {
  const { exceptionMsg = '' } = refusal(failure);
  const told = read(refusalOfService, exceptionMsg.slice(exceptionMsg.indexOf('[') + 1, -1));
  return told.isRead ? told.content.errors.errorDescription : NOT_COMPLETED;
}
