import { MISSING, type Rules } from '../../Components/useForm';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { UserFieldSchema, type UserFields, userFields } from '../../Purchase/userFields';
import { plateRules } from '../../Purchase/Vehicle/plate';
import type { CascoProcessTypeInfo } from '../../stores';

export const RENEWAL = 'Kasko Poliçem Var, Yenilemek İstiyorum';
export const NEW_POLICY = 'Kasko Poliçem Yok, Yeni Poliçe Yapmak İstiyorum';

/** What the insurer calls the plate of a vehicle that has none yet. */
const NO_PLATE = 'YK';

/** Who buys a casco, and for which vehicle. */
export interface CascoFields extends UserFields, CascoProcessTypeInfo {
  /** Only asked for a vehicle with a plate. */
  processTypeWithPlate: '' | typeof RENEWAL | typeof NEW_POLICY;
}

/** A policy that is to be renewed brings its vehicle along. */
export function cascoFields({ policy, renewal }: NonNullable<CascoRoutes['CascoInsurance']> = {}) {
  const { licencePlateCityCode: cityCode, licencePlate: plate } = policy?.assets ?? {};
  const fields: CascoFields = {
    ...userFields(),
    processType: '',
    processTypeWithPlate: policy && renewal ? RENEWAL : '',
    cityCode: cityCode ?? '',
    plate: plate ?? '',
    licenseCode: '',
    licenseNumber: '',
  };
  if (fields.processTypeWithPlate || (cityCode && plate)) fields.processType = 'Plakam Var';
  return fields;
}

export const cascoRules: Rules<CascoFields> = {
  ...UserFieldSchema,
  ...plateRules,
  processType: ({ processType }) => !processType && MISSING,
};

/** The vehicle is another one when it has a plate and when it has none. */
export const afterProcessType = (
  processType: CascoFields['processType'],
): Partial<CascoFields> => ({
  processType,
  cityCode: '',
  licenseCode: '',
  licenseNumber: '',
  ...(processType === 'Plakam Yok' ? { processTypeWithPlate: '', plate: NO_PLATE } : { plate: '' }),
});
