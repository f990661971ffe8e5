/*
 * Covers even and odd lengths, and a letter between digits.
 */
import { formatOfferCode } from './formatOfferCode';

test('a code is written in pairs', () => {
  expect(['12345678', '12345', '12A345'].map(formatOfferCode)).toEqual(['12 34 56 78', '12 34 5', '12A34 5']);
});
