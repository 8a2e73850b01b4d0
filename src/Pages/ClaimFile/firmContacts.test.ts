/*
 * Checks the exact address that each contact helper hands to the system, and that a refusal by the
 * system does not reach the caller. The spy stands in for Linking.openURL, so nothing is really
 * opened.
 */
import { Linking } from 'react-native';
import { callPhoneNumber, openEmailApp, openMap } from './firmContacts';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);

test.each([
  [callPhoneNumber, '2165550118', 'tel:02165550118'],
  [callPhoneNumber, '02165550118', 'tel:02165550118'],
  [callPhoneNumber, '+902165550118', 'tel:+902165550118'],
  [openEmailApp, 'a@b.c', 'mailto:a@b.c'],
  [openMap, 'Çay Sk. 3, Ordu', 'http://maps.apple.com/?daddr=%C3%87ay%20Sk.%203%2C%20Ordu'],
])('%p of %s opens %s', async (contact, value, address) => {
  await contact(value);
  expect(open).toHaveBeenLastCalledWith(address);
});

test('a phone without a mail program does nothing', async () => {
  // Holds for the next call only; later ones resolve again.
  open.mockRejectedValueOnce(new Error('nothing can open it'));
  await expect(openEmailApp('a@b.c')).resolves.toBeUndefined();
});
