import { EOrderOption, EServiceType, type StoreHours, type StoreInfo } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { DAY, MINUTE } from '../durations';

const DEFAULT_PREP_MINUTES = 10;
const DRIVING_MINUTES = 25;

export const SLOT_LENGTH = 15 * MINUTE;
export const BOOKING_HORIZON = 8 * DAY;

/** A close before the opening lies in the next night. */
function hoursHold(hoursOn: (day: DateTime) => StoreHours[], time: DateTime): boolean {
  return [time, time.minus({ days: 1 })].some((day) =>
    hoursOn(day).some(({ dayOfWeek, openTime = '', closeTime = '', isTwentyFourHourService }) => {
      if (dayOfWeek.toLowerCase() !== day.weekdayLong?.toLowerCase()) return false;
      if (isTwentyFourHourService) return day === time;
      const now = time.toFormat('HH:mm');
      const [open, close] = [openTime.slice(0, 5), closeTime.slice(0, 5)];
      if (close < open) return day === time ? now >= open : now <= close;
      return day === time && open < close && now >= open && now <= close;
    }),
  );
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
    ({ temporaryCloseDate = '', reOpenDate = '' }) =>
      instant >= Date.parse(temporaryCloseDate) && !(instant >= Date.parse(reOpenDate)),
  );
  if (isShut || (option === EOrderOption.DELIVERY && !store.isDeliveryEnabled)) return false;

  function hoursOn(day: DateTime): StoreHours[] {
    const date = day.toFormat('yyyy-MM-dd');
    const holiday = store.services?.find(({ serviceType, effectiveDateRange: { from = '', to = '' } = {} }) => {
      return serviceType === EServiceType.HOLIDAY_HOURS && from.slice(0, 10) <= date && date <= to.slice(0, 10);
    });
    return holiday ? (holiday.hours ?? []) : (serviceOf(store, option)?.hours ?? store.locationHours ?? []);
  }
  return hoursHold(hoursOn, localTime(store, instant));
}

export const prepTimeOf = (store: StoreInfo | undefined): number =>
  (store?.additionalFeatures?.prepTime || DEFAULT_PREP_MINUTES) * MINUTE;

export const drivingTimeOf = (option: EOrderOption): number =>
  option === EOrderOption.DELIVERY ? DRIVING_MINUTES * MINUTE : 0;

/** When an order placed now is handed over at the earliest, to the minute. */
export const earliestTime = (store: StoreInfo, option: EOrderOption, now: number): number =>
  Math.ceil((now + prepTimeOf(store) + drivingTimeOf(option)) / MINUTE) * MINUTE;
