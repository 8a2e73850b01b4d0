/*
 * Shows each packet of the offer as a card and opens the payment for the chosen one. The packets
 * arrive in the route params and go through proposalIn first, which adds the field names that the
 * payment reads. The cards are drawn from the same objects, so what is shown and what is paid for
 * cannot drift apart.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { IInsuranceOfferPacket, OtherInsuranceRoutes } from '../../navigation/routes/accident';
import { handOver } from '../../Purchase/handOver';
import { PackageStep } from '../../Purchase/PackageStep';
import type { ICarouselPackage } from '../../Purchase/ProposalCarousel';
import { useArea } from '../../stores/areas';
import { proposalIn } from './offer';

/** The variants of an accident package. The customer takes one of them. */
export function InsuranceOffer({
  navigation,
  route,
}: StackScreenProps<OtherInsuranceRoutes, 'InsuranceOffer'>) {
  const area = useArea();
  // offerHeader is the product's name and goes to handOver with the proposal; the single packet
  // carries only its own title.
  const { offerHeader, offerPackets } = route.params.item;
  return (
    <PackageStep
      proposals={offerPackets.map(proposalIn)}
      cardOf={packageCard}
      tableTitle="Karşılaştır"
      documentOf={(proposal) => proposal}
      isSoldDigitally
      onChoose={(proposal) =>
        navigation.navigate('InsurancePayment', {
          screen: 'Payment',
          params: handOver(area, offerHeader, proposal),
        })
      }
    />
  );
}

/**
 * The price is already text, so a packet with '745.5' shows '745.5 ₺' without further formatting.
 */
const packageCard = ({
  offerTitle,
  offerAssets,
  realPrice,
}: IInsuranceOfferPacket): ICarouselPackage => ({
  title: offerTitle,
  covers: offerAssets.map(({ key, value }) => ({ label: key, value })),
  discounts: [{ icon: 'Sales', label: 'Size Özel Kampanyalar', value: '-' }],
  totalPrice: `${realPrice} ₺`,
});
