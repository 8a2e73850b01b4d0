/*
 * Checks the two rules in `documents.ts`: which documents a policy has, judged by its last
 * endorsement number, and whether it has ended or not yet begun. Policies are made from
 * `noPolicy()` with just the fields that matter to a case.
 */
import dayjs from '../../../dayjs';
import { type IPolicy, noPolicy } from '../../../stores';
import { endorsementsOf, isExpiredOrFuture } from './documents';

const policy = (change: Partial<IPolicy>) => ({ ...noPolicy(), ...change });

// An empty number parses to NaN, which `Array.from` treats as length 0, hence no documents at all.
test.each([
  ['701', '00', ['00 Ana Poliçe']],
  ['701', '02', ['00 Ana Poliçe', '01 Ek 1', '02 Ek 2']],
  ['483', '02', ['0 Ana Poliçe', '1 Ek 1', '2 Ek 2']],
  ['701', '', []],
])('a policy of type %s with endorsement "%s" has the documents %j', (extCode, last, expected) => {
  const documents = endorsementsOf(
    policy({ policyType: { extCode, value: '' }, endorsementNumber: last }),
  );
  expect(documents.map(({ endorsementNumber, label }) => `${endorsementNumber} ${label}`)).toEqual(
    expected,
  );
});

// Padding fills up to two digits and never cuts. The number 12 gives thirteen documents, and
// `slice(8)` starts at `08`.
test('from the tenth on, endorsements have two digits everywhere', () => {
  const documents = endorsementsOf(policy({ endorsementNumber: '12' }));
  expect(documents.map(({ endorsementNumber }) => endorsementNumber).slice(8)).toEqual([
    '08',
    '09',
    '10',
    '11',
    '12',
  ]);
});

// Days count from today: an end on day 0 has passed, and a start on day 0 has begun.
test.each([
  [-365, 0, true],
  [-365, 1, false],
  [0, 365, false],
  [1, 366, true],
])('a policy from day %i to day %i has ended or not begun: %s', (start, end, expected) => {
  const inDays = (days: number) => dayjs().add(days, 'day').format('DD-MM-YYYY');
  expect(isExpiredOrFuture(policy({ startDate: inDays(start), endDate: inDays(end) }))).toBe(
    expected,
  );
});
