/*
 * Walks a customer between roads and checks which store contents follow him and which stay behind.
 * goTo puts a road in front, the stores are then written or read as code on that road would do it,
 * and known collects whom three roads are about. The expectations therefore depend on which road
 * was in front at each write.
 */
import { createStore } from './createStore';
import { besideRoads, followRoads, openRoads, type Road } from './roads';
import { useAuth } from './useAuth';
import { useContact } from './useContact';
import { noPolicy, usePolicies } from './usePolicies';

/**
 * Declared by its name alone, as a store with contents for each road. Its array is there to be
 * changed in place.
 */
const useBoat = createStore('useBoat', () => ({ name: '', covers: [] as string[] }));

let home: Road;
let purchase: Road;

/**
 * The road is opened before it comes to the front, because shared fields are passed on only to
 * stores of open roads.
 */
function goTo(road: Road) {
  openRoads.add(road);
  followRoads(() => road);
}

// Clearing also removes besideRoads, so the first goTo puts it back. The two areas are new objects
// for each test: stores are found by the road object, not by its name, so nothing carries over.
beforeEach(() => {
  useAuth.getState().logout();
  openRoads.clear();
  goTo(besideRoads);
  home = { name: 'Home' };
  purchase = { name: 'Purchase' };
  goTo(home);
});

const ayse = { tckn: '11111111110', name: 'Ayşe' };
const can = { tckn: '33333333330', name: 'Can' };
const nobody = { tckn: '', name: '' };

/** Whom each road is about. */
const known = () =>
  [home, purchase, { name: 'new' }].map((road) => {
    // The third road is a new object each time and shows what a store begins with. It is also left
    // in front, so a test that goes on must call goTo first.
    goTo(road);
    const { tckn, name } = useContact.getState();
    return { tckn, name };
  });

test('a visitor is known only where he has said who he is', () => {
  goTo(purchase);
  useContact.setState(can);
  expect(known()).toEqual([nobody, can, nobody]);
});

describe('a customer', () => {
  // 'token' has no payload to read, so signing in names nobody; the tests write the contact
  // themselves.
  beforeEach(() => {
    goTo(besideRoads);
    useAuth.getState().login('token', 'refresh');
  });

  test('is known everywhere, but for whom he buys', () => {
    useContact.setState(ayse);
    goTo(purchase);
    useContact.setState(can);
    expect(known()).toEqual([ayse, can, ayse]);
  });

  // The tckn is the same on both roads, so the new name written during the purchase reaches home
  // and later roads too.
  test('whose name has changed is known by the new one', () => {
    useContact.setState(ayse);
    goTo(purchase);
    const renamed = { ...ayse, name: 'Ayşe Nur' };
    useContact.setState(renamed);
    expect(known()).toEqual([renamed, renamed, renamed]);
  });

  // While the customer's own record is missing, the person entered for the purchase must not
  // spread. Once it arrives at home, it reaches new roads but leaves Can on the purchase.
  test('whose record comes late is not taken for the one whom he buys for', () => {
    useContact.setState({ isMissing: true });
    goTo(purchase);
    useContact.setState(can);
    expect(known()).toEqual([nobody, can, nobody]);
    goTo(home);
    useContact.setState({ ...ayse, isMissing: false });
    expect(known()).toEqual([ayse, can, ayse]);
  });

  test('finds his policies everywhere, but selects one for each road', () => {
    const policy = { ...noPolicy(), policyNumber: '7' };
    goTo(purchase);
    usePolicies.getState().setActivePolicies({ PET: [policy] });
    usePolicies.getState().setPolicy(policy);
    goTo(home);
    expect(usePolicies.getState().activePolicies.PET).toEqual([policy]);
    expect(usePolicies.getState().selectedPolicy.policyNumber).toBe('');
  });

  test('leaves nothing on any road when he signs out', () => {
    for (const road of [home, purchase]) {
      goTo(road);
      useContact.setState(ayse);
      useBoat.setState({ name: 'Yelken' });
      // Changes the array in place, without setState. The sign-out must therefore bring a new
      // array, or this cover would still be in it.
      useBoat.getState().covers.push('Hırsızlık');
    }
    useAuth.getState().logout();
    expect(known()).toEqual([nobody, nobody, nobody]);
    for (const road of [home, purchase]) {
      goTo(road);
      expect(useBoat.getState()).toMatchObject({ name: '', covers: [] });
    }
  });
});
