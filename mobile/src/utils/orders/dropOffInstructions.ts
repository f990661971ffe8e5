const SEPARATOR = ':||:';

/**
 * Joins the drop-off option, such as "Leave at Door", and the customer's note. The back end stores only one
 * instruction.
 */
export const joinDropOffInstructions = (texts: readonly (string | undefined)[]): string[] => [
  texts.filter(Boolean).join(SEPARATOR),
];

/**
 * Splits a placed order's instructions into the drop-off option and the customer's note. The opposite of
 * `joinDropOffInstructions`.
 */
export const formatDropOffInstructions = (texts: string[] = []): string[] =>
  texts.length === 1 ? texts.flatMap((text) => text.split(SEPARATOR)) : texts;
