import type { TextInput } from 'react-native';

/**
 * Selects a newly focused field's text, so that typing replaces it. If the customer types first, React Native ignores
 * the call, so no letter is lost.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
