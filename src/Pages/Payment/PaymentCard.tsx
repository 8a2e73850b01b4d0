import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Text } from '../../Components/Text';
import { productSoldAs, products } from '../../products';
import { type IPaymentInfo, useHealth, useInsurance, usePayment } from '../../stores';
import { CommonStyles, useColors } from '../../theme';

interface PaymentCardProps {
  summary: IPaymentInfo;
  /** The price before a discount. */
  priceBefore?: string;
  /** What stands under the title, if not the line of the product. */
  packageName?: string;
  /** It costs whoever pays nothing. */
  isGift?: boolean;
}

/** What is being paid, and its price. */
export function PaymentCard({
  summary,
  priceBefore,
  packageName,
  isGift = false,
}: PaymentCardProps) {
  const { primary } = useColors();
  const { paymentCardPackageTitle } = usePayment();
  const { healthRequest } = useHealth();
  const { product } = useInsurance();
  const { title, number, price, type } = summary;

  // A campaign of another insurance changes nothing.
  const isReduced = priceBefore !== undefined && Number(priceBefore) !== Number(price);
  const ownLine =
    type === 'buy'
      ? packageLine(product.extCode, paymentCardPackageTitle, healthRequest.networkCode)
      : paymentCardPackageTitle;
  return (
    <View style={[styles.card, CommonStyles.shadow, { borderBottomColor: primary }]}>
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
          {packageName ?? ownLine}
        </Text>
      </View>
      {!isGift && (
        <View style={styles.prices}>
          <Amount typography="h2" color="darkGreyBlue" text={`${price} ₺`} />
          {isReduced && (
            <Amount typography="h5semiBold" style={styles.priceBefore} text={`${priceBefore} ₺`} />
          )}
        </View>
      )}
    </View>
  );
}

/** The package that is bought, or the product where it has only one. */
function packageLine(productCode: number, packageTitle: string, networkCode: string) {
  if (productCode === products.health.extCode) {
    const network = networkCode === 'TSS_Tamamlayıcı' ? 'Tamamlayıcı' : 'Tamamlayıcı Eko';
    const isOutpatientToo = packageTitle === 'Tamamlayıcı Sağlık (Yatışlı + Yatışsız)';
    return `Network ${network}, ${isOutpatientToo ? 'Ayakta + Yatışlı' : 'Yatışlı'}`;
  }
  return productSoldAs(productCode)?.priceLine ?? packageTitle;
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 80,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 5,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  texts: { flex: 1, gap: 2 },
  prices: { alignItems: 'flex-end' },
  priceBefore: { color: 'grey', textDecorationLine: 'line-through' },
});
