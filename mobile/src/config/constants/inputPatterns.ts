/** Names in every script: "José", "St. James", "O’Neil", "Müller-Lüdenscheidt". */
export const alphaCharsWithSpecialSymbolsRegexp = /^[\p{L}\p{M}\p{Pd}.'‘’\s]+$/u;
/** @public */
export const numericCharsWithHyphenRegexp = /^[\d-]*$/;
/** @public */
export const optionalZipcodeFormatAllowEmptyRegexp = /^(\d{5}(-\d{4})?)?$/;
/** For `replace` only: being global, it would keep its position between calls of `test`. */
export const nonNumericCharactersRegexp = /\D/g;
