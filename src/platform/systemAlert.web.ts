import { holdWindow } from './backButton';
import { focusAgain } from './screenTitle.web';
import type * as phone from './systemAlert';

/** In milliseconds. Until then a press beside a message is the second one of a double press. */
const DOUBLE_PRESS = 600;

/** The browser's own dialogs know no buttons but "OK" and "Cancel". */
export const systemAlert: typeof phone.systemAlert = (title, message, buttons) => {
  const dialog = document.createElement('dialog');
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title;
  dialog.append(line(title, bold), line(message, { margin: '8px 20px 20px' }));
  for (const { text, onPress, style } of buttons ?? [{ text: 'Tamam' }]) {
    const button = document.createElement('button');
    button.textContent = text;
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    Object.assign(button.style, buttonStyle, style && { color: '#e02f2f' });
    dialog.append(button);
  }
  if (buttons) dialog.setAttribute('closedby', 'none');
  else setTimeout(() => dialog.setAttribute('closedby', 'any'), DOUBLE_PRESS);
  const opener = document.activeElement;
  const release = holdWindow(buttons ? undefined : () => dialog.close());
  dialog.onclose = () => {
    release();
    dialog.remove();
    // An answer may have led on.
    if (document.activeElement === document.body) focusAgain(opener);
  };
  Object.assign(dialog.style, dialogStyle);
  document.body.append(dialog);
  dialog.showModal();
  dialog.animate({ opacity: [0, 1], transform: ['scale(1.08)', 'none'] }, 150);
};

function line(text: string, style: Partial<CSSStyleDeclaration>) {
  const paragraph = document.createElement('p');
  paragraph.textContent = text;
  Object.assign(paragraph.style, { margin: '0', ...style });
  return paragraph;
}

const bold = { fontFamily: 'NunitoSans-Bold', fontWeight: '700' };

const dialogStyle: Partial<CSSStyleDeclaration> = {
  boxSizing: 'border-box',
  width: 'min(300px, 80%)',
  padding: '20px 0 0',
  border: 'none',
  borderRadius: '14px',
  overflow: 'hidden',
  color: '#2e3a59',
  font: '15px/1.4 NunitoSans-Regular, sans-serif',
  textAlign: 'center',
};

const buttonStyle: Partial<CSSStyleDeclaration> = {
  display: 'block',
  width: '100%',
  padding: '12px',
  border: 'none',
  borderTop: '1px solid #e4e6ee',
  background: 'none',
  color: '#018fec',
  font: 'inherit',
  ...bold,
  cursor: 'pointer',
  // The corners of the dialog would cut off the ring of the button that has the focus.
  outlineOffset: '-4px',
};
