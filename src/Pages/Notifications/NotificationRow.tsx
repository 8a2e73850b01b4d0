/*
 * Draws one notification as a row that can be swiped to uncover a delete button. The row holds no
 * state: the list tells it whether it is open and gets back every movement, press and deletion
 * through callbacks. From the notification's fields it derives how strongly the text is set, how
 * the time reads and whether a word with an arrow hints at a page behind it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { readMoment } from '../../dayjs';
import { SwipeRow } from '../../platform/swipeRow';
import type { INotificationItem } from '../../stores';
import { CommonStyles } from '../../theme';

const BLUE = '#2884ed';
/**
 * Used for the swipe distance and for the button's own width; if the two differed, the open row
 * would cut the button off or leave a gap beside it.
 */
const DELETE_WIDTH = 128;

interface NotificationRowProps {
  notification: INotificationItem;
  /**
   * Goes into the identifiers alone. It is the place in the list, so it shifts when a row above is
   * deleted.
   */
  position: number;
  onPress: () => void;
  onDelete: () => void;
  /** Its delete button shows. */
  isOpen: boolean;
  /**
   * The row only reports the movement; it counts as open once the parent passes isOpen back.
   */
  onMoved: (isOpen: boolean) => void;
}

/**
 * Deleting is offered twice, as the button under the row and as an accessibility action for those
 * who cannot swipe. The action handler does not look at the action's name, so a second action
 * would need a check there.
 */
export function NotificationRow({
  notification,
  position,
  onPress,
  onDelete,
  isOpen,
  onMoved,
}: NotificationRowProps) {
  const identify = useIdentifier();
  const { text, createdAt, read, seen, classType, disablePolicyRenewal } = notification;
  const created = readMoment(createdAt);
  // Compared with 0 exactly, so a notification that lacks both fields is drawn as an old one.
  const isNew = read === 0 || seen === 0;
  // A renewal that is disabled here shows neither word nor arrow, in step with the handler, which
  // ignores a press on it.
  const leadsOn = !(classType === 'RENEWAL' && disablePolicyRenewal);
  return (
    <SwipeRow
      isOpen={isOpen}
      onMoved={onMoved}
      actionWidth={DELETE_WIDTH}
      action={
        <PressableOpacity
          {...identify(`notificationDelete/${position}`)}
          onPress={onDelete}
          style={styles.delete}
        >
          <Text typography="h3" color="white">
            Sil
          </Text>
        </PressableOpacity>
      }
    >
      <View style={styles.ground}>
        <PressableOpacity
          {...identify(`notification/${position}`)}
          accessibilityHint={text}
          accessibilityActions={[{ name: 'delete', label: 'Sil' }]}
          onAccessibilityAction={onDelete}
          onPress={onPress}
          style={styles.row}
        >
          <Text
            typography={isNew ? 'h3' : 'text14'}
            color={isNew ? 'darkGreyBlue' : 'blueGrey'}
            style={styles.text}
          >
            {text}
          </Text>
          <View style={styles.aside}>
            <Text typography="light11" color="blueGrey">
              {created.isValid() ? created.fromNow() : createdAt}
            </Text>
            {leadsOn && (
              <View style={styles.action}>
                <Text typography="h5" style={{ color: BLUE }}>
                  {manipulateClassType(classType)}
                </Text>
                <Icon name="Arrow-1-Right" size={12} color={BLUE} strokeWidth={12} />
              </View>
            )}
          </View>
        </PressableOpacity>
      </View>
    </SwipeRow>
  );
}

/** What pressing a notification leads to, in a word. */
function manipulateClassType(classType: INotificationItem['classType']): string {
  // Upper and lower case are treated alike: 'DEBT' becomes 'debt' and gives 'Ödeme'. A missing
  // class falls through to the empty word.
  switch (classType?.toLowerCase()) {
    case 'debt':
      return 'Ödeme';
    case 'proposal':
      return 'Teklif';
    case 'renewal':
      return 'Yenileme';
    default:
      return '';
  }
}

const styles = StyleSheet.create({
  // Hides the delete button also while the row is pressed, and dims.
  ground: { backgroundColor: '#fff' },
  // Grows with a text of more than three lines.
  row: {
    ...CommonStyles.wholeRow,
    width: '100%',
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderBottomWidth: 1,
    borderBottomColor: '#e8eaf0',
  },
  text: { maxWidth: '80%', flexShrink: 1, lineHeight: 18 },
  aside: { alignItems: 'flex-end', gap: 4 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  delete: {
    ...CommonStyles.wholeRow,
    width: DELETE_WIDTH,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'red',
  },
});
