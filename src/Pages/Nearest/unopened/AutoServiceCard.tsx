/*
 * Shows one garage as a card that the customer can press, and below its texts the actions once it
 * is selected. The card does not know by itself whether it is selected: `onPress` tells the owner,
 * and `isSelected` comes back from there. The actions lie outside the pressable part, so pressing
 * one of them does not select the card again.
 */
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import type { Identifier } from '../../../Components/useIdentifier';
import { CommonStyles } from '../../../theme';
import { PlaceActions } from '../PlaceActions';
import type { Place } from '../places';

interface AutoServiceCardProps extends Identifier {
  autoService: Place;
  isSelected: boolean;
  onPress: () => void;
  /** Where the way to it begins. */
  start: string;
}

export const AutoServiceCard = ({
  autoService,
  isSelected,
  onPress,
  start,
  ...identifier
}: AutoServiceCardProps) => (
  <View style={styles.card}>
    <PressableOpacity
      {...identifier}
      role="button"
      aria-expanded={isSelected}
      onPress={onPress}
      style={styles.texts}
    >
      <View style={styles.dot} />
      <Text typography="h3" color="darkGreyBlue" style={styles.title}>
        {autoService.title}
      </Text>
      <Pair name="Adres" value={autoService.address} />
      {autoService.phone !== '' && <Pair name="Telefon" value={autoService.phone} />}
    </PressableOpacity>
    {isSelected && (
      <View style={styles.actions}>
        <PlaceActions place={autoService} start={start} />
      </View>
    )}
  </View>
);

/**
 * The blank after the colon is written out because JSX drops white space at the end of a line. The
 * value is nested in the same text, so the two wrap together as one paragraph.
 */
const Pair = ({ name, value }: { name: string; value: string }) => (
  <Text color="blueGrey">
    {name}:{' '}
    <Text typography="h5semiBold" color="darkGreyBlue">
      {value}
    </Text>
  </Text>
);

/**
 * The dot is placed absolutely and takes no room. It ends 16 points below the edge, at 10 + 6, so
 * the padding of 20 above the texts keeps them clear of it. `overflow` cuts the grey ground of the
 * actions to the outline of the card.
 */
const styles = StyleSheet.create({
  card: { ...CommonStyles.card, marginBottom: 12, overflow: 'hidden' },
  texts: { gap: 6, padding: 16, paddingTop: 20 },
  dot: {
    position: 'absolute',
    top: 10,
    left: 16,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: '#79cc81',
  },
  title: { maxWidth: '80%' },
  actions: { paddingVertical: 12, backgroundColor: '#f6f6f8' },
});
