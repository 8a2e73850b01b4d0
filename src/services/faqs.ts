/*
 * Loads the frequently asked questions and turns their answers into typed blocks. Each category
 * holds its questions as JSON texts, which are parsed first and checked afterwards; each block of
 * an answer is then tried against the known kinds. What cannot be read is dropped at the lowest
 * level possible, so a broken block does not cost the whole page.
 */
import { get, path } from './client';
import {
  anyOf,
  blankOr,
  flag,
  json,
  list,
  maybe,
  number,
  oneOf,
  record,
  type Schema,
  text,
  wholeList,
} from './client/schemas';

/** Categories and questions are meant for everybody (0), signed-in customers (1) or visitors (2). */
export interface IFaqCategory {
  categoryName: string;
  categoryShowStatus: number;
  questions: IFaqQuestion[];
}

export interface IFaqQuestion {
  question: string;
  answer: AnswerBlock[];
  showStatus: number;
}

/** What an answer is made of, in the output form of Editor.js. Its texts may carry inline HTML. */
export interface AnswerBlocks {
  question: { question: string; answer: string };
  category: { title: string; level: number };
  paragraph: { text: string };
  header: { text: string; level: number };
  /** Numbered when its style is "ordered". */
  list: { style: string; items: string[] };
  quote: { text: string; caption?: string };
  table: { content: string[][] };
  /**
   * The picture's address may stand in `url` or in `file.url`. Both are optional, so a reader has
   * to try both and be ready for neither.
   */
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
  embed: { source?: string; embed: string; caption?: string };
}

/**
 * Pairs each kind with its own data and joins the pairs into a union, so that a check of `type`
 * also narrows `data`. `AnswerBlock<'list'>` has `items`; without an argument the type covers all
 * kinds.
 */
export type AnswerBlock<Type extends keyof AnswerBlocks = keyof AnswerBlocks> = {
  [Kind in Type]: { type: Kind; data: AnswerBlocks[Kind] };
}[Type];

/**
 * A missing text becomes an empty one and does not cost the block.
 */
const html = maybe(text, '');
/**
 * A heading that does not tell its level counts as one of level 3.
 */
const level = maybe(number, 3);

/**
 * The check of `type` is what keeps the kinds apart in `anyOf`: by its fields alone, the data of a
 * header would pass for that of a paragraph, too.
 */
const block = <Type extends keyof AnswerBlocks>(type: Type, data: Schema<AnswerBlocks[Type]>) =>
  record<{ type: Type; data: AnswerBlocks[Type] }>({ type: oneOf(type), data });

/** The rest of an answer can be read even if one of its blocks is unknown or incomplete. */
const answer: Schema<AnswerBlock[]> = list(
  anyOf(
    block('question', record({ question: html, answer: html })),
    block('category', record({ title: html, level })),
    block('paragraph', record({ text: html })),
    block('header', record({ text: html, level })),
    block('list', record({ style: maybe(text, ''), items: list(html) })),
    block('quote', record({ text: html, caption: maybe(text) })),
    block('table', record({ content: wholeList(wholeList(html)) })),
    block(
      'image',
      record({
        url: maybe(text),
        file: maybe(record({ url: text })),
        caption: maybe(text),
        stretched: maybe(flag),
        withBorder: maybe(flag),
        withBackground: maybe(flag),
      }),
    ),
    block('code', record({ code: html })),
    block('raw', record({ html })),
    block('delimiter', maybe(record({}), {})),
    block('embed', record({ source: maybe(text), embed: html, caption: maybe(text) })),
  ),
);

/**
 * An answer of null counts as empty and leaves the question in place. An answer that has blocks,
 * but not one readable, makes the question itself unreadable.
 */
const question = record<IFaqQuestion>({
  question: text,
  answer: blankOr(answer, []),
  showStatus: maybe(number, 0),
});

export const getAllFaqs = () =>
  get(
    path`/faqs`,
    list(
      record<IFaqCategory>({
        categoryName: maybe(text, ''),
        categoryShowStatus: maybe(number, 0),
        questions: list(json(question)),
      }),
    ),
  );
