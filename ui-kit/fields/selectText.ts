import type { TextInput } from 'react-native';

/**
 * Selects the text of a field that has just got the cursor, so that typing replaces it. React Native's `selectTextOnFocus`
 * does nothing when an iPhone's field is tapped. On Android it selects again at the field's next layout, and the second
 * typed letter would replace the first. This command is ignored if something has been typed by the time it arrives.
 */
export const selectText = (field: TextInput | null, text: string): void => field?.setSelection(0, text.length);
