/** `normalize` can't split these letters into a base letter and an accent. */
const BASE_LETTERS = new Map([
  ['æ', 'ae'],
  ['œ', 'oe'],
  ['ĳ', 'ij'],
  ['ß', 'ss'],
  ['þ', 'th'],
  ['ð', 'd'],
  ['đ', 'd'],
  ['ħ', 'h'],
  ['ı', 'i'],
  ['ł', 'l'],
  ['ŋ', 'n'],
  ['ø', 'o'],
  ['ŧ', 't'],
]);

/** For the profanity check. "Renée O'Neil-McDonald" becomes "renee oneil mc donald". */
export function toLowerCaseWords(name: string): string {
  const words = name
    .normalize('NFD')
    .replace(/[\u0300-\u036f]|['’]/g, '')
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .toLowerCase()
    .match(/[\p{L}\p{M}]+|\d+/gu);
  return [...(words ?? []).join(' ')].map((letter) => BASE_LETTERS.get(letter) ?? letter).join('');
}
