/*
 * Draws one permission as a label with a switch. The switch keeps no state of its own: it shows
 * what the parent knows, and turning it on only reports the wish through onSelect. Turning it off
 * is ignored, so the value stays until the parent changes it.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { Switch } from '../../platform/switch';
import { useTextId } from '../../platform/textId';
import { useColors } from '../../theme';
import { type PermissionType, permissions } from './salesPermissions';

interface PermissionOptionProps {
  type: PermissionType;
  isSelected: boolean;
  /** The customer wants to allow it. Only the settings can take that back. */
  onSelect: (type: PermissionType) => void;
}

export function PermissionOption({ type, isSelected, onSelect }: PermissionOptionProps) {
  const identify = useProductIdentifier();
  const { primary } = useColors();
  // Ties the visible text to the switch, so a screen reader announces the switch by that label.
  const label = useTextId();
  return (
    <View style={styles.option}>
      <Text id={label} typography="h3" color="darkGreyBlue" style={styles.label}>
        {permissions[type].label}
      </Text>
      <Switch
        {...identify(`${type}Permission`)}
        aria-labelledby={label}
        value={isSelected}
        onValueChange={(isWanted) => isWanted && onSelect(type)}
        trackColor={{ false: '#c9d3e2', true: primary }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#e4e6ee',
  },
  label: { flex: 1 },
});
