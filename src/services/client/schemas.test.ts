/*
 * Runs schemas over values as they may come in an answer, and compares what `read` makes of them
 * with the content expected. One table holds the cases by schema, as pairs of what came and what
 * is read of it, with a symbol in place of content where reading must fail. A second test looks at
 * the remarks that `read` gathers beside the content.
 */
import {
  blankOr,
  byName,
  choices,
  data,
  day,
  flag,
  json,
  key,
  list,
  maybe,
  moment,
  number,
  oneOf,
  read,
  record,
  returnable,
  type Schema,
  text,
  wholeList,
} from './schemas';

/**
 * A symbol equals nothing that these schemas give, so a failure is told apart from content that is
 * undefined, as `blankOr` gives for null.
 */
const FAILED = Symbol('failed');

const readBy = (schema: Schema<unknown>, came: unknown) => {
  const reading = read(schema, came);
  return reading.isRead ? reading.content : FAILED;
};

/**
 * Both members are strict, so `{ name: 'free' }` fails for want of a price. The list cases rely on
 * that: `list` drops such an item beside a good one and fails where it is alone, while `wholeList`
 * fails either way.
 */
const priced = record<{ name: string; price: number }>({ name: text, price: number });
const car = { name: 'car', price: 5 };

test.each<[string, Schema<unknown>, [came: unknown, content: unknown][]]>([
  [
    'text',
    text,
    [
      ['5', '5'],
      [5301111111, '5301111111'],
      ['', FAILED],
      [null, FAILED],
      [true, FAILED],
      // Its last digits have been lost on the way.
      [1.2345678901234567e19, FAILED],
    ],
  ],
  [
    'number',
    number,
    [
      [0, 0],
      ['1732.50', 1732.5],
      ['-5', -5],
      ['1.5E7', 15_000_000],
      ['NaN', FAILED],
      ['', FAILED],
      ['1.732,50', FAILED],
      ['2.000.000', FAILED],
      [null, FAILED],
      [false, FAILED],
    ],
  ],
  [
    'flag',
    flag,
    [
      [false, false],
      [0, FAILED],
      ['', FAILED],
    ],
  ],
  [
    'one of some texts',
    oneOf('A', 'B'),
    [
      ['B', 'B'],
      ['C', FAILED],
    ],
  ],
  [
    'key',
    key,
    [
      [5, 5],
      ['5', '5'],
      ['', FAILED],
    ],
  ],
  [
    'content within a text',
    json(priced),
    [
      ['{"name":"car","price":"5"}', car],
      ['{"name":"car"}', FAILED],
      ['{"name":', FAILED],
      [car, FAILED],
    ],
  ],
  [
    'day',
    day,
    [
      ['31-12-2026', '31-12-2026'],
      ['2026-12-31', '31-12-2026'],
      ['31-12-2026T00:00:00', '31-12-2026'],
      ['2026-12-31 23:59', '31-12-2026'],
      // Midnight in Turkey.
      ['2026-12-30T21:00:00.000Z', '31-12-2026'],
      ['2026-12-31T00:00:00+03:00', '31-12-2026'],
      ['31-13-2026', '31-13-2026'],
      ['15 Mart 2026', '15 Mart 2026'],
      [20261231, '20261231'],
      ['', FAILED],
    ],
  ],
  [
    'moment',
    moment,
    [
      ['05-12-2026', '2026-12-05'],
      ['05-12-2026T10:00:00Z', '2026-12-05T10:00:00Z'],
      ['2026-12-05T10:00:00+03:00', '2026-12-05T10:00:00+03:00'],
      ['5 Aralık', '5 Aralık'],
      ['', FAILED],
    ],
  ],
  [
    'what the customer can do without',
    maybe(number, 0),
    [
      ['5', 5],
      ['', 0],
      [null, 0],
      [undefined, 0],
      ['soon', 0],
    ],
  ],
  [
    'what may be missing, but never wrong',
    blankOr(priced),
    [
      [car, car],
      ['', undefined],
      [null, undefined],
      [undefined, undefined],
      [{ name: 'car' }, FAILED],
    ],
  ],
  [
    'record',
    record({ name: text, more: maybe(text, '-') }),
    [
      [
        { name: 'a', unread: 5 },
        { name: 'a', more: '-' },
      ],
      [{}, FAILED],
      ['<html>', FAILED],
      [null, FAILED],
    ],
  ],
  [
    'record that goes back',
    returnable<{ price: number; asItCame: object }>({ price: number }),
    [
      [
        { price: '5', from: null },
        { price: 5, asItCame: { price: '5', from: null } },
      ],
      [{ from: null }, FAILED],
    ],
  ],
  [
    'list',
    list(priced),
    [
      [[{ name: 'free' }, { ...car, price: '5' }, null], [car]],
      [[], []],
      [[{ name: 'free' }], FAILED],
      [null, []],
      ['<html>', FAILED],
    ],
  ],
  [
    'record without its lists',
    record({ all: list(priced), whole: wholeList(priced), names: byName(text) }),
    [[{}, { all: [], whole: [], names: {} }]],
  ],
  ['whole list', wholeList(priced), [[[car, { name: 'free' }], FAILED]]],
  [
    'choices',
    choices(priced),
    [
      [[car], [car]],
      [[], FAILED],
    ],
  ],
  [
    'values by name',
    byName(list(priced)),
    [
      [
        { A: [car], B: null, C: [{}] },
        { A: [car], B: [] },
      ],
      [{}, {}],
      [{ C: [{}] }, FAILED],
    ],
  ],
  [
    'wrapped content',
    data(priced),
    [
      [{ data: car }, car],
      [car, FAILED],
    ],
  ],
])('%s', (_, schema, cases) => {
  // The cases of a schema are compared as one array, so the place of a difference tells which case
  // it was. `toEqual` takes a member that is undefined for a missing one.
  expect(cases.map(([came]) => readBy(schema, came))).toEqual(cases.map(([, content]) => content));
});

test('what is not as declared is named without its value', () => {
  const answer = record({ cars: list(record({ plate: text, owner: record({ tckn: text }) })) });
  // Still a safe integer, so it is read as the text '11111111110' with a remark, and does not
  // fail.
  const owner = { tckn: 11111111110 };
  const cars = [
    { plate: '34ABC1', owner },
    { plate: '34ABC2', owner: {} },
  ];

  // The list parses each item by itself, so the path starts within the car, with neither `cars`
  // nor an index. The second car is dropped, but the first is enough for the list to be read.
  expect(read(answer, { cars }).remarks).toEqual([
    'a number made a text',
    'unreadable: owner.tckn',
  ]);
  // Here `tckn` is a text already and gives no remark. Those of the reading before would turn up
  // if `read` did not clear the set that all readings share.
  expect(read(answer, { cars: [{ plate: '34ABC3', owner: { tckn: '1' } }] }).remarks).toEqual([]);
});
