/*
 * Presses the place where the back arrow is going to stand while its page is still sliding in, and
 * expects that to lead back. The first visit measures the arrow at rest, the second one uses that
 * position.
 */
import { expect } from '@playwright/test';
import { skipOnboarding } from './app.ts';
import { test } from './test.ts';

// Overrides the reduced motion of the configuration, without which no page would slide.
test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test('a page slides in, and is pressed where it is about to stand', async ({ page }) => {
  await skipOnboarding(page);
  const cars = page.getByText('ARAÇ', { exact: true });
  const arrow = page.getByRole('button', { name: 'Geri', exact: true });
  await cars.click();
  // A trial click waits until the arrow stands still but does not press it, so the box measured
  // next is its final place.
  await arrow.click({ trial: true });
  const { x = 0, y = 0 } = (await arrow.boundingBox()) ?? {};
  await arrow.click();

  await cars.click();
  // Waits for the middle of the slide: on a screen 390 wide, the focused heading is still between
  // 120 and 350 from the left.
  await page.waitForFunction(() => {
    const [title] = document.querySelectorAll('[role=heading]:focus');
    const left = title?.getBoundingClientRect().left ?? 0;
    return left > 120 && left < 350;
  });
  // A click on the arrow itself would wait for the end of the movement, so bare coordinates are
  // used.
  await page.mouse.click(x + 5, y + 5);
  await expect(arrow).toHaveCount(0);
  await expect(cars).toBeInViewport();
});
