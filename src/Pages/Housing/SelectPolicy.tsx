/*
 * Lists the customer's earthquake policies that are due and renews one at a press on its band. The
 * policies come from the store and are filtered while rendering, so the list follows the store. A
 * last card leads to the page where a policy is named by its number instead.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { MissingPolicies } from '../../Components/MissingPolicies';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useOneAtATime } from '../../Components/useOneAtATime';
import type { DaskRoutes } from '../../navigation/routes/dask';
import { usePurchaseStep } from '../../Purchase/usePurchaseStep';
import { products } from '../../products';
import { type IPolicy, usePolicies } from '../../stores';
import { CommonStyles, useColors } from '../../theme';
import { BLUE, RenewalBand } from './RenewalBand';
import { useDaskRenewal } from './useDaskRenewal';

/** The earthquake insurances that are due. Any other is renewed by its number. */
export function SelectPolicy({ navigation }: StackScreenProps<DaskRoutes, 'SelectPolicy'>) {
  const identify = useProductIdentifier();
  const { primary } = useColors();
  const renew = useDaskRenewal();
  // One runner serves all the cards. With one per card, its limit would no longer span presses on
  // different policies.
  const run = useOneAtATime();
  // The residence group can hold other kinds of policy as well, hence the filter below. It comes
  // before the numbering, so positions count only the policies shown.
  const { activePolicies } = usePolicies();
  usePurchaseStep('Adres Seçimi');

  return (
    <ScrollPageContainer style={styles.page}>
      {activePolicies.RESIDENCE.filter(isDueDask).map((policy, index) => (
        <DuePolicy
          key={policy.policyNumber}
          policy={policy}
          position={index}
          onRenew={() => run(() => renew(policy.policyNumber))}
        />
      ))}
      <MissingPolicies />
      <PressableOpacity
        {...identify('policyNumberCard')}
        onPress={() => navigation.navigate('PolicyNumber')}
        style={[styles.card, styles.byNumber]}
      >
        <Text typography="h3" color="darkGreyBlue" style={styles.text}>
          Poliçe numarasıyla yenileme yapmak istiyorum.
        </Text>
        <Icon name="Arrow-2-Right" size={24} color={primary} strokeWidth={12} />
      </PressableOpacity>
    </ScrollPageContainer>
  );
}

/**
 * The policy's code is converted to a number because the strict comparison would never match a
 * text with a number. A code that is not numeric becomes NaN, which equals nothing, and the policy
 * is left out.
 */
const isDueDask = ({ inRenewalPeriod, policyType }: IPolicy) =>
  inRenewalPeriod && Number(policyType.extCode) === products.dask.extCode;

/**
 * The position starts at 0 and serves only to tell the cards' identifiers apart.
 */
interface DuePolicyProps {
  policy: IPolicy;
  position: number;
  onRenew: () => unknown;
}

function DuePolicy({ policy, position, onRenew }: DuePolicyProps) {
  const identify = useProductIdentifier();
  // Every card gets the same base name from the hook, so the position is appended: the first ends
  // in ":0", the second in ":1". The band takes it both as test id and as accessibility label.
  const name = `${identify('registeredPolicyCard').testID}:${position}`;
  return (
    <View style={styles.card}>
      <View style={styles.address}>
        <Text typography="h3" color="darkGreyBlue">
          Kayıtlı Adresiniz
        </Text>
        <Text color="blueGrey">Adres: {policy.information}</Text>
      </View>
      <RenewalBand
        testID={name}
        accessibilityLabel={name}
        reminder="Adrese ait yenilemesi gelen poliçeniz bulunuyor!"
        onPress={onRenew}
      />
    </View>
  );
}

/**
 * The byNumber style comes after card in the style array, so its values win where both set the
 * same property. Its lower border repeats the colour of the bands on the other cards.
 */
const styles = StyleSheet.create({
  page: { gap: 20, paddingTop: 8 },
  card: { ...CommonStyles.card },
  address: { gap: 8, padding: 16 },
  byNumber: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderBottomWidth: 4,
    borderBottomColor: BLUE,
  },
  text: { flex: 1 },
});
