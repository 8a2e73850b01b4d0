import { get, list, path } from './client';

/** For whom something is meant: 0 for everybody, 1 for signed-in customers, 2 for visitors. */
export type ShowStatus = 0 | 1 | 2;

export interface IFaqCategory {
  categoryName: string;
  categoryShowStatus: ShowStatus;
  /** Each is an `IFaqQuestion`, written as JSON. */
  questions: string[];
}

export interface IFaqQuestion {
  question: string;
  answer: AnswerBlock[];
  showStatus: ShowStatus;
}

/** What an answer is made of, in the output form of Editor.js. Its texts may carry inline HTML. */
export interface AnswerBlocks {
  question: { question: string; answer: string };
  category: { title: string; level: number };
  paragraph: { text: string };
  header: { text: string; level: number };
  list: { style: 'ordered' | 'unordered'; items: string[] };
  quote: { text: string; caption?: string };
  table: { content: string[][] };
  image: {
    url?: string;
    file?: { url: string };
    caption?: string;
    stretched?: boolean;
    withBorder?: boolean;
    withBackground?: boolean;
  };
  code: { code: string };
  raw: { html: string };
  delimiter: object;
  embed: { service: string; source?: string; embed: string; caption?: string };
}

export type AnswerBlock<Type extends keyof AnswerBlocks = keyof AnswerBlocks> = {
  [Kind in Type]: { type: Kind; data: AnswerBlocks[Kind] };
}[Type];

export const getAllFaqs = () => get(path`/faqs`, list<IFaqCategory>);
