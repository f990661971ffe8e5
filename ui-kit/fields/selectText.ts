import type { TextInput } from 'react-native';

/**
 * Selects a newly focused field's text, so that typing replaces it. If the customer has already typed, React Native
 * ignores the call.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
