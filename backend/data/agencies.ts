import type { ICountyAgency } from '../../src/services/agency.ts';
import { type Customer, mehmet } from './customers.ts';
import { agencyIn, agencyWithCode } from './places.ts';

/** Sells over the internet. */
export const digitalAgency: ICountyAgency = { agencyCode: '10040', agencyName: 'Poliksa' };

export const agencyOfAyse = agencyIn('İstanbul', 'Kadıköy');

/** Served Ayşe until it closed. Nobody may choose it any more. */
export const closedAgency = agencyIn('İstanbul', 'Üsküdar');

/** A branch of the partner bank sells like an agency. */
const branchOf = ({ branch }: Customer): ICountyAgency | undefined =>
  branch && { agencyCode: branch.branchCode, agencyName: branch.branchName };

export const branchOfMehmet = branchOf(mehmet);

/** Whom a customer buys from, by the "agency-code" of his request. */
export const sellerTo = (customer: Customer, agencyCode: string): ICountyAgency => {
  const branch = branchOf(customer);
  return branch?.agencyCode === agencyCode ? branch : (agencyWithCode(agencyCode) ?? digitalAgency);
};
