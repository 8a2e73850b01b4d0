/*
 * Lists the stored cards as a radio group and takes part in the surrounding form as one answer.
 * The choice is held by the caller, which gets the pressed card through onSelect and returns it as
 * selected.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceCard } from '../../Components/ChoiceCard';
import { useAnswer } from '../../Components/GuidedForm';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { IContactBankAccount } from '../../stores';

interface CreditCardsProps {
  /** What the list is called. */
  title: string;
  /**
   * bankAccountId serves as React key and must differ from card to card. The test ids go by
   * position instead.
   */
  cards: IContactBankAccount[];
  /**
   * Has to be the very object from cards, not an equal copy: the comparison is by identity, and a
   * copy would leave every card with the thin border.
   */
  selected: IContactBankAccount | undefined;
  onSelect: (card: IContactBankAccount) => void;
}

const REQUEST = 'Lütfen bir kart seçiniz.';

/** The cards that the insurer has stored for the customer. One of them can be chosen to pay with. */
export function CreditCards({ title, cards, selected, onSelect }: CreditCardsProps) {
  const identify = useProductIdentifier();
  // The answer counts as faulty until a card is selected. The same request goes to the form and,
  // once it is asked for, under the list as an alert.
  const { control, isAskedFor } = useAnswer({
    value: selected !== undefined,
    isFaulty: !selected,
    isEmpty: false,
    text: REQUEST,
  });
  return (
    <View ref={control} role="radiogroup" aria-label={title} style={styles.cards}>
      {cards.map((card, index) => (
        <ChoiceCard
          key={card.bankAccountId}
          testID={identify(`creditCard/${index}`).testID}
          text={card.creditCardHolderName}
          note={`${card.bankName} ${card.cardNumber}`}
          aside={
            <Picture
              group="cards"
              name={card.cardType === 'VISA' ? 'visaLogo' : 'masterCardLogo'}
            />
          }
          borderWidth={card === selected ? 6 : 1}
          onPress={() => onSelect(card)}
        />
      ))}
      {isAskedFor && (
        <Text role="alert" typography="h5semiBold" color="coral">
          {REQUEST}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12 } });
