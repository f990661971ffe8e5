/*
 * Checks which slots a day lists, which day and slot are chosen at first, and where slots may
 * begin. The current time is passed in as an argument, so the clock does not need to be frozen.
 * Both days of the schedule contain the same two night times, which makes it visible which day
 * wins.
 */
import { EOrderOption } from '@corvane/core/domain';
import { aStoreOpen, fromChicagoTime, WED } from '../../../../../testing/storeHours';
import { getChoiceOnDay, getInitialChoice, getSlotStarts, type Schedule } from './scheduleRules';

const at = (time: string) => `2026-06-${time}:00Z`;

const aDay = (date: string, times: string[], fields = {}) => ({
  date: at(`${date}T12:00`),
  times: times.map(at),
  storeClosed: false,
  hasExtendedHrs: false,
  ...fields,
});

const NIGHT = ['11T01:30', '11T01:45'];
const today = aDay('10', ['10T12:30', '10T12:45', '10T13:00', '10T13:15', ...NIGHT], { hasExtendedHrs: true });
const tomorrow = aDay('11', [...NIGHT, '11T09:00', '11T09:15', '11T09:30']);
const schedule: Schedule = { days: [today, tomorrow], slotMinutes: 15, zone: 'UTC' };
const NOON = Date.parse(at('10T12:00'));

test.each([
  { now: '10T12:00', slots: ['10T12:30', '10T12:45', '10T13:00', '10T13:15', ...NIGHT] },
  { now: '10T12:30', slots: ['10T13:00', '10T13:15', ...NIGHT] },
])('at $now a day lists the ranges that start more than a slot later', ({ now, slots }) => {
  // At 12:30, the slot at 12:45 starts exactly one slot later and is dropped, so 13:00 comes
  // first. Today's first remaining slot is also the chosen one.
  const choice = getChoiceOnDay(today, schedule, Date.parse(at(now)));
  expect(choice).toMatchObject({ slots: slots.map(at), slot: slots.map(at)[0] });
});

test('on a later day every range is listed and none is chosen', () => {
  expect(getChoiceOnDay(tomorrow, schedule, NOON)).toEqual({
    day: tomorrow,
    slots: tomorrow.times,
  });
});

test('slots begin neither between two others nor at closing time', () => {
  // 12:07 is dropped because 12:15 follows after only 8 minutes. 21:45 stays, as it ends at
  // closing time, but 22:00 would start there.
  const times = ['12:07', '12:15', '12:45', '21:45', '22:00'].map((time) => fromChicagoTime(`${WED} ${time}`));
  const starts = getSlotStarts(times, 15, aStoreOpen('10:00-22:00'), EOrderOption.PICKUP);
  expect(starts).toEqual(times.slice(1, 4));
});

/**
 * Today has no times although `hasExtendedHrs` is true, so the choice has to move on to tomorrow.
 */
const closedToday = { ...schedule, days: [aDay('10', [], { storeClosed: true, hasExtendedHrs: true }), tomorrow] };

// 01:30 on the 11th is listed under both days. Today wins as long as it has the slot, and
// otherwise tomorrow is chosen.
test.each([
  { time: 'ASAP', days: schedule, day: today, slot: '10T12:30' },
  { time: 'ASAP', days: closedToday, day: tomorrow, slot: '11T01:30' },
  { time: at('11T09:15'), days: schedule, day: tomorrow, slot: '11T09:15' },
  { time: at('11T01:30'), days: schedule, day: today, slot: '11T01:30' },
  { time: at('11T01:30'), days: closedToday, day: tomorrow, slot: '11T01:30' },
])('for $time the sheet opens on $day.date at $slot', ({ time, days, day, slot }) => {
  expect(getInitialChoice(time, days, NOON)).toMatchObject({ day, slot: at(slot) });
});
