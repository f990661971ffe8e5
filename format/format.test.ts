import { getMaskedLongNameForCard } from './card';
import { getPhoneNumberExtracted, getPhoneNumberFormatted, getStorePhoneNumberFormatted } from './phone';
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
])('the price %p is written %s', (value, text) => {
  expect(roundPriceToString(value)).toBe(text);
});

test.each([
  ['303.555.0142', '(303) 555-0142', '(303) 555-0142'],
  ['+1-303-555-0142', '(130) 355-50142', '(303) 555-0142'],
  ['1303555014', '(130) 355-5014', '(130) 355-5014'],
  ['555-0142', '5550142', '5550142'],
  [undefined, undefined, ''],
])('the phone number %p is sent as %p and shown for a store as %p', (phone, sent, shown) => {
  expect(getPhoneNumberFormatted(getPhoneNumberExtracted(phone))).toBe(sent);
  expect(getStorePhoneNumberFormatted(phone)).toBe(shown);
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
