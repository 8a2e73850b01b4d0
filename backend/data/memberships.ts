/** A club, employer or bank whose members get a discount. */
interface IMembershipOption {
  extCode: string;
  text: string;
}

import { bankEmployee } from './customers.ts';

/** Clubs and employers whose members pay less. */
export const memberships: IMembershipOption[] = [
  { extCode: '305', text: 'Anadolu Mühendisler Derneği' },
  { extCode: '318', text: 'Ege Öğretmenler Birliği' },
  { extCode: '342', text: 'Marmara Hekimler Odası' },
  { extCode: bankEmployee.extCode, text: bankEmployee.value },
];
