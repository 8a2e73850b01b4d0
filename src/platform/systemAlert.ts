import { Alert } from 'react-native';

interface SystemAlertButton {
  text: string;
  onPress?: () => void;
  /** For what cannot be taken back. */
  style?: 'destructive';
}

/** In milliseconds. The second press of a double press is not meant for the message that the first brought. */
const DOUBLE_PRESS = 600;

let lastRaised = 0;

/** The system's own dialog. Without buttons it has one that closes it, as on Android a tap beside it does. */
export function systemAlert(title: string, message: string, buttons?: SystemAlertButton[]) {
  if (buttons) {
    Alert.alert(title, message, buttons);
    return;
  }
  const raised = performance.now();
  lastRaised = raised;
  Alert.alert(title, message, [{ text: 'Tamam' }], {
    cancelable: true,
    onDismiss: () => {
      // The next message also sends this one away.
      if (raised === lastRaised && performance.now() - raised < DOUBLE_PRESS) {
        systemAlert(title, message);
      }
    },
  });
}
