import type { RefObject } from 'react';
import type { TextInputChangeEvent, TextInputInstance } from 'react-native';

/** Where the caret stands after the customer has changed a text. */
export const caretAfter = ({ nativeEvent }: TextInputChangeEvent) => nativeEvent.selection?.end;

/** Puts the caret into a text that the app has just written differently. */
export const placeCaret = (input: TextInputInstance, _text: string, place: number) =>
  input.setSelection(place, place);

/** Gives a field the keyboard, with its whole text selected: the next digit replaces it. */
export function selectAll(input: TextInputInstance, text: string) {
  input.focus();
  input.setSelection(0, text.length);
}

/** Whether the field that a page begins with has to ask for the keyboard by `autoFocus`. */
export const useFirstFocus = (_field: RefObject<TextInputInstance | null>) => true;
