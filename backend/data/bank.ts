import { mehmet } from './customers.ts';

/** Whom the partner bank's app sends over, with the pair that its link carries. */
export const visitorsOfBank = [
  { state: 'kormo', authCode: '222222', tckn: mehmet.record.tckn },
  /** Has an account at the bank, but is unknown to the insurer until he registers. */
  { state: 'kormo', authCode: '444444', tckn: '44444444440' },
];
