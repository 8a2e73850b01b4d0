/*
 * Sums up the purchase before payment: the selling agency, the covers and the total. Plan,
 * premiums, IMEI and agencies are all read from the temporary phone store, so the earlier steps
 * must have filled it. Continuing creates the proposal and hands it to Payment. Changing the
 * agency leads through ChooseAgency, which writes to the same store and comes back here.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { heard } from '../../navigation/heard';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { handOver } from '../../Purchase/handOver';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { createProposal } from '../../services/phone';
import { type IInstallmentOption, useTempPhoneStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles, useColors } from '../../theme';
import { ownAgency } from './agencies';
import { agencyForPhone, insuredDevice } from './phoneRequest';

/**
 * Each text is also the React key of its row, so no two may be equal.
 */
const covers = [
  'Ekran Kırılması',
  'Ekran kırılması ile zarar görebilecek ekrana entegre parçaların onarımı ve değişimi',
];

/** What the customer is about to buy, from whom and for how much. */
export function PolicyInfo({ navigation }: StackScreenProps<PhoneRoutes, 'PolicyInfo'>) {
  const area = useArea();
  const { premiumInfo, selectedPlan, imei } = useTempPhoneStore();
  // Any number other than 1 takes the twelve-instalment premium. The total is for display only;
  // the proposal request is not given it.
  const total =
    selectedPlan === 1 ? premiumInfo.oneInstallmentPremium : premiumInfo.twelveInstallmentPremium;

  const createProposalForDevice = async () => {
    // Uses the same two helpers as the premium request in PhoneModel, now with the chosen plan and
    // the IMEI.
    const proposal = await heard(() =>
      createProposal({
        _ICreateProposalRequest: insuredDevice(area, selectedPlan, imei),
        agencyCode: agencyForPhone(area),
      }),
    );
    // Without a proposal the customer stays on this screen, and Payment does not open.
    if (!proposal) return;
    // A list of one, since the plan was settled earlier: 12 gives '12 Taksit' and 1 gives 'Peşin'.
    // It is placed after the spread proposal below, so it replaces a field of the same name there.
    const availableInstallments = [wayToPay(selectedPlan)];
    navigation.navigate(
      'Payment',
      handOver(area, 'Cep Telefonu Sigortası', { ...proposal, availableInstallments }),
    );
  };

  return (
    <PurchaseStep step="Poliçe Bilgileri" control="continue" onContinue={createProposalForDevice}>
      <SellingAgency onChange={() => navigation.navigate('ChooseAgency', knownAgencies)} />
      <View style={styles.card}>
        <Text role="heading" typography="h2" color="primary">
          Dravo Sigortası
        </Text>
        <View style={CommonStyles.hr} />
        {covers.map((cover) => (
          <View key={cover} style={styles.row}>
            <Text typography="text14" color="darkGreyBlue" style={styles.grow}>
              {cover}
            </Text>
            <Text typography="h4" color="darkGreyBlue">
              Yılda 2 kez
            </Text>
          </View>
        ))}
        <View style={CommonStyles.hr} />
        <View style={styles.row}>
          <Text typography="h2" color="darkGreyBlue" style={styles.grow}>
            Toplam Tutar
          </Text>
          <Amount typography="h2" color="primary" text={`${total} ₺`} />
        </View>
      </View>
    </PurchaseStep>
  );
}

/**
 * With both flags false, ChooseAgency lists the agencies that it derives from the stored agency
 * and the active policies, without a search field.
 */
const knownAgencies = { onlyOne: false, cityChosen: false } as const;

/** A customer who belongs to no agency may choose one. */
function SellingAgency({ onChange }: { onChange: () => void }) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const { currentAgency, dorvanAgency } = useTempPhoneStore();
  // An empty code means that no agency is set, and the app's own is named instead. This changes
  // the display only, not the store.
  const { value } = currentAgency.extCode ? currentAgency : ownAgency;
  // Looks at dorvanAgency and not at the current one, so a customer who picked an agency himself
  // can still change it. With a code such as '110577' from his link the row is disabled and loses
  // its arrow.
  const isFree = !dorvanAgency.extCode;
  return (
    <PressableOpacity
      {...identify('agency')}
      disabled={!isFree}
      onPress={onChange}
      style={[styles.card, styles.row]}
    >
      <View style={styles.grow}>
        <Text typography="h5" color="blueGrey">
          ACENTE
        </Text>
        <Text typography="h2" color="darkGreyBlue">
          {value}
        </Text>
      </View>
      {isFree && <Icon name="Arrow-1-Right" size={20} color={primary} strokeWidth={12} />}
    </PressableOpacity>
  );
}

/** The customer has chosen it already. What it costs is the price of the proposal. */
const wayToPay = (instalments: number): IInstallmentOption => ({
  detailValue: String(instalments),
  value: instalments === 1 ? 'Peşin' : `${instalments} Taksit`,
  extCode: '20000001',
  mainDescriptionExtCode: null,
});

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, gap: 12, marginTop: 8, marginBottom: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  grow: { flex: 1 },
});
