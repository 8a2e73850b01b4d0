/** Codes of the covers that can be added to a casco. */
export const GLASS_DAMAGE_COVER = '1000517';
export const INCREASED_FINANCIAL_RESPONSIBILITY_COVER = '10000004';
/** The amount of a cover without a limit. */
export const LIMITLES_COVER = 9999999999;

/** From this value on, in lira, a vehicle is insured by an agency alone. */
export const VALUE_LIMIT = 3000000;

export const INVALID_ENDDATE = 'Lütfen 1 yıl içinde aktif olan poliçe bilgilerinizi giriniz.';
export const INVALID_OLD_PLATE = 'Eski araç bilgilerinize ulaşamadık.';
export const INVALID_AMOUNT =
  'Girdiğiniz araç bilgilerine yönelik teklif oluşturulamamaktadır. Lütfen en yakın Velmira Sigorta acentesine başvurunuz.';
