/**
 * Wraps names as objects with a value, which is what searchable fields take.
 */
const choices = (...names: string[]) => names.map((value) => ({ value }));

export const cities = choices(
  'Adana',
  'Ankara',
  'Antalya',
  'Bursa',
  'Eskişehir',
  'İstanbul',
  'İzmir',
);
export const districts = choices('Beşiktaş', 'Kadıköy', 'Şişli', 'Üsküdar');
