/**
 * Holds the palettes that the pictures share and derives pale grounds from their colours.
 */
export const insurer = {
  primary: '#1099ff',
  deep: '#0b6fc2',
  light: '#8fd0ff',
  soft: '#e3f2ff',
  navy: '#001248',
  ink: '#2e3a59',
  greyBlue: '#797e9f',
} as const;

export const bank = {
  primary: '#013681',
  deep: '#001f52',
  light: '#7f9ccb',
  soft: '#e4eaf6',
  accent: '#ff3786',
} as const;

export const groups = {
  vehicle: '#ffb94a',
  residence: '#d97b7a',
  other: '#8594e8',
  health: '#79cc81',
  travel: '#547307',
  pet: '#75339b',
} as const;

/** The colour as it looks when a little of it is mixed into white. */
export function soft(colour: string, strength = 0.18): string {
  const channels = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
  // Strength 0 gives white and 1 the colour itself. At 0.18, `#ffb94a` becomes `#fff2de`: its
  // green, 185, turns into 255 − 70 × 0.18 = 242.4, rounded to 242.
  const mixed = channels.map((channel) => Math.round(255 - (255 - channel) * strength));
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
