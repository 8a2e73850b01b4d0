/*
 * Draws one agency as a card with its title, address and, if given, distance. The parent keeps the
 * selection and learns of a press through onPress. A selected card shows its texts in full, gets a
 * coloured border and offers the actions below them.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import type { Identifier } from '../../Components/useIdentifier';
import { CommonStyles, useColors } from '../../theme';
import { PlaceActions } from './PlaceActions';
import type { Place } from './places';

interface AgencyCardProps extends Identifier {
  agency: Place;
  /** From the customer, where it is known where he is. */
  distance?: string;
  isSelected: boolean;
  onPress: () => void;
  /** Where the way to it begins. */
  start: string;
}

/** From one card to the next, so that the list can be scrolled to each. Only the selected one is higher. */
export const CARD_STEP = 104;
/**
 * The gap is part of CARD_STEP, so a change here changes the height left for the card itself.
 */
const GAP = 12;

export function AgencyCard({
  agency,
  distance,
  isSelected,
  onPress,
  start,
  ...identifier
}: AgencyCardProps) {
  const { primary } = useColors();
  // Undefined lifts the limit, so the selected card may grow. The others are cut at two lines for
  // each text, to keep to the step.
  const numberOfLines = isSelected ? undefined : 2;
  return (
    <View style={[styles.card, isSelected && { borderColor: primary }]}>
      <PressableOpacity
        {...identifier}
        role="button"
        aria-expanded={isSelected}
        onPress={onPress}
        style={styles.texts}
      >
        <Text typography="h3" color="darkGreyBlue" numberOfLines={numberOfLines}>
          {agency.title}
        </Text>
        <View style={styles.foot}>
          <Text color="blueGrey" numberOfLines={numberOfLines} style={styles.address}>
            {agency.address}
          </Text>
          {distance && (
            <>
              <Icon name="Distance" size={18} color={primary} strokeWidth={10} />
              <Text typography="h5" color="primary">
                {distance}
              </Text>
            </>
          )}
        </View>
      </PressableOpacity>
      {isSelected && (
        <View style={styles.actions}>
          <PlaceActions place={agency} start={start} />
        </View>
      )}
    </View>
  );
}

/**
 * The texts get 104 - 12 - 2 = 90, where the 2 is the border above and below. Border, texts and
 * gap add up to CARD_STEP, on which the scrolling of the list relies. The border is there in white
 * on unselected cards too, so selecting one changes its colour without shifting the content.
 */
const styles = StyleSheet.create({
  card: { ...CommonStyles.card, marginBottom: GAP, borderWidth: 1, borderColor: 'white' },
  texts: {
    minHeight: CARD_STEP - GAP - 2,
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 6,
    paddingHorizontal: 16,
  },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  address: { flex: 1, marginRight: 8 },
  actions: { paddingTop: 4, paddingBottom: 12 },
});
