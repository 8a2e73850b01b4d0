/*
 * Renders a framed input for a code of a fixed number of digits. The caller owns the text: it
 * comes in as value and goes back through onChangeText, both by way of digitField, and nothing is
 * stored here.
 */
import type { Ref } from 'react';
import { Keyboard, StyleSheet, type TextInputInstance, type TextInputProps } from 'react-native';
import { GlobalFonts, useColors } from '../theme';
import { FramedInput } from './FramedInput';
import { digitField } from './TextInputHoveringLabel/digitField';

/** Of the codes that come by SMS. */
export const CODE_LENGTH = 6;
/**
 * Takes its number from CODE_LENGTH, so it reads "6 haneli" and changes along with the length the
 * field accepts.
 */
export const CODE_WANTED = `Lütfen size gönderilen ${CODE_LENGTH} haneli şifreyi giriniz.`;

interface CodeFieldProps
  extends Pick<
    TextInputProps,
    'value' | 'autoFocus' | 'testID' | 'accessibilityLabel' | 'aria-labelledby'
  > {
  onChangeText: (code: string) => void;
  ref?: Ref<TextInputInstance>;
}

/**
 * The caller's props are spread first, so the settings below win over them. What digitField
 * returns comes after value and wins over that as well.
 */
export function CodeField({ value, onChangeText, ...props }: CodeFieldProps) {
  const { primary } = useColors();
  return (
    <FramedInput
      {...props}
      value={value}
      {...digitField({ value, onChangeText, maxLength: CODE_LENGTH })}
      onEndEditing={Keyboard.dismiss}
      autoComplete="one-time-code"
      placeholder="123456"
      placeholderTextColor="#d8dae5"
      frameStyle={styles.frame}
      style={[styles.code, { color: primary }]}
    />
  );
}

const styles = StyleSheet.create({
  frame: { height: 64, marginVertical: 24 },
  code: {
    ...GlobalFonts.bold,
    // The last digit brings its spacing along: this one keeps the code in the middle.
    paddingLeft: 14,
    paddingRight: 0,
    fontSize: 32,
    letterSpacing: 14,
    textAlign: 'center',
  },
});
