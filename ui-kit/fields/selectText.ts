import type { TextInput } from 'react-native';

/**
 * Selects the text of a newly focused field. If the customer is already typing, React Native ignores the call, so the
 * typed text remains.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
