/*
 * Pins down the three readings of a package: its price before discounts, the text of a cover on a
 * card, and the table that compares packages. `offer` fills in the fields that a case does not
 * care about.
 */
import { compare, coverValue, type ICarouselPackage, listPrice } from './packages';

const offer = (change: Partial<ICarouselPackage>): ICarouselPackage => ({
  title: 'Paket',
  covers: [],
  discounts: [],
  totalPrice: '100 ₺',
  ...change,
});

// Percents are added up and divided out first, then amounts are added without their sign: 700 /
// 0.7 + 20 = 1020. `%12.5` counts as 12, so 87.5 / 0.88 = 99.43. At 100 percent or more, or
// without a number in front, the total price comes back as it was.
test.each([
  ['700 ₺', ['%30'], '1000 ₺'],
  ['100 ₺', ['%30', '%10'], '166.67 ₺'],
  ['160 ₺', ['-12.50 ₺'], '172.5 ₺'],
  // Only whole percents count.
  ['87.5 ₺', ['%12.5'], '99.43 ₺'],
  ['1250.50 ₺', ['-'], '1250.5 ₺'],
  ['700 ₺', ['%30', '-', '-20 ₺'], '1020 ₺'],
  // Nothing can be told from these.
  ['100 ₺', ['%60', '%40'], '100 ₺'],
  ['Teklif alınız', ['%10'], 'Teklif alınız'],
])('%s after discounts of %j was %s', (totalPrice, values, price) => {
  const discounts = values.map((value) => ({ label: 'İndirim', value }));
  expect(listPrice(offer({ totalPrice, discounts }))).toBe(price);
});

test.each([
  ['5000.0', '5000 ₺'],
  ['0.0', '✓'],
  ['Sınırsız', 'Sınırsız'],
  ['2500 €', '2500 €'],
  ['x', 'x'],
  ['', '-'],
  [undefined, '-'],
])('a cover of %j reads "%s" on its card', (value, text) => {
  expect(coverValue({ label: 'Cam', value })).toBe(text);
});

test('the comparison names each cover once, and tells who lacks it', () => {
  // The second `Cam` is ignored, as the first one found speaks for the package.
  const small = offer({
    title: 'Dar',
    covers: [
      { label: 'Cam', value: '5000.0' },
      { label: 'Cam', value: '1' },
      { label: 'Çekici', value: '-' },
      { label: 'Velmira Hizmet Trafik', value: '3' },
    ],
  });
  const large = offer({
    title: 'Geniş',
    covers: [
      { label: 'İkame Araç', value: '0.0' },
      { label: 'Çekici' },
      { label: 'Cam', value: 'Sınırsız' },
    ],
  });
  // Rows follow the first appearance of a label. `Çekici` is `Yok` for a dash but empty for a
  // missing value.
  expect(compare([small, large])).toEqual({
    titles: ['Dar', 'Geniş'],
    rows: [
      { label: 'Cam', values: ['5000.0', 'Sınırsız'] },
      { label: 'Çekici', values: ['Yok', ''] },
      { label: 'Velmira Hizmet Trafik', values: ['✓', 'Yok'] },
      { label: 'İkame Araç', values: ['Yok', '✓'] },
    ],
  });
});
