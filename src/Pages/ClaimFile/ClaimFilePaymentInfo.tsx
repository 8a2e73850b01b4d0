/*
 * Shows what has been paid on one line of a claim, together with the file's grand total. The line
 * picked in the choice field supplies the id that readPayments asks with, and the answer becomes a
 * card for the total and one card per payment. Pressing the link on a card stores that payment in
 * state and opens a single window shared by the cards, where its items are listed too. While the
 * list is empty for whatever reason, TabNotice replaces the cards and is handed the whole reading.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { InfoWindow } from '../../Components/Overlays/InfoWindow';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { fireBaseController } from '../../controllers/fireBaseController';
import {
  getClaimPaymentDetails,
  type IClaimPayment,
  type IClaimPayments,
} from '../../services/claim';
import { useColors } from '../../theme';
import { Card } from './Card';
import { ClaimLineField, useClaimLine } from './ClaimLineField';
import { type ClaimFileProps, type ClaimKey, requestOf } from './claimKey';
import { InfoText } from './InfoText';
import { Payment } from './Payment';
import { TabNotice } from './TabNotice';
import { TabPage } from './TabPage';

/** What the insurer has paid on a claim, and to whom. */
export function ClaimFilePaymentInfo({ data, ...file }: ClaimFileProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const field = useClaimLine(data);
  const { line } = field;
  const reading = useReading(() => readPayments(file, line?.lineId), line?.lineId);
  // Without an answer the total is undefined and the list is empty, so nothing below has to check
  // whether the answer is there. The default also covers an answer that lacks the list.
  const { paymentGrandTotalAmount, claimAllPaymentDetails = [] } = reading.answer ?? {};
  // Stays while its window fades away.
  const [detailed, setDetailed] = useState<IClaimPayment>();
  // Closing changes only this flag. Clearing the payment as well would unmount the window at once.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <TabPage>
      <ClaimLineField {...field} />
      {claimAllPaymentDetails.length > 0 ? (
        <>
          {paymentGrandTotalAmount && (
            <Card>
              <InfoText
                strong={file.fileNumber}
                text=" nolu dosyadaki ödenen toplam miktar belirtilmektedir."
              />
              <Text
                typography="h3"
                color="primary"
                center
                style={[styles.total, { borderColor: primary }]}
              >
                Toplam Net Tutar: {paymentGrandTotalAmount}
              </Text>
            </Card>
          )}
          {claimAllPaymentDetails.map((payment, position) => (
            <Card
              // biome-ignore lint/suspicious/noArrayIndexKey: payments have no name of their own
              key={position}
              style={[styles.payment, { borderBottomColor: primary }]}
            >
              <Payment payment={payment} />
              <PressableOpacity
                {...identify(`payment:${position}`)}
                hitSlop={13}
                onPress={() => {
                  // Both updates land in the same render, so the window never opens with the
                  // payment of a card pressed earlier.
                  setDetailed(payment);
                  setIsOpen(true);
                }}
                style={styles.details}
              >
                <Text typography="h3" style={styles.detailsText}>
                  {'Tüm Ödeme Detayları >'}
                </Text>
              </PressableOpacity>
            </Card>
          ))}
          {detailed && (
            <InfoWindow
              isOpen={isOpen}
              title="Tüm Ödeme Detayları"
              close={identify('closePayment')}
              onClose={() => setIsOpen(false)}
            >
              <Payment payment={detailed} items={detailed.claimPaymentDetails} />
            </InfoWindow>
          )}
        </>
      ) : (
        <TabNotice of={reading} nothing="Bu hasar konusu için ödeme bulunmamaktadır." />
      )}
    </TabPage>
  );
}

/**
 * Without a line id, as for a claim that has no lines, this resolves to an empty list and neither
 * asks the backend nor logs.
 */
async function readPayments(file: ClaimKey, lineId?: string | number): Promise<IClaimPayments> {
  if (!lineId) return { claimAllPaymentDetails: [] };
  // The default also steps in when undefined is passed, so an answer without a grand total is
  // logged with an empty value, just like a failed request.
  const log = (value = '') =>
    fireBaseController().logEvents('odeme_bilgileri', { value, dosya_numarasi: file.fileNumber });
  try {
    const payments = await getClaimPaymentDetails({ ...requestOf(file), lineId });
    log(payments.paymentGrandTotalAmount);
    return payments;
  } catch (failure) {
    log();
    // Thrown on after logging, so that the reading learns of the failure. Swallowing it would
    // leave the reading with an undefined answer.
    throw failure;
  }
}

const styles = StyleSheet.create({
  total: { padding: 12, borderWidth: 1, borderRadius: 8 },
  payment: { borderBottomWidth: 6 },
  details: { alignSelf: 'flex-end' },
  detailsText: { color: '#018fec' },
});
