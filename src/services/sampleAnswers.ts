import { type IPolicy, noPolicy } from '../stores';

/** A policy as a test's insurer answers it, with all that every policy has. */
export const samplePolicy = (more: Partial<IPolicy> = {}): IPolicy => ({
  ...noPolicy(),
  policyNumber: '1',
  renewalNumber: '0',
  endorsementNumber: '00',
  startDate: '01-03-2026',
  endDate: '01-03-2027',
  ...more,
});
