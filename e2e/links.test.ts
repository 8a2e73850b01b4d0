/*
 * Opens the app through links, both as a fresh start and while it is already running, and checks
 * which page comes up and for whom. `page.goto` loads the app anew, whereas `followLater` hands a
 * link to the app that is open. Several tests then go back, to see what the link has left behind
 * it.
 */
import { expect } from '@playwright/test';
import { ayse, burak, closeRaffle, followLater, mehmet, openSignedIn, register } from './app.ts';
import { test } from './test.ts';

test('a link takes a new customer past the onboarding, right to its product', async ({ page }) => {
  // Nothing skips the onboarding here; the link itself has to lead past it.
  await page.goto('/yesilkart');
  await expect(page.getByText('Yeşil Kart Sigortası')).toBeVisible();
  await expect(page.getByText('Online Poliçe İşlemleri')).toBeHidden();

  // Also back and forth: a page that was open before opens again.
  for (const [link, product] of [
    ['/x?sale=konut', 'Konut'],
    ['/yesilkart', 'Yeşil Kart Sigortası'],
    ['/x?sale=konut', 'Konut'],
  ] as const) {
    await followLater(page, link);
    await expect(page.getByRole('heading', { name: product })).toBeVisible();
  }
});

test('a visitor signs in on the way to where a notification leads, also after a detour', async ({
  page,
}) => {
  await page.goto('/push?redirect=dask-sales');
  await expect(page.getByTestId('LogIn:tckn')).toBeVisible();
  // The detour: the sign-in page that the link brought up is left, and another is opened from the
  // home screen. The target must outlast this, since DASK is expected after the code is entered.
  await page.goBack();
  await page.getByText('Giriş Yap').click();
  await page.getByTestId('LogIn:tckn').fill('11111111110');
  await page.getByTestId('LogIn:phoneNumber').fill('5301111111');
  await page.getByTestId('LogIn:login').click();
  await page.getByPlaceholder('123456').fill('123456');
  await page.getByText('Devam').click();

  await expect(page.getByRole('heading', { name: 'DASK' })).toBeVisible();
});

test('a signed-in customer gets there at once, and a foreign link changes nothing', async ({
  page,
}) => {
  await openSignedIn(page, ...ayse);
  await followLater(page, '/push?redirect=kasko-sales');
  await expect(page.getByRole('heading', { name: 'Kasko Sigortası' })).toBeVisible();

  // Starts waiting before the links are followed, because a request sent earlier than that would
  // be missed.
  const asked = page.waitForRequest('**/policy/getActivePolicies');
  // Names another customer's number and a code that ends in a broken escape: `%A` lacks its second
  // digit, on which `decodeURIComponent` throws. The app must survive this and go on asking for
  // the policies of the customer who is signed in.
  await followLater(page, '/x?tckn=22222222220&code=%E0%A4%A');
  await followLater(page, '/debtpayment-trafik');
  expect((await asked).postDataJSON()).toEqual({ nationalId: '11111111110' });
});

test("a customer of the partner bank's app is signed in, and sees the bank's colours and logo", async ({
  page,
}) => {
  await page.goto('/kasko?state=kormo&code=222222');
  await expect(page.getByRole('heading', { name: 'Kasko Sigortası' })).toBeVisible();
  await expect(page.getByText('Genel Bilgiler')).toHaveCSS('color', 'rgb(1, 54, 129)');

  await page.goBack();
  // The raffle lies over the home screen and has to go before the bell can be pressed.
  await closeRaffle(page);
  await page.getByTestId('HeaderWithHamburger:notificationButton').click();
  await expect(page.getByRole('heading', { name: 'Bildirimler' })).toBeInViewport();
  await expect(page.getByLabel('Tulvar Bankası')).toBeInViewport();
});

test('whom only the bank knows is asked to register', async ({ page }) => {
  await page.goto('/?state=kormo&code=444444');
  await expect(page.getByText('Kayıt Ol', { exact: true })).toBeVisible();
  await expect(page.getByTestId('Registration:tckn')).toBeVisible();
});

test('the page of a link stands in front of stories and menu, and nobody has answered the raffle', async ({
  page,
}) => {
  await openSignedIn(page, ...mehmet);
  const raffle = page.getByTestId('Home:popupContinue/0');
  const stories = page.getByTestId('Home:closeStories');
  const title = page.getByRole('heading', { name: 'Konut Sigortası' });
  await expect(raffle).toBeVisible();
  await followLater(page, '/konut');
  await expect(title).toBeInViewport();
  // The raffle gives way to the page without having been answered. It can be closed after going
  // back only because it has come up again.
  await expect(raffle).toBeHidden();
  await page.goBack();
  await page.getByTestId('Home:popupClose/0').click();

  await page.getByTestId('Home:campaignBubble/0').click();
  await expect(stories).toBeVisible();
  await followLater(page, '/konut');
  // The stories must give way as well. After going back, the menu button can be pressed at once.
  await expect(stories).toBeHidden();
  await page.goBack();

  await page.getByLabel('Menü').click();
  await expect(page.getByText('Anasayfa')).toBeInViewport();
  await followLater(page, '/konut');
  await page.getByLabel('Geri').click();
  // The menu was open when the link came. Its page must still be in front, or its back button
  // could not be pressed.
  await expect(title).toBeHidden();
});

test('whoever gets a link confirms his own e-mail address and health consent without a sign-in', async ({
  page,
}) => {
  await register(page, ...burak);
  // The token in these links is the customer's own number, the first entry of `burak`.
  await page.goto(`/verifyMail?token=${burak[0]}`);
  await expect(page.getByTestId('EPostaTeyitleme:continue/verifyOrDeleteMail')).toBeVisible();

  // A link for somebody else, while that of the first is still open.
  await followLater(page, `/verifyMail?token=${mehmet[0]}`);
  // Two pages of the same kind are now in the document. `last()` takes the newer one, and its
  // number shows that it belongs to the second link.
  const receiver = page.getByLabel('TC Kimlik Numarası').last();
  await expect(receiver).toHaveValue(mehmet[0]);
  await page.getByTestId('EPostaTeyitleme:verifyMail').last().click();
  await page.getByTestId('EPostaTeyitleme:continue/verifyOrDeleteMail').last().click();
  await expect(page.getByText('İşleminiz başarıyla gerçekleştirildi.')).toBeVisible();
  await page.getByText('Ana Sayfa', { exact: true }).click();

  await followLater(page, `/verifyKVKK?token=${burak[0]}`);
  await page.getByText('Sağlık Açık Rıza Metni', { exact: true }).click();
  await expect(page.getByText('2. Kişisel Verilerin İşlenmesine')).toBeVisible();
  // The text of the consent opens as a page of its own, so the test returns from it before ticking
  // the box.
  await page.goBack();
  await page.getByTestId('SmsKvkkTeyit:smsKvkkCheckbox').click();
  await page.getByTestId('SmsKvkkTeyit:continue/approveKvkk').click();
  await page.getByText('Ana Sayfa', { exact: true }).click();
  await expect(page.getByLabel('Menü')).toBeInViewport();
});
