import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { afterPress } from '../../platform/afterPress';
import { hasDesktopKeyboard } from '../../platform/keyboard';
import { useColors } from '../../theme';
import { useEnterKey } from '../GuidedForm';
import { Icon } from '../Icon';
import { Pressable } from '../Pressable';
import { Text, TextInput } from '../Text';
import { digitField, isFull } from './digitField';
import type { FieldProps } from './field.types';
import { RightSlot } from './RightSlot';
import { useSteadyCaret } from './useSteadyCaret';
import { hintText, valueText } from './valueText';

interface TypedFieldProps extends FieldProps {
  onFocusChange: (isFocused: boolean) => void;
}

/** Typed in: one line, one line with a cross that clears it, or as many lines as the text has. */
export function TypedField({
  inputType,
  value,
  onChangeText,
  maxLength,
  loading = false,
  showArrow,
  onClear,
  textStyle,
  onFocusChange,
  ...props
}: TypedFieldProps) {
  const { primary, navyBlue } = useColors();
  const input = useRef<TextInputInstance>(null);
  const keepCaret = useSteadyCaret(input, value);
  const enterKey = useEnterKey();

  useEffect(() => {
    // The keyboard goes away, where it takes room.
    if (isFull({ inputType, value, maxLength }) && !hasDesktopKeyboard()) input.current?.blur();
  }, [inputType, value, maxLength]);

  /** Tells that the field is left, unless the press that did so has led back into it. */
  const leave = () => {
    if (!input.current?.isFocused()) onFocusChange(false);
  };

  const holdsDigits = inputType === 'digits' || inputType === 'phone';
  const typing = { inputType, value, onChangeText, maxLength };

  const style = [valueText, { color: navyBlue }, textStyle, !value && hintText];
  const isLong = inputType === 'textarea';
  const icon =
    inputType === 'closable' ? (
      <Pressable role="button" accessibilityLabel="Temizle" hitSlop={8} onPress={onClear}>
        <Icon name="Cross" color="#018FEC" strokeWidth={5} />
      </Pressable>
    ) : (
      showArrow && !isLong && <Icon name="Arrow-1-Bottom" color={primary} />
    );
  const hasSlot = !isLong && (loading || Boolean(icon));

  return (
    <View style={isLong ? styles.lines : styles.line}>
      {/* Browsers do not let a field grow with its text. This copy of the text does. */}
      {isLong && (
        <Text aria-hidden style={[style, styles.linesText, styles.copy]}>
          {`${value ?? ''} `}
        </Text>
      )}
      <TextInput
        placeholderTextColor="rgba(0,0,0,0.3)"
        {...enterKey}
        {...props}
        ref={input}
        value={value}
        {...(holdsDigits ? digitField(typing) : { onChangeText, maxLength })}
        multiline={isLong}
        onChange={keepCaret}
        // A browser lets a locked field have the focus, too.
        onFocus={() => onFocusChange(props.editable ?? true)}
        onBlur={() => afterPress(leave)}
        style={[
          style,
          styles.input,
          isLong && [styles.linesText, styles.overCopy],
          hasSlot && styles.besideSlot,
        ]}
      />
      {hasSlot && <RightSlot loading={loading}>{icon}</RightSlot>}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: '100%' },
  lines: { flexGrow: 1, minHeight: 44 },
  input: {
    width: '100%',
    height: '100%',
    paddingLeft: 12,
    paddingRight: 25,
    paddingVertical: 0,
  },
  besideSlot: { paddingRight: 40 },
  linesText: { paddingVertical: 13, paddingLeft: 12, paddingRight: 25, lineHeight: 19 },
  copy: { opacity: 0 },
  overCopy: { position: 'absolute', textAlignVertical: 'top' },
});
