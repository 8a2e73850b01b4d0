/*
 * Offers the receipts of a policy behind one link, which opens a list from which a receipt can be
 * opened as a PDF. The receipts are read through useReading, and nothing is shown unless that
 * reading is ready. The list and the viewer each have a flag of their own, and choosing a receipt
 * closes the one and opens the other.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useReading } from '../../../Components/useReading';
import { ViewDoc } from '../../../Components/ViewDoc';
import { getPaymentPdf, type IPaymentReceipt } from '../../../services/policy';
import type { IPolicy } from '../../../stores';
import { useColors } from '../../../theme';
import { logPolicyEvent } from '../logPolicyEvent';
import { PdfListModal } from '../PdfListModal';

/** Where the insurer files what has been paid. */
const RECEIPT_TYPES = [2010528, 2010482];

/** The way to the receipts of a policy, if it has any. */
export function Receipts({ policy }: { policy: IPolicy }) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const { policyNumber, renewalNumber, endorsementNumber } = policy;
  // The default keeps answer a list even before there is one, so the mapping below needs no check
  // of its own.
  const { state, answer = [] } = useReading(() =>
    getPaymentPdf({
      documentTypeId: RECEIPT_TYPES,
      policyNumber,
      renewalNumber,
      endorsementNumber,
    }),
  );
  const [isListOpen, setIsListOpen] = useState(false);
  const [isReceiptOpen, setIsReceiptOpen] = useState(false);
  const [receipt, setReceipt] = useState('');
  // This has to stay below the hooks, as React needs the same ones in the same order on each
  // render. In any other state the link is left out without a notice, and the instalments around
  // it stay usable.
  if (state !== 'ready') return null;

  const openList = () => {
    setIsListOpen(true);
    logPolicyEvent('policy_payment_info', policy, { detail: 'Tüm Dekontları Görüntüle' });
  };
  // The content comes with the list as base64, so the receipt is opened from a data URI without
  // another request. React applies the three changes together, so the list goes in the same render
  // in which the viewer comes.
  const openReceipt = ({ documentBinaryData }: IPaymentReceipt) => {
    setReceipt(`data:application/pdf;base64,${documentBinaryData}`);
    setIsListOpen(false);
    setIsReceiptOpen(true);
  };
  return (
    <>
      <PressableOpacity {...identify('receipts')} onPress={openList} style={styles.link}>
        <Text typography="h3" color="primary">
          Tüm Dekontları Görüntüle
        </Text>
        <Icon name="Arrow-1-Right" size={16} color={primary} strokeWidth={10} />
      </PressableOpacity>
      <PdfListModal
        title="Dekontlarım"
        visible={isListOpen}
        setVisible={setIsListOpen}
        documents={answer.map((receipt) => ({ ...receipt, label: dateOf(receipt) }))}
        onItemPress={openReceipt}
      />
      <ViewDoc uri={receipt} showModal={isReceiptOpen} setShowModal={setIsReceiptOpen} />
    </>
  );
}

/**
 * "20270105987" becomes "2027 / 01 / 05": the pattern takes year, month and day and drops what
 * follows. A text that does not start with eight digits stays as it is, and an empty one becomes
 * "Dekont".
 */
const dateOf = ({ documentPIID }: IPaymentReceipt) =>
  documentPIID.replace(/^(\d{4})(\d\d)(\d\d).*/, '$1 / $2 / $3') || 'Dekont';

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
});
