import { MISSING, type Rules } from '../../Components/useForm';
import { UserFieldSchema, type UserFields, userFields } from '../../Purchase/userFields';
import type { IPolicy } from '../../stores';

export const NEW_HOUSING = 'Yeni Konut poliçesi yapmak istiyorum';
export const HOUSING_RENEWAL = 'Konut poliçemi yenilemek istiyorum';
export const NEW_DASK = 'Yeni DASK Poliçesi satın almak istiyorum';
export const DASK_RENEWAL = 'Yenileme işlemi yapmak istiyorum';

export type ProcessAnswer =
  typeof NEW_HOUSING | typeof HOUSING_RENEWAL | typeof NEW_DASK | typeof DASK_RENEWAL;

export const isNewPolicy = (answer: ProcessAnswer | '') =>
  answer === NEW_HOUSING || answer === NEW_DASK;

/** Who insures a home, and what is asked of it first. */
export interface HomeFields extends UserFields {
  processType: ProcessAnswer | '';
  /** Of the housing insurance to renew. */
  policyNumber: string;
  /** In square metres. */
  brut: string;
  /** The customer answers for the area: the price of an earthquake insurance depends on it alone. */
  isAreaDeclared: boolean;
  buildingConstructionYear: string;
}

export const homeFields = (policy?: IPolicy): HomeFields => ({
  ...userFields(),
  processType: policy ? HOUSING_RENEWAL : '',
  policyNumber: policy?.policyNumber ?? '',
  brut: '',
  isAreaDeclared: true,
  buildingConstructionYear: '',
});

const WRONG_AREA = "Brüt yüz ölçümü 30 m2'den az, 200 m2'den fazla olamaz.";

/** Stands for the area of a home that the insurer knows already. */
const KNOWN_AREA = '30';

export function afterProcessType(processType: ProcessAnswer): Partial<HomeFields> {
  return {
    processType,
    brut: isNewPolicy(processType) ? '' : KNOWN_AREA,
    isAreaDeclared: processType !== NEW_DASK,
  };
}

export const homeRules: Rules<HomeFields> = {
  ...UserFieldSchema,
  processType: ({ processType }) => !processType && MISSING,
  policyNumber: ({ processType, policyNumber }) =>
    processType === HOUSING_RENEWAL && !/^0*[1-9]\d*$/.test(policyNumber) && MISSING,
  brut: ({ processType, brut }) => {
    if (processType === HOUSING_RENEWAL) return false;
    if (!brut) return MISSING;
    return !(Number(brut) >= 30 && Number(brut) <= 200) && WRONG_AREA;
  },
  isAreaDeclared: ({ isAreaDeclared }) => !isAreaDeclared && MISSING,
  buildingConstructionYear: ({ processType, buildingConstructionYear }) =>
    (processType === NEW_HOUSING || processType === HOUSING_RENEWAL) &&
    !buildingConstructionYear &&
    MISSING,
};
