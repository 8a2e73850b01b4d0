/*
 * Offers three covers on top of the chosen package and asks for a new price whenever one is ticked
 * or unticked. The ticks are not state of the screen: they are read from the addedCovers of the
 * selected proposal in the store. A press builds the wanted set of covers, requests a proposal for
 * it, and puts the answer in the place of the old one, which redraws both price and ticks. Going
 * on hands the proposal as it then stands to the payment.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { heard } from '../../navigation/heard';
import type { TravelRoutes } from '../../navigation/routes/travel';
import { AdditionalGuarantees } from '../../Purchase/AdditionalGuarantees';
import { handOver } from '../../Purchase/handOver';
import { PackagePrice } from '../../Purchase/PackagePrice';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { createTravelProposal } from '../../services/travel';
import { type IAddedTravelCovers, useTempTravelStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { createCreateProposalRequest, noCovers, TRAVEL_INSURANCE } from './journey';
import { packageTypeAt } from './packages';

/**
 * The id is the key under which a cover is kept in addedCovers, and "as const" lets the compiler
 * check that. The position matters too, since a press reports the index in this list.
 */
const covers = [
  {
    id: 'skiing',
    title: 'Kayak Teminatı',
    description:
      'Kayak, snowboard sırasında yaşanılan yaralanmalar. Teslim işlemi yapılmış tarifeli havayolu uçuşlarında kaybolan, zarar gören, çalınan kayak ve snowboard (350 EUR)',
    image: 'skiing',
  },
  {
    id: 'accident',
    title: 'Ferdi Kaza Teminatı',
    description:
      'Ferdi kaza sigortası; kişilerin başlarına gelebilecek ani ve harici olaylar nedeniyle uğrayabilecekleri bedensel zararları teminat altına alır.',
    image: 'accident',
  },
  {
    id: 'covid',
    title: 'Covid Teminatı',
    description:
      'Poliçe süresinde ve şartlarında belirlenmiş teminatlar kapsamında Covid-19 tedavi masraflarını teminat altına alır.',
    image: 'covid',
  },
] as const;

/** Covers that the chosen package can be extended by. Each change brings a new price. */
export function AdditionalGuarantee({
  navigation,
}: StackScreenProps<TravelRoutes, 'AdditionalGuarantee'>) {
  const area = useArea();
  const { proposals, selectedProposal, selectedTitle } = useTempTravelStore();
  // The selection is a position, not a copy, so it still points to the right package after a new
  // price. Without a proposal there are no ticks and no price, and going on does nothing.
  const proposal = proposals[selectedProposal];
  const added = proposal?.addedCovers ?? noCovers;

  /** A cover counts as added once there is a price with it. */
  const createProposal = async (addedCovers: IAddedTravelCovers) => {
    // Covid is set beside the common request, which leaves it out when all packages are quoted.
    const answer = await heard(() =>
      createTravelProposal({
        _ICreateProposalsRequest: {
          ...createCreateProposalRequest(area, addedCovers, packageTypeAt(selectedProposal)),
          covidCoverageAdded: addedCovers.covid,
        },
      }),
    );
    // Without an answer the store is left alone, so the old price and the old ticks stay together.
    if (!answer) return;
    // The covers are stored with the price they belong to. Replacing the proposal in place keeps
    // length and order of the list, on which selectedProposal depends.
    const quoted = { ...answer, addedCovers };
    useTempTravelStore
      .in(area)
      .setProposals(proposals.map((one) => (one === proposal ? quoted : one)));
  };

  // Flips one cover and keeps the others: with skiing added, index 2 asks for skiing and covid,
  // and index 0 asks for none. An index outside the list does nothing.
  const addCoverage = (index: number) => {
    const cover = covers[index]?.id;
    return cover && createProposal({ ...added, [cover]: !added[cover] });
  };

  return (
    <PurchaseStep
      step="Ek Teminatlar"
      control="continue"
      onContinue={() =>
        proposal && navigation.navigate('Payment', handOver(area, TRAVEL_INSURANCE, proposal))
      }
    >
      <PackagePrice title={selectedTitle} price={proposal?.grossPremiumTl} />
      <AdditionalGuarantees
        data={covers.map((cover) => ({ ...cover, visible: true, checked: added[cover.id] }))}
        onSelectedGuarantees={addCoverage}
      />
    </PurchaseStep>
  );
}
