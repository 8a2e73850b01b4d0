import { expirationDate } from 'card-validator';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * What the field shows after a change: "5" becomes "05 / ". A browser or phone may fill in the whole
 * expiry at once, as "1230", "12/30" or "12/2030".
 */
export function formatExpiry(typed: string, shown: string): string {
  // The customer is deleting his way back over the separator.
  if (/^\d+ \/$/.test(typed)) return typed.slice(0, 1);

  const [before = '', after] = typed.split('/');
  const isOneDigitMonth = /^([2-9]|\d\/)/.test(typed);
  const monthLength = isOneDigitMonth ? 1 : 2;
  const month = digitsOf(before)
    .slice(0, monthLength)
    .padStart(isOneDigitMonth ? 2 : 0, '0');
  const year = digitsOf(after ?? before.slice(monthLength));

  if (year.length > 2 && !/^20\d\d$/.test(year)) return shown;
  return month.length === 2 || year ? `${month} / ${year.slice(-2)}` : month;
}

/** A card is good through the last day of the month. */
export const isExpiry = (text: string) => expirationDate(text, 100).isValid;

/** Of "04 / 30", which passed `isExpiry`: "04" */
export const getCardMonth = (expiry: string) => expiry.replace(/\/.*/, '').trim().padStart(2, '0');

/** Of "04 / 30": "2030" */
export const getCardYear = (expiry: string) => `20${expiry.replace(/.*\//, '').trim()}`;
