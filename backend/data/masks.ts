import type { IContact } from '../../src/stores/useContact.ts';

export const maskedPhone = (number: string) => `${number.slice(0, 3)}*****${number.slice(-2)}`;

const maskedEmail = (address: string) => address.replace(/(?<=^..).*(?=@)/, '***');

/** A value with stars comes back from a form in which a visitor left it as it was. */
export const isMasked = (value: string) => value.includes('*');

/** Who only typed an identity number sees enough to recognise himself, and no more. */
export function forVisitors(record: IContact): IContact {
  const { email, phoneNumber } = record;
  return {
    ...record,
    email: email && { ...email, email: maskedEmail(email.email) },
    emailList: [],
    phoneNumber: phoneNumber && {
      ...phoneNumber,
      phoneNumber: maskedPhone(phoneNumber.phoneNumber),
    },
    addresses: [],
    contactBankAccountList: [],
    campaignList: [],
  };
}
