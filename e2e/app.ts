import { expect, type Locator, type Page } from '@playwright/test';
import { BACKEND, OWN_BACKEND_PORT } from './places.ts';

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

const ask = async (page: Page, path: string, data: object) => {
  const address = `http://localhost:${OWN_BACKEND_PORT}/login/${path}`;
  const headers = { 'agency-code': '10040', 'sales-channel': '2000010' };
  return (await page.request.post(address, { data, headers })).json();
};

export const register = (page: Page, ...[tckn, phoneNumber]: Credentials) =>
  ask(page, 'registerUser', { tckn, phoneNumber, birthDate: '05-03-1990T00:00:00' });

/** Signs a customer in at the back-end, and opens the app as if it had been told to remember him. */
export async function openSignedIn(page: Page, ...[tckn, phoneNumber]: Credentials) {
  const { externalContactNumber } = await ask(page, 'verifyLogin', { tckn, phoneNumber });
  const code = {
    verificationCode: '123456',
    externalContactNumber: String(externalContactNumber),
  };
  const { token, refreshToken } = await ask(page, 'completeLogin', code);
  await page.addInitScript(
    ([known, renewal]) => {
      sessionStorage.setItem('poliksa.plksToken', known);
      sessionStorage.setItem('poliksa.plksRefreshToken', renewal);
    },
    [String(token), String(refreshToken)] as const,
  );
  await skipOnboarding(page);
}

/** Lets the back-end answer, and the app hear something else. */
export const changeAnswer = <Answer>(
  page: Page,
  path: string,
  change: (answer: Answer) => unknown,
) =>
  page.route(path, async (route) => {
    const address = route.request().url().replace(BACKEND, `localhost:${OWN_BACKEND_PORT}`);
    const response = await route.fetch({ url: address });
    await route.fulfill({ response, json: change(await response.json()) });
  });

/** Turns the wheels of a field to a day such as "5 Mart 1990". */
export async function chooseDay(field: Locator, day: string) {
  const page = field.page();
  await field.click();
  for (const [position, row] of day.split(' ').entries()) {
    const wheel = page.getByRole('spinbutton').nth(position);
    await wheel.getByText(row, { exact: true }).click();
    await expect(wheel).toHaveAttribute('aria-valuetext', row);
  }
  await page.getByTestId(/:dateSelectButton$/).click();
}

/** A link that the customer follows while the app is open. */
export const followLater = (page: Page, path: string) =>
  page.evaluate((link) => window.postMessage({ link }), new URL(path, page.url()).href);

/** Signs in somebody whom the insurer has just come to know. */
export async function openAsNewcomer(page: Page, ...newcomer: Credentials) {
  await neverAskForRating(page);
  await register(page, ...newcomer);
  await openSignedIn(page, ...newcomer);
  await closeRaffle(page);
}

/**
 * For those who go on after a payment: some time later the question would lie over what they press. It
 * waits for an answer that never comes.
 */
export const neverAskForRating = (page: Page) =>
  page.route('**/app-rate-prompts/**', () => undefined);

export const ayse = ['11111111110', '5301111111'] as const;
export const mehmet = ['22222222220', '5302222222'] as const;
export const can = ['33333333330', '5303333333'] as const;

/** The insurer does not know Burak yet, and does not ask him which agency is to serve him. */
export const burak = ['44444444440', '5304444444'] as const;
/** The insurer does not know Zeynep yet, and offers her one agency. */
export const zeynep = ['55555555550', '5305555555'] as const;
/** The insurer does not know Oğuz yet, and offers him all agencies. */
export const oguz = ['36666666656', '5306666666'] as const;

type Credentials = readonly [tckn: string, phoneNumber: string];

/** Everybody but Ayşe is invited to the raffle when he comes to the home screen. */
export const closeRaffle = (page: Page) => page.getByTestId('Home:popupClose/0').click();
