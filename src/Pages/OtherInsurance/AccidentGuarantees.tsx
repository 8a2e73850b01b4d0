import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Text } from '../../Components/Text';
import type { OtherInsuranceRoutes } from '../../navigation/routes/accident';
import { handOver } from '../../Purchase/handOver';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { usePayment } from '../../stores';
import { CommonStyles, useColors } from '../../theme';
import { accidentGuarantees } from './accidentGuarantees';
import { GenericGuaranteesComponent } from './GenericGuaranteesComponent';
import { proposalIn } from './offer';

/** What the Nelvi package covers, and its price. It comes in one variant. */
export function AccidentGuarantees({
  navigation,
  route,
}: StackScreenProps<OtherInsuranceRoutes, 'AccidentGuarantees'>) {
  const { primary } = useColors();
  const { offerHeader, offerPackets } = route.params.offer;
  const [packet] = offerPackets;

  const pay = () => {
    if (!packet) return;
    usePayment.getState().setPaymentCardPackageTitle('');
    navigation.navigate('InsurancePayment', {
      screen: 'Payment',
      params: { ...handOver(offerHeader, proposalIn(packet)), title: offerHeader },
    });
  };

  return (
    <PurchaseStep step="Teminat Bilgileri" onContinue={pay}>
      <View style={[CommonStyles.shadow, styles.price, { borderColor: primary }]}>
        <Text typography="h2" color="primary">
          Prim tutarı
        </Text>
        <Amount typography="h2" color="navyBlue" text={`${packet?.offerPrice ?? ''} ₺`} />
      </View>
      <GenericGuaranteesComponent guaranteesArray={accidentGuarantees} />
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({
  price: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 12,
    marginBottom: 24,
    padding: 16,
    backgroundColor: 'white',
    borderRadius: 12,
    borderBottomWidth: 3,
  },
});
