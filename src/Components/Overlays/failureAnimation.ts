/** An exclamation mark on a white disc that shakes its head. Alerts play it in a loop. */

const primary = [0.063, 0.6, 1, 1];
/**
 * Channels run from 0 to 1, as Lottie wants them, not to 255; the last one is alpha.
 */
const white = [1, 1, 1, 1];

/**
 * At 60 frames a second the swings shrink until frame 66, or 1.1 s. The loop lasts 90 frames, so
 * the mark rests for 0.4 s. First and last angle are both 0, else it would jump on each repeat.
 */
const shake = [
  { frame: 0, angle: 0 },
  { frame: 8, angle: -26 },
  { frame: 20, angle: 20 },
  { frame: 32, angle: -14 },
  { frame: 44, angle: 8 },
  { frame: 55, angle: -4 },
  { frame: 66, angle: 0 },
];

const still = <Value>(value: Value) => ({ a: 0, k: value });

const fill = (color: number[]) => ({ ty: 'fl', c: still(color), o: still(100), r: 1 });

/**
 * A transform that changes nothing. Lottie wants one at the end of a group, after the shapes and
 * their fill.
 */
const inPlace = {
  ty: 'tr',
  p: still([0, 0]),
  a: still([0, 0]),
  s: still([100, 100]),
  r: still(0),
  o: still(100),
};

/**
 * Puts the origin of a layer in the middle of the 180 by 180 canvas, so the mark turns about the
 * centre of the disc and shapes count from there: the bar, 66 high around -16, reaches from -49 to
 * 17.
 */
const centred = {
  p: still([90, 90, 0]),
  a: still([0, 0, 0]),
  s: still([100, 100, 100]),
  r: still(0),
  o: still(100),
};

/**
 * The first layer lies on top: with the disc before the mark, the disc would hide it.
 */
export const failureAnimation = {
  v: '5.5.1',
  nm: 'error',
  fr: 60,
  ip: 0,
  op: 90,
  w: 180,
  h: 180,
  ddd: 0,
  assets: [],
  layers: [
    {
      ind: 1,
      ty: 4,
      nm: 'exclamation mark',
      ip: 0,
      op: 90,
      st: 0,
      ks: {
        ...centred,
        r: {
          a: 1,
          k: shake.map(({ frame, angle }) => ({
            t: frame,
            s: [angle],
            o: { x: [0.4], y: [0] },
            i: { x: [0.6], y: [1] },
          })),
        },
      },
      shapes: [
        {
          ty: 'gr',
          it: [
            { ty: 'rc', p: still([0, -16]), s: still([19, 66]), r: still(9.5) },
            { ty: 'el', p: still([0, 39]), s: still([22, 22]) },
            fill(primary),
            inPlace,
          ],
        },
      ],
    },
    {
      ind: 2,
      ty: 4,
      nm: 'disc',
      ip: 0,
      op: 90,
      st: 0,
      ks: centred,
      shapes: [
        {
          ty: 'gr',
          it: [{ ty: 'el', p: still([0, 0]), s: still([180, 180]) }, fill(white), inPlace],
        },
      ],
    },
  ],
};
