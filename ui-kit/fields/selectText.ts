import type { TextInput } from 'react-native';

/**
 * Selects the field's text, so that typing replaces it. React Native ignores the call if a typed letter hasn't reached
 * JavaScript yet. So this letter isn't lost.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
