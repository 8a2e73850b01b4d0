import type { ILlmResponse } from '../stores';
import { boolean, path, post, record } from './client';
import { reasonOf } from './client/backend.types';

/** Whether the chat assistant is there for customers. */
export const isLLmActive = () => post(path`/llm/isActive`, undefined, boolean, { isQuiet: true });

interface ILlmRequest {
  /** The assistant is to begin the conversation. */
  firstMessage: boolean;
  tckn: string;
  message: string;
}

/** Never fails: where the assistant has no answer, it says why. */
export const getLLmResponse = (request: ILlmRequest): Promise<ILlmResponse> =>
  post(path`/llm/getLLMResponse`, request, llmResponse, { isQuiet: true }).catch((failure) => ({
    default: { text: reasonOf(failure), value: '', type: 'text' },
    list: [],
  }));

/** There is always something to read in it: a text, rows to pick from or both. */
function llmResponse(body: unknown): ILlmResponse | undefined {
  const answer = record<{ [Part in keyof ILlmResponse]?: ILlmResponse[Part] | null }>(body);
  const { text, value = '', type = 'text' } = answer?.default ?? {};
  const list = (answer?.list ?? []).filter((row) => Array.isArray(row) && row.length > 0);
  if (text || list.length > 0) return { default: { text: text ?? '', value, type }, list };
}
