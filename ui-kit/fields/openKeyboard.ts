import { isBrowser } from '@corvane/platform';
import { Keyboard, type TextInput } from 'react-native';

export function openKeyboard(field: TextInput | null): void {
  // On Android, the back button closes the keyboard, but the field stays focused. Then `focus()` does nothing, so blur
  // the field first.
  if (!isBrowser && !Keyboard.isVisible()) field?.blur();
  field?.focus();
}
