import { useRef } from 'react';
import {
  Platform,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import { keyboardDismissMode } from '../platform/keyboard';
import { FadingScrollView } from './FadingScrollView';
import { RING_WIDTH } from './FieldFrame';
import { Scroller } from './GuidedForm';
import { useKeyboard } from './useKeyboard';

interface FormScrollViewProps extends ScrollViewProps {
  /** The page around it keeps the fields off the sides of the screen, not the content's own style. */
  isInset?: boolean;
}

/** What stays in sight above a control that is pointed out. */
const ABOVE = 120;

/**
 * Scrolls what holds fields. While the keyboard is up, everything can be scrolled above it, and a
 * press on a button counts at once.
 */
export function FormScrollView({
  isInset = false,
  style,
  contentContainerStyle,
  children,
  ...props
}: FormScrollViewProps) {
  const { keyboardHeight } = useKeyboard();
  const scroller = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewInstance>(null);
  const bringIntoSight = (control: ViewInstance) => {
    if (!content.current) return;
    control.measureLayout(content.current, (_left, top) =>
      scroller.current?.scrollTo({ y: top - ABOVE }),
    );
  };
  return (
    <FadingScrollView
      {...props}
      ref={scroller}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={keyboardDismissMode}
      // iOS brings the focused field into view by this.
      automaticallyAdjustKeyboardInsets
      // Android brings the focused field into view when this gets lower.
      style={[
        isInset && styles.wider,
        style,
        Platform.OS === 'android' && { marginBottom: keyboardHeight },
      ]}
      contentContainerStyle={[styles.content, isInset && styles.room]}
    >
      <View ref={content} style={[styles.content, contentContainerStyle]}>
        <Scroller value={bringIntoSight}>{children}</Scroller>
      </View>
      {/* A browser brings the focused field into view if there is something below to scroll to. */}
      {Platform.OS === 'web' && <View style={{ height: keyboardHeight }} />}
    </FadingScrollView>
  );
}

const styles = StyleSheet.create({
  // A little wider than its content, or it would cut off the ring around the focused field. Wider than
  // the screen, it would let browsers push the whole screen aside when they bring a field into view.
  wider: { marginHorizontal: -RING_WIDTH },
  room: { paddingHorizontal: RING_WIDTH },
  content: { flexGrow: 1 },
});
