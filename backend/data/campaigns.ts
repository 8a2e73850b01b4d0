/*
 * Supplies the campaigns that the app shows, and the raffles with their terms and participants.
 * The campaigns are built anew for each request, with end dates counted from today and picture
 * paths that begin with a slash; before they leave, these paths are joined to the address by which
 * the device reached the server. A campaign may hold further ones, which are built and rewritten
 * in the same way. The raffles are made once, when the module loads, and the set of participants
 * lives in memory, so whoever joins is forgotten at a restart.
 */
import type { IBrandCampaign } from '../../src/services/campaign.ts';
import type { ICampaign } from '../../src/stores/useCampaigns.ts';
import { ayse, type Customer } from './customers.ts';
import { inDays } from './dates.ts';

/**
 * Builds one campaign, at the top level or inside another. The icon names a drawing of the
 * collection, whereas the picture names a scene, so the two words are not interchangeable:
 * 'automobile' goes with the scene 'drive'. The default for showOnParam stands before the spread
 * texts, so that a campaign can replace it, even with null. The end is the last moment of the day
 * that lies the given number of days ahead, written in UTC. The detail may be HTML or plain text
 * with blank lines between paragraphs, so whatever shows it has to cope with both.
 */
const campaign = (
  icon: string,
  picture: string,
  days: number,
  texts: Pick<ICampaign, 'header' | 'detail' | 'campaignAmount' | 'campaignType'> &
    Pick<ICampaign, 'showOnParam' | 'subCampaigns'>,
): ICampaign => ({
  showOnParam: 0,
  ...texts,
  iconUrl: `/campaign/pictures/icon/${icon}`,
  imageUrl: `/campaign/pictures/story/${picture}`,
  endDate: inDays(days).endOf('day').toISOString(),
});

/** What everybody sees. The addresses of the pictures begin at the root of this server. */
const campaigns = (): ICampaign[] => [
  campaign('automobile', 'drive', 12, {
    header: 'Kaskoda %15 hoş geldin indirimi',
    campaignAmount: '%15',
    campaignType: 'Discount',
    detail: `<p>Aracınızı ilk kez bizimle sigortalıyorsanız kasko primini %15 daha az ödersiniz.</p>
      <ul><li>Hususi otomobil ve kamyonetlerde geçerlidir.</li>
      <li>Peşin ödemede ve taksitte aynı indirim uygulanır.</li>
      <li>Hasarsızlık indiriminize eklenir.</li></ul>
      <p>İndirim, teklif ekranındaki fiyata kendiliğinden yansır. Kod girmenize gerek yoktur.</p>`,
    subCampaigns: [
      campaign('pickup-truck', 'rescue', 12, {
        header: 'Yolda kalırsanız çekiciniz yanınızda',
        campaignAmount: '%15',
        campaignType: 'Discount',
        detail:
          'Kasko poliçenizle yılda üç kez, günün her saatinde ücretsiz çekici çağırabilirsiniz.',
      }),
      campaign('shield', 'poster', 12, {
        header: '',
        campaignAmount: '%15',
        campaignType: 'Discount',
        detail: '',
      }),
    ],
  }),
  campaign('wrapped-gift', 'gift', 30, {
    header: 'Arkadaşını getir, 500 TL kazan',
    campaignAmount: '500 TL',
    campaignType: 'Discount',
    showOnParam: 1,
    detail: `<h3>Nasıl katılırım?</h3>
      <p>Arkadaşınız poliçesini alırken sizin telefon numaranızı yazsın. Poliçe başladığında ikinize de 500 TL değerinde hediye çeki göndeririz.</p>
      <p>Bir yıl içinde en çok beş arkadaşınız için çek alabilirsiniz.</p>`,
    subCampaigns: [
      campaign('red-heart', 'friends', 30, {
        header: 'Paylaştıkça çoğalır',
        campaignAmount: '500 TL',
        campaignType: 'Discount',
        detail: 'Çekler 90 gün geçerlidir ve anlaşmalı mağazaların tümünde kullanılabilir.',
      }),
    ],
  }),
  campaign('backpack', 'backpack', 180, {
    header: 'Deprem çantanız hazır mı?',
    campaignAmount: 'Deprem çantası',
    campaignType: 'Duyuru',
    detail: `Depremden sonraki ilk 72 saat, yardım ulaşana kadar kendi başımıza kalabileceğimiz süredir. Kapıya yakın bir yerde duran, evdeki herkesin yerini bildiği bir çanta bu saatleri çok kolaylaştırır.

Çantanızı sırtınızda taşıyabileceğiniz ağırlıkta hazırlayın. Önemli belgelerinizin kopyalarını su geçirmez bir dosyaya koyun: kimlik, tapu, DASK poliçesi, reçeteler. Yanına bir miktar nakit para, yedek anahtar ve ailenizin buluşma yerini yazdığınız bir kâğıt ekleyin.

Kullandığınız ilaçları, gözlüğünüzü ve bebeğinizin ihtiyaçlarını unutmayın. Evcil hayvanınız varsa onun için de mama ve tasma bulundurun.

Çantayı yılda iki kez, saatlerin ve mevsimlerin değiştiği günlerde açıp gözden geçirin. Tarihi yaklaşan yiyecekleri tüketin, yerine yenisini koyun.`,
    subCampaigns: [
      campaign('droplet', 'water', 180, {
        header: 'Su ve yiyecek',
        campaignAmount: 'Deprem çantası',
        campaignType: 'Duyuru',
        detail: 'Kişi başına günde üç litre su, konserve, kuru meyve ve bisküvi ayırın.',
      }),
      campaign('flashlight', 'light', 180, {
        header: 'Işık ve haber',
        campaignAmount: 'Deprem çantası',
        campaignType: 'Duyuru',
        detail: 'El feneri, pilli radyo, yedek pil, düdük ve dolu bir taşınabilir şarj cihazı.',
      }),
      campaign('stethoscope', 'medicine', 180, {
        header: 'İlk yardım',
        campaignAmount: 'Deprem çantası',
        campaignType: 'Duyuru',
        detail: 'Sargı bezi, yara bandı, antiseptik, ağrı kesici ve düzenli kullandığınız ilaçlar.',
      }),
    ],
  }),
  campaign('airplane', 'travel', 45, {
    header: 'Yaz tatiline %25 indirimli çıkın',
    campaignAmount: '%25',
    campaignType: 'Discount',
    showOnParam: null,
    detail: `<p>Seyahat sağlık sigortanızı yola çıkmadan en az yedi gün önce alın, dörtte birini ödemeyin.</p>
      <p>Bagaj kaybı ve uçuş gecikmesi teminatları bu fiyata dahildir.</p>`,
  }),
  campaign('tooth', 'smile', 21, {
    header: 'Diş bakımınıza 250 TL destek',
    campaignAmount: '250 TL',
    campaignType: 'Discount',
    detail:
      'Tamamlayıcı sağlık sigortası alanlara, anlaşmalı diş kliniklerinde kullanılmak üzere 250 TL.',
  }),
  campaign('locked', 'call', 365, {
    header: 'Sahte aramalara dikkat!',
    campaignAmount: 'Sahte aramalar',
    campaignType: 'Duyuru',
    detail: `<p>Sizi arayıp kart bilgilerinizi ya da telefonunuza gelen SMS kodunu isteyen biri <b>bizden değildir</b>.</p>
      <ul><li>Kodunuzu kimseyle paylaşmayın.</li><li>Ödemelerinizi yalnızca uygulamadan yapın.</li>
      <li>Şüphelendiğinizde telefonu kapatıp bizi siz arayın.</li></ul>`,
  }),
  campaign('dog', 'pets', 5, {
    header: 'Patili dostunuza ilk muayene %50 indirimli',
    campaignAmount: '%50',
    campaignType: 'Discount',
    showOnParam: 1,
    detail:
      '<p>Evcil hayvan sigortası alanlara, anlaşmalı veterinerlerde ilk muayenede yarı fiyat.</p>',
  }),
  campaign('house', 'home', 60, {
    header: 'Konut sigortanıza 300 TL yaz hediyesi',
    campaignAmount: '300 TL',
    campaignType: 'Discount',
    detail: 'DASK poliçesi olan evlere yapılan konut sigortalarında 300 TL, ilk taksitten düşülür.',
  }),
  campaign('trophy', 'points', 20, {
    header: 'Bu ay her poliçeye iki kat puan',
    campaignAmount: 'x2',
    campaignType: 'Discount',
    showOnParam: 2,
    detail:
      '<p>Ay sonuna kadar aldığınız ya da yenilediğiniz her poliçe iki kat puan kazandırır.</p>',
  }),
  campaign('bicycle', 'sport', 35, {
    header: 'Bisikletinize özel ferdi kaza paketi',
    campaignAmount: '100 TL',
    campaignType: 'Discount',
    showOnParam: 2,
    detail: 'İki tekerle yola çıkanlara, ferdi kaza sigortasında 100 TL indirim.',
  }),
];

/** The campaigns with pictures that a device can fetch from this address of the server. */
export const campaignsSeenFrom = (address: string) => {
  // Works on a copy and calls itself for the campaigns inside, so pictures at every depth get a
  // full address; a campaign without inner ones keeps undefined there. As the paths begin with a
  // slash, URL takes only scheme, host and port from the address and drops its path. An address
  // without a scheme makes URL throw, so callers have to pass an absolute one.
  const seen = (campaign: ICampaign): ICampaign => ({
    ...campaign,
    iconUrl: new URL(campaign.iconUrl, address).href,
    imageUrl: new URL(campaign.imageUrl, address).href,
    subCampaigns: campaign.subCampaigns?.map(seen),
  });
  // Calling campaigns() here, and not once at the start, keeps the end dates ahead of today
  // however long the server runs: a campaign of 12 days always has 12 days left.
  return campaigns().map(seen);
};

/**
 * One raffle is over and one is open: status 0 goes with the text that says it has ended, status 1
 * with the one that invites customers to join. Only the open one brings legal terms. The list is a
 * constant, unlike the campaigns above, so a change to one of its entries would last until the
 * server restarts. The participants below belong to the open raffle; they are kept as customer
 * objects, so membership is a matter of identity, and a copy of a customer would not be found in
 * the set.
 */
export const brandCampaigns: IBrandCampaign[] = [
  {
    campaignId: 7,
    campaignName: 'Bahar Çekilişi',
    description: 'Bahar çekilişimiz sona erdi. Katılan herkese teşekkür ederiz.',
    legalContent: '',
    status: 0,
  },
  {
    campaignId: 8,
    campaignName: 'Elektrikli Bisiklet Çekilişi',
    description:
      'Velmira Sigorta müşterileri arasından 25 kişi elektrikli bisiklet kazanıyor. Siz de katılın!',
    legalContent: raffleTerms(),
    status: 1,
  },
];

/** Who has joined the open raffle. */
export const participants = new Set<Customer>([ayse]);

/**
 * Has to stay a function declaration. The list of raffles above calls it while the module is still
 * loading, which works because declarations are hoisted; an arrow function in a constant down here
 * would not be initialised yet and would throw.
 */
function raffleTerms() {
  // Plain text in nine numbered sections. Line breaks and leading spaces within the backticks are
  // part of the text, which is why its lines start at the margin: indenting them like code would
  // put those spaces into the terms. The 25 winners are also named in the description of the
  // raffle, so both places have to change together.
  return `1. Düzenleyen
Çekiliş, Velmira Sigorta A.Ş. tarafından Poliksa uygulaması üzerinden düzenlenmektedir.

2. Katılım koşulları
Çekilişe, 18 yaşını doldurmuş, yürürlükte en az bir poliçesi bulunan ve kampanya iletişimine onay vermiş gerçek kişiler katılabilir. Velmira Sigorta çalışanları, acenteleri ve bunların birinci derece yakınları katılamaz; katılmış olsalar dahi ikramiye kazanamazlar.

3. Katılım hakkı
Her müşteri çekilişe bir kez katılabilir. Katılım için uygulamadaki "Çekilişe Katıl" düğmesine basmak yeterlidir. Katılım ücretsizdir.

4. İkramiyeler
25 kişiye birer adet elektrikli bisiklet verilecektir. İkramiyeler başkasına devredilemez ve karşılığında para talep edilemez.

5. Çekiliş
Çekiliş, kampanyanın bitiminden sonraki on gün içinde noter huzurunda ve herkese açık olarak yapılır. Her ikramiye için bir asıl, bir yedek talihli belirlenir.

6. Sonuçların duyurulması
Sonuçlar uygulamada duyurulur. Asıl talihlilere kayıtlı telefon numaraları üzerinden ulaşılır. On beş gün içinde ulaşılamayan veya gerekli belgeleri vermeyen talihlinin hakkı yedek talihliye geçer.

7. Vergi ve masraflar
Veraset ve intikal vergisi dışındaki vergiler ile teslim masrafları düzenleyene aittir.

8. Kişisel veriler
Katılımcıların adı, soyadı ve iletişim bilgileri yalnızca çekilişin yapılması, sonuçların duyurulması ve ikramiyelerin teslimi için işlenir ve kampanya bitiminden iki yıl sonra silinir.

9. Değişiklik hakkı
Düzenleyen, zorunlu hallerde çekiliş takvimini değiştirebilir. Değişiklikler uygulamada duyurulur.`;
}
