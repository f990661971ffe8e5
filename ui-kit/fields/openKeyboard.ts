import { isBrowser } from '@corvane/platform';
import { Keyboard, type TextInput } from 'react-native';

export function openKeyboard(field: TextInput | null): void {
  // Android's back button closes the keyboard, but the field stays focused, and `focus()` would do nothing.
  if (!isBrowser && !Keyboard.isVisible()) field?.blur();
  field?.focus();
}
