/*
 * Checks the helpers for dates, distances, names and links, and how active policies are sorted and
 * picked. The dates are read against a clock that stands still, so that distances and percentages
 * come out the same on any day. The tests of active policies share one set of records, so a
 * changed date there can alter both the sorted list and the picked policies.
 */
import {
  calculateDistanceBetweenTwoCoordinates,
  calculatePercantageBetweeenTwoDates,
  capitalizeFirstLetters,
  convertActivePoliciesToArray,
  getMonthName,
  getParameterByName,
  getPolicyDate,
  humanizeDate,
} from './GlobalFunctions';
import { getUniquePolicies } from './products/getUniquePolicies';
import { type IPolicy, type PolicyGroup, usePolicies, useSelectedPolicy } from './stores';
import { noArea } from './stores/areas';

describe('dates of a policy, seen at noon on 10 March 2026', () => {
  // Noon lies 12 hours before the next midnight, hence "12 saat sonra" for a day that is tomorrow.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 12) }));

  // The first day is shown only while it lies ahead, so the policy that began today shows 14
  // August, its last. An end that cannot be read leaves no day and no text, and its percentage
  // falls back to 100.
  test.each([
    ['begins tomorrow', '11-03-2026', '11-03-2027', 11, 'Mar', '12 saat sonra', 0],
    ['began today', '10-03-2026', '14-08-2026', 14, 'Ağu', '5 ay sonra', 0.3],
    ['ends tomorrow', '11-03-2025', '11-03-2026', 11, 'Mar', '12 saat sonra', 99.9],
    ['ends on a day that cannot be read', '11-03-2025', 'Mart 2026', undefined, '', '', 100],
    ['ended a month ago', '09-02-2025', '09-02-2026', 9, 'Şub', 'bir ay önce', 108],
  ])('one that %s', (_, start, end, day, month, distance, percentage) => {
    expect(getPolicyDate(start, end)).toBe(day);
    expect(getMonthName(start, end)).toBe(month);
    expect(humanizeDate(start, end)).toBe(distance);
    // With 0 digits, a difference below 0.5 passes: half a day of 157 is 0.32 %, and 394.5 days of
    // 365 are 108.08 %.
    expect(calculatePercantageBetweeenTwoDates(start, end)).toBeCloseTo(percentage, 0);
  });
});

test('a degree along a meridian is about 111 km', () => {
  expect(calculateDistanceBetweenTwoCoordinates(41, 29, 41, 29)).toBe(0);
  // One degree is 6371 × π / 180 = 111.19 km.
  expect(calculateDistanceBetweenTwoCoordinates(41, 29, 40, 29)).toBeCloseTo(111.19, 2);
});

test('each word of a name begins with a capital, and no space is lost', () => {
  expect(capitalizeFirstLetters('kasko  SIGORTASı')).toBe('Kasko  Sigortası');
});

// A value is decoded once, so %25100 gives %100 and not more. One that cannot be decoded comes
// back as it stands, with its plus sign. Names must match in full and in case, and the first match
// wins.
test.each([
  ['https://a.example/x?name=Ay%C5%9Fe+Nur&b=1', 'Ayşe Nur'],
  ['x?b=1&name=Ali#name=Veli', 'Ali'],
  ['x?name=%25100', '%100'],
  ['x?name=%+indirim', '%+indirim'],
  ['x?name=a=b', 'a=b'],
  ['x?next=https://b.example/?name=Can&c=2', 'Can'],
  ['x?name', ''],
  ['x?name=&b=1', ''],
  ['x?names=Ali&Name=Ali', null],
  ['x/name=Ali', null],
])('the name in the link %s is %j', (url, value) => {
  expect(getParameterByName('name', url)).toBe(value);
});

test('brackets in a name are plain characters', () => {
  // Names are compared as strings. Read as a pattern, `id[0]` would match `id0` and give "1".
  expect(getParameterByName('id[0]', 'x?id0=1&id[0]=2')).toBe('2');
});

describe('active policies', () => {
  const { selectedPolicy } = useSelectedPolicy.in(noArea);
  const { activePolicies } = usePolicies.getState();
  // What a case does not vary is taken from the store's selected policy, so that each record is
  // complete.
  const policy = (
    policyGroup: PolicyGroup,
    extCode: string,
    endDate: string,
    inRenewalPeriod = false,
  ): IPolicy => ({
    ...selectedPolicy,
    policyGroup,
    policyType: { extCode, value: '' },
    endDate,
    inRenewalPeriod,
  });

  const traffic = policy('VEHICLE', '410', '01-04-2026', true);
  const casco = policy('VEHICLE', '701', '20-05-2026', true);
  const laterCasco = policy('VEHICLE', '701', '02-06-2026', true);
  const endless = policy('RESIDENCE', '732', '');
  const dask = policy('RESIDENCE', '800', '15-01-2027');
  const housing = policy('RESIDENCE', '732', '03-02-2027');
  // Neither group is in the expected order, so a list that was merely flattened would fail.
  const policies = {
    ...activePolicies,
    VEHICLE: [laterCasco, casco, traffic],
    RESIDENCE: [housing, endless, dask],
  };

  test('those due for renewal come first, then those that end first', () => {
    expect(convertActivePoliciesToArray(policies)).toEqual([
      traffic,
      casco,
      laterCasco,
      dask,
      housing,
      endless,
    ]);
  });

  test('the most urgent casco and housing policy stand for all', () => {
    // `casco` ends before `laterCasco`, and `housing` has a last day where `endless` has none.
    // Codes 410 and 800 are not picked, even where `traffic` is the only vehicle policy.
    expect(getUniquePolicies(policies)).toEqual([casco, housing]);
    expect(getUniquePolicies({ ...policies, VEHICLE: [traffic] })).toEqual([housing]);
    expect(getUniquePolicies(activePolicies)).toEqual([]);
  });
});
