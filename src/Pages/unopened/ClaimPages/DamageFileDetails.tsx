/*
 * Shows one part of a claim record that the route brings along, chosen by `info`. The record
 * itself is not read again: only the progress of the claim is asked from the service, and its
 * steps go into a header above the card. The card holds the title, the claim number and the view
 * that fits `info`. A value of `info` that matches none of the four leaves the card with its
 * headings alone.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { ClaimProgressHeader } from '../../../Components/ClaimProgressHeader';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import { useReading } from '../../../Components/useReading';
import type { HomeRoutes } from '../../../navigation/routes';
import { getClaimProgressStepByClaimNumber } from '../../../services/claim';
import { awaited } from '../../../stores/areas';
import { CommonStyles, useColors } from '../../../theme';
import { claimSteps } from '../../ClaimFile/claimSteps';
import { InfoText } from '../../ClaimFile/InfoText';
import { AssistanceView, ClaimView, ExpertView, PaymentView } from './views';

/** One part of what is known about a claim. */
export default function DamageFileDetails({
  navigation,
  route: {
    params: { claimDetails: claim, info, title },
  },
}: StackScreenProps<HomeRoutes, 'DamageFileDetails'>) {
  const { primary } = useColors();
  const { claimNumber } = claim;
  // The claim number is both in the request and the second argument of the reading. Keep the two
  // in step if the request comes to depend on more.
  const progress = useReading(
    (area) => awaited(() => getClaimProgressStepByClaimNumber({ claimNumber, lineId: '0' }), area),
    claimNumber,
  );
  // Worked out on each render from whatever answer there is. The header is drawn only when this
  // yields steps, so the card does not wait for the service.
  const steps = claimSteps(progress.answer);
  // Assistance differs in more than its view: it hides the progress header and puts its status
  // summary above the card.
  const isAssistance = info === 'claimAssistanceDetails';
  // May be missing. The total is shown only if the list of payments is there too, not for a total
  // alone.
  const payments = claim.claimExtendedPaymentDetails;
  return (
    <ScrollPageContainer style={styles.page}>
      {steps.progressArray.length > 0 && !isAssistance && <ClaimProgressHeader {...steps} />}
      <Picture group="insurancePolicy" name="carDeliver" style={styles.picture} />
      {isAssistance && <InfoText text={claim.claimAssistanceDetails?.statusGroupSummary ?? ''} />}
      <View style={[styles.card, { borderBottomColor: primary }]}>
        <Text role="heading" typography="h2" color="darkGreyBlue">
          {title}
        </Text>
        <Text typography="h5" color="primary">
          DOSYA NO : {claimNumber}
        </Text>
        {info === 'claimPaymentDetails' && payments?.claimAllPaymentDetails && (
          <Text typography="h5" color="primary">
            TOPLAM NET ÖDENEN : {payments.paymentGrandTotalAmount}
          </Text>
        )}
        {info === 'claimDetails' && <ClaimView claim={claim.claimDetails} />}
        {info === 'expertDetails' && (
          <ExpertView firms={claim.claimExpertServiceDetails?.expertServiceDetails} />
        )}
        {info === 'claimPaymentDetails' && (
          <PaymentView payments={payments?.claimAllPaymentDetails} />
        )}
        {isAssistance && (
          <AssistanceView
            assistance={claim.claimAssistanceDetails}
            openTerms={() => navigation.navigate('VehicleAssistanceInfo')}
          />
        )}
      </View>
    </ScrollPageContainer>
  );
}

/**
 * The shared card style is spread last, so where it names the same keys it wins over the gap,
 * padding and border width here. The border colour is added during rendering and wins over both.
 */
const styles = StyleSheet.create({
  page: { gap: 20 },
  picture: { alignSelf: 'center' },
  card: {
    gap: 8,
    padding: 16,
    borderBottomWidth: 6,
    ...CommonStyles.card,
  },
});
