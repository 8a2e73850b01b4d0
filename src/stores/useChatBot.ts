import { createStore } from './createStore';

interface LlmText {
  type: string;
  text: string;
  value: string;
}

/** An answer of the assistant: a text and, at times, rows of which the customer picks one. */
export interface ILlmResponse {
  default: LlmText;
  list: LlmText[][];
}

export interface IChatMessage {
  _id: string;
  /** 1 is the customer, 2 the assistant. */
  user: { _id: 1 | 2 };
  text: string;
  llmResponse: ILlmResponse;
}

interface Conversation {
  /** Oldest first. */
  messages: IChatMessage[];
  /** Messages of the assistant whose rows have been used. */
  selectedMessageIdList: string[];
}

/** The conversation with the chat assistant. */
export const useChatBot = createStore(
  'useChatBot',
  (): Conversation => ({ messages: [], selectedMessageIdList: [] }),
);
