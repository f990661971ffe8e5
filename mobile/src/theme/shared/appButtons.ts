import { createButton } from '@corvane/ui-kit';

// Button components for the app's screens. The argument is a key of the brand's button theme, such as `FilledButton` in
// `zaqButtons`.

export const FilledButton = createButton('FilledButton');
/** A button component with a border. The function `outlinedButton` isn't a component, but returns a theme. */
export const OutlinedButton = createButton('OutlinedButton');
export const UnderlinedButton = createButton('UnderlinedButton');
