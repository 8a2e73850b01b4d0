/*
 * Checks who counts as the buyer in each area, for a visitor and for a signed-in customer, and
 * that signing out empties the stores of the open areas. The tests move about with `goTo`, and
 * what they then look up or change goes to `areaInFront()`, so the last move decides which area is
 * meant.
 */
import { type Area, areaInFront, followAreas, noArea, openAreas } from './areas';
import { createStore } from './createStore';
import { useAuth } from './useAuth';
import { buyer, keepDetails, useLookedUp } from './useBuyer';
import { type IContact, nobody, useContact } from './useContact';

/**
 * A sample store with a list in it, to show that a list changed in place is forgotten too.
 */
const useBoat = createStore('useBoat', () => ({ name: '', covers: [] as string[] }));

let home: Area;
let purchase: Area;

function goTo(area: Area) {
  openAreas.add(area);
  followAreas(() => area);
}

beforeEach(() => {
  // Signing out comes before `clear()`: stores are put back only for areas that are still in
  // `openAreas`.
  useAuth.getState().logout();
  openAreas.clear();
  // `clear()` has dropped `noArea` as well, which the set holds from the start.
  goTo(noArea);
  home = { name: 'Home' };
  purchase = { name: 'Purchase' };
  goTo(home);
});

const person = (tckn: string, name: string): IContact => ({ ...nobody(), tckn, name });
const ayse = person('11111111110', 'Ayşe');
const can = person('33333333330', 'Can');

/** Who buys in each area. */
const buyers = () =>
  [home, purchase, { name: 'new' }].map((area) => {
    // Stores are kept by the area object, not by its name, so the third area, made anew on each
    // call, begins with empty ones. It stays in front afterwards.
    goTo(area);
    return buyer(areaInFront()).name;
  });

test('a visitor is known only where he has said who he is', () => {
  goTo(purchase);
  useLookedUp.in(areaInFront()).setContactDetails(can);
  expect(buyers()).toEqual(['', 'Can', '']);
  expect(useContact.getState().name).toBe('');
});

describe('a customer', () => {
  beforeEach(() => {
    useAuth.getState().login('token', 'refresh');
    useContact.setState(ayse);
    goTo(purchase);
  });

  test('buys everywhere, but where somebody else has been looked up', () => {
    useLookedUp.in(areaInFront()).setContactDetails(can);
    expect(buyers()).toEqual(['Ayşe', 'Can', 'Ayşe']);
    expect(useContact.getState().name).toBe('Ayşe');
  });

  test.each([
    ['a form', (record: IContact) => useLookedUp.in(areaInFront()).setContactDetails(record)],
    ['a change', (record: IContact) => keepDetails(record.tckn, record)],
  ])('who has another name by now is known everywhere by it after %s', (_, learn) => {
    // The number is still Ayşe's, and only the name differs.
    learn({ ...ayse, name: 'Ayşe Nur' });
    expect(buyers()).toEqual(['Ayşe Nur', 'Ayşe Nur', 'Ayşe Nur']);
  });

  test('is not taken for the one whose record changes', () => {
    useLookedUp.in(areaInFront()).setContactDetails(can);
    keepDetails(can.tckn, { name: 'Cansu' });
    expect(buyers()).toEqual(['Ayşe', 'Cansu', 'Ayşe']);
  });

  test('leaves nothing in any area when he signs out', () => {
    for (const area of [home, purchase]) {
      goTo(area);
      useLookedUp.in(areaInFront()).setContactDetails(can);
      useBoat.setIn(areaInFront(), { name: 'Yelken' });
      // Changes the list in the state itself, without a setter.
      useBoat.in(areaInFront()).covers.push('Hırsızlık');
    }
    useAuth.getState().logout();
    expect(buyers()).toEqual(['', '', '']);
    for (const area of [home, purchase]) {
      goTo(area);
      expect(useBoat.in(areaInFront())).toMatchObject({ name: '', covers: [] });
    }
  });
});
