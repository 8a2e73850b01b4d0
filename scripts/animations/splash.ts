/*
 * Plays 200 frames at 120 per second, about 1.7 seconds, on one timeline that the layers share.
 * Until frame 54 the halves slide in from 38 units either side, overlapping slightly at the end,
 * and the home is dropped once they cover it. An outline then spreads and fades while the tick
 * draws. From frame 150 a plain white shield replaces the two-toned one and the tick fades, before
 * the scale runs up to 12. Shifting one of these moments means shifting its partners in the other
 * layers.
 */
import { colors, heart, shield, tick } from './brand.ts';
import { animation, box, disc, group, layer, type Point, shape, smooth } from './lottie.ts';

/**
 * Rings, home, echo and shield are all placed here so that they stay concentric; it lies 12 above
 * the centre of the canvas, 844 / 2 = 422.
 */
const middle: Point = [195, 410];

/** Two halves of a shield close over a home, and the shield opens into the white first screen. */
export const splash = animation({
  name: 'splash',
  size: [390, 844],
  frames: 200,
  framesPerSecond: 120,
  layers: [
    layer('ground', [box([390, 844], 0, colors.primary, [195, 422])]),
    layer('rings', [disc(330, '#ffffff12'), disc(230, '#ffffff14'), disc(140, '#ffffff1c')], {
      position: middle,
      scale: smooth({ 0: 0.92, 70: 1.06, 140: 1.1 }),
    }),
    layer(
      'home',
      [
        shape('M-44 0L0 -40L44 0', { color: colors.white, width: 11 }),
        shape('M-31 -5L0 -33L31 -5V34C31 38 29 40 25 40H-25C-29 40 -31 38 -31 34Z', colors.white),
        group([shape(heart, colors.primary)], { position: [0, 12], scale: 1.25 }),
      ],
      { position: middle, scale: smooth({ 0: 1.25, 50: 0.9 }), frames: [0, 54] },
    ),
    layer('echo', [shape(shield.whole, { color: colors.white, width: 2 })], {
      position: middle,
      scale: smooth({ 52: 1.8, 100: 3 }),
      opacity: smooth({ 52: 0.7, 100: 0 }),
      frames: [52, 100],
    }),
    layer(
      'shield',
      [
        group([shape(shield.left, colors.white)], {
          position: smooth({ 0: [-38, 0], 54: [0.3, 0] }),
          rotation: smooth({ 0: -10, 54: 0 }),
        }),
        group([shape(shield.right, colors.mist)], {
          position: smooth({ 0: [38, 0], 54: [-0.3, 0] }),
          rotation: smooth({ 0: 10, 54: 0 }),
        }),
        group([shape(shield.whole, colors.white)], { opacity: smooth({ 150: 0, 170: 1 }) }),
        group([shape(tick, { color: colors.primary, width: 11, to: smooth({ 54: 0, 86: 1 }) })], {
          opacity: smooth({ 150: 1, 166: 0 }),
        }),
      ],
      {
        position: middle,
        scale: smooth({ 0: 1.8, 44: 1.8, 60: 1.92, 78: 1.8, 142: 1.8, 156: 1.68, 200: 12 }),
      },
    ),
  ],
});
