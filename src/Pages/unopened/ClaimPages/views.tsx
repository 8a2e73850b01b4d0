/*
 * Draws the four parts of a claim record as rows of a label and a value. Each view gets its piece
 * of the record from the page and reads nothing itself, and the only state is whether a damage
 * line is unfolded. Missing pieces are allowed throughout: a missing list draws nothing, and a
 * missing value leaves its label standing with no text beside it. Payments are first turned into
 * pairs of label and value by `rowsOf`, then drawn in that order.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import { openAddress } from '../../../controllers/openAddress';
import { shownDate } from '../../../dayjs';
import type {
  IClaimAllDetails,
  IDamageLine,
  IRecordedPayment,
} from '../../../navigation/routes/claimPages';
import type { IExpertFirm } from '../../../services/claim';
import { settings } from '../../../settings';
import { CommonStyles } from '../../../theme';

/** What happened, and the lines that the damage is settled by. */
export const ClaimView = ({ claim }: { claim: IClaimAllDetails['claimDetails'] }) => (
  <>
    <Row label="Hasar Tarihi:" value={claim?.lossDate} />
    <Row label="Hasar Yeri:" value={claim?.lossAddress} />
    <Row label="Kapanma Sebebi:" value={claim?.claimFileCloseReason} />
    {claim?.lineDetails?.map((line, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: lines have no name of their own
      <DamageLine key={position} line={line} />
    ))}
  </>
);

/**
 * Shows the reason of the loss at once and the rest after a press on the arrow. The repair time
 * and the legal tie get a row only if the line has them, and of the tie only its existence is
 * told, as "Var".
 */
function DamageLine({ line }: { line: IDamageLine }) {
  // Every line has its own state, so several can be open together. As lines are keyed by position,
  // an open state belongs to the place in the list, not to the line that fills it.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.block}>
      <View style={CommonStyles.hr} />
      <View style={styles.row}>
        <Text color="darkGreyBlue">Hasar Sebebi:</Text>
        <PressableOpacity
          aria-label="Detaylar"
          aria-expanded={isOpen}
          hitSlop={12}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Icon name={isOpen ? 'Arrow-1-Top' : 'Arrow-1-Bottom'} size={18} color="#a9acc3" />
        </PressableOpacity>
        <Text color="blueGrey" style={styles.value}>
          {line.reasonOfLoss}
        </Text>
      </View>
      {isOpen && (
        <>
          <Row label="Hasar Kalem Statüsü:" value={line.status} />
          {line.estimatedRepairTime && (
            <Row label="Tahmini Onarım Süresi:" value={line.estimatedRepairTime} />
          )}
          {line.legalRelationship && <Row label="Hukuk Bağlantısı:" value="Var" />}
        </>
      )}
    </View>
  );
}

/** Who looks at the damage, and who repairs it. */
export const ExpertView = ({ firms }: { firms?: IExpertFirm[] }) =>
  firms?.map((firm, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: one firm may do two things
    <View key={position} style={styles.block}>
      <View style={CommonStyles.hr} />
      <Row label={`${firm.organizationType}:`} value={firm.organizationName} />
      <Row label="Telefon:" value={firm.organizationPhone} />
      <Row label="Mail:" value={firm.organizationEmail} />
      <Row label="Adres:" value={firm.organizationAddress} />
    </View>
  ));

/**
 * Draws a block for each payment, with a rule above every row and the note at its end. Without
 * payments there is no note either. The inner `position` hides the outer one: each is a key among
 * its own siblings only.
 */
export const PaymentView = ({ payments }: { payments?: IRecordedPayment[] }) =>
  payments?.map((payment, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: payments have no name of their own
    <View key={position} style={styles.block}>
      {rowsOf(payment).map(([label, value], position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two items may have the same label
        <Fragment key={position}>
          <View style={CommonStyles.hr} />
          <Row label={label} value={value} isStrong={['IBAN:', 'Net Ödenen:'].includes(label)} />
        </Fragment>
      ))}
      <TramerNote />
    </View>
  ));

/**
 * Undefined is allowed so that rows can be built from fields that the record lacks.
 */
type Value = string | number | undefined;

/**
 * Gives seven fixed rows, then two for each item of the payment. A payment with two items, one of
 * them typed 'Ödeme', thus has 11 rows: 7, then the amount and type of what was paid, then the
 * amount and reason of what was deducted.
 */
function rowsOf({ claimPaymentDetails, ...payment }: IRecordedPayment): [string, Value][] {
  // `PaymentView` finds the rows to emphasise by comparing the labels 'IBAN:' and 'Net Ödenen:',
  // so a change of either text must be made there as well. The date is formatted only if there is
  // one.
  return [
    ['Hasar Sebebi:', payment.lossReason],
    ['Ödeme Gerçekleştiren Kişi/Kuruluş:', payment.payeeRole],
    ['Ad Soyad / Ticari Unvan:', payment.payeeName],
    ['IBAN:', payment.bankAccountNumber],
    ['Ödeme Tarihi:', payment.paymentPostDate && shownDate(payment.paymentPostDate, 'DD-MM-YYYY')],
    ['Ödeme Durumu:', payment.paymentStatus],
    ['Net Ödenen:', payment.paymentTotalAmount],
    ...claimPaymentDetails.flatMap((item): [string, Value][] => {
      // Only this exact text counts as a payment. Any other type, and a missing one, is shown as a
      // deduction.
      const isPaid = item.paymentDetailType === 'Ödeme';
      // `flatMap` removes one level of nesting, so the outer list dissolves into the rows while
      // each pair stays whole.
      return [
        [isPaid ? 'Ödeme Tutarı:' : 'Kesinti Tutarı:', item.paymentDetailAmount],
        [isPaid ? 'Ödeme Tipi:' : 'Kesinti Nedeni:', item.paymentDetailReason],
      ];
    }),
  ];
}

/**
 * The texts are quoted in braces because JSX would drop the spaces at the ends of its lines, and
 * the words would then touch the links.
 */
const TramerNote = () => (
  <Text color="blueGrey" style={styles.note}>
    {'TRAMER’e yansıyacak tutarı '}
    <CenterLink />
    {' üzerinden veya 5664 SMS sorgu servisi üzerinden görüntüleyebilirsiniz. Detaylara '}
    <CenterLink />
    {' adresinden erişebilirsiniz.'}
  </Text>
);

/**
 * The address from the settings is both the text shown and the target opened, so the two cannot
 * differ.
 */
const CenterLink = () => (
  <Text role="link" color="primary" onPress={() => openAddress(settings.sites.insuranceCenter)}>
    {settings.sites.insuranceCenter}
  </Text>
);

interface AssistanceViewProps {
  assistance: IClaimAllDetails['claimAssistanceDetails'];
  /**
   * The page passes the navigation in, which keeps this view free of routes.
   */
  openTerms: () => void;
}

/** The car that replaces the damaged one. */
export const AssistanceView = ({ assistance, openTerms }: AssistanceViewProps) => (
  <>
    <Row label="İkame Araç Verilen Gün Süresi:" value={assistance?.numOfReqDay} />
    <Row label="İkame Araç Veriliş Tarihi:" value={assistance?.deliveryDate} />
    <Row label="İkame Araç İade Tarihi:" value={assistance?.vehicleReturnDate} />
    <Text color="blueGrey" style={styles.note}>
      {'İkame araç hizmeti koşullarına ilişkin detayları görüntülemek için '}
      <Text role="link" color="primary" onPress={openTerms} style={styles.link}>
        tıklayınız
      </Text>
      .
    </Text>
  </>
);

/**
 * The label may grow to 140 and then wraps, while the value takes the rest of the width and is
 * aligned right. `isStrong` changes the typography of the label only, not of the value.
 */
const Row = ({ label, value, isStrong }: { label: string; value: Value; isStrong?: boolean }) => (
  <View style={styles.row}>
    <Text typography={isStrong ? 'h5' : undefined} color="darkGreyBlue" style={styles.label}>
      {label}
    </Text>
    <Text color="blueGrey" style={styles.value}>
      {value}
    </Text>
  </View>
);

/**
 * `value` is used by the head of a damage line too, where it fills the room to the right of the
 * arrow.
 */
const styles = StyleSheet.create({
  block: { gap: 8, marginTop: 8 },
  row: { flexDirection: 'row', gap: 12 },
  label: { maxWidth: 140 },
  value: { flex: 1, textAlign: 'right' },
  note: { marginTop: 8 },
  link: { textDecorationLine: 'underline' },
});
