import {
  deleteContactEmail,
  type IContactChannel,
  reloadContact,
  saveContactEmail,
  saveContactPhoneNumber,
  updateContactInfo,
} from '../../../services/profile';
import { useContact } from '../../../stores';

/** Each change ends with a look at the customer's record, which all screens then show. */

const channel = (emailOrPhone: string): IContactChannel => ({
  channel: 'POLIKSA',
  emailOrPhone,
  tckn: useContact.getState().tckn,
});

export async function deleteContactEmailAndFetch(address: string) {
  const email = channel(address);
  await deleteContactEmail(email);
  await reloadContact(email.tckn);
}

export async function updateContactEmail(address: string) {
  const email = channel(address);
  await saveContactEmail(email);
  await reloadContact(email.tckn);
}

/** Makes an address the main one, and saves the mobile number if it is another. */
export async function updateButtonContactInfo(email: string, phoneNumber: string) {
  const { tckn, phoneNumber: known } = useContact.getState();
  if (phoneNumber !== known?.phoneNumber) {
    await saveContactPhoneNumber(channel(phoneNumber));
    await reloadContact(tckn);
  }
  await updateContactInfo({ email, phoneNumber, tckn });
  await reloadContact(tckn);
}
