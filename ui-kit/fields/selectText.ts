import type { TextInput } from 'react-native';

/** Selects all text in the field. Pass the field's current text as `text`. */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
