/*
 * Reads the customer's points for a product and lets him have the proposal priced with some of
 * them. The reading yields the amount available, or names what the customer's record lacks, in
 * which case an explanation replaces the input. A typed amount is checked against a limit here and
 * goes to the caller through onClickPoints. A usable answer also puts its transaction id in the
 * payment store, for the order that spends the points.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { FramedInput } from '../../Components/FramedInput';
import { GuidedForm } from '../../Components/GuidedForm';
import { RadiusButton } from '../../Components/RadiusButton';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { TextLink } from '../../Components/TextLink';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { openArea } from '../../navigation/areas';
import { getCustomerLoyaltyPoints } from '../../services/userpoint';
import { useBuyer, usePayment } from '../../stores';
import { canBeTyped, faultOfPoints } from './pointsRule';

interface LoyaltyPointsComponentProps {
  productCode: number;
  /** What the customer pays without points. */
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
  const points = usePoints(productCode);
  // Both are undefined until an answer is there. The checks below compare with undefined because 0
  // points is a real answer: it is shown, and it sets the limit to 0.
  const { missing, loyaltyPointsToBeUsed: available } = points.answer ?? {};
  // Keeps the price of the first render. If points bring the price from 700 to 600, the limit
  // stays 700, so that the amount can still be changed against the full price.
  const [maximum] = useState(price);
  const [amount, setAmount] = useState('');
  // The amount that the current price was last worked out with; empty until the first success. It
  // also turns the button's text to 'Güncelle'.
  const [applied, setApplied] = useState('');
  // The smaller of the two limits holds: with a price of 700 and 200 points it is 200. Without an
  // answer there is no limit to check against, and fault is false.
  const fault =
    available !== undefined &&
    faultOfPoints(amount, { productCode, maximum: Math.min(maximum, available) });
  const canApply = available !== undefined && !fault && amount !== '' && amount !== applied;

  // The amount is remembered only after the pricing succeeded. After a failure applied keeps its
  // former value, so the same amount still counts as new.
  const apply = async () => {
    if (await onClickPoints({ opt: amount })) setApplied(amount);
  };
  // Must stay below the hooks, since React needs the same ones in each render and missing can turn
  // up later, with the answer.
  if (missing) return <UnusablePoints missing={missing} />;
  return (
    <View style={styles.area}>
      <Text typography="h3" color="darkGreyBlue">
        Puan Kullan
        {available !== undefined && (
          <Text typography="h3" color="darkGreyBlue">
            {' - '}
            <Amount typography="h3" color="blueGrey" text={`Mevcut Puan: ${available}`} />
          </Text>
        )}
      </Text>
      {points.state === 'failed' ? (
        <ReadingNotice of={points} nothing="" isLow />
      ) : (
        <GuidedForm>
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
              disabled={canApply}
              missing={amount === '' ? 'Puan giriniz.' : undefined}
              onPress={apply}
              width={110}
            />
          </View>
        </GuidedForm>
      )}
      {fault && (
        <Text role="alert" typography="h5semiBold" color="coral">
          {fault}
        </Text>
      )}
    </View>
  );
}

/**
 * The keys are the values that missing can have, and UnusablePoints takes its type from them. The
 * words are set into a Turkish sentence as they stand.
 */
const names = { vlmProfession: 'mesleğiniz', gender: 'cinsiyetiniz' };

/** For a customer who has points, but whose record at the insurer lacks what they depend on. */
function UnusablePoints({ missing }: { missing: keyof typeof names }) {
  const identify = useProductIdentifier();
  return (
    <View style={styles.area}>
      <Text typography="h3" color="darkGreyBlue">
        Puan Kullan
      </Text>
      <Text color="blueGrey">
        Kayıtlarımızda {names[missing]} bulunmadığı için puanlarınızı kullanamazsınız.{' '}
        {missing === 'vlmProfession' && (
          <TextLink
            {...identify('addProfession')}
            onPress={() => openArea('ProfileNavigator', { screen: 'PersonalInfo' })}
          >
            Mesleğinizi ekleyin.
          </TextLink>
        )}
      </Text>
    </View>
  );
}

/** What the customer has. An order that spends some of it names the transaction. */
function usePoints(productCode: number) {
  // He may leave the screen to complete his record.
  const { vlmProfession } = useBuyer();
  // The text names what the reading depends on. It changes when the profession is added, for
  // example from '440 undefined' to '440 12', which tells the two readings apart.
  const points = useReading(
    (area) => getCustomerLoyaltyPoints(area, productCode),
    `${productCode} ${vlmProfession?.extCode}`,
  );
  const { answer } = points;
  const { setTransactionId } = usePayment();
  // Storing is a side effect and must not happen during render. An answer with something missing
  // is passed over, as its points cannot be used.
  useEffect(() => {
    if (answer && !answer.missing) setTransactionId(answer.transactionId);
  }, [answer, setTransactionId]);
  return points;
}

/**
 * minWidth 0 lets the input shrink beside the button of fixed width instead of pushing it out of
 * the row.
 */
const styles = StyleSheet.create({
  area: { gap: 10, marginTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  input: { flex: 1, minWidth: 0 },
});
