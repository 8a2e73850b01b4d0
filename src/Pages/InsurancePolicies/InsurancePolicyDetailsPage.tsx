/*
 * Shows one policy: what it is, for whom and for how long, above its dates, its agent and a menu.
 * The page turns the route's parameters into a policy through useOwnPolicy and shows nothing while
 * there is none; PolicyDetails then lays out the screen. Whether the policy is due for renewal is
 * worked out once there and handed to Head, so the pill and the row with the plate appear
 * together. The parameters travel along with the policy, because the colour and the remaining time
 * come from them and not from the policy.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '../../Components/Icon';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { PageContainer } from '../../Components/PageContainer';
import { PolicyAssets } from '../../Components/PolicyAssets';
import { RadiusButton } from '../../Components/RadiusButton';
import { ScreenTitle } from '../../Components/ScreenTitle';
import { TermRing } from '../../Components/TermRing';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOwnPolicy } from '../../Components/useOwnPolicy';
import { plateOfPolicy } from '../../GlobalFunctions';
import { RenewalRouter } from '../../journeys/RenewalRouter';
import { goBackOnce } from '../../navigation';
import type { IPolicyDetailsParams, PolicyGroupRoutes } from '../../navigation/routes/policies';
import { isDueForRenewal } from '../../products/usageBasedCasco';
import { type IPolicy, useContact } from '../../stores';
import { useArea } from '../../stores/areas';
import { GlobalFonts, legible } from '../../theme';
import { toTurkishTitleCase } from '../../toTurkishTitleCase';
import { PolicyMenu } from './PolicyMenu';

/** Where the pages before and after this one have their titles. */
const HEADER_TITLE_TOP = 40;

/** One policy, and what the customer can do with it. */
export function InsurancePolicyDetailsPage({
  route: { params },
}: StackScreenProps<PolicyGroupRoutes, 'InsurancePolicyDetailsPage'>) {
  const { policy, opening } = useOwnPolicy(params);
  // When opening changes, the new key makes React mount the details afresh, so no state kept below
  // them carries over from an earlier opening. Without a policy they are not mounted at all, so
  // everything below can count on having one.
  return policy && <PolicyDetails key={opening} policy={policy} params={params} />;
}

/**
 * By the time these are passed, useOwnPolicy has already found the policy. The parameters still go
 * along, for the colour, the ring and the remaining time in Head, and PolicyMenu gets them whole.
 */
interface PolicyDetailsProps {
  policy: IPolicy;
  params: IPolicyDetailsParams;
}

function PolicyDetails({ policy, params }: PolicyDetailsProps) {
  // A hook cannot be called from a press handler, so the area is read while rendering and the
  // handler closes over it.
  const area = useArea();
  const identify = useIdentifier();
  // The width of the renewal button follows the window: 360 / 1.2 gives 300. The hook renders
  // again when the window changes its size.
  const { width } = useWindowDimensions();
  // The inset is taken off HEADER_TITLE_TOP to get the padding above the content, which is never
  // less than 8. An inset of 24 leaves 40 - 24 = 16; one of 47 would give -7 and so gets 8.
  const { top } = useSafeAreaInsets();
  // The dates are shown as the texts they are, without being parsed. The agent's name is trimmed,
  // so it has to be a string, even if an empty one.
  const { startDate, endDate, agentName } = policy;
  const isRenewedHere = isDueForRenewal(policy);

  return (
    <PageContainer noHorizontalPadding>
      <ScrollView
        contentContainerStyle={[styles.page, { paddingTop: Math.max(HEADER_TITLE_TOP - top, 8) }]}
      >
        <Head policy={policy} params={params} isRenewedHere={isRenewedHere} />
        <View style={styles.line} />
        <View>
          <Row label="Başlangıç Tarihi" value={startDate} />
          <Row label="Bitiş Tarihi" value={endDate} />
          <Row label="Acente" value={agentName.trim()} />
          {isRenewedHere && <Row label="Plaka" value={plateOfPolicy(policy.assets)} />}
        </View>
        {isRenewedHere && (
          <RadiusButton
            {...identify('renewPolicy')}
            innerText="Poliçemi Yenile"
            disabled
            width={width / 1.2}
            onPress={() =>
              RenewalRouter(area).handleRenewalPressWithPolicyExtCodeAndNumber(
                policy.policyType.extCode,
                policy.policyNumber,
              )
            }
          />
        )}
        <PolicyMenu policy={policy} params={params} />
      </ScrollView>
    </PageContainer>
  );
}

interface HeadProps extends PolicyDetailsProps {
  /**
   * Passed down instead of being worked out again, so that the pill in the head cannot disagree
   * with the row for the plate below it.
   */
  isRenewedHere: boolean;
}

/**
 * The left column says what is insured and for whom, the right one holds the close button and the
 * term. They share the width three to two. A press on the title leaves the page just as the close
 * button does.
 */
function Head({ policy, params, isRenewedHere }: HeadProps) {
  const identify = useIdentifier();
  // The name is that of the contact in the store, not one read from the policy.
  const { name, lastName } = useContact();
  const { policyName, policyNumber, policyGroup } = policy;
  const { color, timeLeft } = params;
  // Text needs more contrast than a shape does, so the policy number and the remaining time use
  // the colour that legible returns, while the thin rule between number and name keeps the colour
  // as it came.
  const textColor = legible(color);
  return (
    <View style={styles.head}>
      <View style={styles.left}>
        <ScreenTitle
          {...identify('policyName')}
          typography="h1Small"
          color="navyBlue"
          onPress={goBackOnce}
          style={styles.name}
        >
          {toTurkishTitleCase(policyName)}
        </ScreenTitle>
        <Text typography="h3Extra" style={{ color: textColor }}>
          POLİÇE NO: {policyNumber}
        </Text>
        <View style={[styles.rule, { backgroundColor: color }]} />
        <Text typography="h3" color="darkGreyBlue">
          {name} {lastName}
        </Text>
        <PolicyAssets policyType={policyGroup} policy={policy} />
        {isRenewedHere && (
          <View style={styles.pill}>
            <Icon name="Info" size={14} color="white" />
            <Text typography="h6Extra" color="white">
              Yenilemeniz bulunmaktadır.
            </Text>
          </View>
        )}
      </View>
      <View style={styles.right}>
        <CloseButton {...identify('close')} onPress={goBackOnce} />
        <View style={styles.term}>
          <TermRing {...params} size={88} />
          <Text typography="h3" center style={{ color: textColor }}>
            {timeLeft}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The value may shrink and is aligned to the right, so a long one, such as an agent's name, wraps
 * inside the row instead of running past its edge.
 */
const Row = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Text typography="text14" color="blueGrey">
      {label}
    </Text>
    <Text typography="h3" color="darkGreyBlue" style={styles.value}>
      {value}
    </Text>
  </View>
);

/**
 * The pill sets alignSelf because a column stretches its children: without it the pill would be as
 * wide as the column and not as its words. Its colour does not depend on the policy, so legible is
 * called for it just once, when the module loads.
 */
const styles = StyleSheet.create({
  page: { gap: 20, padding: 24 },
  head: { flexDirection: 'row' },
  left: { flex: 3, gap: 4 },
  name: { ...GlobalFonts.extraBold },
  rule: { width: 39, height: 2, marginVertical: 6, opacity: 0.3 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    marginTop: 8,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 13,
    backgroundColor: legible('#FFB94A'),
  },
  right: { flex: 2, justifyContent: 'space-between', gap: 16 },
  term: { alignItems: 'center', gap: 8 },
  line: { height: 1, backgroundColor: '#e8eaf0' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 4 },
  value: { flexShrink: 1, textAlign: 'right' },
});
