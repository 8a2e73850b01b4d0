/**
 * The terms that the opened details of a voucher list, the same for each campaign. The ticket puts
 * the bullet before each text and uses the text as its React key, so no two may be alike.
 */
export const conditions = [
  'Kampanya, 18.07.2022 - 31.08.2022 tarihleri arasında bireysel müşteriler adına düzenlenen yeni Norvi Kasko poliçeleri için geçerlidir.',
  'Velmira Sigorta’da yürürlükte olan bir kasko poliçesi bulunan araçlar kampanyadan yararlanamaz.',
  'Kampanya, Velmira Sigorta kasko poliçesi güvencesinde olmayan hususi otomobiller için geçerlidir.',
  'Kampanya, diğer kampanya ve indirimlerle birleştirilemez.',
  'Her poliçe için 200 TL değerinde Mavuro cüzdan hediye çeki kazanılır. Birden fazla aracı olan müşteriler, sigortaladıkları her araç için bir hediye çeki kazanır.',
  'Koşulları sağlayan müşteriler, hediye çeki kodlarını eylül ayında Poliksa uygulamasından alabilir.',
];
