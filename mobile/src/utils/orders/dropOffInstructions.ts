const SEPARATOR = ':||:';

/** Joins the drop-off option, such as "Leave at Door", and the customer's note into a single instruction. */
export const joinDropOffInstructions = (texts: readonly (string | undefined)[]): string[] => [
  texts.filter(Boolean).join(SEPARATOR),
];

/**
 * Splits a delivery's instructions into the drop-off option and the customer's note. Without an option, the note comes
 * first.
 */
export const formatDropOffInstructions = (texts: string[] = []): string[] =>
  texts.length === 1 ? texts.flatMap((text) => text.split(SEPARATOR)) : texts;
