import type { TextInput } from 'react-native';

/**
 * Selects a field's text right after the focus. If the customer has already typed, React Native ignores the call, which
 * protects the new text.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
