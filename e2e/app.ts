import { expect, type Page } from '@playwright/test';
import { BACKEND_PORT } from './places.ts';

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

/** Signs a sample customer in at the back-end, and opens the app as if it had been told to remember him. */
export async function openSignedIn(page: Page, tckn: string, phoneNumber: string) {
  const ask = async (path: string, data: object) =>
    (await page.request.post(`http://localhost:${BACKEND_PORT}/login/${path}`, { data })).json();
  const { externalContactNumber } = await ask('verifyLogin', { tckn, phoneNumber });
  const code = { verificationCode: '123456', externalContactNumber };
  const { token, refreshToken } = await ask('completeLogin', code);
  await page.addInitScript(
    ([known, renewal]) => {
      sessionStorage.setItem('poliksa.plksToken', known);
      sessionStorage.setItem('poliksa.plksRefreshToken', renewal);
    },
    [String(token), String(refreshToken)] as const,
  );
  await skipOnboarding(page);
}
