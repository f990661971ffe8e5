const SEPARATOR = ':||:';

/**
 * Joins the drop-off option and the customer's own words, because the back end stores only one instruction for the
 * driver.
 */
export const joinDropOffInstructions = (texts: readonly (string | undefined)[]): string[] => [
  texts.filter(Boolean).join(SEPARATOR),
];

/** Splits the joined instructions of a placed order into their parts. */
export const formatDropOffInstructions = (texts: string[] = []): string[] =>
  texts.length === 1 ? texts.flatMap((text) => text.split(SEPARATOR)) : texts;
