const SEPARATOR = ':||:';

/** Orders store instructions as an array, here of one string, which `formatDropOffInstructions` splits again. */
export const joinDropOffInstructions = (texts: readonly (string | undefined)[]): string[] => [
  texts.filter(Boolean).join(SEPARATOR),
];

/** Returns the option ("Leave at Door") and the customer's note. Without an option, the note comes first. */
export const formatDropOffInstructions = (texts: string[] = []): string[] =>
  texts.length === 1 ? texts.flatMap((text) => text.split(SEPARATOR)) : texts;
