import * as v from 'valibot';
import type { IExtCodeRef, InsurerKey } from '../../stores';

/**
 * What an endpoint function reads of the answer that it gets, and what becomes of it:
 *
 *   post(path`/claims`, customer, list(record<IClaim>({ number: key, place: maybe(text, '') })))
 *
 * Most members are `maybe`: where they are missing or cannot be read, the customer has the rest. Two
 * ways are strict, and rare:
 *
 * - `price: number` is needed. Without it the record fails, and with that all around it, up to the next
 *   `maybe` or the next list, which leaves such an item out. Would hiding the rest help the customer?
 * - `discount: blankOr(number)` may be missing, but never wrong.
 *
 * A list may be missing, too, and is empty then. One that has lost all of its items fails, for nobody
 * may be told that he has none: `maybe(list(…), [])` is for what stands beside what he came for.
 *
 * Numbers may come as texts and texts as numbers. What goes back to the insurer goes back as it came: a
 * single value is a `key`, and a record is `returnable`.
 */
export type Schema<Content> = v.GenericSchema<unknown, Content>;

/** What was not as declared in the answer that is being read. */
const remarks = new Set<string>();

type Reading<Content> = { isRead: true; content: Content } | { isRead: false };

/** Names members and types, never what a customer's record holds. */
export function read<Content>(
  schema: Schema<Content>,
  body: unknown,
): Reading<Content> & { remarks: string[] } {
  remarks.clear();
  const { success, output } = parsed(schema, body);
  return success
    ? { isRead: true, content: output, remarks: [...remarks] }
    : { isRead: false, remarks: [...remarks] };
}

function parsed<Content>(schema: Schema<Content>, body: unknown) {
  const result = v.safeParse(schema, body, { abortEarly: true });
  remarkOn(result.issues);
  return result;
}

type Issues = v.BaseIssue<unknown>[];

function remarkOn([issue]: Issues = []) {
  if (issue) remarks.add(`unreadable: ${v.getDotPath(issue) ?? `a ${typeof issue.input}`}`);
}

/** For answers that come past the client's own calls: fails where they cannot be read. */
export async function contentOf<Content>(schema: Schema<Content>, body: unknown): Promise<Content> {
  const reading = read(schema, body);
  if (reading.isRead) return reading.content;
  throw new Error(`The answer has come without its content: ${reading.remarks.join(', ')}`);
}

/** What is as declared, or can be made so without a guess. Where `make` gives nothing, it cannot. */
const value = <Content>(
  name: string,
  isAsDeclared: (came: unknown) => boolean,
  make: (came: unknown) => Content | undefined,
): Schema<Content> =>
  v.union([
    v.custom<Content>(isAsDeclared),
    v.pipe(
      v.unknown(),
      v.rawTransform(({ dataset, addIssue, NEVER }) => {
        const came = typeof dataset.value;
        const made = make(dataset.value);
        if (made === undefined) addIssue();
        // Days may be written in more than one way.
        else if (typeof made !== came) remarks.add(`a ${came} made a ${name}`);
        return made ?? NEVER;
      }),
    ),
  ]);

const isText = (came: unknown): came is string => typeof came === 'string' && came !== '';

function textOf(came: unknown): string | undefined {
  if (isText(came)) return came;
  // A longer number has lost its last digits by now.
  const isWhole = typeof came === 'number' && Math.abs(came) <= Number.MAX_SAFE_INTEGER;
  return isWhole ? String(came) : undefined;
}

/** A text with something in it. */
export const text = value('text', isText, textOf);

/** A number, also as digits: "1732.50". The insurer writes ten million and more as "1.5E7". */
export const number = value(
  'number',
  (came) => typeof came === 'number',
  (came) =>
    typeof came === 'string' && /^-?\d+(\.\d+)?(E\d+)?$/.test(came) ? Number(came) : undefined,
);

export const flag: Schema<boolean> = v.boolean();

/** One of a few texts that the app knows. */
export const oneOf = <Known extends string>(...known: Known[]): Schema<Known> => v.picklist(known);

/** What the insurer knows something by. He gets it back as it has come. */
export const key: Schema<InsurerKey> = v.union([v.number(), v.pipe(v.string(), v.nonEmpty())]);

/** A day, as "31-12-2026". One that cannot be read stays as it came: `shownDate` shows either. */
export const day = value(
  'day',
  (came) => typeof came === 'string' && /^([0-2]\d|3[01])-(0\d|1[0-2])-\d{4}$/.test(came),
  (came) => {
    const iso = isoOf(came);
    return iso ? inTurkey(iso).slice(0, 10).split('-').reverse().join('-') : textOf(came);
  },
);

/** A moment, as "2026-12-31T10:00:00Z". What comes without its time or zone stays without. */
export const moment = value(
  'moment',
  (came) => isText(came) && isoOf(came) === came,
  (came) => isoOf(came) ?? textOf(came),
);

function isoOf(came: unknown): string | undefined {
  if (typeof came !== 'string') return undefined;
  const iso = came.replace(/^(\d\d)[-./](\d\d)[-./](\d{4})/, '$3-$2-$1');
  return /^\d{4}-(0\d|1[0-2])-([0-2]\d|3[01])($|[T ])/.test(iso) ? iso : undefined;
}

const TURKISH_TIME = 3 * 60 * 60 * 1000;

/** The first moment of a day there is still the day before in the world's time. */
function inTurkey(iso: string): string {
  const moment = /(Z|[+-]\d\d:\d\d)$/.test(iso) ? Date.parse(iso) : Number.NaN;
  return Number.isNaN(moment) ? iso : new Date(moment + TURKISH_TIME).toISOString();
}

export function maybe<Content>(schema: Schema<Content>): Schema<Content | undefined>;
export function maybe<Content, Nothing>(
  schema: Schema<Content>,
  nothing: Nothing,
): Schema<Content | Nothing>;
/** What the customer can do without: it is `nothing` where it is missing, null, empty or unreadable. */
export function maybe(schema: Schema<unknown>, nothing?: unknown): Schema<unknown> {
  return v.fallback(blankOr(schema, nothing), (came?: { issues?: Issues }) => {
    remarkOn(came?.issues);
    return nothing;
  });
}

export function blankOr<Content>(schema: Schema<Content>): Schema<Content | undefined>;
export function blankOr<Content, Nothing>(
  schema: Schema<Content>,
  nothing: Nothing,
): Schema<Content | Nothing>;
/** What may be missing, null or empty, and is `nothing` then. What has come must be readable. */
export function blankOr(schema: Schema<unknown>, nothing?: unknown): Schema<unknown> {
  const empty = v.pipe(
    v.unknown(),
    v.transform(() => nothing),
  );
  return v.optional(
    v.lazy((came) => (came === null || came === '' ? empty : schema)),
    null,
  );
}

type Members<Content> = { [Member in keyof Content]-?: Schema<Content[Member]> };

/** A record with these members, and no others. Name its type where one is declared: `record<IPolicy>`. */
export function record<Content extends object>(members: Members<Content>): Schema<Content>;
export function record(members: Record<string, Schema<unknown>>): Schema<object> {
  return v.object(members);
}

/**
 * A record that goes back to the insurer. What he gave, with all its members, is its `asItCame`: send
 * that in place of what the app reads of it.
 */
export function returnable<Content extends { asItCame: object }>(
  members: Members<Omit<Content, 'asItCame'>>,
): Schema<Content>;
export function returnable(members: Record<string, Schema<unknown>>): Schema<object> {
  return v.pipe(
    v.looseObject({}),
    v.transform((asItCame) => ({ ...asItCame, asItCame })),
    v.object({ ...members, asItCame: v.unknown() }),
  );
}

/** A list without the items that cannot be read. It has failed where none of them can. */
export const list = <Item>(item: Schema<Item>): Schema<Item[]> =>
  into(readable(v.nullish(v.array(v.unknown()), []), item), (items) =>
    items.map(([, content]) => content),
  );

/** Values by the names that the insurer gives them. Read like the items of a `list`. */
export const byName = <Item>(item: Schema<Item>): Schema<Record<string, Item>> =>
  into(readable(v.nullish(v.record(v.string(), v.unknown()), {}), item), Object.fromEntries<Item>);

const readable = <Item>(all: Schema<object>, item: Schema<Item>): Schema<[string, Item][]> =>
  v.pipe(
    all,
    v.rawTransform(({ dataset, addIssue, NEVER }) => {
      const came = Object.entries(dataset.value);
      const items = came.flatMap(([name, one]): [string, Item][] => {
        const { success, output } = parsed(item, one);
        return success ? [[name, output]] : [];
      });
      if (items.length > 0 || came.length === 0) return items;
      addIssue();
      return NEVER;
    }),
  );

/** A list that is of no use without each of its items: instalments, or packages known by their place. */
export const wholeList = <Item>(item: Schema<Item>): Schema<Item[]> => v.nullish(v.array(item), []);

/** What a customer is to choose from. Without any he could not go on, and would not know why. */
export const choices = <Item>(item: Schema<Item>): Schema<Item[]> =>
  v.pipe(list(item), v.minLength(1));

/** Content that is good for something only where this holds. */
export const where = <Content>(schema: Schema<Content>, holds: (content: Content) => boolean) =>
  v.pipe(schema, v.check(holds));

/** Content in another shape than the insurer gives it. */
export const into = <Content, Made>(schema: Schema<Content>, make: (content: Content) => Made) =>
  v.pipe(schema, v.transform(make));

/** One of several kinds of content. */
export const anyOf = <Kinds extends Schema<unknown>[]>(...kinds: Kinds) => v.union(kinds);

/** Content that comes within a text, as JSON. */
export const json = <Content>(schema: Schema<Content>): Schema<Content> =>
  v.pipe(v.string(), v.parseJson(), schema);

/** What an answer wraps in a member of this name. */
export const member = <Name extends string, Content>(
  name: Name,
  schema: Schema<Content>,
): Schema<Content> =>
  into(v.object(v.entriesFromList([name], schema)), (wrapping) => wrapping[name]);

export const data = <Content>(schema: Schema<Content>) => member('data', schema);

/** Nothing of the answer is needed: any success will do, an empty one, too. */
export const anything: Schema<unknown> = v.unknown();

const details = { id: maybe(text), detailValue: maybe(text), mainDescriptionExtCode: maybe(text) };

export const extCodeRef = record<IExtCodeRef>({ extCode: text, value: text, ...details });

/** A coded value that may lack its code, like a profession that is not on the list, or its text. */
export const partOfExtCodeRef = record<IExtCodeRef>({
  extCode: maybe(text, ''),
  value: maybe(text, ''),
  ...details,
});

/** A coded value that has its text, but may lack its code. */
export const namedRef = where(partOfExtCodeRef, ({ value }) => value !== '');
