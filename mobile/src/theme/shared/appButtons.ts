import { createButton } from '@corvane/ui-kit';

// The argument is a key of the brand's button theme, such as `FilledButton` in `zaqButtons`.

export const FilledButton = createButton('FilledButton');
export const OutlinedButton = createButton('OutlinedButton');
export const UnderlinedButton = createButton('UnderlinedButton');
