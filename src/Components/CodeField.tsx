import type { Ref } from 'react';
import { Keyboard, StyleSheet, type TextInputInstance, type TextInputProps } from 'react-native';
import { GlobalFonts, useColors } from '../theme';
import { TextInput } from './Text';

/** Of the codes that come by SMS. */
export const CODE_LENGTH = 6;

interface CodeFieldProps
  extends Pick<TextInputProps, 'value' | 'autoFocus' | 'testID' | 'accessibilityLabel'> {
  onChangeText: (code: string) => void;
  ref?: Ref<TextInputInstance>;
}

export function CodeField({ onChangeText, ...props }: CodeFieldProps) {
  const { primary } = useColors();
  return (
    <TextInput
      {...props}
      // The keyboard of a computer has more than digits.
      onChangeText={(text) => onChangeText(text.replace(/\D/g, ''))}
      onEndEditing={Keyboard.dismiss}
      autoComplete="one-time-code"
      keyboardType="number-pad"
      maxLength={CODE_LENGTH}
      placeholder="123456"
      placeholderTextColor="#d8dae5"
      style={[styles.code, { color: primary }]}
    />
  );
}

const styles = StyleSheet.create({
  code: {
    ...GlobalFonts.bold,
    height: 64,
    marginVertical: 24,
    // The last digit brings its spacing along: this one keeps the code in the middle.
    paddingLeft: 14,
    fontSize: 32,
    letterSpacing: 14,
    textAlign: 'center',
  },
});
