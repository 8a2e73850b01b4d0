/*
 * Draws the pictures of a gift voucher as hand-written SVG, once, when the module loads. Each
 * passes through `draw`, which measures what it covers, so the catalogue can fit it into any size.
 * The foil is laid out in 234 by 60, the very size the catalogue gives it.
 */
import { insurer } from './colours.ts';
import { draw, moved } from './drawings.ts';
import { coin, gift, star } from './things.ts';

const orange = '#ed7239';

/** The retailer's sign, a bag with his initial, and his name. */
export const retailerLogo = draw(
  `<path fill="none" stroke="${orange}" stroke-width="3.5" d="M14 15V12a9 9 0 0 1 18 0V15"/>
  <path fill="${orange}" d="M5 14H41L44 40a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4Z"/>
  <path fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round" d="M13 36V23L23 32L33 23V36"/>
  <text x="53" y="38" font-family="Nunito Sans" font-weight="800" font-size="36" fill="${insurer.ink}">Mavuro</text>`,
);

/** A round seal with a wavy rim. The amount is written over it. */
export const seal = draw(
  `<path fill="${orange}" d="${wavyCircle(16, 14.2, 0.8, 14)}"/>
  <circle cx="16" cy="16" r="11" fill="none" stroke="#fff" stroke-width=".6" stroke-dasharray="1.4 1"/>`,
);

function wavyCircle(centre: number, radius: number, wave: number, waves: number): string {
  // 140 steps for 14 waves make ten points a wave, enough to look round.
  const points = Array.from({ length: 140 }, (_, step) => {
    const angle = (step / 140) * 2 * Math.PI;
    // The distance swings between 13.4 and 15, so around a centre of 16 the rim stays within 1 and
    // 31 of the square of 32.
    const distance = radius + wave * Math.cos(angle * waves);
    const x = centre + distance * Math.cos(angle);
    const y = centre + distance * Math.sin(angle);
    return `${x.toFixed(2)} ${y.toFixed(2)}`;
  });
  // `Z` joins the last point to the first, so the full turn needs no point of its own.
  return `M${points.join('L')}Z`;
}

/** The foil that is scratched off a code. */
export const foil = draw(
  `<linearGradient id="shine" x1="0" y1="0" x2="1" y2="1">
    <stop offset="0" stop-color="#c3cadb"/><stop offset=".35" stop-color="#eef1f7"/>
    <stop offset=".6" stop-color="#b5bed2"/><stop offset="1" stop-color="#dde2ed"/>
  </linearGradient>
  <pattern id="things" width="78" height="60" patternUnits="userSpaceOnUse">
    ${moved(gift, 6, 6, 0.55)}${moved(star, 32, 34, 0.55)}${moved(coin, 56, 12, 0.55)}
  </pattern>
  <rect width="234" height="60" fill="url(#shine)"/>
  <rect width="234" height="60" fill="url(#things)" opacity=".45"/>`,
);
