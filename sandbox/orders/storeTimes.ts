import { EFacilityStatus, EOrderOption, EServiceType, type StoreHours, type StoreInfo } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { DAY, MINUTE } from '../durations';

const DEFAULT_PREP_MINUTES = 10;
const DRIVING_MINUTES = 25;

export const SLOT_LENGTH = 15 * MINUTE;
/** The back end rejects pickup and delivery times that are further ahead. */
export const BOOKING_HORIZON = 8 * DAY;

/** True if the closing time `close` hasn't passed yet. */
function isUntil(close: string, time: DateTime): boolean {
  // When daylight saving time ends, 1:00 to 2:00 comes twice. A restaurant that has closed doesn't open again.
  const isRepeated = time.minus({ hours: 1 }).hour === time.hour;
  return time.toFormat('HH:mm') <= close && !(isRepeated && Number(close.slice(0, 2)) === time.hour);
}

/** If a weekday has several entries, the first one counts, so holiday hours replace the regular ones. */
function hoursInclude(hoursOn: (day: DateTime) => StoreHours[], time: DateTime): boolean {
  return [time, time.minus({ days: 1 })].some((day) => {
    const hours = hoursOn(day).find(({ dayOfWeek }) => dayOfWeek.toLowerCase() === day.weekdayLong?.toLowerCase());
    if (!hours) return false;
    if (hours.isTwentyFourHourService) return day === time;
    const [open = '', close = ''] = [hours.openTime, hours.closeTime].map((text) => text?.slice(0, 5));
    const hasOpened = time.toFormat('HH:mm') >= open;
    // If `close` is earlier than `open`, the restaurant closes on the next day.
    if (close < open) return day === time ? hasOpened : isUntil(close, time);
    return day === time && open < close && hasOpened && isUntil(close, time);
  });
}

const localTime = (store: StoreInfo, instant: number) =>
  DateTime.fromMillis(instant, { zone: store.storeTimezone, locale: 'en-US' });

export const serviceOf = (store: StoreInfo, type: string) =>
  store.services?.find(({ serviceType }) => serviceType === type);

/** Uses the restaurant's time zone. Ignores holidays and closures. */
export const isWithinHours = (hours: StoreHours[], store: StoreInfo, instant: number): boolean =>
  hoursInclude(() => hours, localTime(store, instant));

/** Also checks holidays and temporary closures. `option` is pickup or delivery. */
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
    // On a holiday without hours, this entry without times keeps the regular hours from applying.
    return holiday.hours?.length ? holiday.hours : [{ dayOfWeek: day.weekdayLong ?? '' }];
  }
  const time = localTime(store, instant);
  const openingHours = store.locationHours ?? [];
  // The opening hours are for days without pickup or delivery hours. They come last, because the first entry counts.
  const optionHours = [...(serviceOf(store, option)?.hours ?? []), ...openingHours];
  return [openingHours, optionHours].every((week) => hoursInclude((day) => [...holidayOn(day), ...week], time));
}

export function servesThroughout(store: StoreInfo, option: EOrderOption, from: number, to: number): boolean {
  for (let time = from; time < to; time += SLOT_LENGTH) if (!isServing(store, option, time)) return false;
  return isServing(store, option, to);
}

/** In milliseconds. */
export const prepTimeOf = (store: StoreInfo | undefined): number =>
  (store?.additionalFeatures?.prepTime || DEFAULT_PREP_MINUTES) * MINUTE;

/** In milliseconds. 0 for pickup. */
export const drivingTimeOf = (option: EOrderOption): number =>
  option === EOrderOption.DELIVERY ? DRIVING_MINUTES * MINUTE : 0;

/** Ignores the opening hours. */
export const earliestTime = (store: StoreInfo, option: EOrderOption, now: number): number =>
  Math.ceil((now + prepTimeOf(store) + drivingTimeOf(option)) / MINUTE) * MINUTE;
