/** Writes the app's icon set, in the selection format that its icons are drawn from. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { icons as phosphor } from '@iconify-json/ph';
import svgpath from 'svgpath';
import { drawings } from './drawings.ts';

const folder = new URL('../../src/assets/icons/', import.meta.url);
const side = 1024;
const margin = 26; // room for the outline of the drawings that reach furthest
const scale = (side - 2 * margin) / 256;

const icons = Object.entries(drawings).map(([name, drawing]) => ({
  icon: { paths: pathsOf(drawing) },
  properties: { name },
}));

mkdirSync(folder, { recursive: true });
writeFileSync(
  new URL('selection.json', folder),
  JSON.stringify({ IcoMoonType: 'selection', icons, height: side }),
);

function pathsOf(drawing: string) {
  const body = phosphor.icons[drawing]?.body;
  if (!body) throw new Error(`Phosphor has no drawing "${drawing}"`);
  return Array.from(body.matchAll(/ d="([^"]+)"/g), ([, path = '']) =>
    svgpath(path).scale(scale).translate(margin, margin).round(0).toString(),
  );
}
