import { insurer } from './colours.ts';
import { type Drawing, rimmed } from './drawings.ts';
import type { Box } from './render.ts';

export interface Scene {
  main: Drawing;
  /** Smaller drawings that stand in front of the main one. */
  left?: Drawing;
  right?: Drawing;
  /** Colour of the soft shape behind. */
  ground?: string;
}

// Where the drawings of a scene stand, in shares of its width and height.
const alone: Box = { x: 0.18, y: 0.15, width: 0.64, height: 0.72 };
const frontLeft: Box = { x: 0.04, y: 0.47, width: 0.36, height: 0.46 };
const frontRight: Box = { ...frontLeft, x: 0.6 };

/** The main drawing makes room for those in front of it. */
function mainArea({ left, right }: Scene): Box {
  if (left && right) return { x: 0.25, y: 0.11, width: 0.5, height: 0.74 };
  if (left) return { ...alone, x: 0.25 };
  if (right) return { ...alone, x: 0.11 };
  return alone;
}

/** Fits a drawing into an area; `settle` says how far a flat one sinks to the bottom of it. */
function fit({ box, svg }: Drawing, area: Box, settle: number): string {
  const scale = Math.min(area.width / box.width, area.height / box.height);
  const x = area.x + (area.width - box.width * scale) / 2 - box.x * scale;
  const y = area.y + (area.height - box.height * scale) * settle - box.y * scale;
  return `<g transform="translate(${x} ${y}) scale(${scale})">${svg}</g>`;
}

export function composed(scene: Scene, width: number, height: number): string {
  const stand = (drawing: Drawing, area: Box) =>
    fit(
      drawing,
      {
        x: area.x * width,
        y: area.y * height,
        width: area.width * width,
        height: area.height * height,
      },
      0.75,
    );
  return [
    `<path transform="scale(${width / 100} ${height / 100})" fill="${scene.ground ?? insurer.soft}" d="M4 54C4 28 20 11 43 8S93 6 96 42S84 92 56 94S4 82 4 54Z"/>`,
    stand(scene.main, mainArea(scene)),
    scene.left ? stand(rimmed(scene.left), frontLeft) : '',
    scene.right ? stand(rimmed(scene.right), frontRight) : '',
  ].join('');
}

/** A drawing in the middle, covering at most this share of the picture. */
export function centred(drawing: Drawing, width: number, height: number, share: number): string {
  const margin = { x: (width * (1 - share)) / 2, y: (height * (1 - share)) / 2 };
  return fit(drawing, { ...margin, width: width * share, height: height * share }, 0.5);
}
