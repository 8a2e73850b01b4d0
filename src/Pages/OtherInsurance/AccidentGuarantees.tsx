/*
 * Shows the price of the offer from the route beside a fixed list of guarantees, which does not
 * come from the offer. Continuing hands the packet to the payment through handOver.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { OtherInsuranceRoutes } from '../../navigation/routes/accident';
import { handOver } from '../../Purchase/handOver';
import { PackagePrice } from '../../Purchase/PackagePrice';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { useArea } from '../../stores/areas';
import { accidentGuarantees } from './accidentCovers';
import { GenericGuaranteesComponent } from './GenericGuaranteesComponent';
import { proposalIn } from './offer';

/** What the Nelvi package covers, and its price. It comes in one variant. */
export function AccidentGuarantees({
  navigation,
  route,
}: StackScreenProps<OtherInsuranceRoutes, 'AccidentGuarantees'>) {
  const area = useArea();
  const { offerHeader, offerPackets } = route.params.offer;
  // Undefined for an offer without packets: then there is no price to show and pay does nothing.
  // Further packets are not looked at.
  const [packet] = offerPackets;

  const pay = () => {
    if (!packet) return;
    navigation.navigate('InsurancePayment', {
      screen: 'Payment',
      params: handOver(area, offerHeader, proposalIn(packet)),
    });
  };

  return (
    <PurchaseStep step="Teminat Bilgileri" onContinue={pay}>
      <PackagePrice title="Prim tutarı" price={packet?.offerPrice} />
      <GenericGuaranteesComponent guaranteesArray={accidentGuarantees} />
    </PurchaseStep>
  );
}
