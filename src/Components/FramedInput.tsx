import { type ReactNode, type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { GlobalFonts, useColors } from '../theme';
import { FieldFrame } from './FieldFrame';
import { TextInput } from './Text';

interface FramedInputProps extends Omit<TextInputProps, 'onFocus' | 'onBlur'> {
  /** Stands before the text. */
  icon?: ReactNode;
  frameStyle?: StyleProp<ViewStyle>;
  ref?: Ref<TextInputInstance>;
}

/** A field without a label, such as a search box. */
export function FramedInput({ icon, frameStyle, style, ...props }: FramedInputProps) {
  const { navyBlue } = useColors();
  const [isFocused, setIsFocused] = useState(false);
  return (
    <FieldFrame isFocused={isFocused} style={[styles.frame, frameStyle]}>
      {icon}
      <TextInput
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
  text: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: 12,
    ...GlobalFonts.regular,
    fontSize: 14,
  },
});
