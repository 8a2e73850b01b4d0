import { Alert } from 'react-native';

export interface SystemAlertButton {
  text: string;
  onPress?: () => void;
  /** For what cannot be taken back. */
  style?: 'destructive';
}

/** The system's own dialog. Without buttons it has one that closes it, as a tap beside it does. */
export const systemAlert = (title: string, message: string, buttons?: SystemAlertButton[]) =>
  Alert.alert(title, message, buttons ?? [{ text: 'Tamam' }], { cancelable: !buttons });
