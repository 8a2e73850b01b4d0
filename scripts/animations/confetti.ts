import { colors } from './brand.ts';
import { animation, box, group, layer, type Point, smooth, steady } from './lottie.ts';

const PIECES = 200;
const WIDTH = 390;
const HEIGHT = 844;
const END = 210;

const paints = [colors.amber, colors.coral, colors.green, colors.primary];

/** Looks random, but is the same each time: a share between 0 and 1 for each piece and purpose. */
const share = (piece: number, purpose: number) => {
  const wave = Math.sin(piece * 12.9898 + purpose * 78.233) * 43_758.5453;
  return wave - Math.floor(wave);
};

function piece(index: number) {
  const summit: Point = [
    WIDTH * (0.1 + 1.1 * share(index, 1)),
    HEIGHT * (0.05 + 0.75 * share(index, 2)),
  ];
  const landing: Point = [summit[0] + 60 * (share(index, 3) - 0.3), summit[1] + 0.35 * HEIGHT];
  const start = Math.round(12 * share(index, 4));
  const top = start + 45;
  return group([box([9, 5], 1, paints[index % paints.length] ?? colors.amber)], {
    position: smooth({ [start]: [0, HEIGHT], [top]: summit, [END]: landing }),
    rotation: steady({ [start]: 360 * share(index, 5), [END]: 1080 * share(index, 6) }),
    opacity: steady({ [start]: 0, [start + 1]: 1, [top + 60]: 1, [END]: 0 }),
  });
}

/** Shoots up from the lower left corner, rains down and fades. */
export const confetti = animation({
  name: 'confetti',
  size: [WIDTH, HEIGHT],
  frames: END,
  framesPerSecond: 60,
  layers: [
    layer(
      'pieces',
      Array.from({ length: PIECES }, (_, index) => piece(index)),
    ),
  ],
});
