import type { TextInput } from 'react-native';

/** `text` is the field's current text. */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
