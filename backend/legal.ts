/*
 * Serves legal texts in two forms: HTML pages, which page builds from a title and paragraphs, and
 * PDF files, which pdf builds from a title and rows of a label and a value. The texts are fixed in
 * the routes, so an answer does not depend on the request. c.html sets the content type itself,
 * while c.body cannot know what it carries, so the PDF routes name application/pdf. The
 * application form uses the same rows with the values left blank.
 */
import { Hono } from 'hono';
import { pdf } from './data/pdf.ts';

/** The pages that consents refer to. */
export const legal = new Hono()
  .get('/personal-data', (c) =>
    c.html(
      page('Kişisel Verilerin Korunması', [
        'Velmira Sigorta, kişisel verilerinizi sigorta sözleşmenizi kurmak ve yürütmek, hasar taleplerinizi karşılamak ve yasal yükümlülüklerini yerine getirmek için işler.',
        'Onay vermeniz halinde iletişim bilgileriniz; ürün, hizmet, kampanya ve anketler hakkında size bilgi vermek için de kullanılır. Onayınızı dilediğiniz zaman Yasal İzinler sayfasından geri alabilirsiniz.',
        'Hangi verilerinizin işlendiğini öğrenmek, yanlış olanların düzeltilmesini veya silinmesini istemek için müşteri hizmetlerine başvurabilirsiniz.',
      ]),
    ),
  )

  .get('/user-agreement', (c) =>
    c.html(
      page('Kullanıcı Sözleşmesi', [
        'Poliksa, Velmira Sigorta müşterilerinin poliçelerini görüntülemesi, yeni poliçe alması ve hasar dosyalarını takip etmesi için sunulur.',
        'Uygulamaya size ait cep telefonuna gönderilen şifreyle girersiniz. Bu şifreyi kimseyle paylaşmayınız.',
      ]),
    ),
  )

  .get('/clarification.pdf', (c) =>
    c.body(
      pdf('AYDINLATMA METNİ', [
        ['Veri sorumlusu', 'Velmira Sigorta A.Ş.'],
        ['İşlenen veriler', 'Kimlik, iletişim ve poliçe bilgileri'],
        ['İşleme amacı', 'Üyelik ve sigorta işlemleri'],
        ['Saklama süresi', 'Yasal süreler boyunca'],
      ]),
      { headers: { 'content-type': 'application/pdf' } },
    ),
  )

  .get('/Ticari_Elektronik_Ileti_Aydinlatma_Metni.pdf', (c) =>
    c.body(
      pdf('TİCARİ ELEKTRONİK İLETİ AYDINLATMA METNİ', [
        ['Veri sorumlusu', 'Velmira Sigorta A.Ş.'],
        ['İletiler', 'Ürün, hizmet, kampanya ve anketler'],
        ['İletişim yolları', 'Telefon, SMS, e-posta, bildirim'],
        ['Onayın geri alınması', 'Dilediğiniz zaman, Yasal İzinler sayfasından'],
      ]),
      { headers: { 'content-type': 'application/pdf' } },
    ),
  )

  .get('/health-consent.pdf', (c) =>
    c.body(
      pdf('SAĞLIK AÇIK RIZA BEYANI', [
        ['Veri sorumlusu', 'Velmira Sigorta A.Ş.'],
        ['İşlenen veriler', 'Boy, kilo ve sağlık beyanınız'],
        ['İşleme amacı', 'Sağlık sigortanızın kurulması ve yürütülmesi'],
        ['Rızanın geri alınması', 'Dilediğiniz zaman, müşteri hizmetlerinden'],
      ]),
      { headers: { 'content-type': 'application/pdf' } },
    ),
  )

  .get('/card-storage.pdf', (c) =>
    c.body(
      pdf('KART SAKLAMA BİLGİLENDİRMESİ', [
        ['Veri sorumlusu', 'Velmira Sigorta A.Ş.'],
        ['Saklanan veriler', 'Kart sahibinin adı, maskeli kart numarası'],
        ['Saklama amacı', 'Sonraki ödemelerinizin kolaylaştırılması'],
        ['Saklama süresi', 'Kartınızı silene kadar'],
      ]),
      { headers: { 'content-type': 'application/pdf' } },
    ),
  )

  .get('/application-form.pdf', (c) =>
    c.body(
      pdf('VERİ SORUMLUSUNA BAŞVURU FORMU', [
        ['Ad, soyad', ''],
        ['T.C. kimlik numarası', ''],
        ['Telefon, e-posta', ''],
        ['Talebiniz', ''],
        ['Tarih, imza', ''],
      ]),
      { headers: { 'content-type': 'application/pdf' } },
    ),
  );

/**
 * Title and paragraphs go into the markup as they are, so a "<" or "&" meant as text has to be
 * passed as an entity. The title appears twice, for the browser and as the heading. Joining
 * matters: an array put straight into a template string would show commas between the paragraphs.
 * The tags for head and body are left out, as HTML allows. The viewport line makes a phone use its
 * own width instead of shrinking a desktop layout. The routes above may use this constant, because
 * they call it on a request, after the module has loaded.
 */
export const page = (title: string, paragraphs: string[]) => `<!doctype html>
<html lang="tr">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <title>${title}</title>
  <style>body { margin: 24px; font: 15px/1.5 sans-serif; color: #2e3a59 }</style>
  <h1>${title}</h1>
  ${paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('\n  ')}
</html>`;
