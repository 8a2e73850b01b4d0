import { isRecord } from './backend.types';

/**
 * What an endpoint function expects of the body it gets. A body of another kind ends as a failed
 * call, so that no screen stumbles over it:
 *
 *   get(path`/maintenance/mode`).then(record<Maintenance>)
 *
 * Members that the back-end may leave out are optional in the type.
 */
export const record = async <Answer extends object>(body: unknown): Promise<Answer> =>
  isRecord(body) ? (body as Answer) : Promise.reject();

export const list = async <Item>(body: unknown): Promise<Item[]> =>
  Array.isArray(body) ? body : Promise.reject();

export const text = async (body: unknown): Promise<string> =>
  typeof body === 'string' ? body : Promise.reject();

export const number = async (body: unknown): Promise<number> =>
  typeof body === 'number' ? body : Promise.reject();

/** The record that some answers wrap in a member `data`. */
export const innerData = async <Answer extends object>(body: unknown): Promise<Answer> =>
  record<Answer>(isRecord(body) ? body.data : undefined);

export const innerList = async <Item>(body: unknown): Promise<Item[]> =>
  list<Item>(isRecord(body) ? body.data : undefined);
