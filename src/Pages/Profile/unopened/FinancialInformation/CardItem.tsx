/*
 * Shows a card as a tile whose front carries the masked number, expiry and holder, and whose back
 * carries the security code. A single flag, kept per tile, chooses the side, and a press flips it.
 * Deleting is left to the owner through onDelete; the tile itself does not change its entry.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { readCardNumber } from '../../../../Components/CardForm';
import { inGroups } from '../../../../Components/IbanField';
import { Picture } from '../../../../Components/Picture';
import { Pressable } from '../../../../Components/Pressable';
import { Text } from '../../../../Components/Text';
import { Entrance } from '../../../../platform/entrance';
import { CommonStyles, useColors } from '../../../../theme';
import { DeleteButton } from './DeleteButton';
import type { ICardEntry } from './sampleEntries';

interface CardItemProps {
  entry: ICardEntry;
  /** "Kredi Kartı" */
  description: string;
  onDelete: () => void;
}

/** A card, which a press turns over. */
export function CardItem({ entry, description, onDelete }: CardItemProps) {
  const [isFront, setIsFront] = useState(true);
  // The delete button is a sibling of the pressable tile, not a child, so pressing it does not
  // turn the card over. It is there only while the front shows.
  return (
    <Entrance from={{ scale: 0.5 }}>
      <Pressable
        role="button"
        accessibilityLabel={`${description} ${maskCreditCardNumber(entry.cardNumber)}`}
        onPress={() => setIsFront(!isFront)}
        style={styles.card}
      >
        {isFront ? <Front entry={entry} description={description} /> : <Back {...entry} />}
      </Pressable>
      {isFront && (
        <View style={styles.trash}>
          <DeleteButton id={entry.id} onPress={onDelete} />
        </View>
      )}
    </Entrance>
  );
}

/**
 * Takes the same props as CardItem without onDelete, since the button is drawn outside it.
 */
function Front({ entry, description }: Omit<CardItemProps, 'onDelete'>) {
  const { cardNumber, cardExpiry, name, surname } = entry;
  // The logo follows from the digits, not from a stored type. Whatever is not read as visa gets
  // the other logo.
  const isVisa = readCardNumber(cardNumber).cardType === 'visa';
  // The name is put in capitals by Turkish rules, so "Deniz" becomes "DENİZ" with a dotted
  // capital.
  return (
    <View style={styles.front}>
      <Text typography="h3" color="primary">
        {description}
      </Text>
      <Text typography="h2" color="darkGreyBlue" style={styles.number}>
        {maskCreditCardNumber(cardNumber)}
      </Text>
      <View style={styles.row}>
        <View>
          <Text color="blueGrey">{cardExpiry}</Text>
          <Text typography="h3" color="darkGreyBlue">
            {`${name} ${surname}`.toLocaleUpperCase('tr')}
          </Text>
        </View>
        <Picture group="cards" name={isVisa ? 'visaLogo' : 'masterCardLogo'} />
      </View>
    </View>
  );
}

function Back({ cardCVC }: ICardEntry) {
  const { darkGreyBlue } = useColors();
  return (
    <View style={styles.back}>
      <View style={[styles.strip, { backgroundColor: darkGreyBlue }]} />
      <View style={styles.signature}>
        <Text typography="h3" color="darkGreyBlue" style={styles.code}>
          {cardCVC}
        </Text>
      </View>
    </View>
  );
}

/**
 * Counts the leading digits replaced by stars. For 4242424242424242 there are 14 stars plus
 * slice(14), which is "42", making 16 characters before grouping. A number of 14 digits or fewer
 * shows stars alone.
 */
const HIDDEN_DIGITS = 14;

/** "**** **** **** **42" */
const maskCreditCardNumber = (number: string) =>
  inGroups('*'.repeat(HIDDEN_DIGITS) + number.slice(HIDDEN_DIGITS));

const styles = StyleSheet.create({
  card: { height: 180, ...CommonStyles.card, backgroundColor: '#e5f4ff' },
  trash: { position: 'absolute', top: 16, right: 16 },
  front: { flex: 1, padding: 16 },
  number: { marginTop: 'auto', letterSpacing: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: 16,
  },
  back: { flex: 1, gap: 24, paddingVertical: 24 },
  strip: { height: 40 },
  signature: { alignItems: 'flex-end', marginHorizontal: 16, backgroundColor: '#c7d4e2' },
  code: { margin: 4, paddingVertical: 4, paddingHorizontal: 12, backgroundColor: '#fff' },
});
