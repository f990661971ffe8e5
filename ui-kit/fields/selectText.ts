import type { TextInput } from 'react-native';

/** Selects the text of a field that has just got the focus, so that typing replaces it. */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
