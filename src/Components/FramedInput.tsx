/*
 * Puts a text input, with an optional icon before it, into a FieldFrame and lights the frame's
 * ring while the input has focus. Its spoken name comes from a hidden element that the input
 * refers to, when useSpokenText supplies an id.
 */
import { type ReactNode, type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { GlobalFonts, useColors } from '../theme';
import { FieldFrame } from './FieldFrame';
import { useEnterKey } from './GuidedForm';
import { TextInput } from './Text';
import { useSpokenText } from './useSpokenText';

/**
 * The two focus handlers are left out because the component sets its own, which drive the ring.
 */
interface FramedInputProps extends Omit<TextInputProps, 'onFocus' | 'onBlur'> {
  /** What it is announced as, if not by its placeholder. */
  label?: string;
  /** Stands before the text. */
  icon?: ReactNode;
  /**
   * For the frame, whereas style goes to the text inside it.
   */
  frameStyle?: StyleProp<ViewStyle>;
  /**
   * Travels with the other props to the input itself, so a caller can focus it.
   */
  ref?: Ref<TextInputInstance>;
}

/** A field without a visible label, such as a search box. */
export function FramedInput({ label, icon, frameStyle, style, ...props }: FramedInputProps) {
  const { navyBlue, blueGrey } = useColors();
  const [isFocused, setIsFocused] = useState(false);
  const { textId } = useSpokenText(props);
  // Spread before the caller's props, so a caller can override what it sets.
  const enterKey = useEnterKey();
  return (
    <FieldFrame isFocused={isFocused} style={[styles.frame, frameStyle]}>
      {icon}
      {textId && <View id={textId} aria-label={label ?? props.placeholder} style={styles.name} />}
      <TextInput
        aria-labelledby={textId}
        placeholderTextColor={blueGrey}
        {...enterKey}
        {...props}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[styles.text, { color: navyBlue }, style]}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', height: 46 },
  name: { display: 'none' },
  text: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: 12,
    ...GlobalFonts.regular,
    fontSize: 14,
  },
});
