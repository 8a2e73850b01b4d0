/*
 * Shows a sheet over the screen in which one entry of a list is searched for and picked. The typed
 * text goes through findChoices, which pairs each match with its place in the whole list, and a
 * press hands both back. useSheetMotion owns the sliding, the dragging and the keyboard's room,
 * and lets a sheet leave only once per opening. The caller owns visible: the picker reports
 * through onDismiss and counts on being told false afterwards, since its search, scroll state and
 * motion start afresh only when it becomes visible again.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, FlatList, type KeyboardTypeOptions, StyleSheet, View } from 'react-native';
import { hasDesktopKeyboard } from '../../platform/keyboard';
import { OverlayWindow } from '../../platform/overlayWindow';
import { useIsInFront } from '../../platform/screenInFront';
import { SlidingView } from '../../platform/slidingView';
import { useColors } from '../../theme';
import { FramedInput } from '../FramedInput';
import { Icon } from '../Icon';
import { Picture } from '../Picture';
import { Pressable } from '../Pressable';
import { Text } from '../Text';
import { type Identifier, partOf } from '../useIdentifier';
import { useFootRoom } from '../useKeyboard';
import { type Choice, findChoices, firstInSight, type IPickerItem, ROW_HEIGHT } from './choices';
import { useSheetMotion } from './useSheetMotion';

/**
 * Lets callers type their items without reaching into choices.
 */
export type { IPickerItem };

/**
 * Item is generic so that onDismiss returns the caller's own type, with whatever fields it has
 * beyond those of IPickerItem.
 */
interface SearchableSelectPickerProps<Item extends IPickerItem> extends Partial<Identifier> {
  /** The caller sets it false in `onDismiss`. */
  visible: boolean;
  /** Told the chosen item and its position in `data`, or null when nothing was chosen. */
  onDismiss: (item: Item | null, index?: number) => void;
  /** What is chosen. */
  label: string;
  /**
   * While it is undefined, the sheet and its search box stand there without a list. Entries with
   * an empty value are not shown, yet they still count in the position that onDismiss gets.
   */
  data?: Item[];
  /** The text of the current choice. The list opens there. */
  chosen?: string;
  /**
   * The hint in the empty search box; the box's label stays "Ara" whatever is given here.
   */
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
}

/** A sheet with a list of choices and a search box over it. */
export function SearchableSelectPicker<Item extends IPickerItem>({
  visible: isOpen,
  onDismiss,
  label,
  data,
  chosen,
  placeholder = 'Ara',
  keyboardType = 'default',
  ...identifier
}: SearchableSelectPickerProps<Item>) {
  const { darkGreyBlue } = useColors();
  const isInFront = useIsInFront();
  // The window follows isOpen alone, while motion and resets follow this. When the screen comes to
  // the front again with the picker still open, the sheet therefore slides in anew with an empty
  // search.
  const visible = isOpen && isInFront;
  const [search, setSearch] = useState('');
  // Set by the first scroll event and kept until the next opening. From then on the list gets no
  // starting row, so later renders cannot pull it back to the choice.
  const [hasScrolled, setHasScrolled] = useState(false);
  const list = useRef<FlatList<Choice<Item>>>(null);
  // The callback runs when the sheet has finished sliding out, after leave or a pull downwards. A
  // pressed row goes through leaveWith instead, which reports at once while the sheet is still
  // moving. Both share one guard, so a second press, or a press on the veil after one on a row,
  // does nothing.
  const { slide, sheetHeight, grownHeight, drag, keyboard, leave, leaveWith } = useSheetMotion(
    visible,
    () => onDismiss(null),
  );
  // The room the list needs below its last row. What the keyboard has pushed up already is taken
  // off again where it becomes padding, so that it is not counted twice.
  const footRoom = useFootRoom(keyboard.height);

  // Resets on opening and not on closing, so the rows stay as they are while the sheet slides out.
  useEffect(() => {
    if (!visible) return;
    setSearch('');
    setHasScrolled(false);
  }, [visible]);

  // The starting row comes from firstInSight. With a sheet 320 high, 320 / 60 gives 5 rows, less
  // one for the search box: 4. Of 81 entries, a choice at index 33 opens at 32, one at index 80 at
  // 81 - 4 = 77, and no choice at 0. Keys use the place in the whole list, so a row keeps its
  // identity while the search changes; identifiers use the place among the matches.
  return (
    <OverlayWindow isOpen={isOpen} label={label} onBack={leave}>
      <Pressable role="button" accessibilityLabel="Kapat" onPress={leave} style={styles.veil} />
      <View pointerEvents="box-none" style={[styles.visiblePart, { top: keyboard.pushedUp }]}>
        <Animated.View pointerEvents="box-none" style={{ height: grownHeight }}>
          <SlidingView ref={slide} height={sheetHeight}>
            <View style={styles.sheet}>
              <View {...drag} style={styles.searchRow}>
                <View style={styles.handle} />
                <FramedInput
                  label="Ara"
                  icon={
                    <View style={styles.searchIcon}>
                      <Icon name="Search" size={34} color={darkGreyBlue} strokeWidth={5} />
                    </View>
                  }
                  value={search}
                  onChangeText={(text) => {
                    setSearch(text);
                    // Matches can be far fewer than the rows scrolled past: at row 33 the offset
                    // is 1980, while three matches fill only 180. Going to the top keeps them in
                    // sight. Without data there is no list, hence the optional call.
                    list.current?.scrollToOffset({ offset: 0, animated: false });
                  }}
                  autoFocus={hasDesktopKeyboard()}
                  autoCorrect={false}
                  keyboardType={keyboardType}
                  placeholder={placeholder}
                  {...partOf(identifier, ':search')}
                  frameStyle={styles.searchField}
                  style={styles.searchText}
                />
              </View>
              {data && (
                <FlatList
                  ref={list}
                  role="radiogroup"
                  aria-label={label}
                  data={findChoices(data, search)}
                  keyExtractor={({ index }) => String(index)}
                  getItemLayout={(_, index) => ({
                    index,
                    length: ROW_HEIGHT,
                    offset: ROW_HEIGHT * index,
                  })}
                  initialScrollIndex={
                    // Browsers would leave the top of the list empty as long as it is told where to begin.
                    hasScrolled ? undefined : firstInSight(data, chosen, sheetHeight)
                  }
                  onScroll={() => setHasScrolled(true)}
                  renderItem={({ item: choice, index }) => (
                    <Row
                      item={choice.item}
                      isChosen={choice.item.value === chosen}
                      onPress={() => leaveWith(() => onDismiss(choice.item, choice.index))}
                      {...partOf(identifier, `:scroll/${index}`)}
                    />
                  )}
                  initialNumToRender={8}
                  // More rows than are visible can wait until the sheet has slid in.
                  updateCellsBatchingPeriod={300}
                  keyboardShouldPersistTaps="handled"
                  contentContainerStyle={{ paddingBottom: footRoom - keyboard.pushedUp }}
                  style={styles.list}
                />
              )}
            </View>
          </SlidingView>
        </Animated.View>
      </View>
    </OverlayWindow>
  );
}

interface RowProps extends Partial<Identifier> {
  item: IPickerItem;
  /**
   * Decided by comparing texts, so entries that share the chosen text are all ticked.
   */
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Draws one entry as a radio button. The press handler and the identifier arrive in the rest props
 * and go straight to Pressable.
 */
function Row({ item, isChosen, ...props }: RowProps) {
  const { primary } = useColors();
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      {...props}
      style={({ pressed }) => [
        styles.row,
        isChosen && styles.chosenRow,
        pressed && styles.pressedRow,
      ]}
    >
      <Icon name="Arrow-1-Right" size={24} color="#c1c1c1" />
      <Text typography="h3" color="darkGreyBlue" numberOfLines={2} style={styles.rowText}>
        {item.value}
      </Text>
      {item.verified && <Picture group="controls" name="verified" style={styles.verified} />}
      {isChosen && (
        <View style={styles.tick}>
          <Icon name="Checkmark" size={20} color={primary} strokeWidth={15} />
        </View>
      )}
    </Pressable>
  );
}

/**
 * A row has to stay exactly ROW_HEIGHT high, because getItemLayout and firstInSight calculate with
 * it instead of measuring. That is why the height is fixed and a long text is cut after two lines.
 * The automatic margin of the tick pushes it to the right edge, however short the text is.
 */
const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  visiblePart: { position: 'absolute', right: 0, bottom: 0, left: 0, justifyContent: 'flex-end' },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: '#fff',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  searchRow: { height: 70, paddingTop: 20, paddingHorizontal: 16 },
  handle: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    width: 36,
    height: 4,
    borderRadius: 2,
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
  searchField: {
    height: 50,
    backgroundColor: 'rgba(193,193,193,0.5)',
    borderWidth: 0,
    borderRadius: 16,
  },
  searchIcon: { width: '12%', alignItems: 'center' },
  searchText: { paddingHorizontal: 0 },
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    paddingLeft: 16,
    paddingRight: 20,
    borderBottomWidth: 0.3,
    borderBottomColor: 'rgba(0, 0, 0, 0.1)',
  },
  chosenRow: { backgroundColor: '#eff8fe' },
  pressedRow: { backgroundColor: 'rgba(0, 0, 0, 0.05)' },
  rowText: { flexShrink: 1, minWidth: 0 },
  verified: { width: 17, height: 17, marginLeft: 10 },
  tick: { marginLeft: 'auto', paddingLeft: 10 },
});
