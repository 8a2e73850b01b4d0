import { colors } from '../brand.ts';
import { animation, box, disc, group, layer, shape, smooth, steady } from '../lottie.ts';
import { claim, workshop } from './claim.ts';
import { help } from './help.ts';
import { policy } from './policy.ts';
import { car } from './vehicles.ts';

const porthole =
  'M200 50C283 50 350 117 350 200C350 283 283 350 200 350C117 350 50 283 50 200C50 117 117 50 200 50Z';

const bushes = `M0 262${'c22 -50 53 -50 75 0'.repeat(7)}V300H0Z`;

/**
 * The three slides of the introduction. A slide's scene rests in a loop, at frames 70 to 332,
 * 500 to 650 and 750 to 900; a loop ends as it begins. The slide's text changes at once, so its scene
 * follows early: the old one is gone by frames 370 and 680, and the new one stands by 420 and 720.
 */
export const onboarding = animation({
  name: 'onboarding',
  size: [400, 400],
  frames: 1000,
  framesPerSecond: 60,
  layers: [
    layer('porthole', [disc(150, colors.mist)], {
      position: [200, 200],
      scale: smooth({ 0: 0.7, 50: 1 }),
    }),
    layer(
      'landscape',
      [
        group(
          [
            group([shape(bushes, colors.sky)], {
              position: steady({ 390: [50, 0], 680: [-95, 0] }),
            }),
            workshop,
            box([320, 100], 0, colors.slate, [200, 322]),
            shape('M40 306H360', {
              color: colors.white,
              width: 4,
              dashes: [26, 24],
              travelled: steady({ 390: 0, 680: 580 }),
            }),
          ],
          { position: smooth({ 340: [0, 110], 370: [0, 0] }) },
        ),
      ],
      { within: porthole, frames: [340, 1000] },
    ),
    ...policy,
    ...help,
    // The car comes on the truck's bed, and stands before the workshop when the truck has left.
    layer('car', car, {
      position: smooth({
        345: [-178, 260],
        418: [162, 260],
        500: [162, 260],
        537: [162, 258.5],
        575: [162, 260],
        612: [162, 258.5],
        650: [162, 260],
        656: [162, 260],
        678: [172, 292],
      }),
      scale: smooth({ 656: 0.92, 678: 1.12 }),
      frames: [345, 1000],
    }),
    ...claim,
  ],
});
