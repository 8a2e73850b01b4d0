import { Animated, Easing } from 'react-native';
import { nativeDriver } from '../../platform/nativeDriver';

export type Direction = 'next' | 'back';

/** A moment of the onboarding animation, from 0 to 1, and how long the way there takes. */
type Step = readonly [moment: number, duration: number];

interface Scene {
  /** The way into the scene, from the slide before or after it. */
  next: Step[];
  back: Step[];
  /** Goes on as long as the slide is shown. */
  loop: Step;
}

const scenes: Scene[] = [
  {
    next: [[0.07, 1000]],
    back: [
      [0.68, 1000],
      [0.07, 1000],
    ],
    loop: [0.332108109, 5000],
  },
  {
    next: [
      [0.37, 1000],
      [0.5, 2000],
    ],
    back: [
      [0.92, 1000],
      [0.5, 2000],
    ],
    loop: [0.65, 2000],
  },
  {
    next: [
      [0.68, 1000],
      [0.75, 1000],
    ],
    back: [
      [0.68, 1000],
      [0.75, 1000],
    ],
    loop: [0.9, 3000],
  },
];

/** Returns what stops it. */
export function playScene(progress: Animated.Value, slide: number, direction: Direction) {
  const scene = scenes[slide];
  if (!scene) return;
  const run = ([toValue, duration]: Step) =>
    Animated.timing(progress, { toValue, duration, easing: Easing.linear, ...nativeDriver });

  const way = scene[direction];
  const [start] = way.at(-1) ?? [0];
  const loop = Animated.loop(Animated.sequence([run(scene.loop), run([start, 0])]), {
    iterations: -1,
    resetBeforeIteration: false,
  });
  const entrance = Animated.sequence(way.map(run));
  entrance.start(({ finished }) => finished && loop.start());

  return () => {
    entrance.stop();
    loop.stop();
  };
}
