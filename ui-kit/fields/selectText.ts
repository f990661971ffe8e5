import type { TextInput } from 'react-native';

/**
 * Selects the text of a newly focused field. If the customer is already typing, React Native selects nothing, so the
 * next key replaces nothing.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
