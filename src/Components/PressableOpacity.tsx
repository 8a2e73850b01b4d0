import { memo, useState } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

interface PressableOpacityProps extends PressableProps {
  style?: StyleProp<ViewStyle>;
}

/** Dims while it is pressed. */
export const PressableOpacity = memo(function PressableOpacity({
  style,
  ...props
}: PressableOpacityProps) {
  const [opacity, setOpacity] = useState(1);
  return (
    <Pressable
      role="button"
      {...props}
      style={[style, { opacity }]}
      onPressIn={() => setOpacity(0.7)}
      onPressOut={() => setOpacity(1)}
    />
  );
});
