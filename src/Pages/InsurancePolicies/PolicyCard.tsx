/*
 * Draws one policy as a card with its name, number, assets and remaining term, and leads on to its
 * details or its renewal. One colour is settled first, from the group or from the policy having
 * ended, and is then passed to the ring, the rule, the border and the details page, so that they
 * agree. A press on the details stores the policy as the selected one, navigates and logs, in that
 * order. The renewal banner takes the place of the coloured lower border while the policy is in
 * its renewal period.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PolicyAssets } from '../../Components/PolicyAssets';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { TermRing } from '../../Components/TermRing';
import { Text } from '../../Components/Text';
import { region, useIdentifier } from '../../Components/useIdentifier';
import { useOneAtATime } from '../../Components/useOneAtATime';
import { readDay } from '../../dayjs';
import { policyDetailsParams } from '../../journeys/policyDetails';
import { RenewalRouter } from '../../journeys/RenewalRouter';
import type { PolicyGroupRoutes } from '../../navigation/routes/policies';
import { renewalOf } from '../../products';
import { type IPolicy, useSelectedPolicy } from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles, GlobalFonts, legible } from '../../theme';
import { logPolicyEvent } from './logPolicyEvent';

interface PolicyCardProps {
  policy: IPolicy;
  groupColor: string;
  /**
   * Becomes part of the identifiers, for example `policyCard/0` and `policyDetails/0`, so two
   * cards on one screen need different positions.
   */
  position: number;
}

export function PolicyCard({ policy, groupColor, position }: PolicyCardProps) {
  const area = useArea();
  const identify = useIdentifier();
  const navigation = useNavigation<NavigationProp<PolicyGroupRoutes>>();
  const { policyName, policyNumber, policyGroup, startDate, inRenewalPeriod } = policy;
  // An ended policy turns grey whatever its group. The value also travels in `params`, so the
  // details page opens in the same grey.
  const color = hasEnded(policy) ? 'rgb(193, 194, 202)' : groupColor;
  // Used for the texts, the arrow and the background of the banner, while the border and the rule
  // take `color` as it is.
  const textColor = legible(color);
  // `color` is spread last so that it wins over a colour that `policyDetailsParams` might bring.
  // The ring and the details page read the same object and therefore show the same term.
  const params = { ...policyDetailsParams(policy), sharedElementTranstion: true, color };

  const showDetails = () => {
    // Stored before navigating, so that the policy is already selected in this area when the
    // details page first reads it.
    useSelectedPolicy.in(area).setPolicy(policy);
    navigation.navigate('InsurancePolicyDetailsPage', params);
    logPolicyEvent('my_policies_selection', policy, {
      status: policy.isActive ? 'Güncel' : 'Geçmiş',
    });
  };

  // The thick lower border is left out in the renewal period, since the banner then closes the
  // card with a coloured area of its own.
  return (
    <View
      {...region(identify(`policyCard/${position}`))}
      style={[styles.card, !inRenewalPeriod && { borderBottomWidth: 10, borderBottomColor: color }]}
    >
      <View style={styles.content}>
        <View style={styles.left}>
          <Text color="navyBlue" role="heading" style={styles.name}>
            {policyName}
          </Text>
          <Text typography="h5Extra" style={{ color: textColor }}>
            POLİÇE NO: {policyNumber}
          </Text>
          <View style={[styles.rule, { backgroundColor: color }]} />
          <PolicyAssets policyType={policyGroup} policy={policy} />
        </View>
        <View style={styles.right}>
          <TermRing {...params} size={64} />
          <Text typography="h5" center style={{ color: textColor }}>
            {params.timeLeft}
          </Text>
        </View>
      </View>
      <PressableOpacity
        {...identify(`policyDetails/${position}`)}
        onPress={showDetails}
        style={styles.details}
      >
        <Text typography="h3" style={{ color: textColor }}>
          Detaylar
        </Text>
        <Icon name="Arrow-1-Right" size={16} color={textColor} strokeWidth={10} />
      </PressableOpacity>
      {inRenewalPeriod && <RenewalBanner policy={policy} color={textColor} position={position} />}
      {readDay(startDate).isAfter(Date.now()) && (
        <View style={styles.toCome}>
          <Icon name="Info" size={16} color="#1099FF" />
          <Text color="navyBlue" style={styles.notice}>
            Poliçeniz {startDate} tarihinde aktif olacaktır.
          </Text>
        </View>
      )}
    </View>
  );
}

interface RenewalBannerProps {
  policy: IPolicy;
  /**
   * The text colour of the card, which serves here as the background behind white text.
   */
  color: string;
  position: number;
}

/**
 * Warns that the term is running out for as long as the policy is in its renewal period, even if
 * it cannot be renewed here. In that case the area is disabled and the invitation to tap is
 * missing, so the two must keep depending on the same `canRenew`.
 */
function RenewalBanner({ policy, color, position }: RenewalBannerProps) {
  const area = useArea();
  const identify = useIdentifier();
  const run = useOneAtATime();
  const canRenew = isRenewable(policy);
  return (
    <PressableOpacity
      {...identify(`policyRenewal/${position}`)}
      disabled={!canRenew}
      onPress={() =>
        run(() =>
          RenewalRouter(area).handleRenewalPressWithPolicyExtCodeAndNumber(
            policy.policyType.extCode,
            policy.policyNumber,
          ),
        )
      }
      style={[styles.banner, { backgroundColor: color }]}
    >
      <Icon name="Info" size={26} color="white" />
      <View style={styles.notice}>
        <Text typography="h3" color="white">
          Poliçenizin süresi dolmak üzere!
        </Text>
        {canRenew && <Text color="white">Yenilemek için bu alana dokunun.</Text>}
      </View>
    </PressableOpacity>
  );
}

/**
 * A policy that is still active but ends today counts as ended, because `readDay` gives a moment
 * of that day which has already passed. One that ends tomorrow keeps the colour of its group.
 */
const hasEnded = ({ endDate, isActive }: IPolicy) =>
  !isActive || readDay(endDate).valueOf() <= Date.now();

/**
 * All three must hold: the period has come, renewal is not switched off for this policy, and
 * `renewalOf` knows a renewal for it. The banner itself needs only the first.
 */
const isRenewable = (policy: IPolicy) =>
  policy.inRenewalPeriod && !policy.disablePolicyRenewal && renewalOf(policy) !== undefined;

const styles = StyleSheet.create({
  card: {
    ...CommonStyles.card,
  },
  content: { flexDirection: 'row', gap: 12, padding: 16, paddingBottom: 0 },
  left: { flex: 1 },
  name: { ...GlobalFonts.extraBold, fontSize: 16 },
  rule: { width: 39, height: 2, marginVertical: 8, opacity: 0.3 },
  right: { width: 84, alignItems: 'center', gap: 6 },
  details: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 4,
    padding: 16,
    paddingTop: 12,
  },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  toCome: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    margin: 16,
    marginTop: 0,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: '#eff8fe',
  },
  notice: { flexShrink: 1 },
});
