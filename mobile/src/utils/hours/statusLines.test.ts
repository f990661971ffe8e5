/*
 * Checks the exact status texts of three brands, and for the details screen of Nobix also the
 * highlighting and the order flag. Tables of rows hold a store, a moment and the expected line;
 * `rowsByBrand` puts together the tables that apply to a brand. Each test freezes the clock and
 * then calls the helper without a moment, so the default of "now" is covered too. The modules are
 * loaded once per brand, before that brand's tests run.
 */
import { EFacilityStatus, type StoreInfo } from '@corvane/core/domain';
import { loadAs } from '../../../../testing/loadAs';
import type { Brand } from '../../../../testing/setBuild';
import { aStoreOpen, FRI, freezeClockAt, SAT, THU, WED, week } from '../../../testing/storeHours';
import { showInformativeImageInStoreStatus } from './statusLine';

afterEach(() => jest.useRealTimers());

const daytime = aStoreOpen('10:00-22:00');
/**
 * Tells when the weekday is named. At 13:45 the opening on Thursday at 17:00 is more than 27 hours
 * away, and the line says "Thursday". At 17:01 it is 23 hours and 59 minutes away, and the weekday
 * is dropped.
 */
const closesEarlyOnWednesday = aStoreOpen(week('17:00-22:00', { Wednesday: '10:00-13:30' }));
/**
 * Saturday has no hours of its own, so an open store at 00:05 on Saturday can only come from
 * Friday's hours.
 */
const lateFriday = aStoreOpen(week('10:00-22:00', { Friday: '18:00-02:00', Saturday: '' }));
const lateEveryDay = aStoreOpen('10:00-02:00');
/**
 * Thursday is the one day without 24 hours, so the long opening ends at midnight after Wednesday.
 * On Friday evening, the next day simply carries on.
 */
const allDay = aStoreOpen(week('00:00-00:00', { Thursday: '06:00-22:00' }));
const shortHoliday = aStoreOpen('06:00-22:00', { holiday: [WED, '10:00-18:00'] });
const lateHoliday = aStoreOpen('06:00-22:00', { holiday: [WED, '10:00-01:00'] });
const closedUntilFriday = aStoreOpen('06:00-22:00', { closure: [`${WED} 15:00`, `${FRI} 10:00`] });
const closedOverLunch = aStoreOpen('06:00-22:00', { closure: [`${WED} 12:00`, `${WED} 14:00`] });
/**
 * The reopening falls inside the hours that began on the evening before. Its weekday is named
 * although it is only five and a half hours away at 19:00.
 */
const closedUntilNight = aStoreOpen('18:00-02:00', { closure: [`${WED} 17:00`, `${THU} 00:30`] });
/**
 * Ends on 18 June at 10:00, two hours after the moment that is eight days past Wednesday at 08:00.
 */
const closedForAWeek = aStoreOpen('06:00-22:00', { closure: [`${WED} 00:00`, '2026-06-18 10:00'] });
const closedForAMonth = aStoreOpen('06:00-22:00', { closure: [`${WED} 00:00`, '2026-07-10 00:00'] });

type Row = [situation: string, store: StoreInfo | undefined, time: string, line: string];

/**
 * Times are in Chicago, whatever the store's zone: Saturday 03:00 is still Friday 22:00 in
 * Honolulu, so Friday's hours apply. The rows on clock changes need real minutes, not a difference
 * of clock times. From 01:50 to 03:15 only 25 minutes pass when an hour is skipped, so the store
 * is closing soon. From 00:45 to 02:00 it is 135 minutes when an hour repeats, which is still too
 * early for the warning of Nobix.
 */
const everyBrand: Row[] = [
  ['before opening', daytime, `${WED} 09:59`, 'Closed. Opens at 10:00AM'],
  ['at opening', daytime, `${WED} 10:00`, 'Open Now - Closes at 10:00PM'],
  ['half an hour before closing', daytime, `${WED} 21:30`, 'Closing Soon - 10:00PM'],
  ['at closing', daytime, `${WED} 22:00`, 'Closed. Opens at 10:00AM'],
  ['one zone west', { ...daytime, storeTimezone: 'America/Denver' }, `${WED} 10:30`, 'Closed. Opens at 10:00AM'],
  ['after an early closing', closesEarlyOnWednesday, `${WED} 13:45`, 'Closed. Opens Thursday at 5:00PM'],
  ['in the evening after it', closesEarlyOnWednesday, `${WED} 17:01`, 'Closed. Opens at 5:00PM'],
  [
    'where it is still yesterday',
    { ...lateFriday, storeTimezone: 'Pacific/Honolulu' },
    `${SAT} 03:00`,
    'Open Now - Closes at 2:00AM',
  ],
  ['after midnight, on a day without hours', lateFriday, `${SAT} 00:05`, 'Open Now - Closes at 2:00AM'],
  ['near that closing', lateFriday, `${SAT} 01:45`, 'Closing Soon - 2:00AM'],
  ['after that closing', lateFriday, `${SAT} 02:00`, 'Closed. Opens Sunday at 10:00AM'],
  ['when the clocks are about to skip an hour', aStoreOpen('10:00-03:15'), '2026-03-08 01:50', 'Closing Soon - 3:15AM'],
  ['when the clocks are about to repeat an hour', lateEveryDay, '2026-11-01 00:45', 'Open Now - Closes at 2:00AM'],
  ['on the morning after a clock change', daytime, '2026-03-08 10:00', 'Open Now - Closes at 10:00PM'],
  ['in the evening of the last 24-hour day', allDay, `${WED} 20:00`, 'Open Now - Closes at 12:00AM'],
  ['at the end of the last 24-hour day', allDay, `${WED} 23:35`, 'Closing Soon - 12:00AM'],
];

/**
 * Holiday hours replace the regular ones of their date, and a closure cuts an opening in two:
 * before the closure over lunch the line names 12:00PM as the closing time, during it 2:00PM as
 * the opening time.
 */
const brandsWithHolidays: Row[] = [
  ['before holiday hours', shortHoliday, `${WED} 09:00`, 'Closed. Opens at 10:00AM'],
  ['within holiday hours', shortHoliday, `${WED} 12:00`, 'Open Now - Closes at 6:00PM'],
  ['near their end', shortHoliday, `${WED} 17:45`, 'Closing Soon - 6:00PM'],
  ['after them', shortHoliday, `${WED} 19:00`, 'Closed. Opens at 6:00AM'],
  ['within holiday hours that pass midnight', lateHoliday, `${WED} 12:00`, 'Open Now - Closes at 1:00AM'],
  ['during a closure', closedUntilFriday, `${THU} 08:00`, 'Closed. Opens Friday at 10:00AM'],
  ['on the morning of the reopening', closedUntilFriday, `${FRI} 08:00`, 'Closed. Opens at 10:00AM'],
  ['once reopened', closedUntilFriday, `${FRI} 10:00`, 'Open Now - Closes at 10:00PM'],
  ['before a closure of two hours', closedOverLunch, `${WED} 08:00`, 'Open Now - Closes at 12:00PM'],
  ['during it', closedOverLunch, `${WED} 13:00`, 'Closed. Opens at 2:00PM'],
  [
    'during a closure that ends in the small hours',
    closedUntilNight,
    `${WED} 19:00`,
    'Closed. Opens Thursday at 12:30AM',
  ],
  ['in the night after it', closedOverLunch, `${THU} 03:00`, 'Closed. Opens at 6:00AM'],
];

/**
 * Nobix has no part in these rows, since it warns earlier, writes "Open 24H" and calls a missing
 * store "Closed.". The 24-hour text ends 12 hours before closing: at 11:59 there are 12 hours and
 * a minute left until midnight, so it still shows.
 */
const simpleBrands: Row[] = [
  ['31 minutes before closing', daytime, `${WED} 21:29`, 'Open Now - Closes at 10:00PM'],
  ['in the morning of the last 24-hour day', allDay, `${WED} 11:59`, 'Open 24 hours'],
  ['at the end of a 24-hour day that goes on', allDay, `${FRI} 23:35`, 'Open 24 hours'],
  ['without hours', aStoreOpen([]), `${WED} 12:00`, 'Store hours temporarily unavailable'],
  ['without a store', undefined, `${WED} 12:00`, 'Store hours temporarily unavailable'],
];

/**
 * ZAQ gets just two rows with a holiday or a closure instead of the whole table. With no opening
 * in sight, the text of Nobix ends in a full stop and that of Mervos doesn't.
 */
const rowsByBrand: [Brand, Row[]][] = [
  [
    'Mervos',
    [
      ...everyBrand,
      ...simpleBrands,
      ...brandsWithHolidays,
      ['with no opening in sight', closedForAMonth, `${THU} 12:00`, 'Closed'],
      ['eight days before the end of a closure', closedForAWeek, `${WED} 08:00`, 'Closed'],
    ],
  ],
  [
    'ZAQ',
    [
      ...everyBrand,
      ...simpleBrands,
      ['after a holiday’s early closing', shortHoliday, `${WED} 19:00`, 'Closed. Opens at 6:00AM'],
      ['during a closure', closedUntilFriday, `${THU} 08:00`, 'Closed. Opens Friday at 10:00AM'],
    ],
  ],
  [
    'Nobix',
    [
      ...everyBrand,
      ...brandsWithHolidays,
      ['with no opening in sight', closedForAMonth, `${THU} 12:00`, 'Closed.'],
      ['without a store', undefined, `${WED} 12:00`, 'Closed.'],
    ],
  ],
];

/**
 * The `require` calls sit inside the callback so that the modules are loaded for the given brand.
 * `t` comes from the same load, to match the texts of that brand.
 */
const load = (brand: Brand) =>
  loadAs<
    typeof import('./simpleStatusLine') & typeof import('./orderAheadStatusLine') & typeof import('../../locales/t')
  >(brand, () => ({
    ...require('./simpleStatusLine'),
    ...require('./orderAheadStatusLine'),
    ...require('../../locales/t'),
  }));

describe.each(rowsByBrand)('the line of %s', (brand, rows) => {
  const { storeWorkingScheduleHelper, storeWorkingScheduleHelperNobix, t } = load(brand);

  test.each(rows)('%s', (_, store, time, line) => {
    freezeClockAt(time);
    // The Nobix helper falls back to its own `t`, while the other one has to be given it.
    const status =
      brand === 'Nobix' ? storeWorkingScheduleHelperNobix({ store }) : storeWorkingScheduleHelper(store, t);
    expect(status.storeStatus).toBe(line);
  });
});

describe('the details screen of Nobix', () => {
  const { storeWorkingScheduleHelperNobix } = load('Nobix');
  // No order-ahead hours are given, yet the rows expect a last order at 10:40PM: ordering follows
  // the store's hours.
  const until23 = aStoreOpen('06:00-23:00');
  const ordersFromNine = aStoreOpen('06:00-23:00', { orderAhead: week('09:00-23:00') });
  const neverCloses = aStoreOpen('00:00-00:00', { orderAhead: week('05:00-23:00') });
  // Ordering runs past midnight, so at 00:30 the last order at 00:40 belongs to the evening
  // before.
  const ordersUntilOne = aStoreOpen('00:00-00:00', { orderAhead: week('05:00-01:00') });
  // Each of the three days starts at another hour, so the expected time shows which day was found:
  // 9:00AM is Wednesday, 10:00AM Thursday and 11:00AM Friday.
  const orderAhead = week('09:00-20:00', { Thursday: '10:00-20:00', Friday: '11:00-20:00' });
  // The closure lasts nearly three weeks from Thursday on. The line then still names the usual
  // start of ordering, 10:00AM.
  const closedForWeeks = aStoreOpen('06:00-23:00', {
    orderAhead: week('10:00-20:00'),
    closure: [`${THU} 00:00`, '2026-07-01 00:00'],
  });
  // The holiday has no hours, so its day is skipped. With Thursday closed, Wednesday evening names
  // Friday's 11:00AM. With Wednesday closed, 00:30 is still part of Tuesday's opening until 04:00,
  // and Thursday's 10:00AM comes next.
  const closedOn = (date: string) => aStoreOpen('06:00-04:00', { orderAhead, holiday: [date, ''] });
  // Orders that would start at 13:00, inside the closure, start at its end, 3:00PM. Orders from
  // 07:00 begin before it and keep their start.
  const closedFromNoon = (date: string, orders: string) =>
    aStoreOpen('06:00-23:00', { orderAhead: week(orders), closure: [`${date} 12:00`, `${date} 15:00`] });

  // The columns after the time are the text, the highlighting and the order flag. The first rows
  // walk through an evening that ends at 23:00: the warning starts at 21:10, orders stop at 22:40,
  // and at 23:00 the store is closed.
  test.each([
    [until23, '21:09', 'Open Now - Closes at 11:00PM', false, true],
    [until23, '21:10', 'Closing Soon: 11:00PM. Online Order: Until 10:40PM', true, true],
    [until23, '22:40', 'Closing Soon - 11:00PM', true, false],
    [until23, '23:00', 'Closed. Opens at 6:00AM', true, false],
    [{ ...until23, orderAheadAvailable: false }, '12:00', 'Open Now - Closes at 11:00PM', false, false],
    [{ ...until23, orderAheadAvailable: false }, '21:30', 'Closing Soon - 11:00PM', true, false],
    [{ ...until23, facilityStatus: EFacilityStatus.TEMP_CLOSED }, '12:00', 'Temporarily Closed', true, false],
    [
      { ...until23, additionalFeatures: { isOffline: true } },
      '12:00',
      'Store hours temporarily unavailable',
      true,
      false,
    ],
    [ordersFromNine, '07:00', 'Open Now. Online Order available from 9:00AM', false, false],
    [lateEveryDay, '20:00', 'Open Now - Closes at 2:00AM', false, true],
    [lateEveryDay, '01:00', 'Closing Soon: 2:00AM. Online Order: Until 1:40AM', true, true],
    [neverCloses, '03:00', 'Open 24H. Online Order available from 5:00AM', false, false],
    [neverCloses, '12:00', 'Open 24H', false, true],
    [neverCloses, '22:00', 'Open 24H. Online Order: Until 10:40PM ', false, true],
    [neverCloses, '23:30', 'Open 24H', false, false],
    [ordersUntilOne, '00:30', 'Open 24H. Online Order: Until 12:40AM ', false, true],
    [ordersUntilOne, '03:00', 'Open 24H. Online Order available from 5:00AM', false, false],
    [closedOn(THU), '21:00', 'Open Now. Online Order available from 11:00AM', false, false],
    [closedOn(WED), '00:30', 'Open Now. Online Order available from 10:00AM', false, false],
    [closedForWeeks, '21:00', 'Open Now. Online Order available from 10:00AM', false, false],
    [closedFromNoon(THU, '07:00-20:00'), '20:30', 'Open Now. Online Order available from 7:00AM', false, false],
    [closedFromNoon(THU, '13:00-20:00'), '20:30', 'Open Now. Online Order available from 3:00PM', false, false],
    [closedFromNoon(WED, '13:00-20:00'), '08:00', 'Open Now. Online Order available from 3:00PM', false, false],
  ])('row %#', (store, time, storeStatus, isHighlighted, isOrderAvailable) => {
    freezeClockAt(`${WED} ${time}`);
    expect(storeWorkingScheduleHelperNobix({ store, isStoreDetailsScreen: true })).toEqual({
      storeStatus,
      isHighlighted,
      isOrderAvailable,
    });
  });
});

// The first two words count, without full stops and colons, which is why "Soon:" still matches. A
// text with "Closed" among these words is cut down to that one word.
test.each([
  ['Closing Soon: 11:00PM. Online Order: Until 10:40PM', 'Closing Soon', true],
  ['Temporarily Closed', 'Closed', false],
  ['Open Now - Closes at 10:00PM', 'Open Now', false],
])('"%s" is shortened to "%s"', (line, storeStatusMessage, showInformativeImage) => {
  expect(showInformativeImageInStoreStatus(line)).toEqual({ storeStatusMessage, showInformativeImage });
});
