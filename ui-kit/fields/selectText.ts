import type { TextInput } from 'react-native';

/**
 * Selects the text of a field that has just got the focus, so that typing replaces it. React Native's
 * `selectTextOnFocus` does nothing when the customer taps the field on an iPhone. On Android, it selects the text again
 * after the first typed letter. If the customer types before the native field receives `setSelection`, React Native
 * ignores the call, so the typed text isn't selected.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
