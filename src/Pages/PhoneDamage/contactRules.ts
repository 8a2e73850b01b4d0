import type { Rules } from '../../Components/useForm';
import { ValidatorProvider } from '../../Components/ValidatorProvider';

export interface ContactValues {
  tlfn: string;
  email: string;
}

const validator = new ValidatorProvider();

/** How the customer can be reached while his phone is away. */
export const userSchema: Rules<ContactValues> = {
  tlfn: ({ tlfn }) => !validator.tlfnValidator(tlfn) && 'Hatalı Telefon Numarası',
  email: ({ email }) => !validator.emailValidator(email) && 'Hatalı E-posta Adresi',
};
