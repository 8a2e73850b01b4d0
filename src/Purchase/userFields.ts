import { MISSING, type Rules } from '../Components/useForm';
import { ValidatorProvider } from '../Components/ValidatorProvider';

/** Who buys: what the first step of every purchase asks for. */
export interface UserFields {
  tckn: string;
  name: string;
  lastName: string;
  /** The insurer does not know his occupation yet. */
  showOccupation: boolean;
  /** A single space, like that of the occupation, while it has still to be chosen. */
  occupationGroupValue: string;
  occupationValue: string;
  occupationExtCode: string;
  /** Ten digits, or masked as the insurer sent it. */
  tlfn: string;
  email: string;
  dateOfBirth: string;
  /** The insurer's number of the customer, once he is known. */
  contactNumber: string;
  /** He has read what happens with his personal data. */
  marketingAuth: boolean;
  /** He agrees to commercial messages. */
  marketingAuth2: boolean;
}

export const userFields = (): UserFields => ({
  tckn: '',
  name: '',
  lastName: '',
  showOccupation: true,
  occupationGroupValue: '',
  occupationValue: '',
  occupationExtCode: '',
  tlfn: '',
  email: '',
  dateOfBirth: '',
  contactNumber: '',
  marketingAuth: false,
  marketingAuth2: false,
});

const validator = new ValidatorProvider();
const isChosen = (text: string) => text.trim() !== '';

/** Each first step adds the rules of its own fields: `useForm({ ...UserFieldSchema, plate: … }, …)` */
export const UserFieldSchema: Rules<UserFields> = {
  tckn: ({ tckn }) => !validator.tcknValidator(tckn) && 'Hatalı TC Kimlik Numarası',
  occupationGroupValue: ({ showOccupation, occupationGroupValue }) =>
    showOccupation && !isChosen(occupationGroupValue) && 'Lütfen Meslek Grubu Seçiniz',
  occupationValue: ({ showOccupation, occupationValue }) =>
    showOccupation && !isChosen(occupationValue) && 'Lütfen Meslek Seçiniz',
  tlfn: ({ tlfn }) => !validator.tlfnValidator(tlfn) && 'Hatalı Telefon Numarası',
  email: ({ email }) => !validator.emailValidator(email) && 'Hatalı mail adresi',
  dateOfBirth: ({ dateOfBirth }) => !dateOfBirth && MISSING,
  marketingAuth: ({ marketingAuth }) =>
    !marketingAuth && 'İletişim izni zorunludur. Lütfen onaylayınız.',
};
