/*
 * Checks that setFromPage narrows a wider object of route parameters to the fields of IFromPage,
 * so that extras such as a phone number stay out of the store.
 */
import { useUtilStore } from './useUtilStore';

test('of the page to continue at, only the way there is kept', () => {
  const way = { root: 'SideMenu', flow: { screen: 'HomeNav', params: { screen: 'Home' } } };
  // The spread adds a key that IFromPage lacks. As a variable, not an object literal in the call,
  // it passes TypeScript's check for excess properties, so the destructuring in setFromPage is
  // what has to drop it.
  const routeParams = { ...way, phoneNumber: '5320000000' };
  useUtilStore.getState().setFromPage(routeParams);

  // The setter writes purchase and link even when they are undefined. toEqual passes over
  // undefined keys, whereas toStrictEqual would fail here.
  expect(useUtilStore.getState().fromPage).toEqual(way);
});
