/** Short month names, January first. */
export const monthNames = [
  'Ocak',
  'Şub',
  'Mart',
  'Nis',
  'May',
  'Haz',
  'Tem',
  'Ağu',
  'Eyl',
  'Ekim',
  'Kas',
  'Ara',
];

/** The two steps that check who buys which proposal. */
export const YDSRoute = [
  {
    title: 'TCKN Doğrulama',
    text: 'Lütfen sistemimizde kayıtlı Türkiye Cumhuriyeti Kimlik Numaranızı giriniz.',
    validationMessage: '*Girdiğiniz Türkiye Cumhuriyeti Kimlik Numarası hatalı.',
  },
  {
    title: 'Teklif Numarası Doğrulama',
    text: 'Lütfen poliçelendirmek istediğiniz teklif numaranızı giriniz.',
    validationMessage: '*Girdiğiniz teklif numarası hatalı.',
  },
] as const;
