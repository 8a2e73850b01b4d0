import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shownDate } from '../../dayjs';
import { Entrance } from '../../platform/entrance';
import { useTextId } from '../../platform/textId';
import { GlobalFonts, useColors } from '../../theme';
import { FieldFrame } from '../FieldFrame';
import { useAnswer } from '../GuidedForm';
import type { IPickerItem } from '../SearchableSelectPicker';
import { Text } from '../Text';
import { useSpokenText } from '../useSpokenText';
import { ChosenField } from './ChosenField';
import { DateTimeField } from './DateTimeField';
import { isFull } from './digitField';
import type { FieldProps, ListProps } from './field.types';
import { TypedField } from './TypedField';

const RED = '#e02f2f';

/** The field of nearly every form: a box with its label on the border and its fault below. */
export function TextInputHoveringLabel<Item extends IPickerItem>({
  containerStyle,
  labelStyle,
  data,
  onChangeData,
  onTouch,
  searchableInputPlaceHolder,
  placeHolder,
  list,
  isCheckedLive = false,
  isIncomplete = false,
  ...props
}: FieldProps & ListProps<Item>) {
  const { label, inputType, error, forceDisabled = false, onChangeText } = props;
  const { primary } = useColors();
  const { textId, labelledBy } = useSpokenText(props);
  const [isFocused, setIsFocused] = useState(false);
  const [lastChoice, setLastChoice] = useState('');

  const value = props.value ?? lastChoice;
  const isList = inputType === 'searchable';
  /** Nobody has to choose from a list that he cannot open yet. */
  const isChecked = !(isList && forceDisabled) && (isCheckedLive || !isFocused || isFull(props));
  const isDay = inputType === 'dateTimePicker';
  /** A day that cannot be changed is a mere text. */
  const isFixedDay = isDay && props.editable === false;
  const isTyped = !isList && (!isDay || isFixedDay);
  const isFilled = value.trim() !== '';
  const isUsable = !forceDisabled && props.editable !== false;
  const request = isFilled
    ? error?.trim() || 'Lütfen kontrol ediniz.'
    : `Lütfen ${isTyped ? 'doldurunuz' : 'seçiniz'}.`;
  const { control, isAskedFor } = useAnswer({
    value,
    isFaulty: isUsable && (isIncomplete || Boolean(error)),
    isEmpty: isUsable && !isFilled,
    text: `${label}: ${request}`,
  });
  const isWrong = isAskedFor || (Boolean(error) && isChecked && value !== '');
  const faultId = useTextId();
  /** Who comes back to the field hears its fault again. Phones know nothing of the kind. */
  const fault = { 'aria-invalid': isWrong, 'aria-describedby': isWrong ? faultId : undefined };
  const isLocked = isTyped ? props.editable === false : isList && forceDisabled && !props.loading;
  /** A locked field with a value only says what is known. One without waits until it can be used. */
  const isKnown = isLocked && (isFilled || !forceDisabled);

  return (
    <View ref={control} style={[styles.control, forceDisabled && !isKnown && styles.disabled]}>
      <FieldFrame
        isFocused={isFocused}
        style={[
          inputType === 'textarea' ? styles.growing : styles.fixed,
          isKnown && styles.known,
          isTyped && isWrong && { borderColor: RED },
          containerStyle,
        ]}
      >
        {isTyped && (
          <TypedField
            accessibilityLabel={label}
            {...props}
            {...fault}
            value={isFixedDay ? shownDate(value) : props.value}
            aria-labelledby={labelledBy}
            onFocusChange={setIsFocused}
          />
        )}
        {isList && (
          <ChosenField
            {...props}
            aria-labelledby={labelledBy}
            data={data}
            onChangeData={onChangeData}
            onTouch={onTouch}
            searchableInputPlaceHolder={searchableInputPlaceHolder}
            placeHolder={placeHolder}
            list={list}
            value={value}
            isOpen={isFocused}
            setIsOpen={setIsFocused}
            onChangeText={(text) => {
              setLastChoice(text);
              onChangeText(text);
            }}
          />
        )}
        {isDay && !isFixedDay && (
          <DateTimeField
            accessibilityLabel={label}
            {...props}
            aria-labelledby={labelledBy}
            onFocusChange={setIsFocused}
          />
        )}
        <Text
          id={textId}
          numberOfLines={1}
          style={[
            styles.label,
            { color: primary },
            isKnown && styles.labelOfKnown,
            isWrong && { color: RED },
            labelStyle,
          ]}
        >
          {label}
        </Text>
      </FieldFrame>
      {isWrong && (
        // On a page that opens with it, it waits until the page has slid in.
        <Entrance from={{}} delay={400}>
          <Text id={faultId} role="alert" style={styles.error}>
            {isAskedFor ? request : error}
          </Text>
        </Entrance>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { marginTop: 20 },
  disabled: { opacity: 0.45 },
  fixed: { height: 46 },
  growing: { minHeight: 46 },
  // A surface in place of a frame: there is nothing to fill in.
  known: { borderColor: '#f2f4f9', backgroundColor: '#f2f4f9' },
  label: {
    position: 'absolute',
    top: -12,
    left: 15,
    maxWidth: '90%',
    padding: 5,
    paddingBottom: 0,
    backgroundColor: '#fff',
    pointerEvents: 'none',
    ...GlobalFonts.regular,
    fontSize: 11,
  },
  // It cuts into the surface as other labels cut their frames.
  labelOfKnown: { borderBottomLeftRadius: 6, borderBottomRightRadius: 6, color: '#797e9f' },
  error: {
    marginTop: 5,
    marginLeft: 10,
    ...GlobalFonts.semiBold,
    fontSize: 11,
    color: 'rgb(224, 47 ,47)',
  },
});
