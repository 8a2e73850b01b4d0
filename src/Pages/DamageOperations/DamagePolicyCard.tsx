/*
 * Draws one policy as a card that can be pressed: title, a ring for how much of its term has
 * passed, number, days left, holder and what it insures. It decides nothing about where a press
 * leads; the item brings its own navigate. An end date that cannot be read leaves the card
 * standing, only without its day, month and days left.
 */
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { TermRing } from '../../Components/TermRing';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { readDay } from '../../dayjs';
import { calculatePercantageBetweeenTwoDates } from '../../GlobalFunctions';
import { monthNames } from '../../stores/placeholders/tables';
import { CommonStyles, legible } from '../../theme';

/** A policy as the customer tells it from his others. Days are "DD-MM-YYYY". */
export interface IDamagePolicyCardItem {
  title: string;
  startDate: string;
  endDate: string;
  policyNo: string;
  /**
   * Used as it is for the border, the ring and the rule; the policy number is text and takes it
   * through legible.
   */
  color: string;
  /** What it insures: for a car its plate, for a home its address. */
  assets: { label: string; value: string }[];
  navigate: () => void;
}

interface DamagePolicyCardProps {
  item: IDamagePolicyCardItem;
  /**
   * The holder's line appears only when both names are there.
   */
  firstName?: string;
  lastName?: string;
}

export function DamagePolicyCard({ item, firstName, lastName }: DamagePolicyCardProps) {
  const identify = useIdentifier();
  const { title, startDate, endDate, policyNo, color, assets, navigate } = item;
  // For an unreadable date, date() and month() give NaN: the day becomes undefined and the month
  // an empty text. The days left are whole days, cut off and not rounded, so 36 hours show as 1,
  // and they turn negative once a full day has passed since the end.
  const lastDay = readDay(endDate);
  return (
    <PressableOpacity
      {...identify(`policy/${policyNo}`)}
      onPress={navigate}
      style={[styles.card, { borderBottomColor: color }]}
    >
      <View style={styles.row}>
        <Text typography="h3Extra" color="navyBlue" style={styles.title}>
          {title}
        </Text>
        <TermRing
          policyDate={lastDay.date() || undefined}
          circleMonth={monthNames[lastDay.month()] ?? ''}
          circlePercentage={calculatePercantageBetweeenTwoDates(startDate, endDate)}
          color={color}
        />
      </View>
      <View style={styles.row}>
        <Text typography="h5Extra" style={[styles.number, { color: legible(color) }]}>
          POLİÇE NO: {policyNo}
        </Text>
        {lastDay.isValid() && (
          <Text typography="h5" color="blueGrey">
            {lastDay.diff(Date.now(), 'day')} Gün Kaldı.
          </Text>
        )}
      </View>
      <View style={[styles.rule, { backgroundColor: color }]} />
      {firstName && lastName && (
        <Text typography="h4" color="navyBlue">
          {firstName} {lastName}
        </Text>
      )}
      {assets.map(({ label, value }) => (
        <Text key={label} typography="h4" color="blueGrey">
          <Text typography="h3" color="blueGrey">
            {label}
          </Text>{' '}
          {value}
        </Text>
      ))}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 4,
    padding: 16,
    borderBottomWidth: 8,
    ...CommonStyles.card,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { maxWidth: '70%' },
  number: { flexShrink: 1 },
  rule: { width: 39, height: 2, marginVertical: 8, opacity: 0.3 },
});
