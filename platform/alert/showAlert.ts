import { Alert } from 'react-native';
import type { AlertButton } from './AlertButton';

/** The system's dialog. It closes only by one of its buttons. */
export function showAlert(title: string, message: string | undefined, buttons: AlertButton[]): void {
  Alert.alert(title, message, buttons, { cancelable: false });
}
