import { getMaskedLongNameForCard } from './card';
import { getNationalPhoneNumber, getPhoneNumberFormatted, getStorePhoneNumberFormatted } from './phone';
import { withPlainDigits, withPlainLetters } from './plainText';
import { roundPriceToString } from './price';
import { stringRemoveWhiteSpace } from './stringRemoveWhiteSpace';

test.each([
  [1.005, '1.01'],
  [10, '10.00'],
  [0.1 + 0.2, '0.30'],
  [-1.005, '-1.00'],
  [-1e-9, '0.00'],
  [Number.NaN, '0.00'],
  ['12.5', '0.00'],
  [undefined, '0.00'],
])('the price %p is formatted as %s', (value, text) => {
  expect(roundPriceToString(value)).toBe(text);
});

test.each([
  ['303.555.0142', '3035550142', '(303) 555-0142'],
  ['+13035550142', '3035550142', '(303) 555-0142'],
  ['001 303 555 0142', '3035550142', '(303) 555-0142'],
  ['1-303-555-0142 ext. 12', '3035550142', '(303) 555-0142'],
  ['303 555 0142, 9', '3035550142', '(303) 555-0142'],
  ['+44 20 7946 095', '+44207946095', '+44 20 7946 095'],
  ['1303555014', '1303555014', '(130) 355-5014'],
  ['555-0142', '5550142', '555-0142'],
  ['٣٠٣ ٥٥٥ ٠١٤٢', '3035550142', '(303) 555-0142'],
  ['＋１（３０３）５５５－０１４２', '3035550142', '(303) 555-0142'],
])('the phone number "%s" has the digits %s and is formatted as "%s"', (phone, digits, written) => {
  expect(getNationalPhoneNumber(phone)).toBe(digits);
  expect(getPhoneNumberFormatted(phone)).toBe(written);
});

test.each([
  ['FİVEOFF', 'FIVEOFF'],
  ['fıveoff', 'fiveoff'],
  ['ＦＩＶＥ－۱۰', 'FIVE-10'],
  ['٣٫٥०', '3.50'],
  ['𝗙𝗜𝗩𝗘𝗢𝗙𝗙', 'FIVEOFF'],
])('the code "%s" becomes %s', (typed, plain) => {
  expect(withPlainLetters(typed)).toBe(plain);
});

test('an address keeps its "½"', () => {
  expect(withPlainDigits('１２½　Main')).toBe('12½ Main');
});

test('the phone number of a restaurant that has none is ""', () => {
  expect(getStorePhoneNumberFormatted(null)).toBe('');
});

test('a masked card does not give away the length of its number', () => {
  expect(getMaskedLongNameForCard('6006491234567890123')).toBe('************0123');
  expect(getMaskedLongNameForCard('12')).toBe('************12');
});

test.each([
  ["Chef's JALAPEÑO hotWings, 6-pack", 'camel', 'chefsJalapenoHotWings6Pack'],
  ['hot BBQ wings', 'start', 'HotBBQWings'],
  [' hot \n BBQ-wings', undefined, 'hotBBQ-wings'],
  [undefined, 'camel', ''],
])('%p in mode %s becomes %p', (text, mode, joined) => {
  expect(stringRemoveWhiteSpace(text, mode)).toBe(joined);
});
