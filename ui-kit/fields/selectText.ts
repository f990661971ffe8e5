import type { TextInput } from 'react-native';

/**
 * Selects the field's text, so that typing replaces it. If the customer is already typing, React Native ignores the
 * call, so no typed letter is lost.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
