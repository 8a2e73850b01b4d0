/*
 * Wraps `Pressable` with an opacity of its own, 0.7 from press-in to press-out and 1 otherwise.
 * That opacity comes after the caller's style and so overrides one given there, while a `role`
 * from the caller replaces `button`.
 */
import { memo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, type PressableProps } from './Pressable';

interface PressableOpacityProps extends PressableProps {
  style?: StyleProp<ViewStyle>;
}

/** Dims while it is pressed. */
export const PressableOpacity = memo(function PressableOpacity({
  style,
  onPressIn,
  ...props
}: PressableOpacityProps) {
  const [opacity, setOpacity] = useState(1);
  return (
    <Pressable
      role="button"
      {...props}
      style={[style, { opacity }]}
      onPressIn={(event) => {
        setOpacity(0.7);
        onPressIn?.(event);
      }}
      onPressOut={() => setOpacity(1)}
    />
  );
});
