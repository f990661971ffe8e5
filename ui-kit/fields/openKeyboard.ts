import { isBrowser } from '@corvane/platform';
import { Keyboard, type TextInput } from 'react-native';

/**
 * Focuses a field and opens the keyboard. On Android, the back button closes the keyboard but leaves the focus, and
 * then `focus()` does nothing. So the field is blurred first.
 */
export function openKeyboard(field: TextInput | null): void {
  if (!isBrowser && !Keyboard.isVisible()) field?.blur();
  field?.focus();
}
