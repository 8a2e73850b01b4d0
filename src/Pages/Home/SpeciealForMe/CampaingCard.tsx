/*
 * Shows the customer's gift vouchers as one card with their amount and period, both ready as text
 * in the offer. A press on the card is only logged; the link at its foot is what opens the
 * vouchers.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import { fireBaseController } from '../../../controllers/fireBaseController';
import { go } from '../../../navigation';
import { useColors } from '../../../theme';
import { Card, CardLink, Chips } from './Card';
import type { IVoucherOffer } from './offers';

/** Leads to the customer's gift vouchers. */
export function CampaingCard({ amount, period }: IVoucherOffer) {
  const { primary, darkGreyBlue } = useColors();
  // Made once for two uses: the log gets it as it stands, the card shows it in capitals. The
  // amount brings its currency along, as in "200 TL". The capitals follow the Turkish rules, by
  // which "i" becomes "İ" and "ı" becomes "I".
  const title = `Norvi Kasko Sigortanıza ${amount} Mavuro Hediye Çeki Fırsatı`;
  return (
    <Card
      onPress={() => fireBaseController().logEvents('view_special_offers_click', { detail: title })}
    >
      <View style={styles.top}>
        <Text typography="h5" color="blueGrey">
          {period}
        </Text>
        <View style={styles.seal}>
          <Picture group="giftVouchers" name="seal" style={styles.sealGround} />
          <Text typography="h5Extra" color="white" center>
            {amount}
          </Text>
        </View>
      </View>
      <Picture group="giftVouchers" name="retailer" style={styles.logo} />
      <Text typography="h3Extra" color="darkGreyBlue">
        {title.toLocaleUpperCase('tr')}
      </Text>
      <Text color="blueGrey" numberOfLines={3}>
        Norvi Kasko kampanyasından kazandığınız hediye çekiniz Poliksa’de!
      </Text>
      <Chips texts={['ALIŞVERİŞ']} color={darkGreyBlue} />
      <CardLink label="İNCELE" color={primary} onPress={() => go('CampaignCodeCards')} />
    </Card>
  );
}

/**
 * The seal's picture is taken out of the layout, so that the amount is centred over it and not
 * below it. Both sizes of 64 must change together.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  seal: { width: 64, height: 64, justifyContent: 'center' },
  sealGround: { position: 'absolute', width: 64, height: 64 },
  logo: { width: 120, height: 31 },
});
