import { processColor } from 'react-native';

/** Small letters need 4.5 to their ground, which is not quite white on some cards. */
const CONTRAST = 4.7;

/**
 * The colour itself or, where texts of this colour could not be read on white, nor white ones on it, a
 * darker shade. Bands, rings and pictures keep the colour as it is.
 */
export function legible(color: string): string {
  const code = Number(processColor(color));
  let light = [16, 8, 0].map((shift) => lightOf((code >> shift) & 255));
  if (contrastToWhite(light) >= CONTRAST) return color;
  while (contrastToWhite(light) < CONTRAST) light = light.map(darker);
  return `rgb(${light.map(channelOf).join(',')})`;
}

/** The strongest part gives way last: amber would turn brown. */
const darker = (part: number, _: number, parts: number[]) =>
  part * (0.984 + (0.012 * part) / Math.max(...parts));

const contrastToWhite = ([red = 0, green = 0, blue = 0]: number[]) =>
  1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);

/** Screens make little light of the lower half of a channel, and most of it of the upper one. */
const lightOf = (channel: number) => (channel / 255) ** 2.2;
const channelOf = (light: number) => Math.floor(light ** (1 / 2.2) * 255);
