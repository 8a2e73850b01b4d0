/*
 * Draws one movement in the history of points: title and amount above, date and policy type below.
 * What the texts say, which colour the amount has and whether it is struck through is settled in
 * movementTexts, so this component only lays the parts out. If there is a note, an icon appears,
 * and pressing it hands the note to the parent, which shows it.
 */
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import type { Identifier } from '../../Components/useIdentifier';
import { shownDate } from '../../dayjs';
import type { IPointMovement } from '../../stores';
import { movementTexts, policyTypeOf } from './movementTexts';

interface PointHistoryItemProps {
  movement: IPointMovement;
  /** Shows what there is to know of the movement. */
  onInfo: (note: string) => void;
  /** Of the icon that shows what there is to know. */
  identifier: Identifier;
}

export function PointHistoryItem({ movement, onInfo, identifier }: PointHistoryItemProps) {
  // Amount and note can be missing, and each then takes its element along. Without a note there is
  // no icon to press.
  const { title, amount, color, isStruckThrough, note } = movementTexts(movement);
  // Turned into a boolean before it decides on the label, because an empty text placed directly in
  // a View is an error in React Native.
  const policyType = policyTypeOf(movement);
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <View style={styles.dot} />
        <View style={styles.main}>
          <Text typography="text16" color="darkGreyBlue" style={styles.title}>
            {title}
          </Text>
          {note && (
            <PressableOpacity {...identifier} hitSlop={12} onPress={() => onInfo(note)}>
              <Icon name="Info" size={24} color="black" label="Bilgi" />
            </PressableOpacity>
          )}
        </View>
        {amount && (
          <Amount
            typography="h3"
            text={amount}
            numberOfLines={1}
            style={[styles.amount, { color }, isStruckThrough && styles.struckThrough]}
          />
        )}
      </View>
      <View style={[styles.row, styles.details]}>
        <Text typography="text14" color="blueGrey" style={styles.date}>
          {shownDate(movement.date, 'DD MMM YYYY')}
        </Text>
        {!!policyType && (
          <Text typography="h6" color="white" style={styles.policyType}>
            {policyType}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The details are indented by 20, the dot's 12 and its margin of 8, so the date starts right below
 * the title. Title and policy type may shrink, while the date keeps its width. Hidden overflow
 * keeps the label's background within its round corners.
 */
const styles = StyleSheet.create({
  item: { gap: 4, marginBottom: 15 },
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 12, height: 12, marginRight: 8, borderRadius: 6, backgroundColor: '#C7D1F4' },
  main: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  amount: { marginLeft: 12 },
  struckThrough: { textDecorationLine: 'line-through' },
  details: { justifyContent: 'space-between', gap: 12, marginLeft: 20 },
  date: { flexShrink: 0 },
  policyType: {
    flexShrink: 1,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: '#1099ff',
  },
});
