/*
 * Builds fixed sample data for policies, campaigns, offers, orders and notifications when the
 * module loads. Two small factories, policy and proposal, fill in what their samples have in
 * common, and the detailed and short policy lists are derived from userPolicies, so a change there
 * shows in all three. Dates, the picture and the texts are shared constants: many entries hold the
 * very same Date object, and changing one in place would change them all.
 */
import type { IDetailedSamplePolicy, ISamplePolicy } from './useUser';

/**
 * An inline SVG, so that showing it needs no request. The # of the colour is written %23, because
 * a bare # would end the data and begin a fragment.
 */
const picture =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 8 8'%3E%3Ccircle cx='4' cy='4' r='4' fill='%231099ff'/%3E%3C/svg%3E";
const blue = '#1099ff';
/**
 * Date-only strings are read as midnight UTC, so a device west of Greenwich shows the evening
 * before: 31 December instead of 1 January.
 */
const year = { startDate: new Date('2026-01-01'), endDate: new Date('2027-01-01') };
const filler = 'Örnek metin.';

const policy = (
  number: string,
  name: string,
  productCode: string,
  productType: string,
  details: string,
): ISamplePolicy => ({
  ...year,
  number,
  name,
  productCode,
  productType,
  details,
  contactList: [{ name: 'Örnek', surname: 'Müşteri' }],
});

export const userPolicies = [
  policy('1001', 'Kasko', 'vehicle', 'kasko', '34 ÖRN 01'),
  policy('1002', 'Kasko', 'vehicle', 'kasko', '34 ÖRN 02'),
  policy('1003', 'Yeşil Kart', 'vehicle', 'greenCard', '34 ÖRN 01'),
  policy('1004', 'Yeşil Kart', 'vehicle', 'greenCard', '34 ÖRN 02'),
  policy('1005', 'Konut', 'housing', 'house', 'Deneme Sokak No: 1'),
  policy('1006', 'Konut', 'housing', 'house', 'Deneme Sokak No: 2'),
  policy('1007', 'DASK', 'housing', 'dask', 'Deneme Sokak No: 1'),
  policy('1008', 'DASK', 'housing', 'dask', 'Deneme Sokak No: 2'),
];

const coverList = [
  {
    coverName: 'Ana Teminat',
    code: 'T1',
    subCoverList: [{ coverName: 'Yangın', code: 'T1-1' }],
  },
];

/**
 * The figures have to agree: the amounts add up to 1000, the paid ones to 500, and each balance is
 * amount minus paidAmount, so 0 and 500.
 */
const paymentPlan = {
  totalAmount: 1000,
  totalPaidAmount: 500,
  installments: [
    { no: 1, dueDate: year.startDate, amount: 500, paidAmount: 500, paid: true, balance: 0 },
    { no: 2, dueDate: year.endDate, amount: 500, paidAmount: 0, paid: false, balance: 500 },
  ],
};

/**
 * Only the first policy, 1001, gets a payment plan. For the others the condition is false, and
 * spreading false adds no key at all. The contacts are copied, but their coverList is one array
 * for all policies.
 */
export const detailedUserPolicies: IDetailedSamplePolicy[] = userPolicies.map((sample, index) => ({
  ...sample,
  agencyCode: '00001',
  agencyName: 'Örnek Acente',
  contactList: sample.contactList.map((contact) => ({ ...contact, coverList })),
  damageRecords: [
    { id: 1, recordNo: 'H-1', price: 750, status: true, date: new Date('2026-03-01') },
  ],
  ...(index === 0 && { paymentPlan }),
}));

export const dummyData = [1, 2, 3, 4, 5, 6].map((id) => ({
  id,
  title: `Örnek Kampanya ${id}`,
  discount: '%10',
  subTitle: filler,
  pngUri: picture,
  backgroundColor: blue,
  campaignDetails: filler,
  hint: ['Araç'],
  date: year.endDate,
}));

/**
 * Both dummyOffers and categories are mapped from this list and so keep its order.
 */
const groups = ['Araç', 'Konut', 'Sağlık', 'Seyahat', 'Telefon', 'Diğer'];

export const dummyOffers = groups.map((offerName) => ({
  offerName,
  header: `${offerName} Teklifleri`,
  offerDataSet: [{ offerHeader: 'Örnek Teklif', offerText: filler }],
  color: blue,
}));

export const categories = groups.map((title) => ({
  title,
  imageSource: { uri: picture },
  text: filler,
  color: blue,
}));

export const orders = [
  {
    time: year.startDate,
    orderNo: 'S-1',
    details: [{ title: 'Ürün', detail: 'Kasko' }],
    guarantee: [{ guarenteeName: 'Ana Teminat', status: true }],
    price: 1000,
  },
];

/**
 * The name begins with a dotless ı, which makes it another identifier than the same word with i;
 * importers must spell it alike.
 */
export const ınsuranceBuyOffer = ['Ferdi Kaza', 'Aile Ferdi Kaza'].map((offerHeader) => ({
  offerHeader,
  offerPackets: [
    {
      offerTitle: 'Örnek Paket',
      offerAssets: [{ key: 'Kaza Teminatı', value: '10.000 TL' }],
      realPrice: 120,
      offerPrice: 100,
    },
  ],
}));

/**
 * The number shown comes from the id, so offerId 2 gives 'T-2'; ids must differ for the numbers to
 * differ.
 */
const proposal = (offerId: number, offerTitle: string, asset: { key: string; value: string }) => ({
  ...year,
  offerHeader: 'Örnek Teklif',
  offerId,
  offerTitle,
  offerNo: `T-${offerId}`,
  offerAssets: [asset],
  offerDetails: [{ key: 'Ana Teminat', value: 'Var' }],
  realPrice: 1200,
  offerPriceTitle: 'Peşin Fiyat',
  offerPrice: 1000,
  offerInformation: 'Hasarsızlık indirimi fiyata yansıtılmıştır.',
  color: blue,
});

export const userOffersCar = [proposal(1, 'Kasko', { key: 'Plaka', value: '34 ÖRN 01' })];
export const userOffersHousing = [
  { ...proposal(2, 'Konut', { key: 'Adres', value: 'Deneme Sokak No: 1' }), daskFlag: 0 },
  { ...proposal(3, 'DASK', { key: 'Adres', value: 'Deneme Sokak No: 1' }), daskFlag: 1 },
];
export const userOfferHealth = [proposal(4, 'Sağlık', { key: 'Sigortalı', value: 'Ö. Müşteri' })];
export const userOfferOther = [proposal(5, 'Telefon', { key: 'Cihaz', value: 'Örnek Telefon' })];

export const notif = [1, 2, 3, 4, 5, 6].map((id) => ({
  id,
  notifDetails: `Örnek bildirim ${id}`,
  date: year.startDate,
  readFlag: false,
  deleteFlag: false,
}));

/**
 * The first three samples, 1001 to 1003, are vehicles, so 'Plaka' suits their details. From the
 * fifth on, details holds an address and the label would be wrong.
 */
export const myPolicies = userPolicies.slice(0, 3).map((sample, index) => ({
  ...year,
  id: index + 1,
  policyNo: sample.number,
  policyName: sample.name,
  asset: 'Plaka',
  policyDetails: sample.details,
  color: blue,
  name: 'Örnek Müşteri',
}));
