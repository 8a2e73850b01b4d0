/*
 * Draws a band with the customer's place and a filter button. When there is nothing to say about
 * the place, the text becomes a request with a link, which calls the same `onFilter` as the
 * button.
 */
import { StyleSheet, View } from 'react-native';
import { useColors } from '../theme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { TextLink } from './TextLink';
import { type Identifier, useIdentifier } from './useIdentifier';
import type { OwnPlace } from './useOwnPlace';

interface PlaceBandProps {
  place: Omit<OwnPlace, 'isAllowed'>;
  /** Where the customer looks, as long as nobody knows where he is. */
  town?: string;
  onFilter: () => void;
  /** Of the filter. */
  identifier: Identifier;
}

/** Over a map: where the customer is, and the way to look elsewhere. */
export function PlaceBand({ place, town, onFilter, identifier }: PlaceBandProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const { address, position, isLooking } = place;
  // The first entry that is not empty wins, so the order is a ranking. Without address and town, a
  // running search is named even if a position is already known; the position counts only once the
  // search is over. An empty address falls through to the town.
  const where =
    address || town || (isLooking && 'Konumunuz aranıyor…') || (position && 'Bulunduğunuz yer');
  // `hitSlop` adds 12 on each side of the 24 wide filter icon, which makes 48 to press.
  return (
    <View style={styles.band}>
      <Icon name="Location" size={24} color={primary} strokeWidth={10} />
      <Text color="darkGreyBlue" numberOfLines={2} role="status" style={styles.address}>
        {where || (
          <>
            Konumunuz bulunamadı.{' '}
            <TextLink {...identify('chooseTown')} onPress={onFilter}>
              İl ve ilçe seçiniz.
            </TextLink>
          </>
        )}
      </Text>
      <PressableOpacity {...identifier} hitSlop={12} onPress={onFilter}>
        <Icon name="Filters" size={24} color={primary} strokeWidth={10} label="Filtrele" />
      </PressableOpacity>
    </View>
  );
}

/**
 * The text takes all the width that the icons leave, which keeps the filter at the far end. One
 * line of text stays within `minHeight`; a second one may make the band grow.
 */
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
