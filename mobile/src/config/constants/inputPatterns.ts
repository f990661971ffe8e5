/** Matches people's names in every script, such as "José", "St. James", "O’Neil" or "Müller-Lüdenscheidt". */
export const alphaCharsWithSpecialSymbolsRegexp = /^[\p{L}\p{M}\p{Pd}.'‘’\s]+$/u;
/** Unused. Only `config/index.ts` exports it. @public */
export const numericCharsWithHyphenRegexp = /^[\d-]*$/;
/**
 * Matches a zip code, such as "30301" or "30301-1234", and an empty string. Unused. Only `config/index.ts` exports it.
 * @public
 */
export const optionalZipcodeFormatAllowEmptyRegexp = /^(\d{5}(-\d{4})?)?$/;
/**
 * Matches each character that isn't a digit. Only use this with `replace`: because of the `g` flag, `test` would
 * continue after the match that it found in the last call.
 */
export const nonNumericCharactersRegexp = /\D/g;
