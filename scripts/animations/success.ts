import { colors, tick } from './brand.ts';
import { animation, disc, group, layer, shape, smooth } from './lottie.ts';

/** A ring closes, then a tick draws itself in it. White, for a blue ground. */
export const success = animation({
  name: 'success',
  size: [90, 90],
  frames: 90,
  framesPerSecond: 60,
  layers: [
    layer(
      'ring',
      [
        disc(40, { color: '#ffffff4d', width: 4 }),
        group([disc(40, { color: colors.white, width: 4, to: smooth({ 0: 0, 40: 1 }) })]),
      ],
      { position: [45, 45] },
    ),
    layer('tick', [shape(tick, { color: colors.white, width: 6, to: smooth({ 30: 0, 56: 1 }) })], {
      position: [45, 45],
      scale: smooth({ 30: 0.8, 58: 1.1, 74: 1 }),
    }),
  ],
});
