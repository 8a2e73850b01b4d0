/**
 * Draws all still pictures of the app into `src/assets/imgs` and `src/assets/app`.
 * What they show stands in `catalogue.ts`; nothing is drawn when nothing has changed.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Picture } from './catalogue.ts';
import { MissingDrawing } from './drawings.ts';
import { drawPng, drawSvg } from './render.ts';

const assets = fileURLToPath(new URL('../../src/assets', import.meta.url));
const folders = [join(assets, 'imgs'), join(assets, 'app')];
/**
 * Lies in a folder that is emptied before drawing, so a run that breaks off leaves no stamp and
 * the next one starts afresh.
 */
const stamp = join(assets, 'imgs', '.drawn');

function pictureFile(picture: Picture, scale: number): string {
  return join(assets, `${picture.file}${scale === 1 ? '' : `@${scale}x`}.png`);
}

const svgFile = (picture: Picture) => join(assets, `${picture.file}.svg`);

function drawAll(pictures: Picture[]): string {
  // Changes to colours, scenes or drawings show in the SVG texts of the list. The renderer leaves
  // no trace there, so its source is hashed too.
  const state = createHash('sha256')
    .update(JSON.stringify(pictures))
    .update(readFileSync(new URL('./render.ts', import.meta.url)))
    .digest('hex');
  const files = pictures.flatMap((each) => [
    svgFile(each),
    ...each.scales.map((scale) => pictureFile(each, scale)),
  ]);
  const drawn = existsSync(stamp) && readFileSync(stamp, 'utf8') === state;
  // A matching stamp is not enough: a single deleted file also has everything drawn again.
  if (drawn && files.every((file) => existsSync(file))) return 'The pictures are up to date.';

  const start = performance.now();
  // Removes the files of pictures that have left the catalogue, and with them anything else kept
  // in these folders.
  for (const folder of folders) rmSync(folder, { recursive: true, force: true });
  for (const picture of pictures) {
    mkdirSync(dirname(pictureFile(picture, 1)), { recursive: true });
    writeFileSync(svgFile(picture), drawSvg(picture.svg, picture.width, picture.height));
    for (const scale of picture.scales) {
      const png = drawPng(picture.svg, picture.width, picture.height, scale);
      writeFileSync(pictureFile(picture, scale), png);
    }
  }
  // Must stay last, since it vouches for all files before it.
  writeFileSync(stamp, state);
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  return `${pictures.length} pictures drawn in ${seconds} s.`;
}

try {
  // Imported here and not at the top, because the catalogue builds its drawings while loading, and
  // a `MissingDrawing` thrown then must reach this `catch`.
  const { pictures } = await import('./catalogue.ts');
  process.stdout.write(`${drawAll(pictures)}\n`);
} catch (error) {
  if (!(error instanceof MissingDrawing)) throw error;
  process.stderr.write(`${error.message}\n`);
  process.exitCode = 1;
}
