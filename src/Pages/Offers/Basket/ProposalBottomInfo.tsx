/*
 * Draws the lower part of the proposal card: a row that opens the document, a row for each
 * discount, and the cash price from grossPremium. The proposal comes in from Basket and is only
 * read; fetching the document is left to the onOpenPdf that Basket passes down. discountsOf turns
 * the two rates of the proposal into named rows before they are drawn.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import { useOneAtATime } from '../../../Components/useOneAtATime';
import { productOfType, products } from '../../../products';
import type { IProposal } from '../../../stores';
import { lira } from '../covers';
import type { ProposalPartProps } from './ProposalHeaderCover';

interface ProposalBottomInfoProps extends ProposalPartProps {
  onOpenPdf: () => Promise<void>;
}

/** The way to the document, the discounts, and what the insurance costs. */
export function ProposalBottomInfo({ proposal, color, onOpenPdf }: ProposalBottomInfoProps) {
  const identify = useProductIdentifier();
  const run = useOneAtATime();
  return (
    <View style={styles.rows}>
      <PressableOpacity
        {...identify('details')}
        hitSlop={4}
        onPress={() => run(onOpenPdf)}
        style={styles.row}
      >
        <Text typography="h3" style={[styles.label, { color }]}>
          Tüm teminat detaylarını görüntüleyin
        </Text>
        <Icon name="Arrow-1-Right" size={18} color={color} strokeWidth={15} />
      </PressableOpacity>
      {discountsOf(proposal).map(({ name, rate }) => (
        <View key={name} style={styles.row}>
          <Icon name="Sales" size={20} color={color} strokeWidth={10} />
          <Text color="blueGrey" style={styles.label}>
            {name}
          </Text>
          <Text typography="h3" color="darkGreyBlue">
            {`${Math.abs(rate)}%`}
          </Text>
        </View>
      ))}
      <View style={[styles.row, styles.price]}>
        <Text typography="h5" style={{ color }}>
          Size Özel İndirimli Peşin Tutar
        </Text>
        <Text typography="h1Small" style={[styles.amount, { color }]}>
          {lira(proposal.grossPremium)}
        </Text>
      </View>
    </View>
  );
}

/**
 * The name serves as the React key of a row, so the names in one result must differ. The sign of a
 * rate is dropped on display: -30 reads as 30%.
 */
function discountsOf({ policyType, percentageOfSurcharge, affinityDiscountRate }: IProposal) {
  // Products are compared by identity, so productOfType has to hand back the very object held in
  // products; a copy, such as productToBuy makes, would not match.
  const isHealth = [products.health, products.individualHealth].some(
    (product) => product === productOfType(policyType.extCode),
  );
  const own = {
    name: isHealth ? 'Size Özel İndirim' : 'Hasarsızlık İndirimi',
    rate: percentageOfSurcharge,
  };
  const ofInstitution = { name: 'Kurum Bağlantısı İndirimi', rate: affinityDiscountRate };
  // The own discount is listed even at 0, the institution's only when its rate is neither 0 nor
  // absent. Rates of -30 and 10 give two rows, -30 and 0 give one.
  return affinityDiscountRate ? [own, ofInstitution] : [own];
}

const styles = StyleSheet.create({
  rows: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
  label: { flex: 1 },
  price: { flexWrap: 'wrap', borderTopWidth: 1, borderColor: '#eef1f6' },
  amount: { marginLeft: 'auto' },
});
