/*
 * Follows one customer through buying home insurance, using it, changing her phone number and
 * signing out, then lets a second customer sign in on the same page. What the first one did is the
 * material for the later checks: her policies, claims and name must not show up for the second. At
 * the end she signs in again with the new number. The helpers assume the screen on which the
 * previous one ended, so their order matters.
 */
import { expect, type Page } from '@playwright/test';
import { ayse, closeRaffle, mehmet, neverAskForRating } from './app.ts';
import {
  askForDaskFirst,
  choose,
  control,
  describeHome,
  payDaskFirst,
  payWithStoredCard,
  takeStoredCard,
} from './purchase.ts';
import { test } from './test.ts';

const NEW_NUMBER = '5301111119';

/** Where the home is that she insures. */
const STREET = /Gül Sok/;

/**
 * Takes the last match in the document, since the same text may also stand on a screen that was
 * opened earlier. The exact match keeps longer texts with the same words out.
 */
const press = (page: Page, text: string) => page.getByText(text, { exact: true }).last().click();

async function openFromMenu(page: Page, row: string) {
  await page.getByLabel('Menü').click();
  await press(page, row);
}

/**
 * Expects the sign-in form to be open and goes on through the one-time code, so the customer is
 * signed in afterwards.
 */
async function signIn(page: Page, [tckn, phoneNumber]: readonly [string, string]) {
  await control(page, 'LogIn:tckn').fill(tckn);
  await control(page, 'LogIn:phoneNumber').fill(phoneNumber);
  await control(page, 'LogIn:login').click();
  await page.getByPlaceholder('123456').fill('123456');
  await press(page, 'Devam');
}

/** Insures the summer house, which has no earthquake insurance yet. */
async function insureSummerHouse(page: Page) {
  // The home's description leads to the question about the earthquake insurance, which is bought
  // and paid first; only then is the home policy itself paid. The stored card has to be taken
  // before the first payment.
  await describeHome(page, '3509012412');
  await control(page, 'ProcessChannelNew:continueButton').click();
  await askForDaskFirst(page);
  await takeStoredCard(page);
  await payDaskFirst(page);
  await payWithStoredCard(page);
}

async function askForLocksmith(page: Page) {
  // The row draws no more cards than those near the ones in sight.
  for (const earlier of ['ÇEKİCİ TALEBİ', 'ÖZEL ONARIM TEKNİKLERİ']) {
    // Scrolling to one card after another brings the next ones into being, until the locksmith's
    // card exists and can be pressed.
    await page.getByText(earlier, { exact: true }).scrollIntoViewIfNeeded();
  }
  await press(page, 'ÇİLİNGİR SERVİSİ');
  // The customer may have several policies, so the street picks the one for the summer house.
  await page
    .getByTestId(/^DamageOperationsPage:policy/)
    .filter({ hasText: STREET })
    .click();
  await press(page, 'Onayla');
  await expect(page.getByText(/numaralı bildiriminiz başarıyla oluşturulmuştur/)).toBeVisible();
  await control(page, 'MessageSuccessOrFail:closeButton').click();
}

async function sendMissingPhoto(page: Page) {
  await openFromMenu(page, 'Hasar Dosyalarım');
  await page.getByText('YENİ NESİL KONUT PAKETİ').waitFor();
  await page.getByText('Detaylar').filter({ visible: true }).first().click();
  await page.getByText('Dosya yüklemek için tıklayınız.').first().click();
  // The waiter is set up before the press that opens the chooser, as the event could otherwise be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Dosya yükleme üst limiti 5 MB’dır.');
  const photo = { name: 'dolap.png', mimeType: 'image/png', buffer: Buffer.from('PNG') };
  await (await chooser).setFiles(photo);
  await press(page, 'Yükle');
  await page.getByText('Dosyanız başarıyla yüklenmiştir').waitFor();
  // The notice, the claim and the list.
  for (let step = 0; step < 3; step++) await page.goBack();
}

async function turnPointsIntoCode(page: Page) {
  await openFromMenu(page, 'Cüzdanım');
  await press(page, 'Puan Dönüştür');
  await choose(page, 'ConvertPoints:platform', 'Kitapçım');
  await control(page, 'ConvertPoints:point').fill('100');
  await control(page, 'ConvertPoints:continueButton').click();
  await control(page, 'ConvertPoints:convertPointsAccept').click();
  await expect(page.getByText(/^VLM-/)).toBeVisible();
  await press(page, 'Ana Menü');
}

async function changeNumber(page: Page) {
  await page.getByTestId('HeaderWithHamburger:profileButton').click();
  await press(page, 'İletişim Bilgileri');
  await control(page, 'ContactInformation:phoneNumber').fill(NEW_NUMBER);
  await control(page, 'ContactInformation:updateButton').click();
  await control(page, 'ContactInformation:successModalContinue').click();
}

test('a customer insures her summer house and lives with it, and the next one finds nothing of her', async ({
  page,
}) => {
  // Three minutes, because the whole story runs as a single test.
  test.setTimeout(180_000);
  await neverAskForRating(page);
  // Enters by a link to the home insurance while signed out, so the sign-in form comes first and
  // the purchase follows directly.
  await page.goto('/push?redirect=konut-sales');
  await signIn(page, ayse);
  await insureSummerHouse(page);

  await openFromMenu(page, 'Poliçelerim');
  await press(page, 'Konut');
  // Two entries carry the street: the earthquake insurance and the home insurance that were bought
  // together.
  await expect(page.getByText(STREET).filter({ visible: true })).toHaveCount(2);
  // One step back for the kind of policy and one for the list, so that the next helper starts from
  // the home screen.
  await page.goBack();
  await page.goBack();

  await askForLocksmith(page);
  await sendMissingPhoto(page);
  await turnPointsIntoCode(page);
  await changeNumber(page);
  await openFromMenu(page, 'Çıkış Yap');

  await press(page, 'Giriş Yap');
  await signIn(page, mehmet);
  await closeRaffle(page);
  await page.getByLabel('Menü').click();
  // The second customer's name is awaited first; on a page not yet drawn, the absence of the first
  // one's data would prove nothing.
  await expect(page.getByText('Demir').first()).toBeInViewport();
  await expect(page.getByText(/Ayşe|Yılmaz|Gül Sok/)).toHaveCount(0);
  await press(page, 'Hasar Dosyalarım');
  await expect(page.getByText('Hasar dosyanız bulunmamaktadır.').first()).toBeInViewport();
  await expect(page.getByText(/KONUT PAKETİ/)).toHaveCount(0);
  await page.goBack();
  await openFromMenu(page, 'Çıkış Yap');

  await press(page, 'Giriş Yap');
  // The same person with the changed number: signing in works only if the back-end has stored the
  // change.
  await signIn(page, [ayse[0], NEW_NUMBER]);
  await expect(page.getByLabel('Menü')).toBeInViewport();
});
