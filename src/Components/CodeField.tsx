import { Keyboard, StyleSheet, type TextInputProps } from 'react-native';
import { GlobalFonts, useColors } from '../theme';
import { TextInput } from './Text';

/** Of the codes that come by SMS. */
export const CODE_LENGTH = 6;

type CodeFieldProps = Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'autoFocus' | 'testID' | 'accessibilityLabel'
>;

export function CodeField(props: CodeFieldProps) {
  const { primary } = useColors();
  return (
    <TextInput
      {...props}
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
