import type { ReactNode, Ref } from 'react';
import {
  Platform,
  StyleSheet,
  // biome-ignore lint/style/noRestrictedImports: this is what all screens press
  Pressable as SystemPressable,
  type PressableProps as SystemPressableProps,
  View,
  type ViewInstance,
} from 'react-native';
import { useSpokenText } from './useSpokenText';

export interface PressableProps extends Omit<SystemPressableProps, 'children' | 'hitSlop'> {
  children?: ReactNode;
  /** By how much a finger may miss it. */
  hitSlop?: number;
  ref?: Ref<ViewInstance>;
}

export function Pressable({ children, hitSlop = 0, ...props }: PressableProps) {
  const { textId, labelledBy } = useSpokenText(props);
  return (
    <SystemPressable {...props} hitSlop={hitSlop} aria-labelledby={labelledBy}>
      {Platform.OS === 'web' && hitSlop > 0 && <Surroundings width={hitSlop} />}
      {textId ? (
        <View id={textId} style={styles.text}>
          {children}
        </View>
      ) : (
        children
      )}
    </SystemPressable>
  );
}

/** Browsers know no `hitSlop`, but who presses this part of a control presses the control. */
const Surroundings = ({ width }: { width: number }) => (
  <View
    style={[styles.surroundings, { top: -width, right: -width, bottom: -width, left: -width }]}
  />
);

const styles = StyleSheet.create({
  // Takes no part in the layout.
  text: { display: 'contents' },
  surroundings: { position: 'absolute', zIndex: -1 },
});
