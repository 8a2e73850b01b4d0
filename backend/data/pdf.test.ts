/*
 * Checks that a PDF's byte offsets stay right with Turkish letters in it.
 */
import { pdf } from './pdf.ts';

test('the table at the end points to each object, whatever letters the text has', () => {
  // Latin-1 gives one character per byte, so string positions are byte offsets.
  const file = pdf('Poliçe', [['Sigortalı', 'Şükrü Iğdır']]).toString('latin1');

  const table = file.slice(Number(/startxref\n(\d+)/.exec(file)?.[1]));
  const starts = [...table.matchAll(/^(\d{10}) 00000 n/gm)].map(([, start]) => Number(start));
  expect(starts).toHaveLength(6);
  starts.forEach((start, index) => {
    expect(file.slice(start)).toMatch(new RegExp(`^${index + 1} 0 obj`));
  });
});
