/*
 * Lists the open instalments of a policy to choose from and the paid ones to look at, and hands
 * the chosen ones to onPay. The two lists are split by status on each render, and the choice is
 * one number that the rows and the head of the list are derived from. That number does not follow
 * a change of the instalments, so the owner has to mount the component afresh when they change.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FadingScrollView } from '../../../Components/FadingScrollView';
import { FootButton } from '../../../Components/FootButton';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { isOneOf } from '../../../products';
import type { IPolicyInstallment } from '../../../services/policy';
import type { IPolicy } from '../../../stores';
import { logPolicyEvent } from '../logPolicyEvent';
import { InstallmentRow, PaidInstallmentListItem } from './InstallmentRow';
import { Receipts } from './Receipts';

/**
 * Compared as a string. Each other status, even an empty one, makes an instalment count as open.
 */
const PAID = '3';
/** An open instalment that has to be paid elsewhere, before any other. */
const PAID_ELSEWHERE = '8';

const NOTHING_OPEN = 'Ödenmemiş Faturanız Bulunmamaktadır';
const CHOOSE_ONE = 'Lütfen ödemek istediğiniz taksiti seçiniz.';

interface InstallmentsProps extends PropsWithChildren {
  policy: IPolicy;
  installments: IPolicyInstallment[];
  onPay: (chosen: IPolicyInstallment[]) => void;
}

/**
 * Open instalments are paid from the oldest on. So it is enough to know how many are chosen, and only
 * the last chosen one and the one after it can be pressed.
 */
export function Installments({ policy, installments, onPay, children }: InstallmentsProps) {
  const identify = useIdentifier();
  // Counted from the front of the open list. The presses keep it between 0 and open.length.
  const [count, setCount] = useState(0);
  // Filtering keeps the order and nothing is sorted here, so the oldest instalment comes first
  // only if the list arrives that way.
  const paid = installments.filter(({ status }) => status === PAID);
  const open = installments.filter(({ status }) => status !== PAID);
  // The two conditions differ in what they take away. A type of policy that is not paid here has
  // no button at the foot at all; a single instalment with PAID_ELSEWHERE leaves the button but
  // locks all rows, not just its own.
  const canPay = isOneOf('withDebtPayment', policy.policyType.extCode);
  const isBlocked = !canPay || open.some(({ status }) => status === PAID_ELSEWHERE);
  // Without the first condition an empty list would show its head as checked, since 0 equals 0.
  const areAllChosen = count > 0 && count === open.length;

  const pressContinue = () => {
    logPolicyEvent('bill_selection_click', policy);
    // With the instalments 2, 3 and 4 open and a count of 2, this hands over 2 and 3.
    onPay(open.slice(0, count));
  };

  // A press on a chosen row sets the count to its index and so gives it up; a press on the next
  // free row sets it to index + 1 and adds it. With a count of 2 out of 3, row 1 can go back to 1
  // and row 2 can go on to 3, while row 0 is locked, since giving it up would leave a gap. The
  // head switches between none and all.
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <FadingScrollView contentContainerStyle={styles.content}>
        {children}
        <Text typography="text14" color="blueGrey" style={styles.hint}>
          {isBlocked
            ? 'Poliçe ödemeniz kanalımız üzerinden yapılamamaktadır.'
            : 'Ödemek istediğiniz taksitleri seçebilirsiniz. Birden fazla seçim yapabilirsiniz'}
        </Text>
        <Receipts policy={policy} />

        <Text role="heading" typography="h2" color="navyBlue" style={styles.title}>
          Açık Faturalar
        </Text>
        <InstallmentRow
          {...identify('selectAll')}
          isHeader
          date="Tarih"
          amount="Tutar"
          isChosen={areAllChosen}
          disabled={isBlocked || open.length === 0}
          onPress={() => setCount(areAllChosen ? 0 : open.length)}
        />
        {open.map((installment, index) => (
          <InstallmentRow
            key={installment.installmentNumber}
            {...identify(`installment/${index}`)}
            date={installment.date}
            amount={amountOf(installment)}
            isChosen={index < count}
            disabled={isBlocked || (index !== count && index !== count - 1)}
            onPress={() => setCount(index < count ? index : index + 1)}
          />
        ))}
        {open.length === 0 && (
          <Text typography="text14" color="blueGrey" style={styles.none}>
            {NOTHING_OPEN}
          </Text>
        )}

        <Text role="heading" typography="h2" color="navyBlue" style={styles.title}>
          Ödenmiş Faturalar
        </Text>
        {paid.map((installment) => (
          <PaidInstallmentListItem
            key={installment.installmentNumber}
            date={installment.date}
            amount={amountOf(installment)}
          />
        ))}
        {paid.length === 0 && (
          <Text typography="text14" color="blueGrey" style={styles.none}>
            Ödenmiş Faturanız Bulunmamaktadır
          </Text>
        )}
      </FadingScrollView>
      {canPay && (
        <FootButton
          isFixed
          {...identify('continueButton')}
          innerText="Devam"
          disabled={count > 0}
          missing={isBlocked ? undefined : open.length > 0 ? CHOOSE_ONE : NOTHING_OPEN}
          onPress={pressContinue}
        />
      )}
    </SafeAreaView>
  );
}

/**
 * An amount of 100.1 in TRY becomes "100.1 ₺". With an empty currency, trim takes off the space
 * that would be left behind the number.
 */
const amountOf = ({ amount, currency }: IPolicyInstallment) =>
  `${amount} ${currency === 'TRY' ? '₺' : currency}`.trim();

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  content: { paddingHorizontal: 24, paddingTop: 12, paddingBottom: 24 },
  hint: { marginTop: 16 },
  title: { marginTop: 24, marginBottom: 8 },
  none: { paddingVertical: 12 },
});
