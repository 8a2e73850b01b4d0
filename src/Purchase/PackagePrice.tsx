/*
 * Shows a title and a price side by side on a card, with the price handed to `Amount` as text that
 * ends in the lira sign.
 */
import { StyleSheet, View } from 'react-native';
import { Amount } from '../Components/Amount';
import { Text } from '../Components/Text';
import { CommonStyles, useColors } from '../theme';

interface PackagePriceProps {
  title: string;
  /**
   * The default applies to undefined alone, so a price of 0 is still shown as "0 ₺". A number is
   * not rounded or grouped here: 1250.5 is passed on as "1250.5 ₺".
   */
  price?: number | string;
}

/** What a package costs, over the covers that it has or can have. */
export function PackagePrice({ title, price = '' }: PackagePriceProps) {
  const { primary } = useColors();
  return (
    <View style={[styles.package, { borderColor: primary }]}>
      <Text typography="h2" color="primary">
        {title}
      </Text>
      <Amount typography="h2" color="navyBlue" text={`${price} ₺`} />
    </View>
  );
}

const styles = StyleSheet.create({
  package: {
    ...CommonStyles.card,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 12,
    marginBottom: 24,
    padding: 16,
    borderBottomWidth: 3,
  },
});
