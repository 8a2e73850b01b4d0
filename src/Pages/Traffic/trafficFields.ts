import { MISSING, type Rules } from '../../Components/useForm';
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { UserFieldSchema, type UserFields, userFields } from '../../Purchase/userFields';
import { plateRules } from '../../Purchase/Vehicle/plate';

export const RENEWAL = 'Yenileme';
export const SECOND_HAND = 'İkinci El Araç Satın Aldım';

/** Who buys a traffic insurance, and for which car. */
export interface TrafficFields extends UserFields {
  processType: '' | typeof RENEWAL | typeof SECOND_HAND;
  cityCode: string;
  plate: string;
}

/** A policy that is to be renewed brings its car along. */
export const trafficFields = ({
  policy,
  renewal,
}: Partial<NonNullable<TrafficRoutes['TrafficInsurance']>> = {}): TrafficFields => ({
  ...userFields(),
  processType: policy && renewal ? RENEWAL : '',
  cityCode: policy?.assets.licencePlateCityCode ?? '',
  plate: policy?.assets.licencePlate ?? '',
});

export const trafficRules: Rules<TrafficFields> = {
  ...UserFieldSchema,
  ...plateRules,
  processType: ({ processType }) => !processType && MISSING,
};
