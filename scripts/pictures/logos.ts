import { bank, insurer } from './colours.ts';
import { type Drawing, draw } from './drawings.ts';

// The insurer's sign is a shield that carries the P of the app, in a square of 48.
const shield = 'M24 2C30 6 37 8 44 8V23C44 35 36 42 24 46C12 42 4 35 4 23V8C11 8 18 6 24 2Z';
const letter = (colour: string) =>
  `<path fill="none" stroke="${colour}" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round" d="M18 35V14.5H25.5A6.75 6.75 0 0 1 25.5 28H18"/>`;

const blueSign = `<path fill="${insurer.primary}" d="${shield}"/>${letter('#fff')}`;
const whiteSign = cutOut(`<path fill="#fff" d="${shield}"/>`, letter('#000'));

// The partner bank's sign is a T of two bars on a rounded square of 48.
const square = (colour: string) => `<rect width="48" height="48" rx="12" fill="${colour}"/>`;
const bars = (bar: string, stem: string) =>
  `<path fill="${bar}" d="M12 11H38L34 19H8Z"/><path fill="${stem}" d="M20 22H29L23 38H14Z"/>`;

const blueBankSign = square(bank.primary) + bars(bank.accent, '#fff');
const whiteBankSign = cutOut(square('#fff'), bars('#000', '#000'));

/** Lets the ground show through where the black shape lies. */
function cutOut(content: string, hole: string): string {
  return `<mask id="hole"><rect width="48" height="48" fill="#fff"/>${hole}</mask><g mask="url(#hole)">${content}</g>`;
}

function word(text: string, x: number, y: number, size: number, weight = 800): string {
  return `<text x="${x}" y="${y}" font-family="Nunito Sans" font-weight="${weight}" font-size="${size}">${text}</text>`;
}

function logo(sign: string, colour: string, ...words: string[]): Drawing {
  return draw(`${sign}<g fill="${colour}">${words.join('')}</g>`);
}

const houseName = [word('Poliksa', 57, 27, 33), word('Velmira Sigorta', 58, 44, 15, 600)];
const bankName = [word('Tulvar', 57, 25, 30), word('Bankası', 58, 44.5, 20, 600)];

export const navyLogo = logo(blueSign, insurer.navy, ...houseName);
export const whiteLogo = logo(whiteSign, '#fff', ...houseName);
export const shortLogo = logo(blueSign, insurer.navy, word('Poliksa', 54, 36, 36));
export const bankLogo = logo(blueBankSign, bank.primary, ...bankName);
export const whiteBankLogo = logo(whiteBankSign, '#fff', ...bankName);

export const sign = draw(blueSign);
export const signInWhite = draw(whiteSign);
export const bankSign = draw(blueBankSign);

/** The word on the button that skips the introduction. */
export const skip = draw(`<g fill="${insurer.greyBlue}">${word('Atla', 0, 20, 20)}</g>`);

/** The signs of the two card schemes. */
export const visa = draw(`<g fill="#1434cb" transform="skewX(-14)">${word('VISA', 8, 21, 14)}</g>`);
export const mastercard = draw(
  '<circle cx="11" cy="16" r="9" fill="#eb001b"/><circle cx="21" cy="16" r="9" fill="#f79e1b"/>' +
    '<path fill="#ff5f00" d="M16 8.5A9 9 0 0 1 16 23.5A9 9 0 0 1 16 8.5Z"/>',
);
