/*
 * Animates a clipping window between no height and the measured height of its content. The content
 * is positioned absolutely, so the closed window doesn't squeeze it and its layout still reports
 * the full height.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

interface FoldingViewProps extends PropsWithChildren {
  isOpen: boolean;
}

/** Takes as much height as its content while it is open, none while it is closed. */
export function FoldingView({ isOpen, children }: FoldingViewProps) {
  // Stays 0 until the first layout, so even a view that starts open has no height before it.
  const [height, setHeight] = useState(0);
  return (
    <Animated.View
      aria-hidden={!isOpen}
      style={[styles.window, { height: isOpen ? height : 0, opacity: isOpen ? 1 : 0 }]}
    >
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: {
    overflow: 'hidden',
    transitionProperty: ['height', 'opacity'],
    transitionDuration: 500,
  },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
