/** Names in every script: "José", "St. James", "O’Neil", "Müller-Lüdenscheidt". */
export const alphaCharsWithSpecialSymbolsRegexp = /^[\p{L}\p{M}\p{Pd}.'‘’\s]+$/u;
/** Used only by tests, the gallery or an `index.ts`. @public */
export const numericCharsWithHyphenRegexp = /^[\d-]*$/;
/** Used only by tests, the gallery or an `index.ts`. @public */
export const optionalZipcodeFormatAllowEmptyRegexp = /^(\d{5}(-\d{4})?)?$/;
/**
 * Use this only with `replace`. Because of the `g` flag, `test` would continue after the match that it found in the
 * last call.
 */
export const nonNumericCharactersRegexp = /\D/g;
