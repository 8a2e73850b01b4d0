/*
 * Checks firstPage against a table in which each row ends with the page index that must open, 0
 * being the fallback.
 */
import { firstPage } from './firstPage';

// In the last row HEALTH is index 2, but with 2 pages 2 < 2 fails, so page 0 opens.
test.each([
  ['a group of its own', 'RESIDENCE', false, 4, 1],
  ['a group, for a customer of the bank', 'OTHER', true, 4, 3],
  ['a product without a page', 'CASCO', true, 4, 0],
  ['no group', undefined, false, 4, 0],
  ['no group, for a customer of the bank', undefined, true, 4, 2],
  ['current and past policies, for a customer of the bank', undefined, true, 2, 0],
])('opened for %s', (_, policyType, fromTulvarBank, count, page) => {
  expect(firstPage(policyType, fromTulvarBank, count)).toBe(page);
});
