/*
 * Checks both sums in one table. For 999, 99900 kuruş / 120 is 832.5, rounded to 833, hence
 * "83.3".
 */
import { monthlyPrice, savingOf } from './prices';

test.each([
  [900, 999, '83.3', 99],
  [1249, 1323.94, '110.3', 74.94],
  [999.9, 1000.2, '83.4', 0.3],
  [1200, 1100, '91.7', 0],
])('%d at once or %d in instalments: %s a month, %d saved', (once, twelve, monthly, saving) => {
  const premium = { oneInstallmentPremium: once, twelveInstallmentPremium: twelve };
  expect(monthlyPrice(premium)).toBe(monthly);
  expect(savingOf(premium)).toBe(saving);
});
