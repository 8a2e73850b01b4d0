/*
 * Draws the lines of the instalment lists. A paid instalment is a plain line with a round check
 * mark, while an open one, or the head of the open ones, is a checkbox that can be pressed.
 * Neither keeps any state: what is chosen or disabled comes in as props and a press goes out
 * through onPress, so the owner of the list decides what it means. Both use the same row and mark
 * styles, which keeps their dates and amounts in line.
 */
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../../Components/Amount';
import { Icon } from '../../../Components/Icon';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import type { Identifier } from '../../../Components/useIdentifier';
import { useColors } from '../../../theme';

/**
 * Both are finished texts and are passed on as they are, so the head of a list can put its column
 * titles in their place.
 */
interface PaidInstallmentListItemProps {
  date: string;
  amount: string;
}

export const PaidInstallmentListItem = ({ date, amount }: PaidInstallmentListItemProps) => (
  <View style={styles.row}>
    <View style={[styles.mark, styles.paid]}>
      <Icon name="Checkmark" size={14} color="white" strokeWidth={15} />
    </View>
    <Text typography="text14" color="darkGreyBlue" style={styles.date}>
      {date}
    </Text>
    <Amount typography="h3" color="darkGreyBlue" text={amount} />
  </View>
);

/**
 * The props of Identifier are not read here. They gather in the rest object and go to the
 * pressable, so a test that looks for the row finds the element it can press.
 */
interface InstallmentRowProps extends PaidInstallmentListItemProps, Identifier {
  isHeader?: boolean;
  /**
   * Does not depend on disabled: of three chosen rows the first two are chosen and yet cannot be
   * pressed, so a row may have to show both at once.
   */
  isChosen: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** An open instalment, or the head of their list, which chooses them all. */
export function InstallmentRow({
  date,
  amount,
  isHeader = false,
  isChosen,
  disabled,
  onPress,
  ...identifier
}: InstallmentRowProps) {
  const { primary, blueGrey } = useColors();
  const typography = isHeader ? 'h5' : 'text14';
  return (
    <PressableOpacity
      {...identifier}
      role="checkbox"
      aria-checked={isChosen}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, isHeader && styles.header]}
    >
      <View
        style={[
          styles.mark,
          styles.box,
          { borderColor: isChosen ? primary : blueGrey },
          isChosen && { backgroundColor: primary },
          disabled && styles.disabled,
        ]}
      >
        {isChosen && <Icon name="Checkmark" size={14} color="white" strokeWidth={15} />}
      </View>
      <Text typography={typography} color="darkGreyBlue" style={styles.date}>
        {date}
      </Text>
      <Amount typography={isHeader ? 'h5' : 'h3'} color="darkGreyBlue" text={amount} />
    </PressableOpacity>
  );
}

/**
 * A mark is 20 wide, so the radius of 10 makes the paid one a circle, while the box with 4 stays a
 * square with soft corners. The date takes the free width and so pushes the amount to the right
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#e8eaf0',
  },
  header: { borderBottomWidth: 2 },
  mark: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  box: { borderWidth: 1, borderRadius: 4 },
  disabled: { opacity: 0.35 },
  paid: { borderRadius: 10, backgroundColor: 'rgb(77, 214, 90)' },
  date: { flex: 1 },
});
