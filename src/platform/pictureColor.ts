import { type Pixels, picturePixels } from './picturePixels';

const SIDE = 32;
const FALLBACK = '#228B22';

const known = new Map<string, string>();

/** The colour that stands out in a picture, kept by key for as long as the app runs. */
export async function pictureColor(address: string, key: string): Promise<string> {
  const color = known.get(key) ?? strongestColor(await picturePixels(address, SIDE));
  known.set(key, color);
  return color;
}

/** The colour that covers most of the picture, where strong colours count more than pale ones. */
function strongestColor(pixels: Pixels): string {
  const weights = new Map<string, number>();
  let strongest = FALLBACK;
  for (let at = 0; at < pixels.length; at += 4) {
    const [red = 0, green = 0, blue = 0, opacity = 0] = pixels.subarray(at, at + 4);
    const strength = Math.max(red, green, blue) - Math.min(red, green, blue);
    if (opacity < 128 || strength < 48) continue;

    // Shades that look alike count together.
    const color = `rgb(${[red, green, blue].map((channel) => (channel & 0xe0) + 16).join(',')})`;
    const weight = (weights.get(color) ?? 0) + strength;
    weights.set(color, weight);
    if (weight > (weights.get(strongest) ?? 0)) strongest = color;
  }
  return strongest;
}
