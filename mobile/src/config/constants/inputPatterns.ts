/** Names in every script: "José", "St. James", "O’Neil", "Müller-Lüdenscheidt". */
export const alphaCharsWithSpecialSymbolsRegexp = /^[\p{L}\p{M}\p{Pd}.'‘’\s]+$/u;
/** Not used by the app itself, only exported by an `index.ts`. @public */
export const numericCharsWithHyphenRegexp = /^[\d-]*$/;
/**
 * A zip code, such as "30301" or "30301-1234", or an empty string. Not used by the app itself, only exported by an
 * `index.ts`. @public
 */
export const optionalZipcodeFormatAllowEmptyRegexp = /^(\d{5}(-\d{4})?)?$/;
/**
 * Use this only with `replace`. Because of the `g` flag, `test` would continue after the match that it found in the
 * last call.
 */
export const nonNumericCharactersRegexp = /\D/g;
