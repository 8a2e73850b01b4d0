/*
 * Shows the chosen text on a button that opens a searchable list. The parent owns both the value
 * and whether the list is open, so a press or a choice only asks it to change them. The one state
 * kept here is the text that proved too high for one line, which is then drawn smaller.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useColors } from '../../theme';
import { Icon } from '../Icon';
import { Pressable } from '../Pressable';
import { type IPickerItem, SearchableSelectPicker } from '../SearchableSelectPicker';
import { Text } from '../Text';
import type { FieldProps, ListProps } from './field.types';
import { RightSlot } from './RightSlot';
import { hintText, valueText } from './valueText';

interface ChosenFieldProps<Item extends IPickerItem> extends FieldProps, ListProps<Item> {
  value: string;
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
}

/**
 * A text measured higher than this counts as wrapped.
 */
const LINE_HEIGHT = 20;

/** Chosen from a list with a search box. */
export function ChosenField<Item extends IPickerItem>({
  label,
  value,
  isOpen,
  setIsOpen,
  data,
  onChangeText,
  onChangeData,
  onTouch,
  searchableInputPlaceHolder = '',
  placeHolder,
  list,
  forceDisabled = false,
  loading = false,
  textStyle,
  testID,
  accessibilityLabel,
  'aria-labelledby': labelledBy,
}: ChosenFieldProps<Item>) {
  const { primary } = useColors();
  // Holds the text itself and not a mere flag, so another value starts at the normal size and is
  // measured anew. Nothing resets it when the smaller letters fit below the limit: the text would
  // otherwise flip between the two sizes.
  const [longText, setLongText] = useState('');
  const text = value.trim() || searchableInputPlaceHolder;
  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-disabled={forceDisabled}
        disabled={forceDisabled}
        onPress={() => {
          // With onTouch the list is never opened from here, and loading does not hold the press
          // back. Without it, a press while loading does nothing.
          if (onTouch) onTouch();
          else if (!loading) setIsOpen(true);
        }}
        testID={testID}
        accessibilityLabel={accessibilityLabel ?? `${label} ${value}`}
        aria-labelledby={labelledBy}
        style={styles.field}
      >
        <Text
          numberOfLines={2}
          onLayout={({ nativeEvent }) => {
            if (nativeEvent.layout.height > LINE_HEIGHT) setLongText(text);
          }}
          style={[
            valueText,
            value.trim() ? styles.value : styles.hint,
            text !== '' && text === longText && styles.longText,
            textStyle,
          ]}
        >
          {text}
        </Text>
        <RightSlot loading={loading}>
          {!(forceDisabled && value.trim()) && (
            <Icon name={isOpen ? 'Arrow-1-Top' : 'Arrow-1-Bottom'} color={primary} />
          )}
        </RightSlot>
      </Pressable>
      <SearchableSelectPicker
        visible={isOpen && !forceDisabled}
        label={label}
        data={data}
        chosen={value}
        placeholder={placeHolder}
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        {...list}
        onDismiss={(item) => {
          // The picker also ends without an item. The list closes either way, but the form hears
          // only of a real choice.
          setIsOpen(false);
          if (!item) return;
          onChangeText(item.value);
          onChangeData?.(item);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: { height: '100%', justifyContent: 'center', paddingLeft: 12, paddingRight: 40 },
  value: { color: '#000' },
  // Two lines that stay clear of the label.
  longText: { paddingTop: 3, fontSize: 12, lineHeight: 14, letterSpacing: 0 },
  hint: { ...hintText, color: 'rgba(0,0,0,0.3)' },
});
