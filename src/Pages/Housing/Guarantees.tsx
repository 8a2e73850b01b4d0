/*
 * Shows the amounts of the featured covers in a grid, with a link that opens the list of
 * guarantees over the page. The amounts are looked up in the proposal of the housing store.
 * Whenever its covers change, the guarantees derived from them are written back to the same store.
 * Continuing runs the handler that useWayToOffer returned.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { region, useProductIdentifier } from '../../Components/useIdentifier';
import { logInPurchase } from '../../controllers/purchaseLog';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { useHousingStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { useColors } from '../../theme';
import { AllGuarantees } from './AllGuarantees';
import { HousePicture } from './HousePicture';
import { featuredCovers, getCoverValue, guaranteesOf } from './homeCovers';
import { useWayToOffer } from './useWayToOffer';

/** What the home will be insured against. */
export function Guarantees() {
  const area = useArea();
  const identify = useProductIdentifier();
  const { primary } = useColors();
  const { proposal, setGuaranteesArray } = useHousingStore();
  // Read without a guard, so the store has to hold a proposal object whenever this page is drawn.
  const { covers } = proposal;
  const goOn = useWayToOffer();
  const [isListOpen, setIsListOpen] = useState(false);

  // Writes to the store it reads from, hence the narrow dependencies: a render that follows the
  // write does not run it again unless covers itself is a new value.
  useEffect(() => setGuaranteesArray(guaranteesOf(covers)), [covers, setGuaranteesArray]);

  // Each press of the link is logged, while closing is not. The state is set first, so opening
  // does not depend on the logging.
  const openList = () => {
    setIsListOpen(true);
    logInPurchase(area, 'view_coverages_click');
  };

  // The upper case needs the Turkish locale: 'Bina' becomes 'BİNA', where the plain rule would
  // give 'BINA'. The extCode is both the key of a cell and the way to its amount, so it must be
  // unique among the featured covers.
  return (
    <PurchaseStep step="Teminatlar" onContinue={goOn}>
      <HousePicture />
      <Text typography="h2" color="navyBlue" center role="heading">
        Öne Çıkan Teminatlar
      </Text>
      <View {...region(identify('popularGuarantees'))} style={styles.grid}>
        {featuredCovers.map(({ extCode, name, picture }) => (
          <View key={extCode} style={styles.cover}>
            <Picture group="Guarantees" name={picture} style={styles.icon} />
            <View style={styles.name}>
              <Text typography="h6" color="darkGreyBlue" center>
                {name.toLocaleUpperCase('tr')}
              </Text>
            </View>
            <View style={styles.rule} />
            <Amount typography="h5" color="primary" center text={getCoverValue(covers, extCode)} />
          </View>
        ))}
      </View>
      <PressableOpacity
        {...identify('openAllGuaranteesModal')}
        hitSlop={13}
        onPress={openList}
        style={styles.link}
      >
        <Text typography="h3" color="primary">
          Tüm Teminatlar
        </Text>
        <Icon name="Arrow-1-Right" size={18} color={primary} strokeWidth={15} />
      </PressableOpacity>
      <AllGuarantees isOpen={isListOpen} onClose={() => setIsListOpen(false)} />
    </PurchaseStep>
  );
}

/**
 * Three cells of 33.3% take 99.9% of a row, so the fourth wraps; slightly wider cells would leave
 * two in a row. The minimum height of the name keeps the rules and amounts level when one name is
 * shorter than its neighbour.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, marginTop: 20 },
  cover: { width: '33.3%', alignItems: 'center', paddingHorizontal: 6 },
  icon: { width: 40, height: 40 },
  name: { minHeight: 30, justifyContent: 'center', marginTop: 6 },
  rule: { alignSelf: 'stretch', height: 1, marginVertical: 6, backgroundColor: '#e4e6ee' },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    marginTop: 24,
  },
});
