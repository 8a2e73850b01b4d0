/*
 * Shows the number of a housing offer, asks for the age and the floors of its building from fixed
 * lists, and then opens the payment within HomeToUserOffers. A notice is open from the start. The
 * offer and the payment come in as route parameters, and the payment is passed on as it came.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceField } from '../../Components/ChoiceField';
import { Text } from '../../Components/Text';
import { go } from '../../navigation';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { CommonStyles } from '../../theme';
import { ImportantModal } from './ImportantModal';

/**
 * These choices have a value and no key, so the text on the screen is also what is kept as the
 * answer.
 */
const buildAges = ['1975 ve Öncesi', '1976-1999', '2000-2005', '2007-2019', '2020 ve Sonrası'].map(
  (value) => ({ value }),
);

const buildFloors = [
  '01-03 Arası Kat',
  '04-07 Arası Kat',
  '08-18 Arası Kat',
  '19 ve Üzeri Kat',
].map((value) => ({ value }));

interface DASKProps {
  route: { params: HousingRoutes['DASK'] };
}

/** Asks about the building of a housing offer, which may need an earthquake insurance first. */
export default function DASK({ route }: DASKProps) {
  const { item, payment } = route.params;
  const [isNoticeOpen, setIsNoticeOpen] = useState(true);
  // An empty text stands for no choice; both answers must differ from it before the customer can
  // go on.
  const [buildAge, setBuildAge] = useState('');
  const [buildFloor, setBuildFloor] = useState('');
  // Serves for closing and for continuing alike: the notice goes away and the questions remain.
  const closeNotice = () => setIsNoticeOpen(false);
  return (
    <PurchaseStep
      canContinue={buildAge !== '' && buildFloor !== ''}
      onContinue={() => go('HomeToUserOffers', { screen: 'PaymentProcess', params: payment })}
    >
      <View style={styles.head}>
        <Text typography="h3" color="primary">
          Konut Teklif Numarası
        </Text>
        <Text color="blueGrey">{item.offerNo}</Text>
      </View>
      <View style={CommonStyles.hr} />
      <ChoiceField
        control="buildAge"
        label="Bina Yılı"
        choices={buildAges}
        value={buildAge}
        onChoose={({ value }) => setBuildAge(value)}
      />
      <ChoiceField
        control="buildFloor"
        label="Bina Kat Sayısı"
        choices={buildFloors}
        value={buildFloor}
        onChoose={({ value }) => setBuildFloor(value)}
      />
      <ImportantModal isOpen={isNoticeOpen} onClose={closeNotice} onContinue={closeNotice} />
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({ head: { gap: 4, paddingBottom: 16 } });
