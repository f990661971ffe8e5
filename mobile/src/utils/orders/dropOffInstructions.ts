const SEPARATOR = ':||:';

/**
 * Joins the chosen drop-off option, such as "Leave at Door", and the customer's own note, because the back end stores
 * only one instruction for the driver.
 */
export const joinDropOffInstructions = (texts: readonly (string | undefined)[]): string[] => [
  texts.filter(Boolean).join(SEPARATOR),
];

/** Splits a placed order's instructions into the drop-off option and the customer's note. */
export const formatDropOffInstructions = (texts: string[] = []): string[] =>
  texts.length === 1 ? texts.flatMap((text) => text.split(SEPARATOR)) : texts;
