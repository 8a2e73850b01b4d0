import { Alert } from 'react-native';

export interface SystemAlertButton {
  text: string;
  onPress?: () => void;
}

/** The system's own dialog. Without buttons it has one that closes it. */
export const systemAlert = (title: string, message: string, buttons?: SystemAlertButton[]) =>
  Alert.alert(title, message, buttons);
