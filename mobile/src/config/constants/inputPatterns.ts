/**
 * Matches names such as "José", "St. James", "O’Neil" or "Müller-Lüdenscheidt". Allows the letters of all languages.
 */
export const alphaCharsWithSpecialSymbolsRegexp = /^[\p{L}\p{M}\p{Pd}.'‘’\s]+$/u;
/**
 * Matches each character that isn't a digit. Don't use this with `test`, which may skip characters because of the `g`
 * flag.
 */
export const nonNumericCharactersRegexp = /\D/g;

// The patterns below are unused. They are kept because `config/index.ts` exports them.
