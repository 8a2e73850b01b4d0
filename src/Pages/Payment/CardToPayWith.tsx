/*
 * Lets the customer pay with a stored card or type a new one. The state lives in card, which comes
 * from usePaymentCard; this component only picks what to draw from stored and isTyped. Without
 * stored cards there is no switch, just the fields.
 */
import { StyleSheet, View } from 'react-native';
import { PaymentFields } from '../../Components/CardForm';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { CreditCards } from './CreditCards';
import { listedAs } from './customerCards';
import type { usePaymentCard } from './usePaymentCard';

/**
 * Used as heading, as the list's label and as the switch's text, so the way back bears the name of
 * what it leads to.
 */
const STORED = 'Kayıtlı Kartlarım İle Öde';

interface CardToPayWithProps {
  card: ReturnType<typeof usePaymentCard>;
  /** From the stored cards to a new one, or back. */
  onSwitch: () => void;
}

export function CardToPayWith({ card, onSwitch }: CardToPayWithProps) {
  const identify = useProductIdentifier();
  // With no stored cards isTyped must be true, or nothing at all is drawn. CreditCards marks the
  // selected card by identity, so known is first looked up in stored through listedAs.
  const { stored, known, isTyped } = card;
  return (
    <View style={styles.area}>
      {!isTyped && stored.length > 0 && (
        <>
          <Text role="heading" typography="h2semiBold" color="darkGreyBlue">
            {STORED}
          </Text>
          <CreditCards
            title={STORED}
            cards={stored}
            selected={known && listedAs(stored, known)}
            onSelect={card.choose}
          />
        </>
      )}
      {stored.length > 0 && (
        <PressableOpacity
          {...identify('cardMode')}
          role="button"
          onPress={onSwitch}
          hitSlop={13}
          style={styles.switch}
        >
          <Text typography="h3" color="primary">
            {isTyped ? STORED : 'Yeni Kart İle Öde'}
          </Text>
        </PressableOpacity>
      )}
      {isTyped && <PaymentFields form={card.form} cardType="credit" />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 16, marginTop: 24 },
  switch: { alignSelf: 'flex-start' },
});
