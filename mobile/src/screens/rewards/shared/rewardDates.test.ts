/*
 * Checks the displayed end date of an offer.
 */
import { formatDisplayEndDate } from './rewardDates';

// 04:00 UTC on December 3 must read as December 2.
test('an end is named by the day at the home of the brand, wherever the phone is', () => {
  expect(formatDisplayEndDate('2026-12-03T04:00:00Z')).toBe('12/02/2026');
  expect(formatDisplayEndDate('Dec 2')).toBe('Dec 2');
});
