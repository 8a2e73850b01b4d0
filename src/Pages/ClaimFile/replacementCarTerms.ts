/**
 * Holds the terms of the replacement car as two lists of paragraphs built from the same parts.
 * Both begin with COVER and end with the conditions; the longer one puts a paragraph on the
 * delivery time between them, which makes five entries and six. A change to a shared text
 * therefore shows in both lists.
 */
const COVER =
  'İkame araç teminatı, poliçenizde seçtiğiniz alternatife göre ve arıza hariç olmak üzere, onarımı 48 saatten uzun süren kazalarda yılda iki kez geçerlidir. Her kullanımda 7 gün ya da 15 gün süreyle ekonomik veya orta sınıf bir araç ya da üst orta sınıf bir araç verilir. Teminat, bu alternatiflerden yalnızca biriyle sınırlıdır.';

/**
 * The order here is the order of reading. Each entry is one paragraph, and the \n in the last
 * breaks a line within it. Entries must differ, because TermsPage uses the text as key.
 */
const conditions = [
  'Talebiniz halinde, kiralama firmasının filosundan sigortalı aracınızın özelliklerine en yakın araç sağlanır. Poliçenizde üst segment ikame araç ek teminatı varsa üst orta sınıf (Toyota Camry, Volkswagen Passat veya muadili), yoksa en fazla ekonomik veya orta sınıf (Renault Clio, Hyundai i20, Fiat Egea, Toyota Corolla veya muadili) bir araç verilir. Anlaşmalı olmayan yetkili servislerde onarılan araçlar için ikame araç verilmez.',
  'İkame araç, sigortalı aracın serviste onarılmasını gerektiren kaza hasarlarında verilir. Kaporta, karoseri ve tamponda çizik veya göçük gibi, eksper onayına göre trafikte güvenli sürüşe engel olmayan hasarlarda ve mini onarım hizmeti kapsamındaki onarımlarda verilmez.',
  'Otocam, ototeyp hasarları nedeniyle ikame araç temin edilmemektedir.',
  'Araç özellikleri ve tipleri, kiralama firmasının filosuna göre değişebilir.\nOtomatik vitesli veya dizel araç talepleri, bölgedeki anlaşmalı kiralama firmalarının filo olanakları ölçüsünde karşılanır.',
];

/** When a replacement car is given, and which one. */
export const replacementCarTerms = [COVER, ...conditions];

/** When a replacement car is given, how soon it comes, and which one. */
export const allReplacementCarTerms = [
  COVER,
  'İkame araç, gerekli koşullar sağlandıktan sonra talebin şirketimize ulaşmasını izleyen 24 saat içinde temin edilir. Resmi tatil ve yaz aylarındaki yoğun dönemlerde bu süre uzayabilir.',
  ...conditions,
];
