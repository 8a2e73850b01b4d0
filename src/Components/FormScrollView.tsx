import { Platform, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { keyboardDismissMode } from '../platform/keyboard';
import { RING_WIDTH } from './FieldFrame';
import { useKeyboard } from './useKeyboard';

/**
 * Scrolls what holds fields. While the keyboard is up, everything can be scrolled above it, and a
 * press on a button counts at once.
 */
export function FormScrollView({
  style,
  contentContainerStyle,
  children,
  ...props
}: ScrollViewProps) {
  const { keyboardHeight } = useKeyboard();
  return (
    <ScrollView
      {...props}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={keyboardDismissMode}
      // Each system has its own way to bring the focused field into view: this one is for iOS,
      automaticallyAdjustKeyboardInsets
      // Android does it when the view gets lower,
      style={[styles.view, style, Platform.OS === 'android' && { marginBottom: keyboardHeight }]}
      contentContainerStyle={[styles.content, styles.room]}
    >
      <View style={[styles.content, contentContainerStyle]}>{children}</View>
      {/* and a browser when there is something below to scroll to. */}
      {Platform.OS === 'web' && <View style={{ height: keyboardHeight }} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // A little wider than its content, or it would cut off the ring around the focused field.
  view: { marginHorizontal: -RING_WIDTH },
  room: { paddingHorizontal: RING_WIDTH },
  content: { flexGrow: 1 },
});
