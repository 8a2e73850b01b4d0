/*
 * Checks which field names the garage search sends with and without a speciality.
 */
import { fakeNetwork } from '../testing/fakeNetwork';
import { getAutoServices } from './autoService';

// An empty speciality is falsy, so it takes the same path as a missing one.
test.each([
  [undefined, { city: '34', county: '3423' }],
  ['', { city: '34', county: '3423' }],
  ['kaporta ışığı', { cityCode: '34', countyCode: '3423', specialityType: 'KAPORTA IŞIĞI' }],
])('garages of the speciality %p', async (speciality, place) => {
  const sent = fakeNetwork({ '/auto-service/contracted-services': [] });
  await getAutoServices('34', '3423', 'FIAT', 'OSI', speciality);
  expect(sent[0]?.body).toEqual({ ...place, brand: 'FIAT', serviceType: 'OSI' });
});
