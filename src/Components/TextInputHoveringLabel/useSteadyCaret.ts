import { type RefObject, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { TextInputChangeEvent, TextInputInstance } from 'react-native';
import { caretAfter, placeCaret } from '../../platform/caret';
import { caretIn } from './caretIn';

/**
 * A form may show a text in another way than it was typed, as "4111 1" for "41111". The caret would
 * then jump away from a customer who types in the middle of it. Hands out what must hear of changes.
 */
export function useSteadyCaret(input: RefObject<TextInputInstance | null>, shown = '') {
  const [edit, setEdit] = useState<{ typed: string; caret: number }>();

  const follow = useEffectEvent(() => {
    if (!edit || !input.current || shown === edit.typed) return;
    placeCaret(input.current, shown, caretIn(shown, edit.typed, edit.caret));
  });
  useLayoutEffect(() => {
    if (edit) follow();
  }, [edit]);

  return (event: TextInputChangeEvent) => {
    const typed = event.nativeEvent.text;
    const caret = caretAfter(event);
    if (caret !== undefined && caret < typed.length) setEdit({ typed, caret });
  };
}
