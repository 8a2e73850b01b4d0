import type { IDaskPremiumRequest } from '../../stores';

/** For tests. */
export const daskRequest: IDaskPremiumRequest = {
  uavtCode: '12',
  storeyArea: '90',
  constructionType: '1',
  constractionUsageType: '1',
  constructionDates: '1',
  constractionFloor: '1',
  constractionDamage: '1',
  insurantRole: '1',
  externalContactNumber: 'C1',
  policyStartDate: '01-06-2030',
  policyEndDate: '01-06-2031',
  salesChannel: '2000010',
  agencyCode: '10040',
  renewal: false,
};
