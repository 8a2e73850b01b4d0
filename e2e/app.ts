import { expect, type Page } from '@playwright/test';

/** Opens the app as somebody who has used it before. */
export async function skipOnboarding(page: Page) {
  await page.addInitScript(() => localStorage.setItem('poliksa.hasSeenOnboarding', 'true'));
  await page.goto('/');
  await expect(page.getByLabel('Menü')).toBeVisible();
}

/** What the phone would tell the analytics service from now on. */
export function analyticsOf(page: Page): string[] {
  const events: string[] = [];
  page.on('console', (line) => {
    const [, event] = line.text().match(/^\[analytics\] (.*)/) ?? [];
    if (event) events.push(event);
  });
  return events;
}
