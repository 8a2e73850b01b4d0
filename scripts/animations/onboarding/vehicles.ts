/*
 * Draws two side views out of flat shapes, with the ground at y = 0 and heights negative. Later
 * shapes cover earlier ones, so bodies come before windows, lamps and wheels. The car is a fixed
 * list whose wheels stand still, while the truck is built per call because its wheel rotation and
 * the opacity of its glow come from the caller.
 */
import { colors } from '../brand.ts';
import { box, disc, group, type Moving, type Point, shape } from '../lottie.ts';

/**
 * The slate bar is what makes turning visible, since the two discs look the same at every angle.
 * For a wheel to touch the ground, its centre lies one radius above it: radius 14 goes with y =
 * -14.
 */
const wheel = (radius: number, at: Point, turned: Moving<number> = 0) =>
  group(
    [
      disc(radius, colors.navy),
      disc(radius * 0.5, colors.mist),
      box([radius * 0.75, 2.5], 1, colors.slate),
    ],
    { position: at, rotation: turned },
  );

/** Faces right and stands on the line through its position, as the truck does. */
export const car = [
  shape(
    'M-60 -15V-27C-60 -33 -56 -36 -50 -37L-31 -39L-17 -56C-14 -59 -11 -61 -6 -61H13C18 -61 22 -59 25 -56L39 -40L52 -37C58 -36 61 -32 61 -26V-15C61 -12 59 -10 56 -10H-55C-58 -10 -60 -12 -60 -15Z',
    colors.amber,
  ),
  shape(
    'M-21 -40L-11 -52C-10 -54 -8 -55 -6 -55H0V-40ZM6 -55H12C15 -55 18 -54 20 -52L30 -40H6Z',
    colors.mist,
  ),
  box([9, 3], 1.5, '#00124833', [-5, -32]),
  box([6, 7], 2, colors.white, [58, -28]),
  box([5, 7], 2, colors.coral, [-58, -28]),
  wheel(12.5, [-33, -12.5]),
  wheel(12.5, [36, -12.5]),
];

/** A recovery truck with its bed free for a car. */
export const truck = ({ turned, light }: { turned: Moving<number>; light: Moving<number> }) => [
  group([disc(17, '#ffb94a66')], { position: [62, -86], opacity: light }),
  box([16, 9], 4, colors.amber, [62, -84]),
  shape(
    'M42 -18V-74C42 -78 45 -81 49 -81H73C77 -81 80 -79 82 -76L98 -51C100 -48 101 -46 101 -43V-22C101 -18 99 -16 95 -16H44Z',
    colors.primary,
  ),
  shape('M56 -71H71C72 -71 73 -70 74 -69L86 -49H56Z', colors.mist),
  box([6, 8], 2, colors.white, [98, -32]),
  box([158, 9], 3, colors.slate, [-34, -28]),
  box([120, 7], 2, colors.navy, [-20, -21]),
  wheel(14, [-78, -14], turned),
  wheel(14, [-46, -14], turned),
  wheel(14, [72, -14], turned),
];
