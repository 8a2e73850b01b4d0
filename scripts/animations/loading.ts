/*
 * Builds one looping scene in two sets of colours, where the bright line has no length at frames 0
 * and 96 because its end arrives at 56 and its start catches up at 96.
 */
import { colors, shield } from './brand.ts';
import { animation, disc, group, layer, shape, smooth, steady } from './lottie.ts';

/** A shield draws its own outline, again and again, while a dot runs round it. */
const loadingIn = (name: string, outline: string, dot: string) =>
  animation({
    name,
    size: [400, 400],
    frames: 96,
    framesPerSecond: 60,
    layers: [
      layer('ground', [disc(76, colors.shadow, [0, 4]), disc(76, colors.white)], {
        position: [200, 200],
      }),
      layer(
        'shield',
        [
          shape(shield.whole, { color: `${outline}26`, width: 7 }),
          shape(shield.whole, {
            color: outline,
            width: 7,
            from: smooth({ 0: 0, 40: 0, 96: 1 }),
            to: smooth({ 0: 0, 56: 1, 96: 1 }),
          }),
        ],
        { position: [200, 200], scale: 0.64 },
      ),
      layer('dot', [group([disc(6.5, dot, [0, -57])], { rotation: steady({ 0: 0, 96: 360 }) })], {
        position: [200, 200],
      }),
    ],
  });

/**
 * The outline must be plain `#rrggbb`, since `26` is appended for the faint line: 38 of 255, about
 * 15%.
 */
export const loading = loadingIn('loading', colors.primary, colors.amber);
/**
 * Both scenes carry the same inner name; the written file is named after the export.
 */
export const loadingTulvarBank = loadingIn('loading', colors.bankNavy, colors.bankPink);
