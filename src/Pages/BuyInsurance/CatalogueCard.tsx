import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import type { Identifier } from '../../Components/useIdentifier';
import { CommonStyles, useColors } from '../../theme';

interface CatalogueCardProps {
  identifier: Identifier;
  /** Names its own "Satın Al", where that is a control of its own. */
  buyIdentifier?: Identifier;
  name: string;
  description: string;
  color: string;
  picture: ReactNode;
  /** Has the width of the screen for itself: larger text, with the picture beside it. */
  isWide?: boolean;
  onPress: () => unknown;
}

/** A category or a product that can be bought. */
export function CatalogueCard({
  identifier,
  buyIdentifier,
  name,
  description,
  color,
  picture,
  isWide = false,
  onPress,
}: CatalogueCardProps) {
  const { primary } = useColors();
  return (
    <PressableOpacity
      {...identifier}
      onPress={onPress}
      style={[styles.card, isWide && styles.wideCard, { borderBottomColor: color }]}
    >
      {picture}
      <View style={[styles.text, isWide && styles.wideText]}>
        <Text typography={isWide ? 'h2' : 'h3'} color="darkGreyBlue">
          {name}
        </Text>
        <View style={[styles.rule, { backgroundColor: color }]} />
        <Text
          typography={isWide ? 'text14' : 'text'}
          color="blueGrey"
          numberOfLines={isWide ? undefined : 5}
        >
          {description}
        </Text>
        {/* Browsers would say the identifier in the middle of the card's text. */}
        <View {...buyIdentifier} aria-hidden={Platform.OS === 'web'} style={styles.buy}>
          <Icon name="Arrow-1-Right" size={isWide ? 18 : 16} strokeWidth={12} color={primary} />
          <Text typography={isWide ? 'h3' : 'h5semiBold'} color="primary">
            Satın Al
          </Text>
        </View>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderBottomWidth: 5,
    ...CommonStyles.card,
  },
  wideCard: { flexDirection: 'row-reverse', alignItems: 'center', paddingRight: 12 },
  text: { flex: 1, gap: 8, paddingVertical: 14, paddingHorizontal: 10 },
  wideText: { paddingVertical: 20, paddingLeft: 20, paddingRight: 12 },
  rule: { width: 28, height: 3, borderRadius: 2 },
  buy: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginTop: 'auto',
    // The arrow has room around it within its own square.
    marginLeft: -4,
    paddingTop: 8,
  },
});
