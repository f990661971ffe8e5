import type { TextInput } from 'react-native';

export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
