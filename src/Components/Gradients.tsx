import { useId } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

interface GradientsProps {
  top?: boolean;
  bottom?: boolean;
  height?: number;
}

/** Lets what scrolls fade into the white at its edges, or above what stands below it. */
export const Gradients = ({ top, bottom, height = 30 }: GradientsProps) => (
  <>
    {top && <Fade height={height} edge={{ top: 0 }} opacities={[1, 0]} />}
    {bottom && <Fade height={height} edge={{ bottom: 0 }} opacities={[0, 1]} />}
  </>
);

interface FadeProps {
  height: DimensionValue;
  edge: { top: number } | { bottom: number };
  /** At equal distances, from above. */
  opacities: number[];
}

export function Fade({ height, edge, opacities }: FadeProps) {
  // A browser takes the first gradient of a name, even if its page is hidden and draws none.
  const id = useId();
  return (
    <View style={[styles.fade, { height }, edge]}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            {opacities.map((opacity, index) => {
              const offset = index / (opacities.length - 1);
              return <Stop key={offset} offset={offset} stopColor="white" stopOpacity={opacity} />;
            })}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
