import type { ReactNode, Ref } from 'react';
import {
  StyleSheet,
  // biome-ignore lint/style/noRestrictedImports: this is what all screens press
  Pressable as SystemPressable,
  type PressableProps as SystemPressableProps,
  View,
  type ViewInstance,
} from 'react-native';
import { useSpokenText } from './useSpokenText';

export interface PressableProps extends Omit<SystemPressableProps, 'children'> {
  children?: ReactNode;
  ref?: Ref<ViewInstance>;
}

export function Pressable({ children, ...props }: PressableProps) {
  const { textId, labelledBy } = useSpokenText(props);
  return (
    <SystemPressable {...props} aria-labelledby={labelledBy}>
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

const styles = StyleSheet.create({
  // Takes no part in the layout.
  text: { display: 'contents' },
});
