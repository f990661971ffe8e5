/** Matches people's names in every script, such as "José", "St. James", "O’Neil" or "Müller-Lüdenscheidt". */
export const alphaCharsWithSpecialSymbolsRegexp = /^[\p{L}\p{M}\p{Pd}.'‘’\s]+$/u;
/** The app never reads this. It is kept because `config/index.ts` exports it. @public */
export const numericCharsWithHyphenRegexp = /^[\d-]*$/;
/** The app never reads this. It is kept because `config/index.ts` exports it. @public */
export const optionalZipcodeFormatAllowEmptyRegexp = /^(\d{5}(-\d{4})?)?$/;
/**
 * Matches each character that isn't a digit. Only use this with `replace`. Don't use it with `test`: because of the `g`
 * flag, `test` doesn't begin at the start of the string if the last call has found a match.
 */
export const nonNumericCharactersRegexp = /\D/g;
