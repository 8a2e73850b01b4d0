import type { PhoneFacts } from './phoneFacts';

/** What emulators and the browser of a developer pretend to be. */
export const samplePhone: PhoneFacts = {
  brand: 'Samsung',
  modelName: 'SM-G9738',
  modelCode: 'SM-G9738',
  generation: '128 GB',
  id: 'poliksa-ornek-01',
  capacity: () => 128_000_000_000,
};
