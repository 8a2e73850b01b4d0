import { number } from 'card-validator';
import creditCardType from 'credit-card-type';

type CardType = [name: string, firstDigits: number[], lengths: number[]];

/** In the order in which they are tried. */
const cardTypes: CardType[] = [
  ['visaelectron', [4026, 417500, 4405, 4508, 4844, 4913, 4917], [16]],
  ['maestro', [5018, 502, 503, 56, 58, 639, 67], [12, 13, 14, 15, 16, 17, 18, 19]],
  ['forbrugsforeningen', [600], [16]],
  ['dankort', [5019], [16]],
  ['visa', [4], [13, 16]],
  ['mastercard', [51, 52, 53, 54, 55, 22, 23, 24, 25, 26, 27], [16]],
  ['amex', [34, 37], [15]],
  ['dinersclub', [30, 36, 38, 39], [14]],
  ['discover', [60, 64, 65, 622], [16]],
  ['unionpay', [62, 88], [16, 17, 18, 19]],
  ['jcb', [35], [16]],
];

/** Where a number has its blanks. */
const gapsOf = (name: string) =>
  name === 'amex' || name === 'dinersclub' ? [4, 10] : [4, 8, 12, 16];

// The library knows other cards than the insurer takes.
creditCardType.resetModifications();
for (const name of Object.values(creditCardType.types)) creditCardType.removeCard(name);
for (const [type, patterns, lengths] of cardTypes) {
  const code = { name: 'CVV', size: type === 'amex' ? 4 : 3 };
  creditCardType.addCard({ type, niceType: type, patterns, lengths, gaps: gapsOf(type), code });
}

/** The type that the digits so far tell for certain. */
const typeOf = (digits: string) =>
  creditCardType(digits).find(({ matchStrength }) => matchStrength !== undefined);

/** The digits of a text, with those that some Asian keyboards write. */
const digitsOf = (text: string) => text.normalize('NFKC').replace(/\D/g, '');

/** What the field shows of a typed number, and the type of the card: "4111 1111", "visa". */
export function readCardNumber(typed: string): { cardNumber: string; cardType: string } {
  const digits = digitsOf(typed);
  const type = typeOf(digits);
  if (!type) return { cardNumber: digits, cardType: '' };
  const shown = digits.slice(0, Math.max(...type.lengths));
  const groups = [0, ...type.gaps].map((start, index) => shown.slice(start, type.gaps[index]));
  return { cardNumber: groups.filter(Boolean).join(' '), cardType: type.type };
}

/** A number with "*" belongs to a card that the insurer has stored. */
export const isCardNumber = (text: string) => text.includes('*') || number(text).isValid;

export const trimCardNumber = (text: string) => text.replaceAll(' ', '');
