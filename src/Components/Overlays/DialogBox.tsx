import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Entrance } from '../../platform/entrance';
import { GlobalShadows } from '../../theme';
import { GuidedForm } from '../GuidedForm';

interface DialogBoxProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
}

/** The white box of every dialog. It grows in a little. */
export const DialogBox = ({ style, children }: DialogBoxProps) => (
  <Entrance from={{ scale: 0.95 }} style={[styles.box, style]}>
    <GuidedForm>{children}</GuidedForm>
  </Entrance>
);

const styles = StyleSheet.create({
  box: {
    backgroundColor: '#fff',
    // Some boxes lie on a white page that is not dimmed.
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(181, 183, 197, 0.57)',
    borderRadius: 8,
    ...GlobalShadows[5],
  },
});
