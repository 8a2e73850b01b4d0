/*
 * Holds the campaigns offered to customers, together with who has joined each, and splits a
 * customer's view into running and past ones. End dates are fixed when the module loads, counted
 * in days from that day, while the check for running campaigns reads today's date on every call. A
 * campaign can therefore expire while the process runs.
 */
import type { IContactCampaign } from '../../src/services/contactCampaigns.ts';
import { ayse, type Customer, mehmet } from './customers.ts';
import { inDays, today } from './dates.ts';

/** What a campaign gives to a customer who has joined it. */
type Gift = { codes: string[] } | { isSoldOut: true };

interface ContactCampaign {
  record: IContactCampaign & { campaignEndDate: string };
  conditions: string[];
  /**
   * Either codes or the sold-out mark, never both, so a reader has to check which one is there.
   */
  gift: Gift;
  joinedBy: Customer[];
}

/**
 * Has to stand above the list: building the list calls the function that increments this, and a
 * later declaration would throw at load. The first campaign gets 7101, and ids follow the order of
 * the list, so inserting an entry shifts those after it.
 */
let lastId = 7100;

const contactCampaigns: ContactCampaign[] = [
  campaign({
    name: 'Yolyakıt’ta 500 TL Akaryakıt',
    description:
      'Kasko poliçesi olan müşterilerimize Yolyakıt istasyonlarında geçerli 500 TL değerinde akaryakıt kodu hediye ediyoruz.',
    daysLeft: 24,
    conditions: [
      'Kampanyadan yürürlükte kasko poliçesi olan müşteriler yararlanabilir.',
      'Kod, anlaşmalı istasyonlarda tek seferde kullanılır; para üstü verilmez.',
      'Her müşteri kampanyaya bir kez katılabilir.',
    ],
    codes: ['YLY-500-7K2P'],
  }),
  campaign({
    name: 'Evini Koru, Kitaplığını Büyüt: Konut Sigortası Müşterilerine Özel Kitapçım İndirimi',
    description:
      'Konut sigortanızı Poliksa’dan yenileyin, Kitapçım mağazalarında ve internet sitesinde kullanabileceğiniz iki indirim kodu kazanın. Kodlarınızı ister kendiniz kullanın ister bir sevdiğinizle paylaşın.',
    daysLeft: 61,
    conditions: [
      'Kampanya, mobil uygulamadan yenilenen konut poliçeleri için geçerlidir.',
      'Kodlar 250 TL ve üzeri alışverişlerde geçerlidir, birlikte kullanılamaz.',
      'Velmira Sigorta kampanya koşullarını değiştirme hakkını saklı tutar. Değişiklikler uygulama üzerinden duyurulur ve duyuru tarihinden önce kazanılmış kodları etkilemez.',
    ],
    codes: ['KTP-25-A8D1', 'KTP-25-M4X9'],
  }),
  campaign({
    name: 'Patili Dostlara Mama',
    description: 'Pati sigortası sahiplerine bir paket mama hediye.',
    daysLeft: 12,
    conditions: ['Mama paketi stoklarla sınırlıdır.'],
    codes: ['PATI-1KG-66T'],
  }),
  campaign({
    name: 'Ücretsiz Check-up',
    description: 'Sağlığınız için yılda bir kez ücretsiz check-up. Randevunuzu kodunuzla alın.',
    daysLeft: 140,
    conditions: ['Randevu, anlaşmalı sağlık kurumlarından en az üç gün önce alınmalıdır.'],
    codes: ['SGLK-2H5N'],
  }),
  campaign({
    name: 'Havalimanında Özel Salon',
    description: 'Yurt dışı seyahatinizden önce iki kişilik salon girişi bizden.',
    daysLeft: 33,
    conditions: ['Giriş için seyahat sağlık poliçenizi göstermeniz yeterlidir.'],
    codes: ['SALON-2-9QW'],
  }),
  campaign({
    name: 'Bahar Bakımı',
    description: 'Anlaşmalı servislerde ücretsiz araç kontrolü.',
    daysLeft: -18,
  }),
  campaign({
    name: 'Çarşıpark Alışveriş Kuponu',
    description: 'Çarşıpark mağazalarında geçerli iki alışveriş kuponu sizi bekliyor.',
    daysLeft: 45,
    conditions: ['Kuponlar 31 Aralık’a kadar geçerlidir.', 'Kuponlar nakde çevrilemez.'],
    codes: ['CRS-100-4F7K', 'CRS-100-8R3Z'],
    joinedBy: [ayse, mehmet],
  }),
  campaign({
    name: 'Sinemaks’ta İki Bilet',
    description: 'Bir bilet alana ikincisi hediye.',
    daysLeft: 9,
    conditions: ['Kod, vizyondaki tüm filmlerde geçerlidir.'],
    isSoldOut: true,
    joinedBy: [ayse, mehmet],
  }),
  campaign({
    name: 'Yeni Yıl Hediyesi',
    description: 'Yeni yılda 100 TL değerinde hediye kodu.',
    daysLeft: -70,
    joinedBy: [ayse],
  }),
];

export function campaignsOf(customer: Customer, { joined }: { joined: boolean }) {
  // Membership is tested by object identity. With joined false, the comparison keeps the campaigns
  // that the customer has not joined.
  const records = contactCampaigns
    .filter(({ joinedBy }) => joinedBy.includes(customer) === joined)
    .map(({ record }) => record);
  return { active: records.filter(isRunning), past: records.filter((each) => !isRunning(each)) };
}

/**
 * Both sides are turned into text, so 7101 and '7101' find the same campaign. An unknown id gives
 * undefined instead of a refusal.
 */
export const contactCampaignWithId = (id: IContactCampaign['campaignId']) =>
  contactCampaigns.find(({ record }) => String(record.campaignId) === String(id));

/**
 * The last day still counts. End dates lie at midnight, as today does, so a campaign with 0 days
 * left is running and one with -1 is past.
 */
export const isRunning = ({ campaignEndDate }: ContactCampaign['record']) =>
  !today().isAfter(campaignEndDate);

interface Outline {
  name: string;
  description: string;
  /**
   * Below zero for a campaign that is over: -18 ended 18 days ago.
   */
  daysLeft: number;
  conditions?: string[];
  codes?: string[];
  isSoldOut?: true;
  joinedBy?: Customer[];
}

function campaign({
  name,
  description,
  daysLeft,
  conditions = [],
  codes = [],
  isSoldOut,
  joinedBy = [],
}: Outline): ContactCampaign {
  // The sold-out mark wins over codes if both are given. The default lists are created anew on
  // each call, so campaigns without participants do not share one array.
  return {
    record: {
      campaignId: ++lastId,
      campaignName: name,
      campaignDetail: { description },
      campaignEndDate: inDays(daysLeft).format('YYYY-MM-DDTHH:mm:ss'),
    },
    conditions,
    gift: isSoldOut ? { isSoldOut } : { codes },
    joinedBy,
  };
}
