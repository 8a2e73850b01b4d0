/*
 * Files five service requests for one sample customer when it is imported, from the oldest to the
 * newest. The first three are closed; the last two leave isClosed out.
 */
import { ayse } from './customers.ts';
import { inDays } from './dates.ts';
import { report } from './issues.ts';

/**
 * Ten hours are added to the day before the conversion to UTC, so the text may show another hour.
 */
const daysAgo = (days: number) => inDays(-days).add(10, 'hour').toISOString();

report(ayse, {
  categoryId: 540,
  date: daysAgo(210),
  text: 'Salondaki klimanın yıllık bakımının yapılmasını istiyorum.',
  isClosed: true,
});
report(ayse, {
  categoryId: 32,
  date: daysAgo(95),
  text: 'Aracım Bağdat Caddesi’nde kaldı, servise çekilmesini rica ediyorum.',
  isClosed: true,
});
report(ayse, {
  categoryId: 33,
  date: daysAgo(93),
  text: 'Aracım serviste kaldığı sürece ikame araç talep ediyorum.',
  isClosed: true,
});
report(ayse, {
  categoryId: 331,
  date: daysAgo(12),
  text: 'Mutfaktaki prizlerde elektrik yok, tesisatın kontrol edilmesini istiyorum.',
});
report(ayse, {
  categoryId: 465,
  date: daysAgo(4),
  text: 'Kapıdaki küçük göçüğün boyasız onarımla düzeltilmesini rica ediyorum.',
});
