import { useFocusEffect } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useState } from 'react';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { PackageStep } from '../../Purchase/PackageStep';
import { productOfType, products } from '../../products';
import { type ICascoProposal, useInsurance, useTempCascoStore } from '../../stores';
import { type Area, useArea } from '../../stores/areas';
import { cascoPayment } from './cascoPayment';
import { proposalCard } from './proposalCard';

/** The package that covers can be added to. */
const EXTENSIBLE = '2';

/** The proposals for a vehicle. The customer takes one of them. */
export function ChoosePolicy({ navigation, route }: StackScreenProps<CascoRoutes, 'ChoosePolicy'>) {
  const area = useArea();
  const [detail] = route.params.policyDetail;
  const { product, setProduct } = useInsurance();
  const [askedFor] = useState(product);
  const { proposals, setSelectedProposalIndex, ...purchase } = useTempCascoStore();
  const canAddCovers =
    purchase.isValidGlassDamageCover || purchase.isValidIncreasedFinancialResponsibility;

  // Who comes back has taken none of them yet: the next choice, or another car, begins as before.
  useFocusEffect(useCallback(() => setProduct(askedFor), [askedFor, setProduct]));

  const choose = (proposal: ICascoProposal, position: number) => {
    nameProductOf(area, proposal);

    const isRenewal = 'policyTypeCode' in detail;
    if (!isRenewal && canAddCovers && proposal.packageType === EXTENSIBLE) {
      setSelectedProposalIndex(position);
      navigation.navigate('CollateralUpdate', { policyDetail: [detail] });
      return;
    }
    const title = isRenewal && isUsageBased(detail) ? 'Tarvo Kasko' : 'Kasko Sigortası';
    const payment = cascoPayment(area, title, proposal);
    navigation.navigate('Payment', {
      ...payment,
      requestData: { ...payment.requestData, policyTypeExtCode: String(askedFor.extCode) },
    });
  };

  return (
    <PackageStep
      proposals={proposals}
      cardOf={proposalCard}
      tableTitle="Kasko Sigortası"
      onChoose={choose}
      attribution="cascoOffer"
      isSoldDigitally={proposals[0] && isUsageBased(proposals[0])}
    />
  );
}

const isUsageBased = ({ policyTypeCode }: ICascoProposal) =>
  Number(policyTypeCode) === products.tarvoCasco.extCode;

/** From now on the purchase goes by the code of the chosen kind of casco. */
function nameProductOf(area: Area, { policyTypeCode }: ICascoProposal) {
  const product = productOfType(policyTypeCode);
  if (product) {
    useInsurance.in(area).setProduct({ ...product, extCode: Number(policyTypeCode) });
  }
}
