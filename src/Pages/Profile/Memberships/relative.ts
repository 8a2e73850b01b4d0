import { type Form, MISSING, type Rules } from '../../../Components/useForm';
import { ValidatorProvider } from '../../../Components/ValidatorProvider';
import { birthForInsurer } from '../../../dayjs';
import { done, heard } from '../../../navigation/heard';
import { isSaidNo } from '../../../services/client/backend.types';
import { registerUser } from '../../../services/login';
import { isContactExistsAtVsos, saveContactRelationAffinity } from '../../../services/profile';

export interface Relation {
  value: string;
  /** The membership that the relative gets by it. */
  code: string;
}

export const relations: Relation[] = [
  { code: '917', value: 'Tulvar bankası - Çalışan Eşi' },
  { code: '914', value: 'Tulvar bankası - Çalışan Çocuğu' },
  { code: '922', value: 'Tulvar bankası - Çalışan Kardeşi' },
  { code: '919', value: 'Tulvar bankası - Çalışan Ebeveyni' },
];

export interface Relative {
  relation: Relation | undefined;
  tckn: string;
  /** Whether the insurer knows the person with this number. Missing until it has been asked. */
  isKnown: boolean | undefined;
  /** Only needed of somebody whom the insurer does not know. */
  phoneNumber: string;
  /** "DD/MM/YYYY", only needed of somebody whom the insurer does not know. */
  birthDate: string;
}

/** What has been found out or entered about one person is not true of the next. */
export const anotherPerson = (tckn: string) => ({
  tckn,
  isKnown: undefined,
  phoneNumber: '',
  birthDate: '',
});

export const newRelative = (): Relative => ({ relation: undefined, ...anotherPerson('') });

export const validator = new ValidatorProvider();

export const relativeRules: Rules<Relative> = {
  relation: ({ relation }) => !relation && MISSING,
  tckn: ({ tckn }) => !validator.tcknValidator(tckn) && 'Hatalı TC Kimlik Numarası',
  phoneNumber: ({ isKnown, phoneNumber }) =>
    isKnown === false && !validator.tlfnValidator(phoneNumber) && 'Hatalı Telefon Numarası',
  birthDate: ({ isKnown, birthDate }) => isKnown === false && !birthDate && MISSING,
};

/** Finds out whether the insurer knows the relative. Nothing comes back without an answer. */
export async function lookUp(form: Form<Relative>): Promise<boolean | undefined> {
  const { tckn } = form.now();
  const isKnown = await heard(() => isContactExistsAtVsos({ tckn }), {
    about: () => form.now().tckn,
  });
  if (isKnown !== undefined) form.set({ isKnown });
  return isKnown;
}

/**
 * Notes at the insurer whose relative this is, and tells whether that is done. Somebody whom the insurer
 * does not know is registered first.
 */
export async function connect(form: Form<Relative>, relation: Relation, employee: string) {
  const { tckn, isKnown } = form.now();
  if (isKnown === undefined && !(await lookUp(form))) return false;
  if (isKnown === false && !(await register(form))) return false;
  return done(() =>
    saveContactRelationAffinity({
      affinity: relation.code,
      tckn: employee,
      relatedPersonsTckn: tckn,
    }),
  );
}

async function register(form: Form<Relative>) {
  const { tckn, birthDate, phoneNumber } = form.now();
  const isRegistered = await done(
    () =>
      registerUser({
        registerUserRequest: { tckn, birthDate: birthForInsurer(birthDate), phoneNumber },
      }),
    {
      onFailure(failure) {
        // He may have been registered all the same: the next press looks him up.
        if (!isSaidNo(failure)) form.set({ isKnown: undefined });
      },
    },
  );
  if (isRegistered) form.set({ isKnown: true });
  return isRegistered;
}
