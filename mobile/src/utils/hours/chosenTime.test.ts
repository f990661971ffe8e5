import { EServiceType } from '@corvane/core/domain';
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
import { checkValidStoreTime, getNextWeekDayIfTodayIs24Hrs, getSelectedDateFormattedString } from './chosenTime';
import { updatedSelectedDateTime } from './unused';

beforeEach(() => freezeClockAt(`${WED} 12:00`));
afterEach(() => jest.useRealTimers());

test.each([
  ['10:00-22:00', '09:30', '10:00'],
  ['10:00-22:00', '21:59', '21:59'],
  ['10:00-22:00', '22:00', '10:00'],
  ['18:00-02:00', '20:00', '20:00'],
  ['18:00-02:00', '01:00', '01:00'],
  ['18:00-02:00', '12:00', '18:00'],
])('with the pickup hours %s, the time %s becomes %s', (hours, time, expected) => {
  const store = aStoreOpen(week('05:00-06:00', { Friday: hours }));
  const lateOnFriday = fromChicagoTime(`${FRI} 23:00`);
  expect(checkValidStoreTime(false, lateOnFriday, time, store, true).hours).toBe(expected);
  expect(checkValidStoreTime(false, lateOnFriday, time, store, false).hours).toBe(time);
});

test.each([
  ['keeps the time of day', THU, fromChicagoTime(`${WED} 13:15`), '06-11 13:15'],
  ["moves it into a holiday's hours", FRI, fromChicagoTime(`${WED} 10:30`), '06-12 11:00'],
  ['stops at the last offered time', SAT, fromChicagoTime(`${WED} 20:00`), '06-13 15:00'],
  ["turns ASAP into the date's first offered time", THU, 'ASAP', '06-11 10:15'],
  ['or, without one, into its opening', FRI, 'ASAP', '06-12 11:00'],
])('picking another date %s', (_, date, current, expected) => {
  const store = aStoreOpen('10:00-22:00', { holiday: [FRI, '11:00-18:00'] });
  const offered = ['ASAP', ...[`${WED} 13:15`, `${THU} 10:15`, `${THU} 13:15`, `${SAT} 15:00`].map(fromChicagoTime)];
  expect(toChicagoTime(updatedSelectedDateTime(date, current, store, true, offered))).toBe(expected);
});

test("holiday hours apply to the whole date, even if the holiday's end is written in UTC", () => {
  const holiday = {
    serviceType: EServiceType.HOLIDAY_HOURS,
    hours: week('11:00-18:00'),
    effectiveDateRange: { from: `${FRI}T00:00:00Z`, to: `${SAT}T00:00:00Z` },
  };
  const store = aStoreOpen('10:00-22:00', { services: [holiday] });
  const evening = fromChicagoTime(`${FRI} 19:30`);
  expect(toChicagoTime(updatedSelectedDateTime(evening, evening, store, true, [evening]))).toBe('06-12 11:00');
});

test.each([
  ['stays where the evening before runs that late', SAT, '06-13 01:00'],
  ['becomes the opening where it does not', FRI, '06-12 18:00'],
])('on another date a time after midnight %s', (_, date, expected) => {
  const store = aStoreOpen(week('10:00-22:00', { Friday: '18:00-02:00', Saturday: '18:00-02:00' }));
  const night = fromChicagoTime(`${SUN} 01:00`);
  expect(toChicagoTime(updatedSelectedDateTime(date, night, store, true, [night]))).toBe(expected);
});

test("a chosen date is read in the store's time zone", () => {
  const store = aStoreOpen(week('10:00-22:00', { Friday: '00:00-00:00' }));
  expect(getNextWeekDayIfTodayIs24Hrs(store, fromChicagoTime(`${FRI} 23:00`), store.storeTimezone, SAT)).toEqual({
    isSelectedDateIs24hrs: true,
    isNextDayIsAvailable: true,
    nextWeekDay: 'Saturday',
  });
});

test.each([
  [`${WED} 23:30`, 'Today (06/10) at 11:30 PM - 11:40 PM'],
  [`${THU} 09:00`, 'Thursday (06/11) at 9:00 AM - 9:10 AM'],
])('%s reads "%s"', (time, line) => {
  expect(getSelectedDateFormattedString(fromChicagoTime(time), 'America/Chicago', 10)).toBe(line);
});
