import { createStore } from './createStore';

const journey = () => ({ country: { name: '', zone: '' }, days: 0, travellers: [] as string[] });

const useJourney = createStore('useJourney', journey, ({ get, set, reset }) => ({
  addDay: () => set({ days: get().days + 1 }),
  clearPlace: () => reset('country'),
  clearJourney: () => reset(),
}));

beforeEach(() => useJourney.getState().clearJourney());

test('a setter replaces its field whole and leaves the others', () => {
  const { setCountry, setDays } = useJourney.getState();
  setDays(3);
  setCountry({ name: 'İtalya', zone: 'Avrupa' });
  setCountry(JSON.parse('{"name":"Fransa"}'));

  expect(useJourney.getState()).toMatchObject({ days: 3, country: { name: 'Fransa' } });
  expect(useJourney.getState().country).not.toHaveProperty('zone');
});

test('a reset puts back the fields it names, and only these', () => {
  const { addDay, setCountry, clearPlace } = useJourney.getState();
  addDay();
  setCountry({ name: 'İtalya', zone: 'Avrupa' });
  clearPlace();

  expect(useJourney.getState()).toMatchObject({ days: 1, country: { name: '', zone: '' } });
});

test('a list changed in place is empty again after a reset', () => {
  useJourney.getState().travellers.push('Ayşe');
  useJourney.getState().clearJourney();

  expect(useJourney.getState().travellers).toEqual([]);
});
