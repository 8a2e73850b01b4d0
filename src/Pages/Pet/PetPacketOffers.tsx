import type { StackScreenProps } from '@react-navigation/stack';
import { EmptyList } from '../../Components/EmptyList';
import { Picture } from '../../Components/Picture';
import { heard } from '../../navigation/heard';
import type { PetRoutes } from '../../navigation/routes/pet';
import { handOver, soldBy } from '../../Purchase/handOver';
import { PackageStep } from '../../Purchase/PackageStep';
import { branchCode, KORMO_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { createProposal } from '../../services/pet';
import { type IOffer, type IPetPlan, useTempPetStore } from '../../stores';
import { type Area, useArea } from '../../stores/areas';
import { PET_INSURANCE, planCard } from './plans';

/** The plans for the pet. The customer takes the one on show. */
export function PetPacketOffers({ navigation }: StackScreenProps<PetRoutes, 'PetPacketOffers'>) {
  const area = useArea();
  const { premiums: plans } = useTempPetStore();
  const hasPlans = plans.length > 0;

  const choose = async (plan: IPetPlan, position: number) => {
    const { petDetails, hasPetCard } = useTempPetStore.in(area);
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
    navigation.navigate('PetInsurancePayment', { ...paymentOfPlan(area, proposal), petCard });
  };

  return (
    <PackageStep
      step="Poliçe Bilgileri"
      proposals={plans}
      cardOf={planCard}
      tableTitle={PET_INSURANCE}
      isSoldDigitally={hasPlans}
      canContinue={hasPlans}
      carousel="petPackageCarousel"
      onChoose={choose}
    >
      {!hasPlans && (
        <EmptyList
          picture={<Picture group="insurancePolicy" name="noItemsFound" />}
          text="Evcil hayvanınıza uygun bir plan bulunamadı."
        />
      )}
    </PackageStep>
  );
}

function paymentOfPlan(area: Area, proposal: IOffer) {
  const payment = handOver(area, PET_INSURANCE, proposal);
  const branch = branchCode();
  if (!branch) return payment;
  const details = { policyHeader: soldBy(branch, KORMO_SALES_CHANNEL) };
  return { ...payment, pricing: { ...payment.pricing, details } };
}
