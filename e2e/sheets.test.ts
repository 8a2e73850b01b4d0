/*
 * Checks in the component gallery how a bottom sheet reacts to being pulled by its list, once with
 * the mouse and once with touch. Both hands take the same pull and turn it into the same slow
 * steps, so one test body serves them. It reads the sheet's state from the page and its height
 * from the position of the first button, and each pull starts from where the previous one left the
 * sheet.
 */
import { expect, type Page } from '@playwright/test';
import { GALLERY } from './places.ts';
import { test } from './test.ts';

/**
 * A vertical pull in viewport pixels: x stays fixed, and a smaller 'to' than 'from' means upwards.
 */
interface Pull {
  x: number;
  from: number;
  to: number;
}

/** Steps that a slow hand makes, so that it is not taken for a flick. */
const stepsOf = ({ from, to }: Pull) =>
  Array.from({ length: 12 }, (_, step) => from + ((to - from) * (step + 1)) / 12);

const hands = {
  // Twelve steps of 40 ms take about half a second. From 700 to 400 the first stop is 675 and the
  // last exactly 400.
  mouse: async (page: Page, pull: Pull) => {
    await page.mouse.move(pull.x, pull.from);
    await page.mouse.down();
    for (const y of stepsOf(pull)) {
      await page.mouse.move(pull.x, y);
      await page.waitForTimeout(40);
    }
    await page.mouse.up();
  },
  // Touch events go through the DevTools protocol, which only Chromium offers. Lifting the finger
  // is sent with an empty list of points.
  finger: async (page: Page, pull: Pull) => {
    const browser = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
      browser.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: y === undefined ? [] : [{ x: pull.x, y }],
      });
    await touch('touchStart', pull.from);
    for (const y of stepsOf(pull)) {
      await touch('touchMove', y);
      await page.waitForTimeout(40);
    }
    await touch('touchEnd');
  },
};

for (const [name, pull] of Object.entries(hands)) {
  test(`a ${name} raises a sheet by its list, and lowers it from the start of the list`, async ({
    page,
  }) => {
    await page.goto(`${GALLERY.address}/sheet`);
    const state = page.getByTestId('state');
    const first = page.getByRole('button', { name: '1. Acente', exact: true });
    const top = async () => Math.round((await first.boundingBox())?.y ?? 0);
    await expect(state).toHaveText('0');
    const low = await top();

    // Above what it was pulled by, and nothing there is pressed.
    await pull(page, { x: 195, from: low + 20, to: low - 300 });
    await expect(state).toHaveText('1');
    const high = await top();
    // The pull covers 320 pixels, so a rise of more than 350 means that the sheet went on by
    // itself after the release.
    expect(high).toBeLessThan(low - 350);

    // It stays where it is while its list is not at the start.
    await first.hover();
    // The mouse hovers over the list, so the wheel scrolls that and takes the first entry out of
    // sight.
    await page.mouse.wheel(0, 600);
    await expect(first).not.toBeInViewport();
    await pull(page, { x: 195, from: high + 200, to: high + 260 });
    await expect(page.getByRole('button', { name: '15. Acente' })).toBeInViewport();

    // Goes back by more than was scrolled, to be sure of reaching the start. Only there does a
    // downward pull lower the sheet.
    await page.mouse.wheel(0, -2000);
    await expect.poll(top).toBe(high);
    await pull(page, { x: 195, from: high + 20, to: high + 360 });
    await expect(state).toHaveText('0');

    // One that cannot be closed comes back.
    await pull(page, { x: 195, from: low - 10, to: low + 200 });
    await expect.poll(top).toBe(low);
  });
}
