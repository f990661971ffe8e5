export const alphaCharsWithSpecialSymbolsRegexp = /^[A-Za-z'’\s-]+$/;
/** @public */
export const numericCharsWithHyphenRegexp = /^[\d-]*$/;
/** @public */
export const optionalZipcodeFormatAllowEmptyRegexp = /^(\d{5}(-\d{4})?)?$/;
/** For `replace` only: being global, it would keep its position between calls of `test`. */
export const nonNumericCharactersRegexp = /\D/g;
