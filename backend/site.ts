import { Hono } from 'hono';
import { pdf } from './data/pdf.ts';
import { page } from './legal.ts';

/** The public web sites of the insurer and of the earthquake pool, as far as the app leads there. */
export const site = new Hono()
  .get('/Files/*', (c) =>
    c.body(
      pdf('MESAFELİ SATIŞ SÖZLEŞMESİ', [
        ['Satıcı', 'Velmira Sigorta A.Ş.'],
        ['Konu', 'Uygulama üzerinden satın alınan sigorta poliçesi'],
        ['Cayma hakkı', 'Poliçenin düzenlenmesinden itibaren 14 gün'],
      ]),
      { headers: { 'content-type': 'application/pdf' } },
    ),
  )

  .get('/medora', (c) =>
    c.html(page('Medora', ['Sağlık poliçenizle ilgili tüm işlemleriniz için Medora’yı indirin.'])),
  )

  .get('/online-branch', (c) =>
    c.html(
      page('Online Bireysel Şube', ['Poliçelerinizi ve iletişim bilgilerinizi buradan yönetin.']),
    ),
  )

  .get('/poliksa', (c) =>
    c.html(
      page('Poliksa', ['Velmira Sigorta’nın mobil uygulaması: tüm sigortalarınız cebinizde.']),
    ),
  )

  .get('/damage-center', (c) =>
    c.html(
      page('Hasar Merkezi', [
        'Anlaşmalı oto servislerimizi il ve ilçeye göre bu sayfada bulabilirsiniz.',
      ]),
    ),
  )

  .get('/*', (c) =>
    c.html(
      page('Bilgilendirme Formu', [
        'Bu form, satın alacağınız sigortanın kapsamı, sizin ve sigortacınızın yükümlülükleri hakkında genel bilgi vermek için hazırlanmıştır.',
        'Teminatlar, limitler ve istisnalar poliçenizde yazılıdır. Poliçenizi teslim aldığınızda bilgilerinizi kontrol ediniz.',
        'Hasar durumunda en kısa sürede sigortacınıza haber veriniz.',
      ]),
    ),
  );
