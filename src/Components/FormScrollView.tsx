import { Platform, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { keyboardDismissMode } from '../platform/keyboard';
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
      style={[style, Platform.OS === 'android' && { marginBottom: keyboardHeight }]}
      contentContainerStyle={styles.content}
    >
      <View style={[styles.content, contentContainerStyle]}>{children}</View>
      {/* and a browser when there is something below to scroll to. */}
      {Platform.OS === 'web' && <View style={{ height: keyboardHeight }} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
