/*
 * Draws the system's switch with a white thumb; iOS also gets the colour for false as the
 * background behind its track.
 */
import { Switch as SystemSwitch } from 'react-native';

interface SwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** By its value. */
  trackColor: { false: string; true: string };
  disabled?: boolean;
  testID?: string;
  accessibilityLabel?: string;
  'aria-labelledby'?: string;
}

export const Switch = (props: SwitchProps) => (
  <SystemSwitch {...props} ios_backgroundColor={props.trackColor.false} thumbColor="white" />
);
