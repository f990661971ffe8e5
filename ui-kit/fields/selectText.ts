import type { TextInput } from 'react-native';

/**
 * Selects the text of a field that has just got the focus, so that typing replaces it. React Native's
 * `selectTextOnFocus` does nothing on iPhones, and on Android it selects again after the first typed letter.
 * `setSelection` is ignored if the customer has typed something before it arrives.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
