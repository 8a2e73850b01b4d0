import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { EmptyList } from '../../Components/EmptyList';
import { Picture } from '../../Components/Picture';
import { useIdentifier } from '../../Components/useIdentifier';
import { logInPurchase } from '../../controllers/purchaseLog';
import { heard } from '../../navigation/heard';
import type { PetRoutes } from '../../navigation/routes/pet';
import { DigitalSaleNote } from '../../Purchase/DigitalSaleNote';
import { handOver, soldBy } from '../../Purchase/handOver';
import { ProposalCarousel } from '../../Purchase/ProposalCarousel';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { branchCode, KORMO_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { createProposal, type IPetProposal } from '../../services/pet';
import { useTempPetStore } from '../../stores';
import { PET_INSURANCE, planCard, planTitle } from './plans';

/** The plans for the pet. The customer takes the one on show. */
export function PetPacketOffers({ navigation }: StackScreenProps<PetRoutes, 'PetPacketOffers'>) {
  const identify = useIdentifier();
  const [plans] = useState(() => useTempPetStore.getState().premiums);
  const [position, setPosition] = useState(0);

  const choose = async () => {
    const plan = plans[position];
    // A second press, while the next screen is on its way, would count as another choice.
    if (!plan || !navigation.isFocused()) return;
    logInPurchase('plan_type_selection', { plan_type: planTitle(position) });
    const { petDetails, hasPetCard } = useTempPetStore.getState();
    const proposal = await heard(() =>
      createProposal({
        _ICalculatePremiumRequest: {
          ...petDetails,
          petCardExists: hasPetCard,
          plan: position,
          paymentTermVoRefCode: plan.paymentTermVoRefCode,
        },
      }),
    );
    if (!proposal) return;
    const petCard = hasPetCard ? { isGift: plan.gift } : undefined;
    navigation.navigate('PetInsurancePayment', { ...paymentOf(proposal), petCard });
  };

  return (
    <PurchaseStep
      step="Poliçe Bilgileri"
      button="Seç"
      canContinue={plans.length > 0}
      onContinue={choose}
    >
      {plans.length > 0 ? (
        <>
          <ProposalCarousel
            {...identify('petPackageCarousel')}
            proposalArray={plans.map(planCard)}
            tableTitle={PET_INSURANCE}
            selectedPackageIndex={setPosition}
          />
          <DigitalSaleNote />
        </>
      ) : (
        <EmptyList
          picture={<Picture group="insurancePolicy" name="noItemsFound" />}
          text="Evcil hayvanınıza uygun bir plan bulunamadı."
        />
      )}
    </PurchaseStep>
  );
}

function paymentOf(proposal: IPetProposal) {
  const payment = handOver(PET_INSURANCE, proposal);
  const branch = branchCode();
  if (!branch) return payment;
  const details = { policyHeader: soldBy(branch, KORMO_SALES_CHANNEL) };
  return { ...payment, pricing: { ...payment.pricing, details } };
}
