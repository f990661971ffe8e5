import { isBrowser } from '@corvane/platform';
import { Keyboard, type TextInput } from 'react-native';

/**
 * Puts the cursor into a field, and opens the keyboard. Android's back button closes the keyboard but leaves the field its
 * focus, and React Native's `focus()` then does nothing. A browser's opens the keyboard again.
 */
export function openKeyboard(field: TextInput | null): void {
  if (!isBrowser && !Keyboard.isVisible()) field?.blur();
  field?.focus();
}
