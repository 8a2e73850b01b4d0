/*
 * Draws white bands over the top or bottom edge of the view around them, solid at the edge and
 * clear toward the middle. They are positioned absolutely, so they take no room in the layout, and
 * touches pass through to what lies beneath.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';

interface GradientsProps {
  top?: boolean;
  bottom?: boolean;
  height?: number;
}

/** Lets what scrolls fade into the white at its edges. */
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

export const Fade = ({ height, edge, opacities }: FadeProps) => {
  // [1, 0] gives `rgba(255, 255, 255, 1), rgba(255, 255, 255, 0)`. A CSS gradient without a
  // direction runs downward, so the first opacity is the upper one.
  const whites = opacities.map((opacity) => `rgba(255, 255, 255, ${opacity})`);
  return (
    <View
      style={[
        styles.fade,
        { height, backgroundImage: `linear-gradient(${whites.join(', ')})` },
        edge,
      ]}
    />
  );
};

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
