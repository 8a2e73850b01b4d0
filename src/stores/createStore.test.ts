/*
 * Checks the setters, actions and resets that `createStore` makes, on a small store read outside
 * any screen through `in(noArea)`.
 */
import { noArea } from './areas';
import { createStore } from './createStore';

/**
 * A function, so that each reset gets new objects and a new list.
 */
const journey = () => ({ country: { name: '', zone: '' }, days: 0, travellers: [] as string[] });

const useJourney = createStore('useJourney', journey, ({ get, set, reset }) => ({
  addDay: () => set({ days: get().days + 1 }),
  clearPlace: () => reset('country'),
  clearJourney: () => reset(),
}));

// The store lives as long as the module, so what one test sets would reach the next.
beforeEach(() => useJourney.in(noArea).clearJourney());

test('a setter replaces its field whole and leaves the others', () => {
  const { setCountry, setDays } = useJourney.in(noArea);
  setDays(3);
  setCountry({ name: 'İtalya', zone: 'Avrupa' });
  // `JSON.parse` returns `any`, which lets a country without `zone` past the compiler.
  setCountry(JSON.parse('{"name":"Fransa"}'));

  expect(useJourney.in(noArea)).toMatchObject({ days: 3, country: { name: 'Fransa' } });
  expect(useJourney.in(noArea).country).not.toHaveProperty('zone');
});

test('a reset puts back the fields it names, and only these', () => {
  const { addDay, setCountry, clearPlace } = useJourney.in(noArea);
  addDay();
  setCountry({ name: 'İtalya', zone: 'Avrupa' });
  clearPlace();

  expect(useJourney.in(noArea)).toMatchObject({ days: 1, country: { name: '', zone: '' } });
});

test('a list changed in place is empty again after a reset', () => {
  // No setter runs here: the array in the state itself grows.
  useJourney.in(noArea).travellers.push('Ayşe');
  useJourney.in(noArea).clearJourney();

  expect(useJourney.in(noArea).travellers).toEqual([]);
});
