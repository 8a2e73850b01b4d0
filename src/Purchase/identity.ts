import { birthForInsurer, dayFromInsurer } from '../dayjs';
import type { IRegistration } from '../services/login';
import type { IContactInfo, IProfessionChoice } from '../services/profile';
import type { IContact } from '../stores';
import { type UserFields, userFields } from './userFields';

/** Stands in a field that is still to be filled in. Unlike an empty one, the field says so. */
export const TO_FILL_IN = ' ';

/** What the insurer's record tells about the customer. What it lacks is not among it. */
export function knownFields(record: IContact): Partial<UserFields> {
  const phoneNumber = record.phoneNumber?.phoneNumber;
  const email = record.email?.email;
  return {
    name: record.name,
    lastName: record.lastName,
    contactNumber: record.externalContactNumber,
    ...(record.dateOfBirth && { dateOfBirth: dayFromInsurer(record.dateOfBirth) }),
    ...(phoneNumber && { tlfn: phoneNumber }),
    ...(email && { email }),
    ...(record.vlmProfession && { showOccupation: false }),
  };
}

/** What a customer whom the insurer knows has still to choose. */
export const missingFields = (fields: UserFields): Partial<UserFields> => ({
  occupationGroupValue: fields.occupationGroupValue || TO_FILL_IN,
  occupationValue: fields.occupationValue || TO_FILL_IN,
});

/** These fields as they are before anything is known of the customer. */
export function emptied(fields: Partial<UserFields>): Partial<UserFields> {
  const start = Object.entries(userFields());
  // The compiler cannot follow names that are put together at run time.
  return Object.fromEntries(start.filter(([field]) => field in fields)) as Partial<UserFields>;
}

export const customerRegistration = ({
  tckn,
  tlfn,
  email,
  dateOfBirth,
}: UserFields): IRegistration => ({
  tckn,
  phoneNumber: tlfn,
  email,
  birthDate: birthForInsurer(dateOfBirth),
});

/** The insurer shows a visitor his phone number and address with stars in them. */
const isMasked = (value: string) => value.includes('*');

/** How the insurer reaches a customer, as a form holds it. */
export type Reach = Pick<UserFields, 'tlfn' | 'email'>;

/**
 * How the customer can be reached, if he has changed that here: it is neither what his record says, nor what
 * the form has shown him, nor what he has given the insurer himself. The record may show that with stars.
 */
export function changedContactInfo(
  fields: UserFields,
  record: IContact,
  ...before: (Partial<Reach> | undefined)[]
): IContactInfo | undefined {
  const known: Reach = {
    tlfn: record.phoneNumber?.phoneNumber ?? '',
    email: record.email?.email ?? '',
  };
  const isChanged = (field: keyof Reach) =>
    !isMasked(fields[field]) && ![known, ...before].some((each) => each?.[field] === fields[field]);
  if (!isChanged('tlfn') && !isChanged('email')) return undefined;
  /** What he has left alone stays as the insurer has it by now. */
  const latest = (field: keyof Reach) =>
    isChanged(field) || !known[field] || isMasked(known[field]) ? fields[field] : known[field];
  return { tckn: fields.tckn, phoneNumber: latest('tlfn'), email: latest('email') };
}

/** The occupation that the customer has chosen, if his record has none. */
export function chosenOccupation(
  { tckn, showOccupation, ...chosen }: UserFields,
  record: IContact,
): IProfessionChoice | undefined {
  const group = chosen.occupationGroupValue.trim();
  const occupation = chosen.occupationValue.trim();
  if (!showOccupation || record.vlmProfession?.value || !group || !occupation) return undefined;
  return { tckn, extCode: chosen.occupationExtCode, value: `${group} - ${occupation}` };
}
