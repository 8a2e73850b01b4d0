/*
 * Lays out the rows of the side menu. DrawerItem makes a MenuLine pressable, while MenuLine alone
 * serves headings and rows that bring their own pressable.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '../Components/PressableOpacity';
import { Text } from '../Components/Text';
import type { Identifier } from '../Components/useIdentifier';
import { GlobalFonts } from '../theme';

interface MenuLineProps {
  icon?: ReactNode;
  label: string;
}

/**
 * The identifier is optional, as a row may go without one; what is given passes through to the
 * pressable with onPress.
 */
interface DrawerItemProps extends MenuLineProps, Partial<Identifier> {
  onPress: () => void;
}

export const MENU_COLOR = 'rgb(26, 118, 190)';

/** Icons of all sizes stand in one column of the menu, and texts in another. */
export const MenuLine = ({ icon, label }: MenuLineProps) => (
  <>
    <View style={styles.icon}>{icon}</View>
    <Text style={styles.label}>{label}</Text>
  </>
);

/** One row of the side menu. */
export const DrawerItem = ({ icon, label, ...pressable }: DrawerItemProps) => (
  <PressableOpacity {...pressable} style={styles.row}>
    <MenuLine icon={icon} label={label} />
  </PressableOpacity>
);

/**
 * The icon column is 48 wide and the label has a margin of 7, so each text starts at 55, whatever
 * the icon's size.
 */
const styles = StyleSheet.create({
  row: { height: 55, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 48, alignItems: 'center' },
  label: {
    ...GlobalFonts.semiBold,
    flexShrink: 1,
    marginLeft: 7,
    fontSize: 14,
    letterSpacing: 0.29,
    color: MENU_COLOR,
  },
});
