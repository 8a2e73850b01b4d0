import {
  deleteContactEmail,
  type IContactChannel,
  reloadContact,
  reloadOutdatedContact,
  saveContactEmail,
  saveContactPhoneNumber,
  updateContactInfo,
} from '../../../services/profile';
import { useContact } from '../../../stores';

export const deleteContactEmailAndFetch = (address: string) =>
  change(
    () => deleteContactEmail(channel(address)),
    () => !isListed(address),
  );

export const updateContactEmail = (address: string) =>
  change(
    () => saveContactEmail(channel(address)),
    () => isListed(address),
  );

/** Makes an address the main one, and saves the mobile number if it is another. */
export async function updateButtonContactInfo(email: string, phoneNumber: string) {
  const { tckn } = useContact.getState();
  const isKnown = () => useContact.getState().phoneNumber?.phoneNumber === phoneNumber;
  if (!isKnown()) await change(() => saveContactPhoneNumber(channel(phoneNumber)), isKnown);
  await change(() => updateContactInfo({ email, phoneNumber, tckn }));
}

/**
 * Ends with a look at the customer's record, which all screens then show. After a look that has failed
 * he may try again what is stored already: the insurer would refuse that.
 */
async function change(send: () => Promise<unknown>, isStored = () => false) {
  const { isOutdated, tckn } = useContact.getState();
  await reloadOutdatedContact();
  if (isOutdated && isStored()) return;
  await send();
  await reloadContact(tckn);
}

const isListed = (address: string) =>
  useContact.getState().emailList.some(({ email }) => email === address);

const channel = (emailOrPhone: string): IContactChannel => ({
  channel: 'POLIKSA',
  emailOrPhone,
  tckn: useContact.getState().tckn,
});
