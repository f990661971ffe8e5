import { Alert } from 'react-native';
import type { AlertButton } from './AlertButton';

/** Only its buttons close the alert, not a press beside it or the back button. */
export function showAlert(title: string, message: string | undefined, buttons: AlertButton[]): void {
  Alert.alert(title, message, buttons, { cancelable: false });
}
