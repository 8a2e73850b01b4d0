/*
 * Draws what is being paid as one card: title, proposal number and package on the left, the price
 * on the right. It keeps no state and takes everything from the payment summary and a few props.
 * Prices arrive as text; an earlier one is struck through below the current one only if the two
 * differ as numbers, so '900' before '900.00' shows nothing.
 */
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { IPaymentInfo } from '../../stores';
import { CommonStyles, useColors } from '../../theme';

interface PaymentCardProps {
  summary: IPaymentInfo;
  packageLine: string;
  /** The price before a discount. */
  priceBefore?: string;
  /** Between the thousands of its prices. */
  hasCommas?: boolean;
  /** The customer pays nothing for it. */
  isGift?: boolean;
}

/** What is being paid, and its price. */
export function PaymentCard({
  summary: { title, number, price, type },
  packageLine,
  priceBefore,
  hasCommas = false,
  isGift = false,
}: PaymentCardProps) {
  const identify = useProductIdentifier();
  const { primary } = useColors();

  // A campaign of another insurance changes nothing.
  const isReduced = priceBefore !== undefined && Number(priceBefore) !== Number(price);
  // Without commas the text is shown as it came: '1500' gives '1500 ₺'. With them '1234.5' goes
  // through Number and gives '1,234.5 ₺'; the locale is fixed, so the phone's language does not
  // change the marks.
  const lira = (amount: string) =>
    `${hasCommas ? Number(amount).toLocaleString('en-US') : amount} ₺`;
  // Boolean(number) below turns an empty number into false, because React Native fails on a bare
  // string or 0 that is drawn outside a Text.
  return (
    <View style={[styles.card, { borderBottomColor: primary }]}>
      <View style={styles.texts}>
        <Text typography="h3" color="primary" numberOfLines={2}>
          {title}
        </Text>
        {type !== 'debt' && Boolean(number) && (
          <Text typography="h5semiBold" color="darkGreyBlue" numberOfLines={1}>
            Teklif No: {number}
          </Text>
        )}
        <Text typography="normal11" color="blueGrey" numberOfLines={1}>
          {packageLine}
        </Text>
      </View>
      {!isGift && (
        <View style={styles.prices}>
          <Amount
            testID={identify('price').testID}
            typography="h2"
            color="darkGreyBlue"
            text={lira(price)}
          />
          {isReduced && (
            <Amount typography="h5semiBold" style={styles.priceBefore} text={lira(priceBefore)} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...CommonStyles.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 80,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 5,
  },
  texts: { flex: 1, gap: 2 },
  prices: { alignItems: 'flex-end' },
  priceBefore: { color: 'grey', textDecorationLine: 'line-through' },
});
