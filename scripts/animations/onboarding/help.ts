import { colors } from '../brand.ts';
import { disc, layer, shape, smooth, steady } from '../lottie.ts';
import { bubble } from './figures.ts';
import { truck } from './vehicles.ts';

/** Accident help: a truck comes for the car while an expert is on the line. */
export const help = [
  layer(
    'truck',
    truck({
      turned: steady({ 345: 0, 685: 2448 }),
      light: smooth({ 500: 0, 520: 1, 545: 0, 575: 0, 595: 1, 620: 0 }),
    }),
    {
      position: smooth({ 345: [-140, 292], 418: [200, 292], 651: [200, 292], 685: [560, 292] }),
      frames: [345, 685],
    },
  ),
  bubble('warning', {
    at: [112, 132],
    radius: 34,
    moments: [392, 500, 650, 651],
    picture: [
      shape('M0 -15L16 13H-16Z', { color: colors.amber, width: 7 }),
      shape('M0 -15L16 13H-16Z', colors.amber),
      shape('M0 -5V3M0 10.5V10.6', { color: colors.navy, width: 4.5 }),
    ],
  }),
  bubble('expert', {
    at: [284, 126],
    radius: 34,
    moments: [364, 500, 650, 653],
    picture: [
      disc(32, { color: colors.primary, width: 4 }),
      disc(9, colors.slate, [0, -7]),
      shape(
        'M-17 19C-17 9 -10 6 0 6C10 6 17 9 17 19C12 23 6 25 0 25C-6 25 -12 23 -17 19Z',
        colors.primary,
      ),
      disc(9, colors.white, [24, 24]),
      disc(6.5, colors.green, [24, 24]),
    ],
  }),
];
