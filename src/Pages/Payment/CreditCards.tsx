import { StyleSheet, View } from 'react-native';
import { useAnswer } from '../../Components/GuidedForm';
import { Picture } from '../../Components/Picture';
import { RadioButton } from '../../Components/RadioButton';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { IContactBankAccount } from '../../stores';
import { CommonStyles } from '../../theme';

interface CreditCardsProps {
  /** What the list is called. */
  title: string;
  cards: IContactBankAccount[];
  selected: IContactBankAccount | undefined;
  onSelect: (card: IContactBankAccount) => void;
}

const REQUEST = 'Lütfen bir kart seçiniz.';

/** The cards that the insurer has stored for the customer. One of them can be chosen to pay with. */
export function CreditCards({ title, cards, selected, onSelect }: CreditCardsProps) {
  const identify = useProductIdentifier();
  const { control, isAskedFor } = useAnswer({
    value: selected !== undefined,
    isFaulty: !selected,
    isEmpty: false,
    text: REQUEST,
  });
  return (
    <View ref={control} role="radiogroup" aria-label={title} style={styles.cards}>
      {cards.map((card, index) => {
        const isChosen = card === selected;
        return (
          <View
            key={card.bankAccountId}
            style={[CommonStyles.choice, styles.card, isChosen && CommonStyles.chosen]}
          >
            <RadioButton
              testID={identify(`creditCard/${index}`).testID}
              accessibilityLabel={`${card.creditCardHolderName} ${card.bankName} ${card.cardNumber}`}
              text=""
              borderWidth={isChosen ? 6 : 1}
              onPress={() => onSelect(card)}
              style={[StyleSheet.absoluteFill, styles.ring]}
            />
            <View pointerEvents="none" style={styles.face}>
              <View style={styles.texts}>
                <Text typography="h3" color="darkGreyBlue" numberOfLines={1}>
                  {card.creditCardHolderName}
                </Text>
                <Text color="blueGrey">
                  {card.bankName} {card.cardNumber}
                </Text>
              </View>
              <Picture
                group="cards"
                name={card.cardType === 'VISA' ? 'visaLogo' : 'masterCardLogo'}
              />
            </View>
          </View>
        );
      })}
      {isAskedFor && (
        <Text role="alert" typography="h5semiBold" color="coral">
          {REQUEST}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 12 },
  card: { minHeight: 64, justifyContent: 'center' },
  ring: { paddingLeft: 16 },
  // Beside the ring, which can be pressed all over the card.
  face: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingHorizontal: 16 },
  texts: { flex: 1, marginLeft: 38, marginRight: 12 },
});
