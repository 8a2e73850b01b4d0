import { bankEmployee } from './customers.ts';

/** Clubs and employers whose members pay less. */
export const memberships = [
  { extCode: '305', text: 'Anadolu Mühendisler Derneği' },
  { extCode: '318', text: 'Ege Öğretmenler Birliği' },
  { extCode: '342', text: 'Marmara Hekimler Odası' },
  { extCode: bankEmployee.extCode, text: bankEmployee.value },
];
