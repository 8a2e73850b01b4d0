import { createStore } from './createStore';

/** An answer of the assistant: a text and, at times, rows of which the customer picks one. */
export interface ILlmResponse {
  default: { text: string };
  list: ILlmCell[][];
}

/** The "link" of a row holds what is said for the customer who picks it. */
export interface ILlmCell {
  type: string;
  text: string;
  value: string;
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
  { name: 'useChatBot', belongsTo: 'customer' },
  (): Conversation => ({ messages: [], selectedMessageIdList: [] }),
);
