/** Names such as "José", "St. James", "O’Neil" or "Müller-Lüdenscheidt", in all scripts. */
export const alphaCharsWithSpecialSymbolsRegexp = /^[\p{L}\p{M}\p{Pd}.'‘’\s]+$/u;
/** Don't use this with `test`, which may skip characters because of the `g` flag. */
export const nonNumericCharactersRegexp = /\D/g;
