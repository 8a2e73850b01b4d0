import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import type { Identifier } from '../../Components/useIdentifier';
import { GlobalShadows, useColors } from '../../theme';

interface CatalogueCardProps {
  identifier: Identifier;
  /** Names its own "Satın Al", where that is a control of its own. */
  buyIdentifier?: Identifier;
  name: string;
  description: string;
  color: string;
  picture?: ReactNode;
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
  onPress,
}: CatalogueCardProps) {
  const { primary } = useColors();
  return (
    <PressableOpacity
      {...identifier}
      onPress={onPress}
      style={[styles.card, { borderBottomColor: color }]}
    >
      {picture}
      <View style={styles.text}>
        <Text typography="h3" color="darkGreyBlue">
          {name}
        </Text>
        <View style={[styles.rule, { backgroundColor: color }]} />
        <Text color="blueGrey" numberOfLines={5}>
          {description}
        </Text>
        <View {...buyIdentifier} style={styles.buy}>
          <Icon name="Arrow-1-Right" size={16} strokeWidth={12} color={primary} />
          <Text typography="h5semiBold" color="primary">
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
    borderRadius: 12,
    borderBottomWidth: 5,
    backgroundColor: 'white',
    ...GlobalShadows[5],
    shadowOpacity: 0.12,
  },
  text: { flex: 1, gap: 8, padding: 14 },
  rule: { width: 28, height: 3, borderRadius: 2 },
  buy: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 'auto', paddingTop: 8 },
});
