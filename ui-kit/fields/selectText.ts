import type { TextInput } from 'react-native';

/**
 * Selects the text of a field that has just got the focus, so that typing replaces it. React Native's
 * `selectTextOnFocus` isn't used, because it has two bugs:
 *
 * - On iPhones, it does nothing when the customer taps the field.
 * - On Android, it selects the text again after the first typed letter.
 *
 * If the customer has already typed something, React Native ignores `setSelection`, so the typed text isn't selected.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
