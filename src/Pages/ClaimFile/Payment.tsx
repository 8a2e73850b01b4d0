/*
 * Lays out one payment: date and account on top, then payee and status, then the net amount in
 * green. The optional items go between the status and the net amount, so the same component serves
 * both the short and the detailed view. Heading and Row leave themselves out when they have no
 * value, so Payment passes on what it has without checking.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../Components/Text';
import { shownDate } from '../../dayjs';
import type { IClaimPayment, IClaimPaymentItem } from '../../services/claim';
import { CommonStyles, useColors } from '../../theme';

const GREEN = '#479B4F';

interface PaymentProps {
  payment: IClaimPayment;
  /** What it is made up of, to be shown with it. */
  items?: IClaimPaymentItem[];
}

/** What the insurer has paid to somebody for a claim. */
export function Payment({ payment, items }: PaymentProps) {
  const { primary, blueGrey } = useColors();
  // The date is formatted only if there is one; a missing date is passed on as it is, and Heading
  // then shows nothing.
  const { paymentPostDate, bankAccountNumber, payeeName } = payment;
  return (
    <View style={styles.payment}>
      <Heading
        label="Ödeme Tarihi:"
        value={paymentPostDate && shownDate(paymentPostDate, 'DD/MM/YYYY')}
      />
      <Heading label="IBAN:" value={bankAccountNumber} />
      <Row label="Ad Soyad/Ticari Ünvan" value={payeeName} color={blueGrey} />
      <Row label="Ödeme Durumu" value={payment.paymentStatus} color={primary} />
      {items?.map((item, position) => (
        <Row
          // biome-ignore lint/suspicious/noArrayIndexKey: two items may have the same reason
          key={position}
          label={item.paymentDetailReason}
          value={item.paymentDetailAmount}
          color={blueGrey}
        />
      ))}
      <Row label="Net Tutar" value={payment.paymentTotalAmount} color={GREEN} labelColor={GREEN} />
    </View>
  );
}

/**
 * The label disappears along with a missing value, so it never stands alone.
 */
const Heading = ({ label, value }: { label: string; value?: string }) =>
  value && (
    <Text color="darkGreyBlue">
      {label}{' '}
      <Text typography="h5" color="primary">
        {value}
      </Text>
    </Text>
  );

interface RowProps {
  label?: string;
  value?: string;
  color: string;
  /**
   * Without it the label keeps its usual dark colour. The net amount uses it to have both sides in
   * green.
   */
  labelColor?: string;
}

/**
 * The rule above belongs to the row, so a row left out leaves no double line behind. Values are
 * strings, which means an amount of '0' is still shown, while an empty one is not.
 */
const Row = ({ label, value, color, labelColor }: RowProps) =>
  value && (
    <>
      <View style={CommonStyles.hr} />
      <View style={styles.row}>
        <Text color="darkGreyBlue" style={[styles.label, labelColor && { color: labelColor }]}>
          {label}
        </Text>
        <Text typography="h5" style={[styles.value, { color }]}>
          {value}
        </Text>
      </View>
    </>
  );

/**
 * The label keeps its full width. A long value, such as a company name, shrinks and wraps to the
 * right of it.
 */
const styles = StyleSheet.create({
  payment: { gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 0 },
  value: { flexShrink: 1, textAlign: 'right' },
});
