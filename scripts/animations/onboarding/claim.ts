/*
 * Draws the third slide in two parts that share one clock. The workshop is a bare group, not a
 * layer, so that the landscape can place it between bushes and road and clip it; the camera and
 * phone are layers of their own, listed after the car and so in front of it. The flash starts at
 * 782, just after the camera has closed in at 778, and the ticks follow from 800. All of them are
 * back where they were at 750 before the loop ends at 900.
 */
import { colors, shield } from '../brand.ts';
import { box, group, layer, shape, smooth } from '../lottie.ts';
import { checked } from './figures.ts';

/**
 * Drawn around its own origin, which is the point the group turns about. `outlines` converts the
 * arcs to curves before reading them.
 */
const wrench =
  'M14 -10A11 11 0 0 1 -1 3L-11 13A4 4 0 0 1 -16 8L-6 -2A11 11 0 0 1 7 -17L1 -10L2 -5L7 -4Z';

/** The certified workshop, which stands behind the road. */
export const workshop = group(
  [
    box([206, 130], 0, colors.white, [0, -65]),
    box([152, 100], 5, colors.sky, [0, -50]),
    shape('M-76 -84H76M-76 -70H76M-76 -56H76', { color: colors.white, width: 2 }),
    box([226, 16], 4, colors.primary, [0, -134]),
    group([shape(shield.whole, colors.white)], { position: [0, -146], scale: 0.72 }),
    group([shape(shield.whole, colors.navy)], { position: [0, -146], scale: 0.6 }),
    group([shape(wrench, colors.white)], {
      position: [0, -147],
      rotation: smooth({ 750: 0, 790: -25, 830: 20, 870: 0 }),
    }),
  ],
  { position: smooth({ 668: [200, 470], 708: [200, 274] }) },
);

/** Damage report: the car is photographed at the workshop, and the phone follows the repair. */
export const claim = [
  layer(
    'camera',
    [
      shape(
        'M-84 -30V-40C-84 -45 -81 -48 -76 -48H-66M66 -48H76C81 -48 84 -45 84 -40V-30M84 30V40C84 45 81 48 76 48H66M-66 48H-76C-81 48 -84 45 -84 40V30',
        { color: colors.primary, width: 5 },
      ),
      group([box([150, 80], 8, colors.white)], {
        opacity: smooth({ 782: 0, 787: 0.9, 805: 0 }),
      }),
    ],
    {
      position: [172, 256],
      scale: smooth({ 702: 1.3, 718: 1.12, 750: 1.12, 778: 0.98, 800: 1, 870: 1, 898: 1.12 }),
      opacity: smooth({ 702: 0, 716: 1 }),
      frames: [702, 1000],
    },
  ),
  layer(
    'follow-up',
    [
      box([76, 132], 14, colors.navy),
      box([67, 123], 10, colors.white),
      box([24, 4], 2, colors.navy, [0, -56]),
      shape('M-18 -28V36M-2 -28H22M-2 4H22M-2 36H22', { color: colors.sky, width: 5 }),
      checked([-18, -28], 800, 880),
      checked([-18, 4], 818, 880),
      checked([-18, 36], 836, 880),
    ],
    {
      position: smooth({ 696: [310, 330], 718: [310, 238] }),
      scale: smooth({ 696: 0.4, 718: 1 }),
      opacity: smooth({ 696: 0, 708: 1 }),
      frames: [696, 1000],
    },
  ),
];
