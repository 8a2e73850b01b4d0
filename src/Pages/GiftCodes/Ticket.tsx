/*
 * Holds the parts that both forms of the voucher share: a head with period, seal, retailer and
 * title, and a dashed line with a notch at either side. Neither keeps state. The caller sets the
 * ticket's own box and names the colour behind it, because the notches are painted discs and not
 * real holes.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { shortDay } from '../../dayjs';
import type { IGiftCodeCampaign } from '../../stores';

/** The upper part of a gift voucher: until when it counts, and for what. */
export const TicketHead = ({
  campaign: { startDate, endDate },
}: {
  /**
   * Only the two dates are read from it; the amount and the title are fixed texts.
   */
  campaign: IGiftCodeCampaign;
}) => (
  <>
    <View style={styles.top}>
      <View style={styles.period}>
        <Text typography="h5" color="darkGreyBlue">
          {shortDay(startDate)} - {shortDay(endDate)}{' '}
        </Text>
      </View>
      <View style={styles.seal}>
        <Picture group="giftVouchers" name="seal" style={StyleSheet.absoluteFill} />
        <Text typography="h5Extra" color="white" center>
          100 TL
        </Text>
      </View>
    </View>
    <Picture group="giftVouchers" name="retailer" aria-label="Mavuro" style={styles.retailer} />
    <Text typography="h2" color="darkGreyBlue" center role="heading" style={styles.title}>
      NORVI KASKO SİGORTANIZA 100 TL MAVURO HEDİYE ÇEKİ FIRSATI!
    </Text>
  </>
);

/** Where the lower part could be torn off. The notches show the page behind the ticket. */
export const TearLine = ({ notchColor }: { notchColor: string }) => (
  <View style={styles.tearLine}>
    <View style={[styles.notch, { left: -15, backgroundColor: notchColor }]} />
    <View style={styles.dashes} />
    <View style={[styles.notch, { right: -15, backgroundColor: notchColor }]} />
  </View>
);

/**
 * The row at the top is 30 high, but the seal measures 70. Being absolute, it does not stretch the
 * row: it starts 6 above and ends at 64, thus 34 below, beside the retailer's picture. Each notch
 * is a disc of 30 placed 15 outside the edge, and overflow: 'hidden' on the tear line cuts off the
 * outer half. Without that the discs would stick out of the ticket. The line has to stay as high
 * as a notch, or it would be clipped above and below.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', height: 30, marginTop: 16 },
  period: {
    width: '50%',
    justifyContent: 'center',
    paddingLeft: 16,
    borderTopRightRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: '#f1f1f4',
  },
  seal: {
    position: 'absolute',
    top: -6,
    right: 14,
    width: 70,
    height: 70,
    justifyContent: 'center',
  },
  retailer: { alignSelf: 'center', width: 140, height: 36, marginTop: 28 },
  title: { marginHorizontal: 24, marginVertical: 16 },
  tearLine: { height: 30, justifyContent: 'center', overflow: 'hidden' },
  notch: { position: 'absolute', width: 30, height: 30, borderRadius: 15 },
  // Android draws dashes only around a whole box.
  dashes: {
    height: 0,
    marginHorizontal: 24,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#c9cdd9',
  },
});
