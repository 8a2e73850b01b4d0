import { useLayoutEffect } from 'react';
import type * as phone from './caret';

const isField = (element: unknown): element is HTMLInputElement =>
  element instanceof Object && 'selectionEnd' in element;

export const caretAfter: typeof phone.caretAfter = ({ nativeEvent: { target } }) =>
  isField(target) ? (target.selectionEnd ?? undefined) : undefined;

export const placeCaret: typeof phone.placeCaret = (input, text, place) => {
  if (!isField(input)) return;
  // Writing the text moves the caret to its end, so it must not be left for later.
  input.value = text;
  input.setSelectionRange(place, place);
};

export const selectAll: typeof phone.selectAll = (input) => {
  input.focus();
  if (isField(input)) input.select();
};

/** By itself a browser would drag in the page that is still on its way, to show the field. */
export const useFirstFocus: typeof phone.useFirstFocus = (field) => {
  useLayoutEffect(() => {
    if (isField(field.current)) field.current.focus({ preventScroll: true });
  }, [field]);
  return false;
};
