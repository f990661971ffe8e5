/*
 * Checks how accents, apostrophes, capitals, digits and punctuation turn into lower-case words.
 */
import { toLowerCaseWords } from './toLowerCaseWords';

test.each([
  ["Renée O'Neil-McDonald", 'renee oneil mc donald'],
  ['D’arcy  Søren Straße', 'darcy soren strasse'],
  ['R2D2, JR.', 'r 2 d 2 jr'],
  ['ABCd', 'abcd'],
])('%s', (name, words) => expect(toLowerCaseWords(name)).toBe(words));
