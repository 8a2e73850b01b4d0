import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedProps, useSharedValue } from 'react-native-reanimated';
import Svg, { Defs, G, Image, Mask, Path, Rect } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

export interface Point {
  x: number;
  y: number;
}

export interface ScratchSurfaceProps {
  width: number;
  height: number;
  /** The picture that is rubbed off. */
  source: ImageSourcePropType | undefined;
  brushWidth: number;
  /** Nothing is left of it. */
  isOpen: boolean;
  /** Told where a finger comes down, and then from where to where it has moved. */
  onRub: (to: Point, from?: Point) => void;
  /** Somebody who cannot rub asks for what lies beneath. */
  onReveal: () => void;
  revealLabel: string;
}

/** Covers what lies beneath until the picture has arrived. */
export const FOIL = '#c3cadb';

const RubbedPath = Animated.createAnimatedComponent(Path);

/** Is drawn beside the app's own code, which only hears when the finger comes to another spot. */
export function ScratchSurface({
  width,
  height,
  source,
  brushWidth,
  isOpen,
  onRub,
  onReveal,
  revealLabel,
}: ScratchSurfaceProps) {
  const rubbed = useSharedValue('M0 0');
  const lastPoint = useSharedValue<Point | undefined>(undefined);
  const animatedProps = useAnimatedProps(() => ({ d: rubbed.get() }));

  const rub = (command: 'M' | 'L', x: number, y: number) => {
    'worklet';
    // A line without length still leaves a dot.
    rubbed.set(`${rubbed.get()}${command}${x} ${y}L${x} ${y}`);
    const from = command === 'L' ? lastPoint.get() : undefined;
    if (from && Math.hypot(x - from.x, y - from.y) < brushWidth / 2) return;
    lastPoint.set({ x, y });
    scheduleOnRN(onRub, { x, y }, from);
  };

  const rubbing = usePanGesture({
    // Taken at once, before the page behind can scroll.
    minDistance: 0,
    onBegin: ({ x, y }) => {
      'worklet';
      rub('M', x, y);
    },
    onUpdate: ({ x, y }) => {
      'worklet';
      rub('L', x, y);
    },
  });

  if (isOpen) return null;
  return (
    <GestureDetector gesture={rubbing}>
      <View
        accessible
        accessibilityRole="button"
        accessibilityLabel={revealLabel}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={onReveal}
        style={StyleSheet.absoluteFill}
      >
        <Svg width={width} height={height}>
          <Defs>
            <Mask id="left">
              <Rect width={width} height={height} fill="white" />
              <RubbedPath
                animatedProps={animatedProps}
                fill="none"
                stroke="black"
                strokeWidth={brushWidth}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            </Mask>
          </Defs>
          <G mask="url(#left)">
            <Rect width={width} height={height} fill={FOIL} />
            <Image
              href={source}
              width={width}
              height={height}
              preserveAspectRatio="xMidYMid slice"
            />
          </G>
        </Svg>
      </View>
    </GestureDetector>
  );
}
