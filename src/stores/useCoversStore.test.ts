/*
 * Covers a hit and both misses: a code that no casco entry lists, and a product without a list.
 */
import { findCoverExplanation } from './useCoversStore';

test.each([
  ['casco', 701, '1000571', 'İkame Araç'],
  ['casco, a cover without explanation', 701, '1', undefined],
  ['traffic, a code that casco explains', 410, '1000571', undefined],
])('%s', (_case, productCode, coverCode, title) => {
  expect(findCoverExplanation(productCode, coverCode)?.title).toBe(title);
});
