/*
 * Tries out single controls on pages of the gallery, without a purchase around them: wheels,
 * number fields, tabs, the list of choices and windows. Many checks concern timing, such as a
 * press while a fault appears or typing while a window fades. The tests of the list share a
 * beforeEach that opens it; the others open their page themselves.
 */
import { expect, type Page } from '@playwright/test';
import { chooseDay } from './app.ts';
import { GALLERY } from './places.ts';
import { test } from './test.ts';

const open = (page: Page, name: string) => page.goto(`${GALLERY.address}/${name}`);

test('a day and a time are turned to on wheels, and the day cannot lie beyond the last', async ({
  page,
}) => {
  await open(page, 'controls');
  const form = page.getByTestId('form');
  // The year is a leap year, so the 29th is a real day and has to reach the form as 29/02/1984.
  await chooseDay(page.getByTestId('birthday'), '29 Şubat 1984');
  await expect(form).toContainText('"birthday":"29/02/1984"');
  // The same helper serves for a time: "09 30" gives two parts, and so turns two wheels.
  await chooseDay(page.getByTestId('visit'), '09 30');
  await expect(form).toContainText('"visit":"09:30"');

  await page.getByTestId('birthday').click();
  const year = page.getByRole('spinbutton', { name: 'Yıl' });
  await year.pressSequentially('1971');
  await expect(year).toHaveAttribute('aria-valuetext', '1971');
  // Each press goes on by one year, from 1971 to 1974.
  for (const _year of ['1972', '1973', '1974']) await year.press('ArrowDown');
  await expect(year).toHaveAttribute('aria-valuetext', '1974');
  // End turns a wheel to its last row. The three last rows together make a day that is too late,
  // so the hint appears and the button is disabled.
  await year.press('End');
  await page.getByRole('spinbutton', { name: 'Ay' }).press('End');
  await page.getByRole('spinbutton', { name: 'Gün' }).press('End');
  await expect(page.getByText(/^En geç/)).toBeVisible();
  await expect(page.getByTestId(/:dateSelectButton$/)).toBeDisabled();
});

test('a field with all its digits gives up the focus and shows its fault', async ({ page }) => {
  await open(page, 'controls');
  await page.getByTestId('tckn').pressSequentially('1234567890');
  // With ten of eleven digits the number is unfinished, not wrong. The eleventh ends the typing
  // and brings the fault into view.
  await expect(page.getByText('Hatalı TC Kimlik Numarası')).toBeHidden();
  await page.getByTestId('tckn').pressSequentially('1');
  await expect(page.getByText('Hatalı TC Kimlik Numarası')).toBeVisible();
  // The fault must also belong to the field for those who hear the page instead of seeing it.
  await expect(page.getByTestId('tckn')).toHaveAccessibleDescription('Hatalı TC Kimlik Numarası');
});

test('the fault of a field that is left takes nothing away from under the press', async ({
  page,
}) => {
  await open(page, 'controls');
  // The press lands only 2 pixels below the upper edge. If the fault pushed the button down before
  // the press took effect, it would miss.
  const upperEdge = { position: { x: 12, y: 2 } };
  for (const press of ['click', 'tap'] as const) {
    await page.getByTestId('tckn').fill('123');
    await page.getByTestId('plate').fill('34 ABC 123');
    // Going back to the unfinished number hides its fault. The press on the other field then takes
    // the focus away, which is the moment under test.
    await page.getByTestId('tckn').focus();
    await expect(page.getByText('Hatalı TC Kimlik Numarası')).toBeHidden();
    await page.getByLabel('Temizle')[press](upperEdge);
    await expect(page.getByTestId('plate')).toHaveValue('');
    await expect(page.getByText('Hatalı TC Kimlik Numarası')).toBeVisible();
  }
});

test('the pill of the tabs stands on the tab whose page is in view', async ({ page }) => {
  await open(page, 'tabs');
  const bar = page.getByRole('tablist').nth(2);
  // Whole pixels are compared, so fractions do not matter; a part without a box counts as 0.
  const left = async (part: ReturnType<Page['locator']>) =>
    Math.round((await part.boundingBox())?.x ?? 0);
  for (const title of ['Geçmiş Bildirimler', 'Yaklaşan Bildirimler']) {
    const tab = bar.getByRole('tab').filter({ hasText: title });
    await tab.click();
    await expect(tab).toHaveAttribute('aria-selected', 'true');
    // The pill needs time to slide, so its place is polled until it meets the tab. The first child
    // of the bar is taken as the pill.
    await expect.poll(() => left(bar.locator('> div').first())).toBe(await left(tab));
  }
});

test.describe('the list of choices', () => {
  test.beforeEach(async ({ page }) => {
    await open(page, 'picker');
    await page.getByTestId('open').tap();
    // The third row in full view shows that the list has finished opening.
    await expect(page.getByTestId('picker:scroll/2')).toBeInViewport({ ratio: 1 });
  });

  test('stays above the on-screen keyboard, search box and last row alike', async ({ page }) => {
    const keyboard = 340;
    // No real keyboard appears in the test, so the page is told that its visible part is 340
    // pixels lower in height and begins at 60.
    await page.evaluate((height) => {
      const visible = { height: window.innerHeight - height, offsetTop: 60 };
      for (const [name, value] of Object.entries(visible)) {
        // Both values are read-only on the object itself, so their getters are replaced on the
        // prototype.
        Object.defineProperty(VisualViewport.prototype, name, { get: () => value });
      }
      // Nothing has really changed its size, so the event has to be sent by hand.
      window.visualViewport?.dispatchEvent(new Event('resize'));
    }, keyboard);
    const search = page.getByTestId('picker:search');
    // The search box has to stand 20 pixels below the upper edge of the visible part, at 80.
    await expect.poll(async () => (await search.boundingBox())?.y).toBe(60 + 20);

    await search.fill('noter mahallesi');
    await page.getByTestId('picker:scroll/0').hover();
    // Far more than the list is long, so it stops at its last row.
    await page.mouse.wheel(0, 100_000);
    const last = page.getByText('1000. Noter Mahallesi');
    await expect
      .poll(async () => {
        // The lower edge of the row must lie above 844 - 340 + 60 = 564, where the visible part
        // ends. A row not yet drawn counts as infinitely low, so the poll goes on.
        const box = await last.boundingBox();
        return box ? box.y + box.height : Number.POSITIVE_INFINITY;
      })
      .toBeLessThan(844 - keyboard + 60);
  });

  test('opens at the current choice, from where all others are found', async ({ page }) => {
    await page.getByTestId('picker:search').fill('500. Noter');
    await page.getByTestId('picker:scroll/0').click();
    await page.getByTestId('open').tap();
    // Rows are counted from 0, so the 500th has the number 499.
    await expect(page.getByTestId('picker:scroll/499')).toBeInViewport({ ratio: 1 });
    // A new search has to begin at its first match, not stay where the current choice was.
    await page.getByTestId('picker:search').fill('noter');
    await expect(page.getByTestId('picker:scroll/0')).toBeInViewport({ ratio: 1 });
  });

  test('follows the finger down and closes', async ({ page }) => {
    const { x, y } = (await page.getByTestId('picker:search').boundingBox()) ?? { x: 0, y: 0 };
    await page.mouse.move(x + 50, y);
    await page.mouse.down();
    // A short slow pull comes first, then a long one, 200 pixels in all; the steps give the list
    // movements to follow.
    await page.mouse.move(x + 50, y + 20, { steps: 4 });
    await page.mouse.move(x + 50, y + 200, { steps: 10 });
    await page.mouse.up();
    await expect(page.getByTestId('answer')).toHaveText('Vazgeçildi');
    await expect(page.getByTestId('picker:search')).toBeHidden();
  });
});

test('a window that has been closed leaves the keyboard to the next field', async ({ page }) => {
  await open(page, 'controls');
  await page.getByTestId('warn').click();
  await page.getByRole('dialog').getByRole('button').last().click();

  // Typing takes longer than the window needs to fade away.
  await page.getByTestId('tckn').pressSequentially('11111111110', { delay: 60 });
  // Eleven digits at 60 ms each take about 660 ms. A window that took the focus back while fading
  // would swallow some of them.
  await expect(page.getByTestId('tckn')).toHaveValue('11111111110');
});

test('a list that is opened again while it still fades away can be used', async ({ page }) => {
  await open(page, 'controls');
  const choice = (position: number) => page.getByTestId(`job:scroll/${position}`);
  await page.getByTestId('job').click();
  // The list is opened again with no wait in between, so the second opening meets the first one
  // still closing.
  await choice(0).click();
  await page.getByTestId('job').click();
  // The name is read from the reopened list, from another row than before, so the field shows
  // whether the second choice counted.
  const name = (await choice(1).textContent()) ?? '';
  await choice(1).click();
  await expect(page.getByTestId('job')).toContainText(name);
});
