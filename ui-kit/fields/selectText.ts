import type { TextInput } from 'react-native';

/**
 * Selects the field's text, so that typing replaces it. If the customer has already typed a letter, React Native
 * ignores this call. So the next letter doesn't replace the first.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
