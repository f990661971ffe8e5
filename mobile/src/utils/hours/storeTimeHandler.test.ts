/*
 * Checks the store-time rules that the app's brands share or handle differently: a day's hours,
 * closures, pickup, happy hour, ordering ahead and the slots offered for orders. The handler is
 * loaded once for each of three brands, and a test picks the brand whose rule it is about. Some
 * calls are given a moment and others read the clock, which is then frozen first. Stores are built
 * from short texts such as "06:00-22:00", and times are given as Chicago times.
 */
import { EOrderOption, EServiceType } from '@corvane/core/domain';
import { loadAs } from '../../../../testing/loadAs';
import type { Brand } from '../../../../testing/setBuild';
import {
  aStoreOpen,
  FRI,
  freezeClockAt,
  fromChicagoTime,
  SAT,
  SUN,
  THU,
  toChicagoTime,
  WED,
  week,
} from '../../../testing/storeHours';
import { t } from '../../locales/t';
import { isAfterLastOrder } from './isStoreOpen';

const load = (brand: Brand) =>
  loadAs<typeof import('./storeTimeHandler')>(brand, () => require('./storeTimeHandler')).storeTimeHandler;
/**
 * Three separate loads, so that one test can put the same question to the brands side by side.
 */
const brands = { Mervos: load('Mervos'), ZAQ: load('ZAQ'), Nobix: load('Nobix') };
const { Mervos, ZAQ, Nobix } = brands;

afterEach(() => jest.useRealTimers());

type Details = Parameters<typeof aStoreOpen>[1];

/**
 * Passes `undefined` on, so a day without hours can be told from one with hours.
 */
const span = (hours?: { openTime?: string; closeTime?: string }) => hours && `${hours.openTime}-${hours.closeTime}`;

describe("a day's hours", () => {
  // A closure trims the hours of the day it begins or ends on. Before it starts at 15:00,
  // Wednesday is open 06:00-15:00; a minute after the start, the day has no hours left. A closure
  // that starts at 23:00 and ends at 05:00 lies outside the opening hours on both edges, so
  // Wednesday and Friday keep their full hours.
  test.each<[[string, string], string, string | undefined]>([
    [[`${WED} 15:00`, `${FRI} 10:00`], `${WED} 14:00`, '06:00-15:00'],
    [[`${WED} 15:00`, `${FRI} 10:00`], `${WED} 15:01`, undefined],
    [[`${WED} 15:00`, `${FRI} 10:00`], `${FRI} 09:59`, undefined],
    [[`${WED} 15:00`, `${FRI} 10:00`], `${FRI} 10:00`, '10:00-22:00'],
    [[`${WED} 23:00`, `${FRI} 05:00`], `${WED} 12:00`, '06:00-22:00'],
    [[`${WED} 23:00`, `${FRI} 05:00`], `${FRI} 12:00`, '06:00-22:00'],
    [[`${WED} 05:00`, `${FRI} 23:00`], `${WED} 04:00`, undefined],
    [[`${WED} 05:00`, `${FRI} 23:00`], `${FRI} 23:30`, undefined],
  ])('with a closure %j, at %s in another week, are %s', (closure, time, hours) => {
    // The clock stands in another week, so the result is right only if the moment passed in is
    // used.
    freezeClockAt('2026-06-01 12:00');
    expect(
      span(
        Mervos.formDates(aStoreOpen('06:00-22:00', { closure }), undefined, fromChicagoTime(time))?.storeLocationHours,
      ),
    ).toBe(hours);
  });

  // It is Sunday, 14 June. For Mervos, Monday is the next day, whose holiday ends at 18:00. For
  // Nobix, Monday has its regular closing time, so it isn't that date.
  test("of a named weekday are those of the brand's current week", () => {
    freezeClockAt(`${SUN} 12:00`);
    const store = aStoreOpen('06:00-22:00', { holiday: ['2026-06-15', '10:00-18:00'] });
    expect(Mervos.getClosingTime(store, 'Monday')).toBe('6:00PM');
    // With `false` as the last argument, the regular opening at 06:00 is expected, not the
    // holiday's 10:00.
    expect(Mervos.getOpeningTimeForDay(store, 'Monday', 'HH:mm', false)).toBe('06:00');
    expect(Nobix.getClosingTime(store, 'Monday')).toBe('10:00PM');
  });

  const NEXT_WED = '2026-06-17';
  // Wednesday differs from the other days, so a mix-up of weekdays would show in the result.
  const late = week('11:00-02:00', { Wednesday: '10:00-22:00' });
  // The coming week starts today and ends before the same weekday returns: a holiday on the next
  // Wednesday doesn't touch today's hours, although it is already 23:30. A closure from Friday at
  // 00:00 cuts Thursday's hours at midnight, and one in the middle of a day leaves two spans.
  test.each<[string, Details, string, string[]]>([
    ['today', { holiday: [WED, '12:00-18:00'] }, 'Wednesday', ['12:00-18:00']],
    ['next week', { holiday: ['2026-06-15', '12:00-18:00'] }, 'Monday', ['12:00-18:00']],
    ['a week from today', { holiday: [NEXT_WED, '12:00-18:00'] }, 'Wednesday', ['10:00-22:00']],
    ['before a closed day', { closure: [`${FRI} 00:00`, `${SAT} 00:00`] }, 'Thursday', ['11:00-00:00']],
    ['on a closed day', { closure: [`${FRI} 00:00`, `${SAT} 00:00`] }, 'Friday', []],
    ['after a closed day', { closure: [`${FRI} 00:00`, `${SAT} 00:00`] }, 'Saturday', ['11:00-02:00']],
    ['around a closure', { closure: [`${FRI} 12:00`, `${FRI} 14:00`] }, 'Friday', ['11:00-12:00', '14:00-02:00']],
  ])('of the coming week, %s: %j: %s is open %j', (_, details, weekday, expected) => {
    const times = ZAQ.openingTimesOn(aStoreOpen(late, details), weekday, fromChicagoTime(`${WED} 23:30`));
    expect(times.map(span)).toEqual(expected);
  });

  // On 8 March, 02:00 doesn't exist in Chicago. The closing time of Saturday night must still read
  // 02:00 and not move to 03:00.
  test('stay as they are written in the night in which the clocks skip an hour', () => {
    expect(ZAQ.openingTimesOn(aStoreOpen(late), 'Saturday', '2026-03-05').map(span)).toEqual(['11:00-02:00']);
  });

  // Only Friday has hours, so the next open day is Friday again, six days later. The close of
  // yesterday's hours is still an hour ahead at 01:00, in spite of the word "previous".
  test('come in a frame with those of yesterday and of the next open day', () => {
    freezeClockAt(`${SAT} 01:00`);
    const frame = ZAQ.formDates(aStoreOpen(week('', { Friday: '22:00-02:00' })));
    expect(frame?.storeLocationHours).toBeUndefined();
    expect(frame?.storeLocationHoursNextDay?.dayOfWeek).toBe('Friday');
    expect(frame?.previousCloseMomentInStoreZone.toISO()).toBe(`${SAT}T02:00:00.000-05:00`);
    expect(ZAQ.formDates(aStoreOpen('06:00-22:00', { storeTimezone: '' }))).toBeUndefined();
  });
});

describe('a closure', () => {
  const store = aStoreOpen(week('06:00-02:00', { Friday: '07:00-02:00' }), {
    closure: [`${WED} 00:30`, `${FRI} 10:00`],
  });

  // The hours from Tuesday run until 02:00 but end with the closure at 00:30. Friday at 01:00
  // would belong to Thursday, which is closed all day; Saturday at 01:00 belongs to Friday, which
  // has reopened.
  test("cuts off last night's hours, and lets those of the reopening run past midnight", () => {
    const times = [`${WED} 00:15`, `${WED} 01:00`, `${FRI} 01:00`, `${SAT} 01:00`];
    expect(times.map((time) => Mervos.isStoreOpen(store, fromChicagoTime(time)))).toEqual([true, false, false, true]);
  });

  test('covers its dates except that of the reopening, which is named with its regular time', () => {
    const reopening = fromChicagoTime(`${FRI} 10:00`);
    expect([WED, THU, FRI].map((date) => Mervos.getExceptionDates(store, date))).toEqual([
      reopening,
      reopening,
      undefined,
    ]);
    // The text takes Friday's regular opening, 07:00, and not the 10:00 of the reopening.
    expect(Mervos.getExceptionDateTime(store, reopening, t)).toBe('Friday at 7:00AM');
  });
});

// ZAQ stops pickup 20 minutes before closing, so 21:39 is the last minute for 22:00. The limit
// also works across midnight: at 23:55, a closing at 00:10 is 15 minutes away. A 24-hour store has
// no such limit.
test.each<[Brand, string, string, boolean]>([
  ['ZAQ', '10:00-22:00', '21:39', true],
  ['ZAQ', '10:00-22:00', '21:40', false],
  ['ZAQ', '10:00-00:10', '23:55', false],
  ['ZAQ', '00:00-00:00', '23:50', true],
  ['Mervos', '00:00-00:00', '23:50', true],
])('pickup at a %s store open %s is on at %s: %s', (brand, hours, time, isOn) => {
  freezeClockAt(`${WED} ${time}`);
  expect(brands[brand].isPickupAvailable(aStoreOpen(hours))).toBe(isOn);
});

// Only Monday has pickup hours. On Wednesday the store's own hours step in, without the 20 minutes
// that end pickup early elsewhere: 21:50 is still fine.
test("on a day without pickup hours, the store's hours apply up to their end", () => {
  const services = [{ serviceType: EServiceType.PICKUP, hours: week('', { Monday: '10:00-12:00' }) }];
  expect(ZAQ.isPickupAvailable(aStoreOpen('10:00-22:00', { services }), fromChicagoTime(`${WED} 21:50`))).toBe(true);
});

// True between the last pickup order and the store's closing. Before pickup starts it is false,
// because orders are still to come that day, and at 22:00 it is false again, because the store
// itself has closed.
test.each([
  ['07:00-22:00', '08:00-22:00', '07:30', false],
  ['07:00-22:00', '08:00-22:00', '12:00', false],
  ['07:00-22:00', '08:00-22:00', '21:45', true],
  ['07:00-22:00', '08:00-21:00', '21:45', true],
  ['07:00-22:00', '08:00-22:00', '22:00', false],
  ['10:00-02:00', '10:00-02:00', '01:50', true],
  ['00:00-00:00', '08:00-22:00', '23:30', true],
  ['00:00-00:00', '08:00-22:00', '07:30', false],
])(
  'open at %s with pickup at %s: at %s, the last order of the night has been taken: %s',
  (opening, pickup, time, isPast) => {
    const services = [{ serviceType: EServiceType.PICKUP, hours: week(pickup) }];
    const store = aStoreOpen(opening, { services });
    expect(isAfterLastOrder(store, EOrderOption.PICKUP, fromChicagoTime(`${WED} ${time}`))).toBe(isPast);
  },
);

// The end doesn't count: at 18:00 the happy hour is over. A service that isn't active is off even
// within its hours.
test.each([
  [true, '16:00', true],
  [true, '18:00', false],
  [false, '16:00', false],
])('happy hour from three to six, active: %s, is on at %s: %s', (isActive, time, isOn) => {
  const services = [{ serviceType: EServiceType.HAPPY_HOUR, isActive, hours: week('15:00-18:00') }];
  expect(ZAQ.isHappyHour(aStoreOpen('10:00-22:00', { services }), fromChicagoTime(`${WED} ${time}`))).toBe(isOn);
});

// At 16:30 the happy hour would still run by its own hours, but the store has closed.
test.each([
  ['14:00', false],
  ['15:30', true],
  ['16:30', false],
])('a holiday that ends at four cuts the happy hour from three to six short: at %s it is on: %s', (time, isOn) => {
  const services = [{ serviceType: EServiceType.HAPPY_HOUR, isActive: true, hours: week('15:00-18:00') }];
  const store = aStoreOpen('10:00-22:00', { services, holiday: [WED, '10:00-16:00'] });
  expect(Mervos.isHappyHour(store, fromChicagoTime(`${WED} ${time}`))).toBe(isOn);
});

// Both ends belong to the period, and 00:05 lies inside it although it is a smaller clock time
// than the start.
test('the closing-soon period may cross midnight', () => {
  const times = ['22:00', '23:30', '00:05', '00:30', '00:31'];
  expect(times.filter((time) => ZAQ.isStoreClosingSoon(time, '23:30', '00:30'))).toEqual(['23:30', '00:05', '00:30']);
});

describe('ordering ahead', () => {
  // The result is the overlap of both spans: the later start and the earlier end, where a closing
  // after midnight counts as late. So 06:00-01:00 and 08:00-02:00 give 08:00-01:00. Without store
  // hours the order-ahead hours stay as they are, and without an overlap the day has no hours.
  test.each([
    ['07:00-22:00', '06:00-23:00', '07:00-22:00'],
    ['06:00-01:00', '06:00-23:00', '06:00-23:00'],
    ['06:00-01:00', '08:00-02:00', '08:00-01:00'],
    ['00:00-00:00', '06:00-02:00', '06:00-02:00'],
    ['', '06:00-23:00', '06:00-23:00'],
    ['08:00-14:00', '00:00-00:00', '08:00-14:00'],
    ['08:00-14:00', '18:00-22:00', undefined],
  ])('store hours %p limit %s to %s', (shop, orderAhead, narrowed) => {
    const { locationHours } = ZAQ.getStoreWithMinimalLocationHours(aStoreOpen(shop, { orderAhead: week(orderAhead) }));
    expect(span(locationHours[0])).toBe(narrowed);
    // The 24-hour mark must not survive the narrowing, even if one of the two spans was a 24-hour
    // day.
    expect(locationHours.some((day) => day.isTwentyFourHourService)).toBe(false);
  });

  // Friday's hours run into Saturday, which has none, so the rows after midnight on Saturday
  // depend on the day before.
  const store = aStoreOpen(week('06:00-22:00', { Thursday: '11:00-22:00', Friday: '18:00-01:00', Saturday: '' }));

  // Nobix drops out 20 minutes before closing, at 21:40 on Wednesday, while Mervos and ZAQ go on
  // until the closing time. At that time itself, 01:00 on Saturday, nobody takes orders.
  test.each([
    [`${WED} 05:59`, []],
    [`${WED} 06:00`, ['Mervos', 'ZAQ', 'Nobix']],
    [`${WED} 21:39`, ['Mervos', 'ZAQ', 'Nobix']],
    [`${WED} 21:40`, ['Mervos', 'ZAQ']],
    [`${FRI} 00:30`, []],
    [`${FRI} 20:00`, ['Mervos', 'ZAQ', 'Nobix']],
    [`${SAT} 00:39`, ['Mervos', 'ZAQ', 'Nobix']],
    [`${SAT} 00:41`, ['Mervos', 'ZAQ']],
    [`${SAT} 01:00`, []],
  ])('at %s is open for %j', (time, open: string[]) => {
    freezeClockAt(time);
    expect(Object.entries(brands).flatMap(([name, rules]) => (rules.isOrderAheadOpen(store) ? name : []))).toEqual(
      open,
    );
    // Here the closing minute still counts, unlike in `isOrderAheadOpen`.
    expect(Mervos.isLocalTimeWithinOAMargins(store)).toBe(open.includes('Mervos') || time === `${SAT} 01:00`);
    expect(Nobix.isOrderingUnavailableDueWorkingHours(store)).toBe(!open.includes('Nobix'));
    // For Mervos the working hours don't block ordering in these rows, even while the store is
    // closed.
    expect(Mervos.isOrderingUnavailableDueWorkingHours(store)).toBe(false);
  });

  // Thursday noon is within the regular hours of both stores, so only the closure or the switch
  // can be the cause.
  test('is impossible at Nobix during a closure, or if the store has switched it off', () => {
    freezeClockAt(`${THU} 12:00`);
    const closed = aStoreOpen('06:00-22:00', { closure: [`${WED} 15:00`, `${FRI} 10:00`] });
    expect(Nobix.isOrderAheadOpen(closed)).toBe(false);
    expect(Nobix.isOrderingUnavailableDueWorkingHours({ ...store, orderAheadAvailable: false })).toBe(true);
  });

  // At noon Nobix still names today's opening at 06:00, while ZAQ already names Thursday's at
  // 11:00. Nobix also takes 20 minutes off the closing time: 22:00 becomes 9:40PM.
  test.each<[Brand, string, string]>([
    ['Nobix', `${WED} 12:00`, '6:00AM to 9:40PM'],
    ['Nobix', `${WED} 23:30`, '11:00AM to 9:40PM'],
    ['Nobix', `${SAT} 12:00`, '6:00AM to 11:40PM'],
    ['ZAQ', `${WED} 12:00`, '11:00AM to 10:00PM'],
  ])('%s at %s names the next opening and the closing as %s', (brand, time, times) => {
    freezeClockAt(time);
    expect(`${brands[brand].getOAOpeningTime(store)} to ${brands[brand].getOAClosingTime(store)}`).toBe(times);
  });
});

describe('slots computed on the phone', () => {
  // The order-ahead hours lie inside the store's hours, so a slot at 09:00 or 22:30 would show
  // that the wrong ones were used.
  const daytime = aStoreOpen('09:00-23:00', { orderAhead: week('10:00-22:00') });

  function slotsAt(time: string, store = daytime, prepTime?: number) {
    freezeClockAt(time);
    return Nobix.getTimeIntervals(store, 5, fromChicagoTime(time), prepTime).map(toChicagoTime);
  }

  // The first slot comes after the preparation time, moved up to the next five minutes: 14:03 and
  // 5 minutes give 14:08, so 14:10. From 14:05 the result is 14:15, not 14:10, so a slot exactly
  // at the end of the preparation is left out. Before opening, the first slot is the opening
  // itself. The last one keeps the preparation time free before closing: with 30 minutes, 21:30
  // for 22:00.
  test.each([
    ['on an ordinary afternoon', daytime, '14:03', 5, '06-10 14:10', '06-10 21:55'],
    ['on the grid', daytime, '14:05', 5, '06-10 14:15', '06-10 21:55'],
    ['with a slow kitchen', daytime, '14:03', 10, '06-10 14:15', '06-10 21:50'],
    ['with a kitchen that takes half an hour', daytime, '14:03', 30, '06-10 14:35', '06-10 21:30'],
    ['before opening', daytime, '07:00', 10, '06-10 10:00', '06-10 21:50'],
    ['round the clock', aStoreOpen('00:00-00:00'), '14:03', 5, '06-10 14:10', '06-10 23:55'],
    [
      'in a shop that closes first',
      aStoreOpen('10:00-20:00', { orderAhead: week('00:00-00:00') }),
      '14:03',
      5,
      '06-10 14:10',
      '06-10 19:55',
    ],
    [
      'on a holiday',
      aStoreOpen('10:00-22:00', { holiday: [WED, '10:00-18:00'] }),
      '14:03',
      5,
      '06-10 14:10',
      '06-10 17:55',
    ],
    ['just before a 24-hour day ends', aStoreOpen('00:00-00:00'), '23:58', 5, undefined, undefined],
    ['on a day without hours', aStoreOpen(week('10:00-22:00', { Wednesday: '' })), '14:03', 5, undefined, undefined],
    [
      'where orders are not taken ahead',
      { ...aStoreOpen('10:00-22:00'), services: [] },
      '14:03',
      5,
      undefined,
      undefined,
    ],
  ])('%s', (_, store, time, prepTime, first, last) => {
    const slots = slotsAt(`${WED} ${time}`, store, prepTime);
    expect([slots[0], slots.at(-1)]).toEqual([first, last]);
  });

  // The rest of the night belongs to Friday's hours. After its last slot at 01:55 the list goes
  // straight on to 18:00.
  test('after midnight include the rest of the night, and skip the closed day', () => {
    const slots = slotsAt(`${SAT} 01:36`, aStoreOpen('18:00-02:00'));
    expect(slots.slice(0, 4)).toEqual(['06-13 01:45', '06-13 01:50', '06-13 01:55', '06-13 18:00']);
    expect(slots.at(-1)).toBe('06-14 01:55');
  });

  // The clocks go from 02:00 to 03:00, so the slot after 01:55 is 03:00, five real minutes later.
  test('leave out the hour that the clocks skip', () => {
    const slots = slotsAt('2026-03-08 01:46', aStoreOpen('18:00-04:00'));
    expect(slots.slice(0, 2)).toEqual(['03-08 01:55', '03-08 03:00']);
  });

  // At 14:03, five minutes of preparation rule out 14:05 but not 14:10. The closing time itself,
  // 22:00, hasn't expired, although 21:55 is the last slot offered.
  test('expire if they are too near or after the closing time, but ASAP never does', () => {
    freezeClockAt(`${WED} 14:03`);
    const chosen = [...['14:05', '14:10', '22:00', '22:05'].map((time) => fromChicagoTime(`${WED} ${time}`)), 'ASAP'];
    expect(chosen.map((time) => Nobix.isStartTimeExpired(daytime, 5, time))).toEqual([true, false, false, true, false]);
  });

  // Ten minutes and one more turn 12:00:30 into 12:11:30. Without a preparation time on the store,
  // five minutes are assumed, which gives 12:06:30. The seconds are kept.
  test('as soon as possible is the preparation time and a minute from now', () => {
    const now = `${WED}T12:00:30Z`;
    expect(Nobix.getAsapISOTimeString({ ...daytime, additionalFeatures: { prepTime: 10 } }, now)).toBe(
      `${WED}T12:11:30.000Z`,
    );
    expect(Nobix.getAsapISOTimeString(daytime, now)).toBe(`${WED}T12:06:30.000Z`);
  });
});
