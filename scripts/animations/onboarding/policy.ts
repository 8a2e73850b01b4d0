/*
 * Plays the first slide, with the phone at the back, the sheet before it and the bubbles on top.
 * Once the sheet is in front at 66, its rows are ticked from 92, 114 and 136, and the large tick
 * follows at 166. To close the loop, the sheet rises and fades out by 298, jumps back into the
 * phone between 300 and 301 while invisible, and is in front again by 331, unticked as at frame
 * 70. After 332 all of it leaves, and the phone shrinks to the spot where the expert's bubble of
 * the next slide pops up.
 */
import { colors, heart, shield } from '../brand.ts';
import { box, disc, group, layer, type Point, shape, smooth } from '../lottie.ts';
import { bubble, checked } from './figures.ts';

/**
 * Used with scale 0.7, where the sheet is about 118 by 123 and ends near 330, just inside the
 * white screen that reaches 331 once the phone stands at 202.
 */
const inPhone: Point = [200, 268];
/**
 * Used at full size, where the sheet is 168 wide and overlaps the 150 wide phone by 9 on each
 * side.
 */
const inFront: Point = [200, 216];

/** Online policy business: a policy comes out of the phone, is gone through and confirmed. */
export const policy = [
  layer(
    'phone',
    [
      box([150, 272], 26, colors.navy),
      box([136, 258], 19, colors.white),
      box([136, 74], 19, colors.primary, [0, -92]),
      box([136, 30], 0, colors.primary, [0, -70]),
      box([40, 6], 3, colors.navy, [0, -120]),
      shape('M-53 -98H1M-53 -86H-21', { color: colors.sky, width: 6 }),
      box([44, 5], 2.5, colors.sky, [0, 118]),
    ],
    {
      position: smooth({ 0: [200, 250], 60: [200, 202], 338: [200, 202], 370: [284, 126] }),
      scale: smooth({ 0: 0.8, 60: 1, 338: 1, 370: 0.1 }),
      opacity: smooth({ 362: 1, 370: 0 }),
      frames: [0, 370],
    },
  ),
  layer(
    'policy',
    [
      box([168, 176], 16, colors.shadow, [0, 6]),
      box([168, 176], 16, colors.white),
      group([shape(shield.whole, colors.primary)], { position: [-54, -54], scale: 0.28 }),
      box([74, 8], 4, colors.slate, [7, -60]),
      shape('M-27 -45H13M-37 -12H21M-37 16H8M-37 44H21', { color: colors.sky, width: 6 }),
      shape('M52 -12H64M52 16H64M52 44H64', { color: colors.mist, width: 6 }),
      ...[-12, 16, 44].flatMap((y, line) => [
        disc(8, { color: colors.sky, width: 2.5 }, [-56, y]),
        checked([-56, y], 92 + 22 * line, 285),
      ]),
      group(
        [
          disc(30, colors.white),
          disc(25, colors.green),
          shape('M-12 1L-4 9L12 -8', {
            color: colors.white,
            width: 6,
            to: smooth({ 178: 0, 200: 1 }),
          }),
        ],
        { position: [72, 76], scale: smooth({ 166: 0, 186: 1.12, 196: 1, 300: 1, 301: 0 }) },
      ),
    ],
    {
      position: smooth({
        24: inPhone,
        66: inFront,
        270: inFront,
        300: [200, 140],
        301: inPhone,
        331: inFront,
        333: inFront,
        350: inPhone,
      }),
      scale: smooth({ 24: 0.7, 66: 1, 300: 1, 301: 0.7, 331: 1, 333: 1, 350: 0.7 }),
      opacity: smooth({ 24: 0, 46: 1, 276: 1, 298: 0, 301: 0, 316: 1, 338: 1, 348: 0 }),
      frames: [24, 350],
    },
  ),
  bubble('home', {
    at: [98, 128],
    radius: 26,
    moments: [30, 70, 332, 333],
    picture: [
      shape('M-15 0L-1 -12C0 -13 0 -13 1 -12L15 0H10V12H-10V0Z', colors.primary),
      box([6, 9], 1, colors.white, [0, 8]),
    ],
  }),
  bubble('health', {
    at: [306, 150],
    radius: 26,
    moments: [37, 70, 332, 335],
    picture: [shape(heart, colors.coral)],
  }),
  bubble('car', {
    at: [92, 262],
    radius: 26,
    moments: [44, 70, 332, 337],
    picture: [
      shape('M-14 8V0L-10 -2L-6 -9H6L10 -2L14 0V8Z', colors.amber),
      disc(3.5, colors.navy, [-7, 8]),
      disc(3.5, colors.navy, [7, 8]),
    ],
  }),
];
