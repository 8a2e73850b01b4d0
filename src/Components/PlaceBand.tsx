import { StyleSheet, View } from 'react-native';
import { useColors } from '../theme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import type { Identifier } from './useIdentifier';
import type { OwnPlace } from './useOwnPlace';

interface PlaceBandProps {
  place: Omit<OwnPlace, 'isAllowed'>;
  /** Where he looks instead, as long as nobody knows where he is. */
  town?: string;
  onFilter: () => void;
  /** Of the filter. */
  identifier: Identifier;
}

/** Over a map: where the customer is, and the way to look elsewhere. */
export function PlaceBand({ place, town, onFilter, identifier }: PlaceBandProps) {
  const { primary } = useColors();
  return (
    <View style={styles.band}>
      <Icon name="Location" size={24} color={primary} strokeWidth={10} />
      <Text color="darkGreyBlue" numberOfLines={2} role="status" style={styles.address}>
        {place.address || town || unnamed(place)}
      </Text>
      <PressableOpacity {...identifier} hitSlop={12} onPress={onFilter}>
        <Icon name="Filters" size={24} color={primary} strokeWidth={10} label="Filtrele" />
      </PressableOpacity>
    </View>
  );
}

function unnamed({ isLooking, position }: PlaceBandProps['place']) {
  if (isLooking) return 'Konumunuz aranıyor…';
  return position ? 'Bulunduğunuz yer' : 'Konumunuz bulunamadı. İl ve ilçe seçiniz.';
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
