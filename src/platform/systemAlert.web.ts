import type * as phone from './systemAlert';

/** The browser's dialogs write their buttons themselves: the last one given is the one to agree with. */
export const systemAlert: typeof phone.systemAlert = (title, message, buttons = []) => {
  const text = `${title}\n\n${message}`;
  if (buttons.length < 2) {
    window.alert(text);
    buttons[0]?.onPress?.();
  } else {
    buttons.at(window.confirm(text) ? -1 : 0)?.onPress?.();
  }
};
