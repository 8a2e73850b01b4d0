import { getLLmResponse } from '../../../services/llm';
import { type IChatMessage, type ILlmResponse, useChatBot, useContact } from '../../../stores';

const noAnswer = (): ILlmResponse => ({ default: { text: '' }, list: [] });

/** Has the assistant greet the customer, unless they have been talking already. */
export function beginConversation() {
  if (useChatBot.getState().messages.length === 0) sendClientMessage('', true);
}

export async function sendClientMessage(text: string, firstMessage = false) {
  const question = append({ user: { _id: 1 }, text, llmResponse: noAnswer() });
  const { tckn } = useContact.getState();
  const llmResponse = await getLLmResponse({ firstMessage, tckn, message: text });
  // It is gone when the customer has signed out: the answer is not for the next one.
  if (!useChatBot.getState().messages.includes(question)) return;
  append({ user: { _id: 2 }, text: 'BOT', llmResponse });
}

/** Sends what a row stands for. Of the rows in one answer only one can be picked, and only once. */
export function pickRow(answerId: string, value: string) {
  const { selectedMessageIdList, setSelectedMessageIdList } = useChatBot.getState();
  if (selectedMessageIdList.includes(answerId)) return;
  setSelectedMessageIdList([...selectedMessageIdList, answerId]);
  sendClientMessage(value);
}

export const isAwaitingAnswer = (messages: IChatMessage[]) => messages.at(-1)?.user._id === 1;

let lastId = 0;

function append(content: Omit<IChatMessage, '_id'>): IChatMessage {
  lastId += 1;
  const message = { _id: String(lastId), ...content };
  const { messages, setMessages } = useChatBot.getState();
  setMessages([...messages, message]);
  return message;
}
