import { ActionSheetIOS } from 'react-native';
import { isBrowser, os } from '../device/os';
import type { AlertButton } from './AlertButton';
import { showAlert } from './showAlert';

/** An iPhone's action sheet, and an alert elsewhere. Android leaves out all buttons after the third. */
export function showActionSheet(title: string, message: string | undefined, buttons: AlertButton[]): void {
  if (isBrowser || os !== 'ios') {
    showAlert(title, message, buttons);
    return;
  }
  const options = buttons.map(({ text }) => text);
  const cancelButtonIndex = buttons.findIndex(({ style }) => style === 'cancel');
  ActionSheetIOS.showActionSheetWithOptions({ title, message, options, cancelButtonIndex }, (index) =>
    buttons[index]?.onPress?.(),
  );
}
