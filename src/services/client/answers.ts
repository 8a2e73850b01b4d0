import { isRecord } from './backend.types';

/**
 * The older way to read an answer, which checks next to nothing: `schemas.ts` holds the better one.
 *
 * What an endpoint function reads of the body it gets. Without it, where nothing comes out, the call
 * has failed, so that no screen stumbles over it and the customer hears of it:
 *
 *   get(path`/maintenance/mode`, record<Maintenance>)
 *
 * Members that the back-end may leave out are optional in the type.
 */
export type Reader<Content> = (body: unknown) => Content | undefined;

/** Nothing of the answer is needed: any success will do, an empty one, too. */
export const anything = (body: unknown): unknown => body ?? null;

export const record = <Content extends object>(body: unknown): Content | undefined =>
  isRecord(body) ? (body as Content) : undefined;

/** A record that is of no use without the named members. */
export const recordWith =
  <Content extends object>(...needed: (keyof Content)[]): Reader<Content> =>
  (body) => {
    const content = record<Content>(body);
    return needed.every((member) => content?.[member] != null) ? content : undefined;
  };

export const list = <Item>(body: unknown): Item[] | undefined =>
  Array.isArray(body) ? body : undefined;

/** A list of such records. */
export const listWith =
  <Item extends object>(...needed: (keyof Item)[]): Reader<Item[]> =>
  (body) => {
    const items = list<Item>(body);
    return items?.every(recordWith<Item>(...needed)) ? items : undefined;
  };

/** What a customer is to choose from. Without any he could not go on, and would not know why. */
export const choices = <Item extends { value: string }>(body: unknown): Item[] | undefined => {
  const named = list<Item>(body)?.filter(({ value }) => value);
  return named?.length ? named : undefined;
};

export const text = (body: unknown): string | undefined =>
  typeof body === 'string' && body !== '' ? body : undefined;

export const number = (body: unknown): number | undefined =>
  typeof body === 'number' ? body : undefined;

export const boolean = (body: unknown): boolean | undefined =>
  typeof body === 'boolean' ? body : undefined;

/** A number that serves as a name. Where it stands alone, it looks like one to count with. */
export const digits = (body: unknown): string | undefined =>
  text(typeof body === 'number' ? String(body) : body);

/** The record that some answers wrap in a member `data`. */
export const innerData = <Content extends object>(body: unknown): Content | undefined =>
  record<Content>(isRecord(body) ? body.data : undefined);

export const innerDataWith =
  <Content extends object>(...needed: (keyof Content)[]): Reader<Content> =>
  (body) =>
    recordWith<Content>(...needed)(innerData(body));

export const innerList = <Item>(body: unknown): Item[] | undefined =>
  list<Item>(isRecord(body) ? body.data : undefined);

/** For answers that come past the client's own calls: fails where there is nothing to read. */
export const expected = async <Content>(content?: Content): Promise<Content> =>
  content ?? Promise.reject(new Error('The answer has come without its content'));
