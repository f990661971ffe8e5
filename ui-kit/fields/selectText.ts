import type { TextInput } from 'react-native';

/**
 * Selects the field's text, so that typing replaces it. React Native ignores this call if the customer has already
 * typed a letter. Otherwise, the next letter would replace this letter.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
