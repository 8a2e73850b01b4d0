import { requireNativeModule } from 'expo';

/** Red, green, blue and opacity of each. */
export type Pixels = Uint8Array | Uint8ClampedArray;

/** The project's own, in `modules`. */
interface PicturePixels {
  pixelsOf: (file: Uint8Array, side: number) => Promise<Pixels>;
}

/** A picture's pixels, once it is shrunk to a square. */
export async function picturePixels(address: string, side: number): Promise<Pixels> {
  const answer = await fetch(address);
  const file = new Uint8Array(await answer.arrayBuffer());
  return requireNativeModule<PicturePixels>('PicturePixels').pixelsOf(file, side);
}
