/*
 * Checks the home screen for a visitor and for signed-in customers: what it shows, what it reports
 * to analytics, and how it behaves with late or odd answers and under a mouse. Whatever watches,
 * delays or changes the traffic is set up before the app is opened, so that the first requests are
 * covered too.
 */
import { expect } from '@playwright/test';
import {
  analyticsOf,
  ayse,
  can,
  changeAnswer,
  closeRaffle,
  mehmet,
  openSignedIn,
  skipOnboarding,
} from './app.ts';
import { test } from './test.ts';

test('a visitor sees campaigns and products, and opens a category', async ({ page }) => {
  const events = analyticsOf(page);
  await skipOnboarding(page);
  await expect(page.getByText('KAMPANYA VE DUYURULAR')).toBeInViewport();
  for (const category of ['ARAÇ', 'KONUT', 'SAĞLIK', 'LUMVO', 'SEYAHAT', 'DİĞER']) {
    await expect(page.getByText(category, { exact: true })).toBeInViewport();
  }
  // A count of zero would also hold on a page that is still empty, so it is asked after the
  // categories have been seen.
  for (const name of ['HASAR MERKEZİ', 'BANA ÖZEL']) {
    await expect(page.getByRole('heading', { name })).toHaveCount(0);
  }

  await page.getByTestId('Home:categories/1003').click();
  await expect(page.getByTestId('Home:categories/1003')).toBeHidden();
  // `events` goes on filling while the test runs. Polling looks into it again until the click has
  // been reported.
  await expect.poll(() => events).toContain('policy_group_click {"policy_name":"diğer"}');
  await page.goBack();
  await expect(page.getByText('DİĞER')).toBeInViewport();
});

test('a customer finds his policies, the most urgent first, until he signs out', async ({
  page,
}) => {
  const events = analyticsOf(page);
  await openSignedIn(page, ...ayse);

  const firstPolicy = page.getByTestId('Home:policyCard/0');
  await expect(firstPolicy).toContainText('Kasko Sigortası');
  await expect(firstPolicy).toContainText('34 AYS186');
  await expect(page.getByTestId('Home:policyRenewal/0')).toBeInViewport();
  await expect(page.getByTestId('Home:damageCentralCategories/99001')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'BANA ÖZEL' })).toBeVisible();

  await firstPolicy.click();
  await expect(firstPolicy).toBeHidden();
  await expect
    .poll(() => events)
    .toContainEqual(expect.stringMatching(/^policy_view .*"policy_id"/));
  await page.goBack();
  await expect(firstPolicy).toBeInViewport();

  await page.getByLabel('Menü').click();
  await page.getByText('Çıkış Yap').click();
  await expect(page.getByText('Giriş Yap')).toBeInViewport();
  // Stricter than being hidden: after signing out the card may not be in the document at all.
  await expect(firstPolicy).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'HASAR MERKEZİ' })).toHaveCount(0);
});

test('nothing on the home screen moves when the rest of it arrives', async ({ page }) => {
  // Holds back each matching answer for 2.5 seconds, which leaves time to measure the screen
  // before they arrive.
  await page.route(/\/(campaign|policy|profile)\//, async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 2500));
    await route.continue();
  });
  await openSignedIn(page, ...mehmet);
  const products = page.getByText('ÜRÜN VE TEKLİFLERİMİZ');
  // Measured while the answers are held back. Once campaigns and policies are visible, x, y, width
  // and height must all be the same as here.
  const before = await products.boundingBox();
  await expect(page.getByText('KAMPANYA VE DUYURULAR')).toBeVisible();
  await expect(page.getByTestId('Home:policyCard/0')).toBeVisible();
  expect(await products.boundingBox()).toEqual(before);
});

test('a policy that says little, of a kind that the app does not know, is shown with the others', async ({
  page,
}) => {
  type Answer = { activePoliciesMap: Record<string, object[]> };
  await changeAnswer(page, '**/policy/getActivePolicies', ({ activePoliciesMap }: Answer) => {
    const [known] = activePoliciesMap.VEHICLE ?? [];
    // Spread after `known`, so its nulls replace the name and assets of the real policy, while
    // fields not named here stay. Without a vehicle policy `known` is undefined, and spreading
    // that adds nothing.
    const unknown = { policyGroup: 'BOAT', policyName: null, assets: null, policyNumber: '77' };
    return { activePoliciesMap: { ...activePoliciesMap, BOAT: [{ ...known, ...unknown }] } };
  });
  await openSignedIn(page, ...can);
  await closeRaffle(page);
  await expect(page.getByText('POLİÇE NO: 77')).toBeVisible();
});

test('a mouse pulls the row of policies along, and presses none on the way', async ({ page }) => {
  await openSignedIn(page, ...ayse);
  const policy = (place: number) => page.getByTestId(`Home:policyCard/${place}`);
  for (const place of [0, 1]) {
    await policy(place).hover();
    await page.mouse.down();
    // Hovering put the pointer on the middle of the card; from there it goes past the left edge of
    // the window in ten steps. The button is let go outside, and the next card must then be in
    // view by nine tenths.
    await page.mouse.move(-140, 350, { steps: 10 });
    await page.mouse.up();
    await expect(policy(place + 1)).toBeInViewport({ ratio: 0.9 });
  }
  // After two drags card 2 is in view. A plain click must still open it.
  await policy(2).click();
  await expect(policy(2)).toBeHidden();
});
