/*
 * Checks the wording on both sides of the rounding steps, with a clock that stands at zero.
 */
import { getEstimatedTime } from './getEstimatedTime';

const MINUTE = 60;
const HOUR = 60 * MINUTE;

// 44.5 minutes round up to 45 and so leave the range of plain minutes, while 75 seconds round down
// to 1 minute.
test.each([
  [-60, 'less than 5 seconds'],
  [7, 'less than 10 seconds'],
  [30, 'half a minute'],
  [75, 'less than a minute'],
  [90, '2 minutes'],
  [44.5 * MINUTE, 'about 1 hour'],
  [90 * MINUTE, 'about 2 hours'],
  [30 * HOUR, '1 day'],
  [42 * HOUR, '2 days'],
])('%i seconds from now are "%s"', (seconds, words) => {
  expect(getEstimatedTime(new Date(seconds * 1000).toISOString(), 0)).toBe(words);
});
