import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { renamed } from './renamed.ts';

const root = join(dirname(fileURLToPath(import.meta.url)), '../..');
const source = join(root, 'node_modules/@fontsource/nunito-sans/files');
const target = join(root, 'public/fonts');
const phoneSource = join(root, 'node_modules/@expo-google-fonts/nunito-sans');
const phoneTarget = join(root, 'src/assets/fonts');

const weights = {
  ExtraLight: 200,
  Light: 300,
  Regular: 400,
  SemiBold: 600,
  Bold: 700,
  ExtraBold: 800,
  Black: 900,
};

/** A browser fetches the second file only for texts with letters such as ğ, ş and İ. */
const letters = {
  latin:
    'U+0000-00FF, U+0131, U+0152-0153, U+02BB-02BC, U+02C6, U+02DA, U+02DC, U+2000-206F, U+20AC, U+2122',
  'latin-ext': 'U+0100-0130, U+0132-0151, U+0154-02BA, U+1E00-1E9F, U+20A0-20AB, U+20AD-20C0',
};

mkdirSync(target, { recursive: true });

const rules = Object.entries(weights).flatMap(([name, weight]) =>
  ['normal', 'italic'].flatMap((style) =>
    Object.entries(letters).map(([subset, range]) => {
      const file = `nunito-sans-${subset}-${weight}-${style}.woff2`;
      copyFileSync(join(source, file), join(target, file));
      const family = `NunitoSans-${name}${style === 'italic' ? 'Italic' : ''}`;
      // Each family is a single face. It serves every weight, or the browser would thicken it.
      return `@font-face{font-family:${family};font-weight:1 1000;font-display:swap;src:url(${file}) format("woff2");unicode-range:${range}}`;
    }),
  ),
);

writeFileSync(join(target, 'fonts.css'), rules.join('\n'));

// Pages that others wrote may fetch nothing from the app: they get its font as a part of themselves.
const pageRules = [weights.Regular, weights.Bold].flatMap((weight) =>
  Object.entries(letters).map(([subset, range]) => {
    const font = readFileSync(
      join(source, `nunito-sans-${subset}-${weight}-normal.woff2`),
      'base64',
    );
    return `@font-face{font-family:'Nunito Sans';font-weight:${weight};src:url(data:font/woff2;base64,${font});unicode-range:${range}}`;
  }),
);

// Left in their common family, iOS would draw each italic face upright: it takes the one that fits
// the text's `fontStyle`.
mkdirSync(phoneTarget, { recursive: true });
writeFileSync(join(phoneTarget, 'page.json'), JSON.stringify({ styles: pageRules.join('') }));
for (const [name, weight] of Object.entries(weights)) {
  for (const style of ['', 'Italic']) {
    const face = `${weight}${name}${style && `_${style}`}`;
    const font = readFileSync(join(phoneSource, face, `NunitoSans_${face}.ttf`));
    const family = `NunitoSans-${name}${style}`;
    writeFileSync(join(phoneTarget, `${family}.ttf`), renamed(font, family));
  }
}
