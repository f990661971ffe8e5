import { createButton } from '@corvane/ui-kit';

export const FilledButton = createButton('FilledButton');
export const OutlinedButton = createButton('OutlinedButton');
export const UnderlinedButton = createButton('UnderlinedButton');
