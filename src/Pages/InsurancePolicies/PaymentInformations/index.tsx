/*
 * Reads the instalments of one policy and shows them for payment, or a notice while there are none
 * to show. PolicyPayments does the reading and passes what the customer chose, with the
 * paymentCacheId of the same answer, on to payDebt. Before that it notes that a return is
 * expected, so that the next focus reads the instalments again. The same head stands above the
 * notice and the list.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PolicyAssets } from '../../../Components/PolicyAssets';
import { ReadingNotice } from '../../../Components/ReadingNotice';
import { TermRing } from '../../../Components/TermRing';
import { Text } from '../../../Components/Text';
import { useOwnPolicy } from '../../../Components/useOwnPolicy';
import { useReading } from '../../../Components/useReading';
import { getPolicyDate } from '../../../GlobalFunctions';
import type { PaymentInformationsParams } from '../../../navigation/routes/policies';
import { getInstallmentsOf, type IPolicyInstallment } from '../../../services/policy';
import { type IPolicy, useContact } from '../../../stores';
import { CommonStyles, legible } from '../../../theme';
import { Installments } from './Installments';
import { payDebt } from './payDebt';

interface PaymentInformationsPageProps {
  route: { params: PaymentInformationsParams };
}

/** The instalments of one policy: what has been paid, and what can be paid here. */
export default function PaymentInformationsPage({
  route: { params },
}: PaymentInformationsPageProps) {
  const { policy, opening } = useOwnPolicy(params);
  // A changed opening mounts the component afresh, and its reading with it, so the instalments of
  // an earlier policy do not stay on the screen.
  return policy && <PolicyPayments key={opening} policy={policy} term={params} />;
}

interface PolicyPaymentsProps {
  policy: IPolicy;
  term: PaymentInformationsParams;
}

function PolicyPayments({ policy, term }: PolicyPaymentsProps) {
  // The tckn is taken from the store at the moment of reading. The component does not subscribe to
  // it, so a change of the contact does not render it again by itself.
  const reading = useReading(() => getInstallmentsOf(policy, useContact.getState().tckn));
  // Until there is an answer, the empty object makes both values undefined instead of letting the
  // destructuring throw.
  const { policyInstallmentDtoList: installments, paymentCacheId } = reading.answer ?? {};
  const expectPayment = useReturnFromPayment(reading.again);
  const head = <PolicyHead policy={policy} term={term} />;

  // True for a missing answer as well as for an empty list. ReadingNotice gets the whole reading
  // to tell these apart, so that a failed one is not reported as no instalments.
  if (!installments?.length) {
    return (
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          {head}
          <ReadingNotice of={reading} nothing="Ödeme işleminiz bulunmamaktadır." />
        </ScrollView>
      </SafeAreaView>
    );
  }
  return (
    <Installments
      // What has been chosen of other instalments does not count.
      key={installments.map(({ status }) => status).join()}
      policy={policy}
      installments={installments}
      onPay={(chosen: IPolicyInstallment[]) => {
        // Comes first because payDebt opens another screen: the mark has to be set before this
        // page can get the focus back.
        expectPayment();
        return payDebt({ policy, installments: chosen, paymentCacheId });
      }}
    >
      {head}
    </Installments>
  );
}

/** Who comes back from the payment may have paid, though he has not heard of it. */
function useReturnFromPayment(readAgain: () => void) {
  // A ref and not state, since setting it should not render anything, and the focus has to see its
  // latest value.
  const isAwaited = useRef(false);
  const comeBack = useEffectEvent(() => {
    // The first focus, when the page opens, finds false here and so does not read a second time.
    // Clearing the mark afterwards makes one payment cause one new reading.
    if (isAwaited.current) readAgain();
    isAwaited.current = false;
  });
  // useFocusEffect runs its callback again whenever it is a new function, so the empty list of
  // dependencies keeps it the same. The effect event still calls the latest readAgain.
  useFocusEffect(useCallback(() => comeBack(), []));
  return () => {
    isAwaited.current = true;
  };
}

function PolicyHead({ policy, term }: PolicyPaymentsProps) {
  const { startDate, endDate, policyGroup } = policy;
  // The first letter of timeLeft is raised by Turkish rules, where i becomes İ and not I. An empty
  // text stays empty. For the ring, policyDate is set after the spread, so the value worked out
  // from the policy's own dates replaces one that term may carry.
  const { color, timeLeft } = term;
  return (
    <>
      <View style={styles.head}>
        <View style={styles.dates}>
          <Text color="darkGreyBlue">
            Başlangıç Tarihi: <Text typography="h5">{startDate}</Text>
          </Text>
          <Text color="darkGreyBlue">
            Bitiş Tarihi: <Text typography="h5">{endDate}</Text>
          </Text>
          <PolicyAssets policyType={policyGroup} policy={policy} />
        </View>
        <View style={styles.term}>
          <TermRing {...term} policyDate={getPolicyDate(startDate, endDate)} size={56} />
          <Text typography="h6" center style={{ color: legible(color) }}>
            {timeLeft.charAt(0).toLocaleUpperCase('tr') + timeLeft.slice(1)}
          </Text>
        </View>
      </View>
      <View style={CommonStyles.hr} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  content: { flexGrow: 1, paddingHorizontal: 24, paddingTop: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 16 },
  dates: { flex: 1, gap: 6 },
  term: { width: 80, alignItems: 'center', gap: 4 },
});
