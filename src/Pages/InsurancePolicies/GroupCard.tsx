/*
 * Draws one card of the policies page: picture, name, a row for each product that isn't a variant,
 * and a badge when a renewal is due. The card holds no state and looks nothing up in a store. The
 * caller hands in the policies and the renewal flag, and the card works out the ticks by matching
 * policy types against its products.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { countsAs } from '../../products';
import type { ICategory } from '../../products/useConstant';
import type { IPolicy } from '../../stores';
import { CommonStyles, legible } from '../../theme';
import { toTurkishTitleCase } from '../../toTurkishTitleCase';

interface GroupCardProps {
  category: ICategory;
  /** The customer's policies, whatever their group: their types alone say which products they are. */
  held: IPolicy[];
  /**
   * Decided by the caller, because `held` mixes the policies of all groups and can't tell which of
   * them belong to this one.
   */
  isRenewalDue: boolean;
  onPress: () => void;
}

/** A group of policies. Its products are ticked where the customer has one. */
export function GroupCard({ category, held, isRenewalDue, onPress }: GroupCardProps) {
  // The test ID ends in `categories/` and the code of the group, which is how tests find a card.
  const identify = useIdentifier();
  const { name, color, extCode, categoryBigImage, products } = category;
  return (
    <PressableOpacity
      {...identify(`categories/${extCode}`)}
      onPress={onPress}
      style={[styles.card, { borderBottomColor: color }]}
    >
      <View style={styles.panel}>
        <Picture group="catalogue" name={categoryBigImage} style={styles.picture} />
      </View>
      <View style={styles.text}>
        <Text typography="h3" color="darkGreyBlue">
          {name}
        </Text>
        <View style={[styles.rule, { backgroundColor: color }]} />
        {products
          .filter(({ isVariant }) => !isVariant)
          .map((product) => (
            <ProductRow
              key={product.extCode}
              name={product.name}
              color={color}
              isHeld={held.some(({ policyType }) => countsAs(product, policyType.extCode))}
            />
          ))}
      </View>
      {isRenewalDue && (
        <View style={[styles.badge, { backgroundColor: legible(color) }]}>
          <Icon name="Info" size={14} color="white" />
          <Text typography="h6Extra" color="white">
            Yenilemeniz var
          </Text>
        </View>
      )}
    </PressableOpacity>
  );
}

interface ProductRowProps {
  name: string;
  color: string;
  /**
   * It changes three things together: the colour of the dot, the checkmark in it and the spoken
   * label. Colour alone would tell nothing to a screen reader.
   */
  isHeld: boolean;
}

/**
 * Spreading `false` adds no props, so the dot of a product without a policy has neither role nor
 * label. The label ends in a colon since the product's name follows it.
 */
const ProductRow = ({ name, color, isHeld }: ProductRowProps) => (
  <View style={styles.product}>
    <View
      {...(isHeld && { role: 'img', 'aria-label': 'Poliçeniz var:' })}
      style={[styles.dot, { backgroundColor: isHeld ? color : '#d7d7d7' }]}
    >
      {isHeld && <Icon name="Checkmark" size={9} color="white" strokeWidth={30} />}
    </View>
    <Text typography="normal11" color="blueGrey" style={styles.productName}>
      {toTurkishTitleCase(name)}
    </Text>
  </View>
);

/**
 * At 48% two cards fit in a row, with 4% left between them. `CommonStyles.card` is spread last, so
 * it wins over a same-named value above it. The badge is positioned absolutely, so it lies over
 * the panel's corner and moves nothing when it appears.
 */
const styles = StyleSheet.create({
  card: {
    width: '48%',
    minHeight: 272,
    borderBottomWidth: 8,
    ...CommonStyles.card,
  },
  panel: {
    height: 150,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '#f6f8fb',
  },
  picture: { width: '80%', height: 104 },
  text: { gap: 4, padding: 12 },
  rule: { width: 28, height: 3, borderRadius: 2, marginBottom: 4 },
  product: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  dot: {
    width: 9,
    height: 9,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
  },
  productName: { flexShrink: 1 },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderTopLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
});
