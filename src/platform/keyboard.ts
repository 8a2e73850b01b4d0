import { Keyboard, Platform } from 'react-native';

/**
 * Told the height of the on-screen keyboard, or 0 once it is down, and how far a browser has pushed
 * the page up, out of sight, to keep the focused field visible.
 */
type KeyboardListener = (height: number, pushedUp: number) => void;

type Moment = 'Will' | 'Did';

function listen(moment: Moment, tell: KeyboardListener): () => void {
  const shown = Keyboard.addListener(`keyboard${moment}Show`, ({ endCoordinates }) =>
    tell(endCoordinates.height, 0),
  );
  const hidden = Keyboard.addListener(`keyboard${moment}Hide`, () => tell(0, 0));
  return () => {
    shown.remove();
    hidden.remove();
  };
}

/** Tells of the keyboard when it has come up or gone, until the returned function is called. */
export const onKeyboardMoved = (tell: KeyboardListener) => listen('Did', tell);

/** Tells of the keyboard when it begins to move, where the phone says so. Android does not. */
export const onKeyboardMoving = (tell: KeyboardListener) =>
  listen(Platform.OS === 'ios' ? 'Will' : 'Did', tell);

/** Whether typing needs no on-screen keyboard, which would take room. */
export const hasDesktopKeyboard = () => false;

/** What a list that is dragged does to the keyboard. */
export const keyboardDismissMode: 'on-drag' | 'none' = 'on-drag';
