import type * as phone from './pictureColor';

const SIDE = 32;
const FALLBACK = '#228B22';

const known = new Map<string, string>();

export const pictureColor: typeof phone.pictureColor = async (address, key) => {
  const color = known.get(key) ?? strongestColor(await pixelsOf(address));
  known.set(key, color);
  return color;
};

async function pixelsOf(address: string) {
  const picture = new Image();
  // The browser shows the pixels of another server's picture only if that server allows it.
  picture.crossOrigin = 'anonymous';
  picture.src = address;
  await picture.decode();

  const canvas = document.createElement('canvas');
  canvas.width = SIDE;
  canvas.height = SIDE;
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('This browser draws nothing.');
  pen.drawImage(picture, 0, 0, SIDE, SIDE);
  return pen.getImageData(0, 0, SIDE, SIDE).data;
}

/** The colour that covers most of the picture, where strong colours count more than pale ones. */
function strongestColor(pixels: Uint8ClampedArray): string {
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
