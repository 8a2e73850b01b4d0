import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDeadControl } from '../platform/deadControl';
import { pointOut } from '../platform/pointOut';
import { Spinner } from '../platform/spinner';
import { useColors } from '../theme';
import { useEnterPress, useQuestion } from './GuidedForm';
import { Pressable } from './Pressable';
import { Text } from './Text';
import type { Identifier } from './useIdentifier';
import { useOneAtATime } from './useOneAtATime';

interface RadiusButtonProps extends Partial<Identifier> {
  innerText?: string;
  /** While a promise that it returned is under way, the button ignores further presses. */
  onPress?: () => unknown;
  /** The condition under which the button may be pressed: true makes it PRESSABLE. */
  disabled?: boolean;
  /** What has to be done before, where that is not to fill in a field. Said on a press. */
  missing?: string;
  /** Gives the active look to a button that cannot be pressed. */
  buttonActivity?: boolean;
  /** What it needs is still on its way: it cannot be pressed yet, and shows why. */
  isWaiting?: boolean;
  /** White with a frame in the colour of its text: it steps back behind what the page suggests. */
  isOutlined?: boolean;
  backGroundColor?: string;
  borderColor?: string;
  color?: string;
  width?: number;
  height?: number;
  /** For what is around the pill: margins, a shadow. */
  style?: StyleProp<ViewStyle>;
}

/** The height that a finger needs. */
const FINGER = 44;

/** The pill of every "Devam", "Tamam" and "Onayla". */
export function RadiusButton({
  // biome-ignore lint/performance/useDomNodeTextContent: the button's own property, not the DOM's
  innerText,
  onPress,
  disabled: isPressable = false,
  missing,
  buttonActivity = false,
  isWaiting = false,
  isOutlined = false,
  backGroundColor,
  borderColor,
  color,
  width = 186,
  height = 46,
  style,
  testID,
  accessibilityLabel,
}: RadiusButtonProps) {
  const { primary } = useColors();
  const [isTouched, setIsTouched] = useState(false);
  const [isAsked, setIsAsked] = useState(false);
  const run = useOneAtATime();
  const ask = useQuestion();
  const control = useDeadControl(!isPressable);
  const sayWhatIsMissing = () => {
    if (!missing) return;
    setIsAsked(true);
    pointOut(missing);
  };
  const press = () => (isPressable ? run(onPress) : ask(sayWhatIsMissing));
  useEnterPress(press, isOutlined);
  const look =
    isPressable || buttonActivity || isWaiting
      ? {
          background: isOutlined ? 'rgb(255,255,255)' : primary,
          border: (isOutlined && color) || primary,
          caption: isOutlined ? primary : 'rgb(255,255,255)',
          opacity: 1,
        }
      : {
          background: 'rgb(255,255,255)',
          border: 'rgb(67,67,67)',
          caption: 'rgb(67,67,67)',
          opacity: 0.4,
        };
  return (
    <View style={[styles.wrapper, { opacity: isTouched ? 0.7 : 1 }, style]}>
      {isAsked && !isPressable && (
        <Text role="alert" color="coral" center style={styles.missing}>
          {missing}
        </Text>
      )}
      <Pressable
        ref={control}
        role="button"
        aria-busy={isWaiting}
        aria-disabled={!isPressable}
        hitSlop={Math.max(0, (FINGER - height) / 2)}
        onPress={press}
        onPressIn={() => setIsTouched(isPressable)}
        onPressOut={() => setIsTouched(false)}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        style={[
          styles.pill,
          {
            width,
            height,
            backgroundColor: backGroundColor ?? look.background,
            borderColor: borderColor ?? backGroundColor ?? look.border,
            opacity: look.opacity,
          },
        ]}
      >
        {/* Android keeps touches from a disabled control, but not from what lies in it. */}
        {!isPressable && <View collapsable={false} style={StyleSheet.absoluteFill} />}
        {isWaiting && <Spinner color={look.caption} style={styles.spinner} />}
        <Text typography="buttonText" center style={{ color: color ?? look.caption }}>
          {innerText}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  // Round like the pill, for the shadow that a screen may give it.
  wrapper: { alignSelf: 'center', alignItems: 'center', borderRadius: 26 },
  pill: {
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 26,
    borderWidth: 1,
  },
  missing: { marginBottom: 8 },
  // The text keeps its place when the wait is over.
  spinner: { position: 'absolute', left: 16 },
});
