import { createStore } from './createStore';

interface DamageChoice {
  damageType: 'vehicle' | 'housing' | 'phone' | '';
}

/** Which kind of damage the customer reports. */
export const useGeneralDamageStore = createStore(
  'useGeneralDamageStore',
  (): DamageChoice => ({ damageType: '' }),
);
