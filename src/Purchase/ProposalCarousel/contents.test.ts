/*
 * Checks how covers are sorted into groups, with one list that holds a case for each branch.
 */
import { contentsOf } from './contents';

test('sums stand alone, services that come as often together, discounts not at all', () => {
  const often = { value: '2 defa', description: 'Yılda 2 defa' };
  const { sums, services } = contentsOf([
    { label: 'Tedavi', value: '100 ₺', description: '100 ₺ tutarında' },
    { label: 'Muayene', ...often },
    { label: 'Ameliyat', value: '100 ₺', innerCovers: ['Kaza'] },
    { label: 'Otel', value: 'İndirimli' },
    { label: 'Aşı', ...often, description: 'Başka' },
  ]);
  // Both are worth 100 ₺ and still stay apart, while the services with `2 defa` merge under the
  // first one's description, so `Başka` is lost.
  expect(sums.map(({ labels }) => labels)).toEqual([['Tedavi'], ['Ameliyat']]);
  expect(services).toMatchObject([{ description: 'Yılda 2 defa', labels: ['Muayene', 'Aşı'] }]);
});
