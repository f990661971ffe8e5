/*
 * Checks how the possible order times are divided into days, with the clock frozen on a Friday
 * evening. The main subject is the night: times after midnight belong to Saturday by date, but can
 * also be listed under Friday. The remaining tests cover the range of dates and two helpers that
 * group and pair times.
 */
import type { StoreInfo } from '@corvane/core/domain';
import {
  aStoreOpen,
  FRI,
  freezeClockAt,
  fromChicagoTime,
  SAT,
  SUN,
  toChicagoTime,
  week,
} from '../../../../../testing/storeHours';
import { groupDatesByDay, pairAndFormatTimes } from '../../../../utils/unused';
import { getClosedDaysWithAvailableTimes, getDatesInRange } from './dayLists';

const ZONE = 'America/Chicago';
/**
 * Friday is the only day whose hours run past midnight, until 02:00 on Saturday.
 */
const lateFriday = week('10:00-00:00', { Friday: '18:00-02:00' });
/**
 * At 19:00 on Friday, 18:00 is past. 00:00 and 01:45 are the night's times, and 10:00 is
 * Saturday's opening.
 */
const offered = [`${FRI} 18:00`, `${FRI} 23:45`, `${SAT} 00:00`, `${SAT} 01:45`, `${SAT} 10:00`, `${SAT} 10:15`].map(
  fromChicagoTime,
);

function daysOf(store: StoreInfo, times: string[], removeOpeningSlot = false) {
  // Reads the frozen clock, so it must run inside a test. The range covers two dates, Friday and
  // Saturday.
  const range = { start: Date.now(), end: fromChicagoTime(`${SAT} 10:15`) };
  const days = getClosedDaysWithAvailableTimes(store, { times, ...range, removeOpeningSlot });
  // Cuts off the date in front and leaves a time such as `23:45`.
  return days.map((day) => ({ ...day, times: day.times.map((time) => toChicagoTime(time).slice(6)) }));
}

// The odd seconds make sure that the results do not depend on a clock that stands at a full
// minute.
beforeEach(() => freezeClockAt(`${FRI} 19:00:07.123`));
afterEach(() => jest.useRealTimers());

test('a late evening also lists the times of its night, and past times are gone', () => {
  expect(daysOf(aStoreOpen(lateFriday), ['ASAP', ...offered])).toMatchObject([
    { times: ['23:45', '00:00', '01:45'], hasExtendedHrs: true, storeClosed: false },
    { times: ['00:00', '01:45', '10:00', '10:15'], hasExtendedHrs: false },
  ]);
});

// In the second case, the last time is 01:45. No time follows the cut-off, so `getExtendedHrs`
// returns nothing for Friday.
test.each([
  ['the store closes at midnight', aStoreOpen('10:00-00:00'), offered],
  ['nothing is offered after the night', aStoreOpen(lateFriday), offered.slice(0, 4)],
])('the night is not added when %s', (_, store, times) => {
  expect(daysOf(store, times)[0]).toMatchObject({ times: ['23:45'], hasExtendedHrs: false });
});

test.each([
  ['the opening slot', aStoreOpen(lateFriday), ['00:00', '01:45', '10:15'], false],
  ['no midnight at which the store stays open', aStoreOpen('00:00-00:00'), ['00:00', '01:45', '10:00', '10:15'], false],
  [
    'what a closure covers',
    aStoreOpen(lateFriday, { closure: [`${SAT} 06:00`, `${SUN} 06:00`] }),
    ['00:00', '01:45'],
    false,
  ],
  [
    'a day that is closed from its start',
    aStoreOpen('10:00-22:00', { closure: [`${FRI} 21:00`, `${SUN} 06:00`] }),
    [],
    true,
  ],
])("Saturday's times leave out %s", (_, store, times, storeClosed) => {
  // Index 1 is Saturday, and `true` removes the opening slot. In the store that is open around the
  // clock, 10:00 is no opening, so it stays.
  expect(daysOf(store, offered, true)[1]).toMatchObject({ times, storeClosed });
});

test('a range keeps its time of day over the end of a month and a clock change', () => {
  // Clocks go back on 1 November, so adding 24 hours to 23:30 would give 22:30. The last day is
  // included although its 23:30 is later than the end, because only dates are compared.
  const days = getDatesInRange(fromChicagoTime('2026-10-31 23:30'), fromChicagoTime('2026-11-02 00:00'), ZONE);
  expect(days.map((day) => day.toFormat('MM-dd HH:mm'))).toEqual(['10-31 23:30', '11-01 23:30', '11-02 23:30']);
});

test("times are grouped by the date of the record's zone", () => {
  // Friday 23:45 in Chicago is already Saturday in UTC, so grouping by UTC dates would fail here.
  expect(groupDatesByDay({ times: offered, timezone: ZONE })).toEqual({
    [FRI]: offered.slice(0, 2),
    [SAT]: offered.slice(2),
  });
});

test('a repeated time makes no pair', () => {
  expect(pairAndFormatTimes(['a', 'a', 'b', 'c'])).toEqual([
    ['a', 'b'],
    ['b', 'c'],
  ]);
});
