/*
 * Expects Kocaeli to give way to larger cities at zoom 5 and to have room at 7.
 */
import { namesAt } from './names';

test('the map of the whole country names the largest cities, and not their neighbours', () => {
  const names = namesAt(5).map(({ text }) => text);
  expect(names).toEqual(expect.arrayContaining(['İstanbul', 'Ankara', 'İzmir']));
  expect(names).not.toContain('Kocaeli');
  expect(namesAt(7).map(({ text }) => text)).toContain('Kocaeli');
});
