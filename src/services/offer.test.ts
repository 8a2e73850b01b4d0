/*
 * Checks that the first way to pay decides for the rest: without its total all totals become null,
 * with it the ways that lack one are dropped.
 */
import { read } from './client/schemas';
import { waysToPay } from './offer';

const way = (count: number, mainDescriptionExtCode?: unknown) => ({
  detailValue: String(count),
  value: `${count} Taksit`,
  extCode: String(2_000_388 + count),
  mainDescriptionExtCode,
});

// `Number('1.250,50')` is NaN, so that way counts as having no total and only '900.0' stays. The
// number 950.5 comes out as text.
test.each([
  ['with their totals', [way(1, '900.0'), way(3, 950.5)], ['900.0', '950.5']],
  ['without any', [way(1, 'null'), way(3)], [null, null]],
  ['the first of which lacks its total', [way(1, 'null'), way(3, '950')], [null, null]],
  ['one of which lacks its total', [way(1, '900.0'), way(3), way(6, 'null')], ['900.0']],
  ['one of which cannot be counted with', [way(1, '900.0'), way(3, '1.250,50')], ['900.0']],
  ['that cannot be read', [{}], []],
  ['that have not come', null, []],
])('ways to pay %s', (_, came, totals) => {
  const reading = read(waysToPay, came);
  expect(reading).toMatchObject({ isRead: true });
  expect(reading.isRead && reading.content.map((one) => one.mainDescriptionExtCode)).toEqual(
    totals,
  );
});
