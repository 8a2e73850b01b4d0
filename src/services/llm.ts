import type { ILlmCell, ILlmResponse } from '../stores';
import { path, post } from './client';
import { reasonOf } from './client/backend.types';
import { flag, list, maybe, record, text, where, wholeList } from './client/schemas';

/** Whether the chat assistant is there for customers. */
export const isLLmActive = () => post(path`/llm/isActive`, undefined, flag, { isQuiet: true });

interface ILlmRequest {
  /** The assistant is to begin the conversation. */
  firstMessage: boolean;
  tckn: string;
  message: string;
}

/** Never fails: where the assistant has no answer, it says why. */
export const getLLmResponse = (request: ILlmRequest): Promise<ILlmResponse> =>
  post(path`/llm/getLLMResponse`, request, llmResponse, { isQuiet: true }).catch((failure) => ({
    default: { text: reasonOf(failure) },
    list: [],
  }));

const row = where(
  wholeList(
    record<ILlmCell>({ type: maybe(text, 'text'), text: maybe(text, ''), value: maybe(text, '') }),
  ),
  ({ length }) => length > 0,
);

/** There is always something to read in it: a text, rows to pick from or both. */
const llmResponse = where(
  record<ILlmResponse>({
    default: maybe(record({ text: maybe(text, '') }), { text: '' }),
    list: maybe(list(row), []),
  }),
  ({ default: { text }, list }) => text !== '' || list.length > 0,
);
