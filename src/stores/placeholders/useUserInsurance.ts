/*
 * Holds a tckn, a name and a surname, all empty at first.
 */
import { createStore } from '../createStore';

export const useUserInsurance = createStore('useUserInsurance', () => ({
  userState: { tckn: '', name: '', surname: '' },
}));
