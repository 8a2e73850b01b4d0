import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { type Box, coveredBox } from './render.ts';

/** A drawing in a square of 32 by 32, and the part of the square that it covers. */
export interface Drawing {
  svg: string;
  box: Box;
}

/** Which colour of the original becomes which. */
type Recolouring = Record<string, string>;

/** The table asks for something that the collection does not hold. */
export class MissingDrawing extends Error {}

interface Collection {
  icons: Record<string, { body: string } | undefined>;
}

const collectionFile = fileURLToPath(
  import.meta.resolve('@iconify-json/fluent-emoji-flat/icons.json'),
);
const collection: Collection = JSON.parse(readFileSync(collectionFile, 'utf8'));

export function draw(svg: string): Drawing {
  return { svg, box: coveredBox(svg, 32) };
}

/** A drawing of the collection, by its name. */
export function take(name: string, recolouring: Recolouring = {}): Drawing {
  const icon = collection.icons[name];
  if (!icon) throw new MissingDrawing(`The collection has no drawing "${name}".`);
  let body = icon.body;
  for (const [from, to] of Object.entries(recolouring)) {
    if (!body.includes(from))
      throw new MissingDrawing(`The drawing "${name}" has no colour ${from}.`);
    body = body.replaceAll(from, to);
  }
  return draw(body);
}

/** Moves and scales a drawing inside its square, to lay it over another one. */
export function moved(drawing: Drawing, x: number, y: number, scale: number): string {
  return `<g transform="translate(${x} ${y}) scale(${scale})">${drawing.svg}</g>`;
}

export function mirrored(drawing: Drawing): Drawing {
  return draw(`<g transform="translate(32 0) scale(-1 1)">${drawing.svg}</g>`);
}

/** A white rim keeps flat drawings apart where they overlap. */
export function rimmed({ svg, box }: Drawing): Drawing {
  const rim = `<g stroke="#fff" stroke-width="2" stroke-linejoin="round">${svg}</g>`;
  return { svg: rim + svg, box };
}
