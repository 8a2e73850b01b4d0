import { processColor } from 'react-native';

/** As a share of white's light. White text on a ground that has more cannot be read well. */
const MOST_LIGHT = 0.295;

/** The colour itself or, where white text is to be read on it and could not be, a darker shade of it. */
export function underWhiteText(color: string): string {
  const code = Number(processColor(color));
  const [red = 0, green = 0, blue = 0] = [16, 8, 0].map((shift) => lightOf((code >> shift) & 255));
  const light = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  if (light <= MOST_LIGHT) return color;
  const darker = [red, green, blue].map((part) => channelOf((part * MOST_LIGHT) / light));
  return `rgb(${darker.join(',')})`;
}

/** Screens make little light of the lower half of a channel, and most of it of the upper one. */
const lightOf = (channel: number) => (channel / 255) ** 2.2;
const channelOf = (light: number) => Math.floor(light ** (1 / 2.2) * 255);
