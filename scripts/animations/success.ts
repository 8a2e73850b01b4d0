import { colors, tick } from './brand.ts';
import { animation, disc, group, layer, type Point, shape, smooth } from './lottie.ts';

/** The page fades it in half a second after it was opened. */
const START = 30;
const END = START + 66;

/** Deep enough for a white tick. */
const green = '#16a85a';

const confetti = [colors.amber, colors.white, colors.coral, colors.green].flatMap((color, turn) => [
  { color, radius: 3.2, degrees: 90 * turn + 20, distance: 41 },
  { color, radius: 2.2, degrees: 90 * turn + 65, distance: 39 },
]);

const at = (degrees: number, distance: number): Point => {
  const angle = (degrees * Math.PI) / 180;
  return [distance * Math.cos(angle), distance * Math.sin(angle)];
};

/** A green disc springs up, dots fly out from behind it and a tick draws itself. For a blue ground. */
export const success = animation({
  name: 'success',
  size: [90, 90],
  frames: END,
  framesPerSecond: 60,
  layers: [
    layer(
      'confetti',
      confetti.map(({ color, radius, degrees, distance }) =>
        group([disc(radius, color)], {
          position: smooth({ [START + 8]: at(degrees, 20), [START + 40]: at(degrees, distance) }),
          scale: smooth({ [START + 28]: 1, [END]: 0 }),
        }),
      ),
      { position: [45, 45], frames: [START + 12, END] },
    ),
    layer(
      'disc',
      [
        disc(32, colors.white),
        disc(28.5, green),
        group(
          [
            shape(tick, {
              color: colors.white,
              width: 8,
              to: smooth({ [START + 16]: 0, [START + 38]: 1 }),
            }),
          ],
          { scale: 0.74 },
        ),
      ],
      {
        position: [45, 45],
        scale: smooth({ [START]: 0, [START + 16]: 1.12, [START + 26]: 0.96, [START + 34]: 1 }),
      },
    ),
  ],
});
