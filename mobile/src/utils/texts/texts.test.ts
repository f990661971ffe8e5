/*
 * Checks the helpers that build or clean short texts: prices with calories, points, addresses,
 * placeholders, phone numbers and product names. Each test compares plain input with the exact
 * text that a customer would read.
 */
import { t } from '../../locales/t';
import { createPriceCaloriesString } from '../product/priceAndCalories';
import { constructAddress } from '../stores/address';
import { formatPoints } from './formatPoints';
import { replacePlaceholders } from './replacePlaceholders';
import { removeSpecialCharacters, replaceFormattedPhoneNumber } from './textCleaners';

/**
 * Takes the wording from the app's own translations, so the rows below test the number and the
 * layout, not the phrase.
 */
const calories = (count: number) => t('components.priceCaloriesString.withCount', { count });

// As a binary number, 1.005 is slightly less than 1.005, so plain `toFixed(2)` would give "1.00".
// A price of 0 is left out, but 0 calories are shown. Doubling turns "250" into 500 but leaves a
// range as it is, and `warnText` only appears next to calories.
test.each<[Parameters<typeof createPriceCaloriesString>, string]>([
  [[3.5, 250, { pricePrefix: '+ ' }], `+ $3.50 • ${calories(250)}`],
  [[1.005, null], '$1.01'],
  [['$2 - $4', undefined, { pricePrefix: 'From' }], 'From $2 - $4'],
  [[0, 0], calories(0)],
  [[null, '250', { isDoubleCalories: true, separator: ' | ', warnText: 'per slice' }], `${calories(500)} | per slice`],
  [
    [null, { min: 10, max: 90 }, { isDoubleCalories: true }],
    t('components.priceCaloriesString.withRange', { min: 10, max: 90 }),
  ],
  [[null, 'varies', { emptyCaloriesText: 'n/a' }], 'n/a'],
  [[2, undefined, { warnText: 'per slice' }], '$2.00'],
])('price and calories %j read "%s"', (values, text) => {
  expect(createPriceCaloriesString(...values)).toBe(text);
});

// 999.999 is rounded to "1000.00" before the comma goes in. Without decimals, points are rounded
// down, so -1234.5 becomes -1,235, not -1,234.
test.each([
  [1234567.891, true, '1,234,567.89'],
  [999.999, true, '1,000.00'],
  [1200, true, '1,200'],
  [12.7, false, '12'],
  [-1234.5, false, '-1,235'],
  ['100', false, '0'],
  [Number.NaN, false, '0'],
])('%p points (decimals: %s) read %s', (points, shouldFormatDecimal, text) => {
  expect(formatPoints(points, { shouldFormatDecimal })).toBe(text);
});

test('an address leaves out what the store lacks', () => {
  const contactDetails = { addressLine1: '1 Main St', city: 'Chicago', state: 'IL', zip: '60601' };
  expect(constructAddress({ contactDetails })).toBe('1 Main St, Chicago, IL 60601');
  expect(constructAddress({ contactDetails: { city: 'Chicago', zip: '60601' } })).toBe('Chicago, 60601');
});

test('a placeholder is filled once, with the value as it stands', () => {
  expect(replacePlaceholders('{year} {year} {price}', { year: 2026, price: '$$5' })).toBe('2026 {year} $$5');
});

// "ñ" loses its tilde because NFD splits it into "n" and a combining mark, which is then removed.
test('phone numbers and product names are cleaned', () => {
  expect(replaceFormattedPhoneNumber('(312) 555-0100')).toBe('3125550100');
  expect(removeSpecialCharacters('Mervo’s® Jalapeño™')).toBe('Mervos Jalapeno');
});
