import { StyleSheet, View } from 'react-native';
import { useColors } from '../theme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import type { Identifier } from './useIdentifier';

interface PlaceBandProps {
  address: string;
  /** The phone is still finding it out. */
  isLooking: boolean;
  onFilter: () => void;
  /** Of the filter. */
  identifier: Identifier;
}

/** Over a map: where the customer is, and the way to look elsewhere. */
export function PlaceBand({ address, isLooking, onFilter, identifier }: PlaceBandProps) {
  const { primary } = useColors();
  return (
    <View style={styles.band}>
      <Icon name="Location" size={24} color={primary} strokeWidth={10} />
      <Text color="darkGreyBlue" numberOfLines={2} role="status" style={styles.address}>
        {address || (isLooking ? 'Konumunuz aranıyor…' : '-')}
      </Text>
      <PressableOpacity {...identifier} hitSlop={12} onPress={onFilter}>
        <Icon name="Filters" size={24} color={primary} strokeWidth={10} label="Filtrele" />
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 24,
  },
  address: { flex: 1 },
});
