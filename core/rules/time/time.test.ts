import { DateTime } from 'luxon';
import type { ValidityInterval } from '../../domain/records/menu';
import { isDateElapsed, isDateInPastForTimezone, isDateValid, isTimeStillAvailable } from './compareTimes';
import { inZone } from './inZone';
import { isValidAtTime } from './isValidAtTime';

const CHICAGO = 'America/Chicago';

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-05-02T03:00:00Z') }));
afterEach(() => jest.useRealTimers());

test.each([
  [CHICAGO, '2024-03-10T08:00:00Z'],
  [CHICAGO, '2024-11-03T07:00:00Z'],
  ['Australia/Lord_Howe', '2024-10-05T15:30:00Z'],
])('the cached offsets of %s are right around the clock change at %s', (zone, change) => {
  for (const distance of [-900_001, -1, 0, 1, -1, 900_000]) {
    const time = Date.parse(change) + distance;
    expect(inZone(time, zone).toISO()).toBe(DateTime.fromMillis(time, { zone }).toISO());
  }
});

test.each([
  ['2024-05-01', true],
  ['2024-05-01 10:00', true],
  ['Wed, 01 May 2024 10:00:00 GMT', true],
  ['2024-02-30', false],
  ['ASAP', false],
  [undefined, false],
])('%p is a date: %p', (text, isValid) => {
  expect(isDateValid(text)).toBe(isValid);
});

test.each([
  ['ASAP', undefined, true],
  ['2024-05-01T22:01:00', undefined, true],
  ['2024-05-01T22:00:00', undefined, false],
  ['2024-05-01T22:01:00Z', undefined, false],
  ['2024-05-01T21:50:00-05:00', '2024-05-02T02:50:00Z', true],
  ['', '', false],
])('at 22:00 in Chicago the time %p (chosen before: %p) is available: %p', (time, before, isAvailable) => {
  expect(isTimeStillAvailable(time, CHICAGO, before)).toBe(isAvailable);
});

test('the present time and an unreadable date have elapsed, a missing date has not', () => {
  expect(['2024-05-02T03:00:00Z', 'soon', ''].map((date) => isDateElapsed(date, CHICAGO))).toEqual([true, true, false]);
});

test.each([
  ['2024-05-01T00:30:00Z', CHICAGO, false],
  ['2024-05-01T23:30:00Z', 'Europe/Berlin', true],
  [Date.parse('2024-05-01T00:30:00Z'), CHICAGO, true],
  ['2030-01-01', '', true],
  ['never', CHICAGO, true],
])('%p in zone %p is past: %p', (date, zone, isPast) => {
  expect(isDateInPastForTimezone(date, zone)).toBe(isPast);
});

describe('a category for weekday mornings of 2024', () => {
  const dayOfTheWeek = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'];
  const dates: ValidityInterval = { Date: [{ dayOfTheWeek, value: '2024-01-01/2024-12-31' }] };
  const hours: ValidityInterval = { Time: [{ dayOfTheWeek, value: '06:00/10:59' }] };

  test.each([
    ['2024-06-03T10:59:30', true],
    ['2024-06-03T11:00:00', false],
    ['2024-06-03T05:59:59', false],
    ['2024-06-03T14:30:00Z', true],
    ['2024-06-08T08:00:00', false],
    ['2024-01-01T06:00:00', true],
    ['2024-12-31T08:00:00', false],
    ['ASAP', false],
  ])('at %s: %p', (time, isValid) => {
    expect(isValidAtTime({ validityIntervals: [dates, hours] }, time, CHICAGO)).toBe(isValid);
  });

  test.each([
    {
      value: '11:00/00:00',
      served: ['03T11:00', '03T20:00', '04T00:00'],
      notServed: ['03T10:59', '04T00:01', '03T00:00'],
    },
    {
      value: '22:00/02:00',
      served: ['03T22:00', '04T01:59', '08T01:00'],
      notServed: ['03T01:00', '04T02:01', '08T22:30'],
    },
    { value: '00:00/00:00', served: ['03T00:00', '03T23:59'], notServed: ['08T12:00'] },
    { value: '00:00/04:59', served: ['03T04:00', '03T11:00'], notServed: ['03T05:00'] },
  ])('also counts a second range of hours, $value', ({ value, served, notServed }) => {
    const morning = { dayOfTheWeek, value: '11:00/11:00' };
    const item = { validityIntervals: [dates, { Time: [morning, { dayOfTheWeek, value }] }] };
    const isServed = (time: string) => isValidAtTime(item, `2024-06-${time}`, CHICAGO);
    expect([served.filter(isServed), notServed.filter(isServed)]).toEqual([served, []]);
  });

  test('keeps the hours of each season apart, also in the last night of a season', () => {
    const season = (from: string, to: string, value: string) => ({
      Date: [{ dayOfTheWeek, value: `2024-${from}/2024-${to}` }],
      Time: [{ dayOfTheWeek, value }],
    });
    const item = {
      validityIntervals: [season('01-01', '06-05', '18:00/01:00'), season('06-05', '12-31', '10:00/12:00')],
    };
    const isServed = (time: string) => isValidAtTime(item, `2024-06-${time}`, CHICAGO);
    expect(['04T11:00', '04T19:00', '05T00:30', '05T11:00', '05T19:00', '06T00:30'].filter(isServed)).toEqual([
      '04T19:00',
      '05T00:30',
      '05T11:00',
    ]);
  });

  test('needs both dates and hours, unless it has neither', () => {
    const besideEmptyLists = [
      { ...dates, Time: [] },
      { ...hours, Date: [] },
    ];
    expect(isValidAtTime({ validityIntervals: besideEmptyLists }, '2024-06-03T08:00', CHICAGO)).toBe(true);
    expect(isValidAtTime({ validityIntervals: [dates] }, '2024-06-03T08:00', CHICAGO)).toBe(false);
    expect(isValidAtTime({ validityIntervals: [] }, '2024-06-08T23:00', CHICAGO)).toBe(true);
  });
});
