import type { ReactNode } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import { useTextId } from '../platform/textId';
import { useUtilStore } from '../stores';
import { useColors } from '../theme';
import { useAnswer } from './GuidedForm';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';
import type { Identifier } from './useIdentifier';

interface CheckBoxWithExplanationProps extends Partial<Identifier> {
  value: boolean;
  /** The box hands over its new value. The explanation hands over nothing: negate your own value. */
  handleValue: (value?: boolean) => void;
  explanation?: ReactNode;
  /** The page cannot be left without it. */
  isRequired?: boolean;
  /** The box ignores presses; the explanation still reports them. */
  disabled?: boolean;
  color?: string;
}

const REQUEST = 'Devam etmek için lütfen onaylayınız.';

const SIZE = Platform.OS === 'android' ? 26 : 16;
/** The height of an explanation's line. */
const LINE = 16;

export function CheckBoxWithExplanation({
  value,
  handleValue,
  explanation,
  isRequired = false,
  disabled = false,
  color,
  testID,
  accessibilityLabel,
}: CheckBoxWithExplanationProps) {
  const { primary, tulvarBankRed, blueGrey } = useColors();
  const { fromTulvarBank } = useUtilStore();
  const tint = color ?? (fromTulvarBank ? tulvarBankRed : primary) ?? primary;
  const isText = typeof explanation === 'string';
  const explanationId = useTextId();
  const { control, isAskedFor } = useAnswer({
    value,
    isFaulty: isRequired && !value,
    isEmpty: false,
    text: REQUEST,
  });
  return (
    <View ref={control} style={styles.row}>
      <Pressable
        role="checkbox"
        aria-checked={value}
        aria-disabled={disabled}
        disabled={disabled}
        onPressIn={Keyboard.dismiss}
        onPress={() => handleValue(!value)}
        testID={testID}
        accessibilityLabel={accessibilityLabel ?? (isText ? explanation : undefined)}
        aria-labelledby={explanationId}
        style={styles.touchArea}
      >
        <View
          style={[
            styles.box,
            value
              ? { backgroundColor: tint, borderColor: tint }
              : { borderColor: blueGrey, opacity: 0.5 },
          ]}
        >
          {value && (
            <Icon name="Checkmark" size={SIZE - 2} color="rgb(255,255,255)" strokeWidth={15} />
          )}
        </View>
      </Pressable>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => {
          handleValue();
          Keyboard.dismiss();
        }}
        style={styles.explanation}
      >
        <View id={explanationId} style={styles.texts}>
          {isText ? <Text color="blueGrey">{explanation}</Text> : explanation}
        </View>
        {isAskedFor && (
          <Text role="alert" typography="h5semiBold" color="coral">
            {REQUEST}
          </Text>
        )}
      </Pressable>
    </View>
  );
}

/** A finger may miss the box by this much, up to the next thing that can be pressed. */
const MARGIN = { side: 24, explanation: 10, row: 7 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 15 },
  touchArea: {
    marginVertical: -MARGIN.row,
    marginLeft: -MARGIN.side,
    paddingVertical: MARGIN.row,
    paddingLeft: MARGIN.side,
    paddingRight: MARGIN.explanation,
  },
  box: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
  },
  // Its first line stands beside the box.
  explanation: { width: '80%', paddingTop: (SIZE - LINE) / 2 },
  // Takes no part in the layout.
  texts: { display: 'contents' },
});
