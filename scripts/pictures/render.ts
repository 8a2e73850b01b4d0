import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const { resolve } = createRequire(import.meta.url);
const fontFiles = [
  '600SemiBold/NunitoSans_600SemiBold',
  '800ExtraBold/NunitoSans_800ExtraBold',
].map((face) => resolve(`@expo-google-fonts/nunito-sans/${face}.ttf`));

function load(content: string, width: number, height: number, scale: number): Resvg {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`;
  return new Resvg(svg, {
    // Reading the font files takes longer than drawing most pictures.
    font: { fontFiles: content.includes('<text') ? fontFiles : [], loadSystemFonts: false },
    fitTo: { mode: 'zoom', value: scale },
  });
}

export function drawPng(content: string, width: number, height: number, scale: number): Uint8Array {
  return load(content, width, height, scale).render().asPng();
}

/** For browsers, which draw it sharp in every size. Its letters have become shapes. */
export function drawSvg(content: string, width: number, height: number): string {
  return load(content, width, height, 1).toString();
}

/** The part of a square of this size that the content really covers. */
export function coveredBox(content: string, size: number): Box {
  const box = load(content, size, size, 1).getBBox();
  if (!box) throw new Error(`Nothing to see in ${content}`);
  return { x: box.x, y: box.y, width: box.width, height: box.height };
}
