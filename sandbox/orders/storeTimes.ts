import { EFacilityStatus, EOrderOption, EServiceType, type StoreHours, type StoreInfo } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { DAY, MINUTE } from '../durations';

const DEFAULT_PREP_MINUTES = 10;
const DRIVING_MINUTES = 25;

export const SLOT_LENGTH = 15 * MINUTE;
export const BOOKING_HORIZON = 8 * DAY;

/** In autumn the clocks show an hour twice. Whoever closes in it closes the first time. */
function isUntil(close: string, time: DateTime): boolean {
  const isRepeated = time.minus({ hours: 1 }).hour === time.hour;
  return time.toFormat('HH:mm') <= close && !(isRepeated && Number(close.slice(0, 2)) === time.hour);
}

/** Of a weekday the first entry counts. A close before the opening lies in the next night. */
function hoursHold(hoursOn: (day: DateTime) => StoreHours[], time: DateTime): boolean {
  return [time, time.minus({ days: 1 })].some((day) => {
    const hours = hoursOn(day).find(({ dayOfWeek }) => dayOfWeek.toLowerCase() === day.weekdayLong?.toLowerCase());
    if (!hours) return false;
    if (hours.isTwentyFourHourService) return day === time;
    const [open = '', close = ''] = [hours.openTime, hours.closeTime].map((text) => text?.slice(0, 5));
    const hasOpened = time.toFormat('HH:mm') >= open;
    if (close < open) return day === time ? hasOpened : isUntil(close, time);
    return day === time && open < close && hasOpened && isUntil(close, time);
  });
}

const localTime = (store: StoreInfo, instant: number) =>
  DateTime.fromMillis(instant, { zone: store.storeTimezone, locale: 'en-US' });

export const serviceOf = (store: StoreInfo, type: string) =>
  store.services?.find(({ serviceType }) => serviceType === type);

export const isWithin = (hours: StoreHours[], store: StoreInfo, instant: number): boolean =>
  hoursHold(() => hours, localTime(store, instant));

/** Whether the store hands orders of this kind over at that instant, holidays and closures considered. */
export function isServing(store: StoreInfo, option: EOrderOption, instant: number): boolean {
  const isShut = store.exceptions?.some(
    ({ temporaryCloseDate = '', reOpenDate }) =>
      instant >= Date.parse(temporaryCloseDate) && (!reOpenDate || instant < Date.parse(reOpenDate)),
  );
  if (isShut || store.facilityStatus !== EFacilityStatus.OPEN) return false;
  if (option === EOrderOption.DELIVERY && !store.isDeliveryEnabled) return false;

  function holidayOn(day: DateTime): StoreHours[] {
    const date = day.toFormat('yyyy-MM-dd');
    const holiday = store.services?.find(({ serviceType, effectiveDateRange: { from = '', to = '' } = {} }) => {
      return serviceType === EServiceType.HOLIDAY_HOURS && from.slice(0, 10) <= date && date <= to.slice(0, 10);
    });
    if (!holiday) return [];
    // A day without times is closed, and so is a holiday without any hours.
    return holiday.hours?.length ? holiday.hours : [{ dayOfWeek: day.weekdayLong ?? '' }];
  }
  const time = localTime(store, instant);
  const shop = store.locationHours ?? [];
  // A service may keep shorter hours than the shop. On a weekday that it leaves out, it keeps the shop's.
  return [shop, [...(serviceOf(store, option)?.hours ?? []), ...shop]].every((week) =>
    hoursHold((day) => [...holidayOn(day), ...week], time),
  );
}

/** Whether the store hands over at each time from the one to the other, so that both lie in the same opening. */
export function servesThroughout(store: StoreInfo, option: EOrderOption, from: number, to: number): boolean {
  for (let time = from; time < to; time += SLOT_LENGTH) if (!isServing(store, option, time)) return false;
  return isServing(store, option, to);
}

export const prepTimeOf = (store: StoreInfo | undefined): number =>
  (store?.additionalFeatures?.prepTime || DEFAULT_PREP_MINUTES) * MINUTE;

export const drivingTimeOf = (option: EOrderOption): number =>
  option === EOrderOption.DELIVERY ? DRIVING_MINUTES * MINUTE : 0;

/** When an order placed now is handed over at the earliest, to the minute. */
export const earliestTime = (store: StoreInfo, option: EOrderOption, now: number): number =>
  Math.ceil((now + prepTimeOf(store) + drivingTimeOf(option)) / MINUTE) * MINUTE;
