import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FramedInput } from '../../Components/FramedInput';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { sameSession } from '../../services/client/lateAnswers';
import { getCustomerLoyaltyPoints } from '../../services/userpoint';
import { useInsurance, usePayment } from '../../stores';
import { useColors } from '../../theme';
import { canBeTyped, faultOfPoints } from './pointsRule';

interface LoyaltyPointsComponentProps {
  /** Prices the proposal with the amount that the customer wants to use. False when that failed. */
  onClickPoints: (amount: { opt: string }) => Promise<boolean>;
}

/** Lets the customer pay with the points that he has collected. */
export function LoyaltyPointsComponent({ onClickPoints }: LoyaltyPointsComponentProps) {
  const identify = useProductIdentifier();
  const { blueGrey } = useColors();
  const { product } = useInsurance();
  const { available, maximum } = usePoints(product.extCode);
  const [amount, setAmount] = useState('');
  const [applied, setApplied] = useState('');
  const fault = faultOfPoints(amount, { productCode: product.extCode, maximum });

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
          placeholderTextColor={blueGrey}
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

/** What the customer has, and how much of it he can use here. Nothing until it is known. */
function usePoints(productCode: number) {
  const [points, setPoints] = useState({ available: 0, maximum: 0 });
  useEffect(() => {
    const isSameSession = sameSession();
    getCustomerLoyaltyPoints(productCode).then(
      ({ transactionId, loyaltyPointsToBeUsed: available }) => {
        if (!isSameSession()) return;
        const { payment, setTransactionId } = usePayment.getState();
        setTransactionId(transactionId);
        setPoints({ available, maximum: Math.min(Number(payment.price), available) });
      },
      // He can pay without points.
      () => undefined,
    );
  }, [productCode]);
  return points;
}

const styles = StyleSheet.create({
  area: { gap: 10, marginTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  input: { flex: 1, minWidth: 0 },
});
