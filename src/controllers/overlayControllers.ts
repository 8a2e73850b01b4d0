import { areaInFront, isAwaited } from '../stores/areas';
import { type IDialogButton, type IPopupCheckBox, publish } from './eventBus';

/**
 * Milliseconds that the veil, or another window over the app, takes to go. An iPhone opens no other one
 * meanwhile.
 */
export const WINDOW_CLOSING = 400;

/**
 * The veil over the app for what no single call begins and ends: for that, `awaited` shows it. One
 * `dismiss` ends it, however often it was asked for, unless the customer awaits something else.
 */
export class LoadingController {
  present() {
    publish('is:loading', true);
  }

  dismiss() {
    publish('is:loading', isAwaited());
  }
}

const closing: IDialogButton[] = [{ label: 'Tamam', action: () => undefined }];

export class AlertController {
  /** Cannot be closed by the customer. */
  blocker(title: string, message?: string) {
    publish('is:alert', { type: 'blocker', title, message });
  }

  alert(title: string, message?: string) {
    publish('is:alert', { type: 'alert', title, message });
  }

  success(title: string, message?: string, productTypeExtCode = '') {
    publish('is:alert', { type: 'success', title, message, productTypeExtCode });
  }

  /** Without buttons of its own it has one that closes it. With some it is a question. */
  warning(title: string, message?: string, buttons?: IDialogButton[], imageType?: string) {
    const asked = buttons ? { buttons, area: areaInFront() } : { buttons: closing };
    publish('is:alert', { type: 'warning', title, message, imageType, ...asked });
  }

  /** For what explains the failures around it, whose own messages would only hide it. */
  lastingWarning(title: string, message: string, buttons = closing) {
    publish('is:alert', { type: 'warning', title, message, buttons, isLasting: true });
  }

  successAlert(title: string, message?: string, buttons?: IDialogButton[], imageType?: string) {
    publish('is:alert', { type: 'successAlert', title, message, buttons, imageType });
  }
}

export class ToastController {
  show(title: string, message: string) {
    publish('is:toast', { type: 'show', title, message });
  }

  dismiss() {
    publish('is:toast', { type: 'dismiss' });
  }
}

export class PopupController {
  popup(
    title: string,
    message: string,
    buttons: IDialogButton[],
    checkBox: IPopupCheckBox[],
    imageType?: string,
  ) {
    publish('is:popup', { type: 'warning', title, message, buttons, checkBox, imageType });
  }

  /** With a legal text that the second box opens. */
  popup1(
    title: string,
    message: string,
    description: string,
    buttons: IDialogButton[],
    checkBox: IPopupCheckBox[],
    imageType?: string,
  ) {
    publish('is:popup', {
      type: 'warning',
      title,
      message,
      description,
      buttons,
      checkBox,
      imageType,
    });
  }

  success(
    title: string,
    message: string,
    buttons: IDialogButton[],
    checkBox: IPopupCheckBox[],
    imageType?: string,
  ) {
    publish('is:popup', { type: 'success', title, message, buttons, checkBox, imageType });
  }
}

export class AcceptanceController {
  /** A text that must be read to its end and approved. */
  acceptance(title: string, message: string) {
    publish('is:acceptance', { type: 'warning', title, message });
  }

  /** A web page in a sheet above the open dialog. */
  openWebView(title: string, message: string) {
    publish('is:acceptance', { type: 'webView', title, message });
  }
}

export class WebViewController {
  /** A web page or PDF document over the whole app. */
  openWebView(url: string) {
    publish('is:open-web-view', { url });
  }
}
