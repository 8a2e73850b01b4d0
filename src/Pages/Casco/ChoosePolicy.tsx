import { useFocusEffect } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { logInPurchase } from '../../controllers/purchaseLog';
import { eventkeys, SDKController } from '../../controllers/SDKController';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { ProposalCarousel } from '../../Purchase/ProposalCarousel';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import {
  findProduct,
  type ICascoProposal,
  useContact,
  useInsurance,
  useTempCascoStore,
} from '../../stores';
import { handOver } from './handOver';
import { proposalCard } from './proposalCard';

const sdk = new SDKController();

const USAGE_BASED = '762';
/** The package that covers can be added to. */
const EXTENSIBLE = '2';

/** The proposals for a vehicle. The customer takes one of them. */
export function ChoosePolicy({ navigation, route }: StackScreenProps<CascoRoutes, 'ChoosePolicy'>) {
  const [detail] = route.params.policyDetail;
  const identify = useIdentifier();
  const [index, setIndex] = useState(0);
  const [askedFor] = useState(() => useInsurance.getState().product);
  const { isFromLink, kormoBranchInfo } = useContact();
  const { proposals, setSelectedProposalIndex, ...purchase } = useTempCascoStore();
  const canAddCovers =
    purchase.isValidGlassDamageCover || purchase.isValidIncreasedFinancialResponsibility;

  // Who comes back has taken none of them yet: the next choice, or another car, begins as before.
  useFocusEffect(useCallback(() => useInsurance.getState().setProduct(askedFor), [askedFor]));

  const choose = () => {
    const proposal = proposals[index];
    // A second press, while the next screen is on its way, would count as another choice.
    if (!proposal || !navigation.isFocused()) return;
    logInPurchase('plan_type_selection', { plan_type: proposalCard(proposal).title });
    sdk.trackEvent(eventkeys.cascoOffer);

    nameProductOf(proposal);

    const isRenewal = 'policyTypeCode' in detail;
    if (!isRenewal && canAddCovers && proposal.packageType === EXTENSIBLE) {
      setSelectedProposalIndex(index);
      navigation.navigate('CollateralUpdate', { policyDetail: [detail] });
      return;
    }
    const isUsageBased = isRenewal && detail.policyTypeCode === USAGE_BASED;
    const payment = handOver(proposal, isUsageBased ? 'Tarvo Kasko' : undefined);
    navigation.navigate('Payment', {
      ...payment,
      requestData: { ...payment.requestData, policyTypeExtCode: String(askedFor.extCode) },
      policyTypeCode: proposal.policyTypeCode,
    });
  };

  return (
    <PurchaseStep step="Poliçe İşlemleri" button="Seç" onContinue={choose}>
      <ProposalCarousel
        {...identify('packageCarousel')}
        proposalArray={proposals.map(proposalCard)}
        tableTitle="Kasko Sigortası"
        selectedPackageIndex={setIndex}
      />
      {proposals[0]?.policyTypeCode === USAGE_BASED &&
        !isFromLink &&
        !kormoBranchInfo.branchCode && (
          <Text color="navyBlue" center style={styles.note}>
            Poliçeniz dijital satış kanalı üzerinden düzenlenmektedir.
          </Text>
        )}
    </PurchaseStep>
  );
}

/** From now on the purchase goes by the code of the chosen kind of casco. */
function nameProductOf({ policyTypeCode }: ICascoProposal) {
  const product = findProduct(policyTypeCode)?.product;
  if (product) {
    useInsurance.getState().setProduct({ ...product, extCode: Number(policyTypeCode) });
  }
}

const styles = StyleSheet.create({
  note: { paddingTop: 16 },
});
