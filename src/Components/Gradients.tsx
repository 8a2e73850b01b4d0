import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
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
  height: number;
  edge: { top: number } | { bottom: number };
  opacities: [above: number, below: number];
}

function Fade({ height, edge, opacities: [above, below] }: FadeProps) {
  // A browser takes the first gradient of a name, even if its page is hidden and draws none.
  const id = useId();
  return (
    <View style={[styles.fade, { height }, edge]}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="white" stopOpacity={above} />
            <Stop offset="1" stopColor="white" stopOpacity={below} />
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
