/*
 * Offers extra covers for the chosen package and fetches a new proposal at each change. The health
 * store holds all that is shown: the answer replaces the stored proposal, and the price and the
 * ticks are drawn from it. The payment screen is given the same proposal.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { heard } from '../../navigation/heard';
import type { HealthRoutes } from '../../navigation/routes/health';
import { AdditionalGuarantees } from '../../Purchase/AdditionalGuarantees';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { createPropasal } from '../../services/health';
import { type IAddedHealthCovers, useHealth } from '../../stores';
import { useArea } from '../../stores/areas';
import { PaymentCard } from '../Payment/PaymentCard';
import { toPayment } from './packages';

/**
 * The ids are also the keys of IAddedHealthCovers. A tapped cover is found by its position here,
 * so the rows must keep this order.
 */
const covers = [
  {
    id: 'birth',
    title: 'Doğum Teminatı ',
    description:
      'Tamamlayıcı Sağlık Sigortanıza Doğum Teminatı ekleyerek tüm doktor kontrollerinizi ve doğum masraflarınızı sigortanızla karşılayabilirsiniz.',
    icon: 'BirthGuarentee',
  },
  {
    id: 'ivf',
    title: 'Tüp Bebek Teminatı ',
    description:
      'Tamamlayıcı Sağlık Sigortanıza Tüp Bebek Teminatı ekleyerek tüm doktor kontrollerinizi sigortanızla karşılayabilirsiniz.',
    icon: 'BabyGuarantee',
  },
] as const;

/**
 * Used while the proposal has no addedCovers, that is, before a change has been priced here.
 */
const noCovers: IAddedHealthCovers = { birth: false, ivf: false };

/** Covers that the chosen package can be extended by. Each change brings a new price. */
export function HealthAdditionalGuarentees({
  navigation,
}: StackScreenProps<HealthRoutes, 'HealthAdditionalGuarentees'>) {
  const area = useArea();
  const { healthPropasal: proposal } = useHealth();
  const { summary, packageLine } = toPayment(area, proposal);
  const added = proposal.addedCovers ?? noCovers;

  /** A cover counts as added once there is a price with it. */
  const priceWith = async (addedCovers: IAddedHealthCovers) => {
    // The flags go out with the request but are not written back to healthRequest. The choice is
    // kept in the proposal, as addedCovers.
    const { healthRequest, setHealthPropasal } = useHealth.in(area);
    const answer = await heard(() =>
      createPropasal(area, {
        ...healthRequest,
        birthCoverageAdded: addedCovers.birth,
        ivfCoverageAdded: addedCovers.ivf,
      }),
    );
    // Without an answer the store is left alone, so the former price and ticks stay together.
    if (!answer) return;
    // The covers change the price of the package, not which one it is.
    setHealthPropasal({ ...answer, packageName: proposal.packageName, addedCovers });
  };

  // Flips one cover and keeps the other. With birth added and ivf not, index 1 asks for a price
  // with both, and index 0 for one with neither. An index outside the list asks for nothing.
  const chanceDecider = (index: number) => {
    const cover = covers[index]?.id;
    return cover && priceWith({ ...added, [cover]: !added[cover] });
  };

  return (
    <PurchaseStep
      step="Ek Teminatlar"
      onContinue={() => navigation.navigate('HealthInsurancePayment', toPayment(area, proposal))}
    >
      <View style={styles.card}>
        <PaymentCard summary={summary} packageLine={packageLine} hasCommas />
      </View>
      <AdditionalGuarantees
        data={covers.map((cover) => ({ ...cover, visible: true, checked: added[cover.id] }))}
        onSelectedGuarantees={chanceDecider}
      />
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: 24 } });
