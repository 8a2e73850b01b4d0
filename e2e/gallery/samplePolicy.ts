import dayjs from '../../src/dayjs';
import { type IPolicy, noPolicy, type PolicyGroup } from '../../src/stores';

/** A policy with long texts that ends in ten days. */
export const samplePolicy = (
  policyGroup: PolicyGroup,
  extCode: string,
  more: Partial<IPolicy> = {},
): IPolicy => ({
  ...noPolicy(),
  policyNumber: `31548${extCode}`,
  renewalNumber: '0',
  policyGroup,
  policyType: { extCode, value: '' },
  assets: { licencePlateCityCode: '34', licencePlate: 'ABC12345' },
  startDate: dayjs().add(10, 'day').subtract(1, 'year').format('DD-MM-YYYY'),
  endDate: dayjs().add(10, 'day').format('DD-MM-YYYY'),
  ...more,
});
