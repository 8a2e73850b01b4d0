import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FramedInput } from '../../Components/FramedInput';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { sameSession } from '../../services/client/lateAnswers';
import { getCustomerLoyaltyPoints } from '../../services/userpoint';
import { usePayment } from '../../stores';
import { canBeTyped, faultOfPoints } from './pointsRule';

interface LoyaltyPointsComponentProps {
  productCode: number;
  /** What he pays without them. */
  price: number;
  /** Prices the proposal with the amount that the customer wants to use. False when that failed. */
  onClickPoints: (amount: { opt: string }) => Promise<boolean>;
}

/** Lets the customer pay with the points that he has collected. */
export function LoyaltyPointsComponent({
  productCode,
  price,
  onClickPoints,
}: LoyaltyPointsComponentProps) {
  const identify = useProductIdentifier();
  const available = usePoints(productCode);
  const [maximum] = useState(price);
  const [amount, setAmount] = useState('');
  const [applied, setApplied] = useState('');
  const fault = faultOfPoints(amount, { productCode, maximum: Math.min(maximum, available) });

  const apply = async () => {
    if (await onClickPoints({ opt: amount })) setApplied(amount);
  };
  return (
    <View style={styles.area}>
      <Text typography="h3" color="darkGreyBlue">
        Puan Kullan -{' '}
        <Text typography="h3" color="blueGrey">
          Mevcut Puan: {available}
        </Text>
      </Text>
      <View style={styles.row}>
        <FramedInput
          {...identify('pointsInput')}
          value={amount}
          onChangeText={(text) => canBeTyped(text) && setAmount(text)}
          placeholder="Puan miktarını giriniz."
          // The number pad of a Turkish iPhone has a comma in place of the dot.
          keyboardType="numbers-and-punctuation"
          frameStyle={styles.input}
        />
        <RadiusButton
          {...identify('usePoints')}
          innerText={applied ? 'Güncelle' : 'Kullan'}
          disabled={!fault && amount !== '' && amount !== applied}
          onPress={apply}
          width={110}
        />
      </View>
      {fault && (
        <Text role="alert" typography="h5semiBold" color="coral">
          {fault}
        </Text>
      )}
    </View>
  );
}

/** What the customer has. Nothing until it is known. */
function usePoints(productCode: number) {
  const [available, setAvailable] = useState(0);
  const { setTransactionId } = usePayment();
  useEffect(() => {
    let isLate = false;
    const isSameSession = sameSession();
    getCustomerLoyaltyPoints(productCode).then(
      ({ transactionId, loyaltyPointsToBeUsed }) => {
        if (isLate || !isSameSession()) return;
        setTransactionId(transactionId);
        setAvailable(loyaltyPointsToBeUsed);
      },
      // He can pay without points.
      () => undefined,
    );
    return () => {
      isLate = true;
    };
  }, [productCode, setTransactionId]);
  return available;
}

const styles = StyleSheet.create({
  area: { gap: 10, marginTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  input: { flex: 1, minWidth: 0 },
});
