/*
 * Renews a home policy from its reminder on the home screen to the payment. Two payments follow
 * each other: the earthquake policy comes first, and the home policy is paid once the first is
 * reported as issued.
 */
import { expect } from '@playwright/test';
import { ayse, openSignedIn } from './app.ts';
import { choose, control, payDaskFirst, payWithStoredCard, takeStoredCard } from './purchase.ts';
import { test } from './test.ts';

test('a customer renews the insurance of her home, and on the way that against earthquakes', async ({
  page,
}) => {
  test.slow();
  await openSignedIn(page, ...ayse);
  const due = page.getByText('KONUT, YENİLEME');
  await due.scrollIntoViewIfNeeded();
  // Goes up from the text to its parent element, so that the button is the one beside this
  // reminder and not that of another card.
  await due.locator('..').getByRole('button', { name: 'Yenile', exact: true }).click();
  await choose(page, 'GeneralInformation:constructionBuildYear', '2004');
  await control(page, 'GeneralInformation:checkBoxComponent').click();
  await control(page, 'GeneralInformation:continue').click();
  // The slider is moved by a key, which needs no coordinates. The calculation is asked for after
  // that.
  await control(page, 'CalculateBonus:buildingSumSlider').press('ArrowRight');
  await control(page, 'CalculateBonus:calculateButton').click();
  await control(page, 'CalculateBonus:checkBoxComponent').click();
  await control(page, 'CalculateBonus:continueButton').click();
  await control(page, 'Guarantees:continueButton').click();
  await page.getByText('Mevcut Acente').click();
  await choose(page, 'ProcessChannelNew:agency', 'Osmanağa Sigorta Aracılık Hizmetleri');
  await control(page, 'ProcessChannelNew:continueButton').click();
  await expect(page.getByText(/Adres : Caferağa Mah\. Lale Sok\./)).toBeVisible();

  await control(page, 'RenewalPolicyInfo:checkBoxComponent').click();
  await control(page, 'RenewalPolicyInfo:buyInsurance').click();
  await page.getByText('Tamam', { exact: true }).click();
  await takeStoredCard(page);
  await payDaskFirst(page);

  await expect(page.getByText('DASK Poliçeniz Düzenlendi')).toBeVisible();
  await payWithStoredCard(page);
  // Looked up anew after the payment: the reminder that started the renewal must be gone.
  await expect(due).toBeHidden();
});
