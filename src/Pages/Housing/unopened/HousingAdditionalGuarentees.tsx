/*
 * Shows the premium of a home with two optional covers and has the home priced again when one of
 * them is switched. The page keeps no state of its own: it reads the home and its proposal from
 * the store, and `priceHome` writes both there once a price has come. Premium and check marks
 * therefore change together.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../Components/Text';
import {
  type AdditionalGuarantee,
  AdditionalGuarantees,
} from '../../../Purchase/AdditionalGuarantees';
import { PurchaseStep } from '../../../Purchase/PurchaseStep';
import { type IHousingQuote, useHousingStore } from '../../../stores';
import { useArea } from '../../../stores/areas';
import { CommonStyles } from '../../../theme';
import { priceHome } from '../priceHome';
import { useWayToOffer } from '../useWayToOffer';

/** Two covers that the insurance of a home can be extended by. Each change brings a new price. */
export function HousingAdditionalGuarentees() {
  const area = useArea();
  const { residanceCalculatePremium: home, proposal } = useHousingStore();
  const goOn = useWayToOffer();

  // Sends the one field that is flipped, and `priceHome` lays it over the stored home. If there is
  // no price, the cover stays as it was. Any number but 0 means the second cover, so a third would
  // need a case of its own.
  const change = (cover: number) =>
    priceHome(
      area,
      cover === 0
        ? { thereAreHomeAccidentsAndOthers: !home.thereAreHomeAccidentsAndOthers }
        : { thereAreLiftAndOthers: !home.thereAreLiftAndOthers },
    );

  return (
    <PurchaseStep step="Ek Teminatlar" onContinue={goOn}>
      <View style={styles.premium}>
        <Text typography="h3" color="navyBlue">
          Konut Sigorta Priminiz
        </Text>
        <Text typography="h1Small" color="primary">
          {`${proposal.grossPremiumTl.toLocaleString()} ₺`}
        </Text>
      </View>
      <AdditionalGuarantees data={coversFor(home)} onSelectedGuarantees={change} />
    </PurchaseStep>
  );
}

/**
 * The order matters, as `change` takes 0 for the first cover. A RENTER sees only the first,
 * RENTINGMYHOUSE only the second, and HASHOUSE both.
 */
const coversFor = (home: IHousingQuote): AdditionalGuarantee[] => [
  {
    id: 1,
    description:
      'Sigortamın; kapkaç, evdeki kazalar ve 3. kişilere karşı sağladığı güvencenin 2 katına çıkarılmasını istiyorum.',
    image: 'additional2',
    visible: home.policyInsured !== 'RENTINGMYHOUSE',
    checked: home.thereAreHomeAccidentsAndOthers,
  },
  {
    id: 2,
    description:
      'Konutumda kullandığım asansör, kombi, havuz veya hidrofor gibi ekipmanlarımı koruma altına almak istiyorum.',
    image: 'additional',
    visible: home.policyInsured !== 'RENTER',
    checked: home.thereAreLiftAndOthers,
  },
];

const styles = StyleSheet.create({
  premium: {
    ...CommonStyles.card,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 24,
    padding: 16,
  },
});
