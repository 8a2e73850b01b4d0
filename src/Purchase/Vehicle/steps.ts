/** What the headers call the steps of the way to a vehicle's policy. */
export const vehicleSteps = [
  'Genel Bilgiler',
  'Araç Bilgileri',
  'Poliçe İşlemleri',
  'Ödeme İşlemi',
];

/** The headers of all screens but the first. */
export const VEHICLE = { title: 'Araç Bilgileri', step: 1 };
export const OFFER = { title: 'Poliçe İşlemleri', step: 2 };
export const PAYMENT = { title: 'Ödeme İşlemi', step: 3 };
