const SEPARATOR = ':||:';

/** The back end keeps one instruction for the driver, so the drop-off option and the customer's words share it. */
export const joinDropOffInstructions = (texts: readonly (string | undefined)[]): string[] => [
  texts.filter(Boolean).join(SEPARATOR),
];

/** The instructions of a stored order, apart again. */
export const formatDropOffInstructions = (texts: string[] = []): string[] =>
  texts.length === 1 ? texts.flatMap((text) => text.split(SEPARATOR)) : texts;
