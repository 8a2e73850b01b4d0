/*
 * Builds the help questions and answers anew on each call. says makes a paragraph block, question
 * joins blocks with the asked text and a show status, and category turns its questions into JSON
 * strings before joining them to a name and a status of its own. Other kinds of block are written
 * out in place. Nothing is filtered by audience here: both statuses go out with the data. The
 * three helpers are constants declared below faqsSeenFrom, so it can be called only after the
 * whole module has been evaluated.
 */
import type { AnswerBlock, IFaqQuestion } from '../../src/services/faqs.ts';

/**
 * These numbers leave the server as they are, in categoryShowStatus and showStatus, so changing a
 * value here changes what the reader of the data gets. Zero is also what question falls back on
 * when no status is passed, which is how all questions but one get theirs.
 */
const EVERYBODY = 0;
/**
 * Used on both levels. Hesabım carries it as a whole category, while the question about the state
 * of a claim file carries it alone inside Kaza ve Hasar, which is open to everybody. Whoever looks
 * at the status of the category alone would treat that question like its neighbours.
 */
const CUSTOMERS = 1;
/**
 * Carried by one category, Üyelik ve Giriş. Its two questions still have a showStatus of 0,
 * because question gives them the default. The audience of a question can therefore not be told
 * from its own status without that of the category around it.
 */
const VISITORS = 2;

/** The questions with pictures that a device can fetch from this address of the server. */
export const faqsSeenFrom = (address: string) => {
  // The leading slash starts the path at the root of the server, so a path in address is dropped:
  // an address that ends in /api/v1 still gives /faqs right after the host and port. The address
  // must be absolute, with its scheme, or the URL constructor throws a TypeError and no questions
  // are returned at all. The image block and both the source and embed fields of the embed block
  // share this one value, so they point to the same picture.
  const accidentPhotos = new URL('/faqs/accident-photos.svg', address).href;
  return [
    category('Kaza ve Hasar', EVERYBODY, [
      question('Kaza yaptım, şimdi ne yapmalıyım?', [
        says(
          'Önce kendinizi güvene alın. Yaralanan varsa hemen <a href="tel:112">112</a>’yi arayın.',
        ),
        {
          type: 'list',
          data: {
            style: 'ordered',
            items: [
              'Dörtlüleri yakın, reflektörü aracın en az 30 metre gerisine koyun.',
              'Araçları yerinden oynatmadan kaza yerinin fotoğraflarını çekin.',
              'Diğer sürücüyle <b>Kaza Tespit Tutanağı</b> doldurun, ikiniz de imzalayın.',
              'Hasarı 5 iş günü içinde bize bildirin.',
            ],
          },
        },
        { type: 'header', data: { level: 4, text: 'Ne zaman polis çağırmalıyım?' } },
        says(
          'Yaralanan varsa, sürücülerden biri ehliyetsiz ya da alkollüyse veya bir aracın trafik sigortası yoksa tutanak doldurmayın, trafik ekibini bekleyin.',
        ),
      ]),
      question('Yolda kaldım, çekici nasıl çağırırım?', [
        says(
          'Günün her saatinde <a href="tel:08500000000">0850 000 00 00</a>’ı arayın. Kasko poliçeniz varsa çekici ücretsizdir; ekip yola çıktığında konumunu SMS ile alırsınız.',
        ),
      ]),
      question('Kaza yerinde hangi fotoğrafları çekmeliyim?', [
        says(
          'Dört köşeden birer fotoğraf, hasarın yerini ve büyüklüğünü anlamamıza çoğu zaman yeter.',
        ),
        {
          type: 'image',
          data: {
            file: { url: accidentPhotos },
            caption: 'Hasarlı bir aracın dört köşesinde birer fotoğraf makinesi',
            stretched: true,
            withBorder: true,
          },
        },
        {
          type: 'list',
          data: {
            style: 'unordered',
            items: [
              'Araçların yoldaki konumu, şeritler ve trafik işaretleri',
              'Plakalarla birlikte hasarlı bölgeler',
              'Ruhsatlar, ehliyetler ve imzalı tutanak',
            ],
          },
        },
        {
          type: 'embed',
          data: {
            source: accidentPhotos,
            embed: accidentPhotos,
            caption: 'Nereden çekmeli? Kısa gösterim',
          },
        },
      ]),
      question(
        'Aracımı servise bıraktım ama üç gündür haber yok. Onarımın başlaması için benim yapmam gereken bir şey var mı?',
        [
          says(
            'Çoğu zaman eksik bir belge bekliyoruzdur. Hasar dosyanızda <b>Eksik Evrak</b> görüyorsanız belgeyi telefonunuzla çekip yükleyin; eksper ertesi iş günü devam eder.',
          ),
          says(
            'Dosyada eksik görünmüyorsa <b>Bize Ulaşın</b> üzerinden yazın, servisi sizin için arayalım.',
          ),
        ],
      ),
      question('Camım çatladı. Onarım hasarsızlık indirimimi bozar mı?', [
        says(
          'Hayır. Kasko poliçenizle yılda bir kez, anlaşmalı bir camcıda yaptırdığınız onarım ya da değişim indiriminize dokunmaz.',
        ),
      ]),
      question(
        'Hasar dosyam ne durumda?',
        [
          says(
            'Yan menüde <b>Hasar Merkezi</b> altındaki <b>Hasar Dosyalarım</b>’a dokunun. Eksper atandığında, onarım başladığında ve ödeme yapıldığında ayrıca bildirim alırsınız.',
          ),
        ],
        CUSTOMERS,
      ),
    ]),

    category('Kasko ve Trafik', EVERYBODY, [
      question('Kasko ile trafik sigortası arasında ne fark var?', [
        says(
          'Trafik sigortası zorunludur ve başkasına verdiğiniz zararı öder. Kasko kendi aracınız içindir.',
        ),
        {
          type: 'table',
          data: {
            content: [
              ['', '<b>Trafik</b>', '<b>Kasko</b>'],
              ['Çarptığınız araç', 'Öder', '–'],
              ['Kendi aracınız', '–', 'Öder'],
              ['Hırsızlık, yangın, dolu', '–', 'Öder'],
            ],
          },
        },
      ]),
      question('Arabamı sattım, poliçelerim ne olacak?', [
        says(
          'Noter satış sözleşmesini bize iletin, ikisini de satış gününden geçerli olarak kapatalım. Kullanmadığınız günlerin primi hesabınıza döner.',
        ),
        says('Yeni sahibin kendi trafik sigortasını yaptırmak için 15 günü vardır.'),
      ]),
      question('Başka şirketten size geçersem hasarsızlık indirimim kaybolur mu?', [
        says(
          'Kaybolmaz. İndirim kademeniz Sigorta Bilgi ve Gözetim Merkezi’nde kayıtlıdır, teklif hazırlarken oradan okuruz.',
        ),
      ]),
      question('İkame araç hakkım var mı, kaç gün kullanabilirim?', [
        says(
          'Kasko paketinize göre değişir. Poliçenizin <b>Teminatlar</b> bölümünde “İkame Araç” satırına bakın; gün sayısı orada yazar.',
        ),
      ]),
      question('Kış lastiğim yokken kaza yaparsam hasarım ödenir mi?', [
        says(
          'Öderiz. Ama kış lastiği zorunluluğu olan bir yolda kaza lastik yüzünden olduysa, ödemenin bir bölümünü sizden geri isteyebiliriz.',
        ),
      ]),
    ]),

    category('Ev ve Deprem', EVERYBODY, [
      question('DASK yaptırdım. Konut sigortasına da ihtiyacım var mı?', [
        says('İkisi farklı şeyleri korur ve birbirini tamamlar.'),
        { type: 'category', data: { level: 4, title: 'DASK' } },
        {
          type: 'question',
          data: {
            question: '<b>Neyi öder?</b>',
            answer:
              'Depremin ve depremden doğan yangın, patlama, tsunami ve yer kaymasının binaya verdiği zararı.',
          },
        },
        { type: 'category', data: { level: 4, title: 'Konut sigortası' } },
        {
          type: 'question',
          data: {
            question: '<b>Neyi öder?</b>',
            answer:
              'Eşyalarınızı; yangın, su baskını ve hırsızlık gibi deprem dışındaki zararları; isterseniz DASK limitini aşan deprem zararını.',
          },
        },
      ]),
      question('Kiracıyım, evimi sigortalatabilir miyim?', [
        says(
          'Evet. Konut sigortasını yalnızca eşyalarınız için yaptırabilirsiniz. Binanın DASK’ını ise ev sahibi yaptırır.',
        ),
      ]),
      question('Adres kodumu nereden bulurum?', [
        {
          type: 'raw',
          data: {
            html: '<p>On haneli adres kodunuz (UAVT) <a href="https://adres.nvi.gov.tr">adres.nvi.gov.tr</a> sayfasında, e-Devlet şifresi olmadan bulunur. İl, ilçe, mahalle ve kapı numaranızı seçmeniz yeter.</p>',
          },
        },
      ]),
    ]),

    category('Seyahat ve Sağlık', EVERYBODY, [
      question('Vize başvurusunda seyahat sigortanız kabul ediliyor mu?', [
        says(
          'Evet. Yurt dışı seyahat sigortamız Schengen ülkelerinin istediği <b>30.000 €</b> sağlık teminatını karşılar. İngilizce poliçeyi ödemeden hemen sonra indirebilirsiniz.',
        ),
      ]),
      question('Uçağım rötar yaptı, tazminatımı nasıl alırım?', [
        says(
          'Serdo sigortanız varsa bir şey yapmanıza gerek yok. Uçuşunuz 120 dakikadan çok gecikir ya da iptal olursa tazminat kendiliğinden hesabınıza yatar.',
        ),
      ]),
      question('Tamamlayıcı sağlık sigortam hangi hastanelerde geçiyor?', [
        says(
          'Yan menüde <b>En Yakın</b>’ı açıp anlaşmalı kurumları seçin. Haritada gördüğünüz hastaneler SGK’lı hastalarımızdan fark istemez.',
        ),
      ]),
    ]),

    category('Ödeme ve İptal', EVERYBODY, [
      question('Taksidimi havaleyle ödeyebilir miyim?', [
        says(
          'Evet. IBAN’ımız poliçenizin ilk sayfasındadır. Ödemeniz karışmasın diye açıklamaya şunu yazın:',
        ),
        { type: 'code', data: { code: '<Poliçe numarası> & <Adınız Soyadınız>' } },
        says('Ödeme bir iş günü içinde poliçenizde görünür.'),
      ]),
      question('Poliçemi iptal edersem paramı geri alır mıyım?', [
        {
          type: 'quote',
          data: {
            text: 'Cayma süresi içinde ve hasar bildirilmeden iptal edilen poliçenin primi eksiksiz iade edilir.',
            caption: 'Velmira Sigorta iade ilkeleri',
          },
        },
        says(
          'Cayma süresi poliçe başlangıcından itibaren 14 gündür. Sonrasında kalan günlerin primini iade ederiz.',
        ),
        { type: 'delimiter', data: {} },
        says(
          'İade, ödemeyi yaptığınız karta 3–7 iş günü içinde yansır. Zorunlu sigortalar yalnızca satış veya devirde iptal edilebilir.',
        ),
      ]),
      question('Kartımdan iki kez para çekilmiş görünüyor, ne yapmalıyım?', [
        says(
          'Çoğunlukla ikincisi bankanın bekleyen provizyonudur ve birkaç gün içinde kendiliğinden silinir. Ekstrenize yansırsa <b>Bize Ulaşın</b> üzerinden yazın, aynı gün iade edelim.',
        ),
      ]),
    ]),

    category('Hesabım', CUSTOMERS, [
      question('Poliçemin PDF’ini nereden indiririm?', [
        says(
          '<b>Poliçelerim</b>’de poliçeyi açın ve belge simgesine dokunun. Belgeyi oradan paylaşabilir veya yazdırabilirsiniz.',
        ),
      ]),
      question('Reklam aramalarını ve SMS’leri nasıl durdururum?', [
        says(
          'Profilinizde <b>Yasal İzinler</b>’i açıp pazarlama iznini kapatın. Poliçenizle ilgili zorunlu bilgilendirmeler gelmeye devam eder.',
        ),
      ]),
    ]),

    category('Üyelik ve Giriş', VISITORS, [
      question('Nasıl üye olurum?', [
        says(
          'Ana sayfada <b>Giriş Yap</b>’a dokunun, T.C. kimlik ve cep telefonu numaranızı yazın. Sizi tanımıyorsak kayıt sayfası kendiliğinden açılır. Şifre gerekmez.',
        ),
      ]),
      question('SMS kodu gelmiyor, ne yapmalıyım?', [
        says(
          'Kod iki dakika geçerlidir. Süre dolunca <b>Tekrar Gönder</b>’e dokunun. Numaranız değiştiyse giriş sayfasından güncelleme isteyebilirsiniz.',
        ),
      ]),
    ]),
  ];
};

/**
 * Each question becomes a JSON string of its own, so questions is an array of strings and not of
 * objects, and a reader has to parse the entries one by one. If the whole result is then sent as
 * JSON, the strings are escaped a second time: the first parse gives back the strings, the second
 * the questions. An entry starts with the key question, then answer, and ends with showStatus.
 * JSON.stringify leaves out fields that are undefined, so a block can't rely on one arriving.
 */
const category = (categoryName: string, categoryShowStatus: number, questions: IFaqQuestion[]) => ({
  categoryName,
  categoryShowStatus,
  questions: questions.map((asked) => JSON.stringify(asked)),
});

/**
 * The status comes last so that it can be left out. Blocks stay in the order given, and that is
 * the order in which an answer reads: in the one about paying by transfer, the sentence that ends
 * in a colon has to stand right before the code block that it announces.
 */
const question = (asked: string, answer: AnswerBlock[], showStatus = EVERYBODY): IFaqQuestion => ({
  question: asked,
  answer,
  showStatus,
});

/**
 * The text goes in unescaped and unchecked, so tags such as b and a, with their tel: links, travel
 * as markup. The code block about paying by transfer differs: its angle brackets and ampersand are
 * plain characters to be read, and inside a paragraph like this they could pass for a tag.
 */
const says = (text: string): AnswerBlock => ({ type: 'paragraph', data: { text } });
