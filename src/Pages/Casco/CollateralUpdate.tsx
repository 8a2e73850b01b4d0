/*
 * Lets the customer add or remove two covers on the chosen package and shows the price that goes
 * with them. The proposal is read from the store by its selected index, and the covers it holds
 * decide which boxes are checked. Touching a box asks for a new proposal, which takes the old
 * one's place in the store, so price, boxes and payment change together. Continuing hands the
 * current proposal to the payment.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { Picture } from '../../Components/Picture';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useOneAtATime } from '../../Components/useOneAtATime';
import { heard } from '../../navigation/heard';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { GuaranteeCard, GuaranteesHeading } from '../../Purchase/AdditionalGuarantees';
import { PackagePrice } from '../../Purchase/PackagePrice';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { createCascoProposal } from '../../services/casco';
import { type IAddedCovers, useTempCascoStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { cascoPayment } from './cascoPayment';
import { proposalRequest } from './cascoRequests';

/**
 * Each name is also a key of IAddedCovers, by which a card looks up and flips its own cover. The
 * constant type lets the compiler check that.
 */
const covers = [
  {
    name: 'glassDamage',
    title: 'Cam Hasarsızlık Koruma Teminatı',
    description: 'Cam hasarsızlık koruma teminatı eklemek için dokununuz.',
    picture: 'CarAccident',
  },
  {
    name: 'financialResponsibility',
    title: 'Artan Mali Sorumluluk Teminatı',
    description: 'Artan Mali sorumluluk teminatını sınırsız yapmak için dokununuz.',
    picture: 'Analytics',
  },
] as const;

/** Two covers that the chosen package can be extended by. Each change brings a new price. */
export function CollateralUpdate({
  navigation,
  route,
}: StackScreenProps<CascoRoutes, 'CollateralUpdate'>) {
  const area = useArea();
  const [vehicle] = route.params.policyDetail;
  const identify = useProductIdentifier();
  // Each quote starts from the covers and proposals of the last rendering. Two overlapping quotes
  // would start from the same state, and the later answer would undo the earlier one.
  const run = useOneAtATime();
  const { proposals, selectedProposalIndex } = useTempCascoStore();
  const proposal = proposals[selectedProposalIndex];
  // A proposal that has not been quoted here yet carries no record of covers and counts as having
  // none.
  const added = proposal?.addedCovers ?? noCovers;

  /** A cover counts as added once there is a price with it. */
  const quote = async (addedCovers: IAddedCovers) => {
    const answer = await heard(() =>
      createCascoProposal({
        _CreateProposalsRequest: proposalRequest(area, vehicle, {
          packageType: 2,
          glassDamageCoverAdded: addedCovers.glassDamage,
          increasedFinancalResponsibilityCoverAdded: addedCovers.financialResponsibility,
        }),
        agencyCode: useTempCascoStore.in(area).selectedAgencyNumber,
      }),
    );
    // Without an answer the store stays as it was, so the box keeps its old state beside the old
    // price.
    if (!answer) return;
    const quoted = { ...answer, addedCovers };
    // Only the chosen proposal is swapped, and in its place. With proposals 901 and 900 and index
    // 1, the new 902 lands at index 1, so the selected index still fits.
    useTempCascoStore
      .in(area)
      .setProposals(proposals.map((one) => (one === proposal ? quoted : one)));
  };

  const pay = () => {
    // The index may point at no proposal, for instance in an emptied list. Continuing then does
    // nothing.
    if (proposal) navigation.navigate('Payment', cascoPayment(area, 'Kasko Sigortası', proposal));
  };

  return (
    <PurchaseStep onContinue={pay}>
      <PackagePrice title="Birleşik Kasko" price={proposal?.grossPremiumTl} />
      <GuaranteesHeading />
      {covers.map(({ name, title, description, picture }) => (
        <GuaranteeCard
          key={name}
          {...identify(name)}
          title={title}
          description={description}
          checked={added[name]}
          onTouch={() => run(() => quote({ ...added, [name]: !added[name] }))}
        >
          <Picture group={picture} name="illustration" style={styles.picture} />
        </GuaranteeCard>
      ))}
    </PurchaseStep>
  );
}

const noCovers: IAddedCovers = { glassDamage: false, financialResponsibility: false };

const styles = StyleSheet.create({ picture: { width: 72, height: 56 } });
