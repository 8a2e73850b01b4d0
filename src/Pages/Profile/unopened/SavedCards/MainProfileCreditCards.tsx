/*
 * Draws the stored cards as rows with holder, logo, type and number. It takes the list as given
 * and keeps no state; the page around it deals with an empty list.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../Components/Icon';
import { Picture } from '../../../../Components/Picture';
import { Text } from '../../../../Components/Text';
import type { IContactBankAccount } from '../../../../stores';
import { CommonStyles } from '../../../../theme';

/**
 * The bank account id is the key, so it has to differ from card to card. The logo depends on the
 * exact text "Mastercard"; another spelling or type gets the visa logo.
 */
export const MainProfileCreditCards = ({ cards }: { cards: IContactBankAccount[] }) => (
  <View style={styles.cards}>
    {cards.map(({ bankAccountId, creditCardHolderName, cardType, cardNumber }) => (
      <View key={bankAccountId} style={styles.card}>
        <View style={styles.texts}>
          <Text typography="h3" color="darkGreyBlue">
            {creditCardHolderName}
          </Text>
          <View style={styles.row}>
            <Picture
              group="cards"
              name={cardType === 'Mastercard' ? 'masterCardLogo' : 'visaLogo'}
            />
            <Text color="blueGrey" style={styles.texts}>
              {cardType} {cardNumber}
            </Text>
          </View>
        </View>
        <Icon name="Trash" size={24} />
      </View>
    ))}
  </View>
);

/**
 * The texts style serves both the column and the line inside it, so a change to it affects both.
 */
const styles = StyleSheet.create({
  cards: { gap: 14 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    ...CommonStyles.card,
  },
  texts: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
