import { createStore } from './createStore';

const journey = () => ({ country: { name: '', zone: '' }, days: 0, travellers: [] as string[] });

const useJourney = createStore('useJourney', journey, ({ get, set, reset }) => ({
  addDay: () => set({ days: get().days + 1 }),
  clearPlace: () => reset('country'),
  clearJourney: () => reset(),
}));

beforeEach(() => useJourney.inFront().clearJourney());

test('a setter replaces its field whole and leaves the others', () => {
  const { setCountry, setDays } = useJourney.inFront();
  setDays(3);
  setCountry({ name: 'İtalya', zone: 'Avrupa' });
  setCountry(JSON.parse('{"name":"Fransa"}'));

  expect(useJourney.inFront()).toMatchObject({ days: 3, country: { name: 'Fransa' } });
  expect(useJourney.inFront().country).not.toHaveProperty('zone');
});

test('a reset puts back the fields it names, and only these', () => {
  const { addDay, setCountry, clearPlace } = useJourney.inFront();
  addDay();
  setCountry({ name: 'İtalya', zone: 'Avrupa' });
  clearPlace();

  expect(useJourney.inFront()).toMatchObject({ days: 1, country: { name: '', zone: '' } });
});

test('a list changed in place is empty again after a reset', () => {
  useJourney.inFront().travellers.push('Ayşe');
  useJourney.inFront().clearJourney();

  expect(useJourney.inFront().travellers).toEqual([]);
});
