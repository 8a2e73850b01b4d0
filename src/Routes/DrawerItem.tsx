import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '../Components/PressableOpacity';
import { Text } from '../Components/Text';
import { GlobalFonts } from '../theme';

interface DrawerItemProps {
  icon?: ReactNode;
  label: string;
  onPress: () => void;
  testID?: string;
  accessibilityLabel?: string;
}

export const MENU_COLOR = 'rgb(26, 118, 190)';

export const menuText = {
  ...GlobalFonts.semiBold,
  fontSize: 14,
  letterSpacing: 0.29,
  color: MENU_COLOR,
};

/** One row of the side menu. */
export const DrawerItem = ({ icon, label, ...pressable }: DrawerItemProps) => (
  <PressableOpacity {...pressable} style={styles.row}>
    {icon}
    <Text style={styles.label}>{label}</Text>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  row: { height: 55, flexDirection: 'row', alignItems: 'center', paddingLeft: 8 },
  label: { ...menuText, flexShrink: 1, marginLeft: 15 },
});
