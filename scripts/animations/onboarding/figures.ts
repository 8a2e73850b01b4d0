import { colors } from '../brand.ts';
import { disc, group, type Item, layer, type Point, shape, smooth } from '../lottie.ts';

interface Bubble {
  at: Point;
  radius: number;
  /** When it pops up, when its scene's loop begins and ends, and when it goes. */
  moments: readonly [appears: number, floats: number, rests: number, leaves: number];
  picture: Item[];
}

/** A white disc with a picture that floats up and down a little. */
export function bubble(name: string, { at: [x, y], radius, moments, picture }: Bubble) {
  const [appears, floats, rests, leaves] = moments;
  const quarter = (rests - floats) / 4;
  return layer(
    name,
    [disc(radius, colors.shadow, [0, 4]), disc(radius, colors.white), ...picture],
    {
      position: smooth({
        [floats]: [x, y],
        [floats + quarter]: [x, y - 4],
        [rests - quarter]: [x, y + 4],
        [rests]: [x, y],
      }),
      scale: smooth({
        [appears]: 0,
        [appears + 18]: 1.1,
        [appears + 26]: 1,
        [leaves]: 1,
        [leaves + 18]: 0,
      }),
      frames: [appears, leaves + 18],
    },
  );
}

/** A small green tick that pops up, and later goes. */
export const checked = (at: Point, appears: number, leaves: number) =>
  group(
    [
      disc(9, colors.green),
      shape('M-4.5 0.5L-1.5 3.5L4.5 -3', { color: colors.white, width: 2.5 }),
    ],
    {
      position: at,
      scale: smooth({
        [appears]: 0,
        [appears + 12]: 1.2,
        [appears + 18]: 1,
        [leaves]: 1,
        [leaves + 16]: 0,
      }),
    },
  );
