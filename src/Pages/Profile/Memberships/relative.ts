import { MISSING, type Rules } from '../../../Components/useForm';
import { ValidatorProvider } from '../../../Components/ValidatorProvider';
import { birthForInsurer } from '../../../dayjs';
import { registerUser } from '../../../services/login';
import { saveContactRelationAffinity } from '../../../services/profile';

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
    !isKnown && !validator.tlfnValidator(phoneNumber) && 'Hatalı Telefon Numarası',
  birthDate: ({ isKnown, birthDate }) => !isKnown && !birthDate && MISSING,
};

/** Notes at the insurer whose relative this is. Somebody whom it does not know is registered first. */
export async function connect(relative: Relative, relation: Relation, employee: string) {
  const { tckn, isKnown, phoneNumber, birthDate } = relative;
  if (!isKnown) {
    await registerUser({
      registerUserRequest: { tckn, birthDate: birthForInsurer(birthDate), phoneNumber },
    });
  }
  await saveContactRelationAffinity({
    affinity: relation.code,
    tckn: employee,
    relatedPersonsTckn: tckn,
  });
}
