/*
 * Checks the list for each range of Android versions; "8.1.0" shows that only the leading number
 * counts.
 */
import { SalesPermissionsANDROID } from './salesPermissions';

test.each([
  ['16', ['location', 'camera', 'draw']],
  ['12.1', ['location', 'camera', 'draw']],
  ['11', ['location', 'camera', 'draw', 'call', 'contacts']],
  ['8.1.0', ['location', 'camera', 'draw', 'call']],
])('Android %s is asked for %j', (version, types) => {
  expect(SalesPermissionsANDROID(version)).toEqual(types);
});
