import { createButton } from '@corvane/ui-kit';

// Button components for the app's screens. The argument is the key in the brand's button theme, such as `zaqButtons`.

export const FilledButton = createButton('FilledButton');
export const OutlinedButton = createButton('OutlinedButton');
export const UnderlinedButton = createButton('UnderlinedButton');
