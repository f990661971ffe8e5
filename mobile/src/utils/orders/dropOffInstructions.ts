const SEPARATOR = ':||:';

/**
 * Joins the drop-off option ("Leave at Door") and the customer's note. Returns an array with one string, because orders
 * store their instructions as an array. `formatDropOffInstructions` splits the string again.
 */
export const joinDropOffInstructions = (texts: readonly (string | undefined)[]): string[] => [
  texts.filter(Boolean).join(SEPARATOR),
];

/**
 * Splits drop-off instructions into the option, such as "Leave at Door", and the customer's note. If there is no
 * option, the first string is the note.
 */
export const formatDropOffInstructions = (texts: string[] = []): string[] =>
  texts.length === 1 ? texts.flatMap((text) => text.split(SEPARATOR)) : texts;
