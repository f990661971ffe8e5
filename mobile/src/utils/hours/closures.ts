// Temporary closures of a store, which the back end calls "exceptions".
import type { StoreHours } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { PICKUP_TIME_FORMAT, TIME_PATTERN } from '../../config/constants/time';
import type { TextLookup } from '../../locales/t';
import { withTimes } from './holidays';
import { type OpeningWindow, windowOn } from './openingWindow';
import { formatTime } from './timeOfDay';
import { cachePerStore, dateNumberOf, type Instant, inStoreZone, type MaybeStore, weekdayOf } from './zonedTime';

/** Used if a closure has no reopening date. */
const UNTIL_FURTHER_NOTICE = '9999-12-31';

const closuresOf = cachePerStore((store) =>
  (store.exceptions ?? [])
    .flatMap(({ temporaryCloseDate, reOpenDate }) =>
      temporaryCloseDate
        ? {
            closes: inStoreZone(store, temporaryCloseDate),
            reopens: inStoreZone(store, reOpenDate || UNTIL_FURTHER_NOTICE),
            reOpenDate,
          }
        : [],
    )
    .filter(({ closes, reopens }) => closes < reopens),
);

/** True if the store is temporarily closed at this instant, according to the closing periods in `store.exceptions`. */
export const isInClosure = (store: MaybeStore, instant: DateTime) =>
  closuresOf(store).some(({ closes, reopens }) => closes <= instant && instant < reopens);

/** Returns the opening windows without the times at which the store is temporarily closed. */
export const withoutClosures = (store: MaybeStore, openings: OpeningWindow[]): OpeningWindow[] =>
  closuresOf(store).reduce(
    (left, { closes, reopens }) =>
      left.flatMap(({ open, close }) =>
        [
          { open, close: DateTime.min(close, closes) },
          { open: DateTime.max(open, reopens), close },
        ].filter((part) => part.open < part.close),
      ),
    openings,
  );

/**
 * Splits a day's hours into the parts before and after a temporary closure. `current` is the part that applies at
 * `instant`, or `undefined` during the closure.
 */
export function splitByClosure(
  store: MaybeStore,
  instant: DateTime,
  hours?: StoreHours,
): { before?: StoreHours; after?: StoreHours; current?: StoreHours } {
  const date = dateNumberOf(instant);
  const closure = closuresOf(store).find(
    ({ closes, reopens }) => dateNumberOf(closes) <= date && date <= dateNumberOf(reopens),
  );
  if (!hours || !closure) return { before: hours, current: hours };

  const { closes, reopens } = closure;
  const { open, close } = windowOn(instant, hours);
  const closingEarly = withTimes(hours, { closeTime: closes.toFormat(PICKUP_TIME_FORMAT) });
  const openingLate = withTimes(hours, { openTime: reopens.toFormat(PICKUP_TIME_FORMAT) });
  const hoursBefore = close <= closes ? hours : closingEarly;
  const hoursAfter = reopens <= open ? hours : openingLate;
  const reopensToday = reopens < close && dateNumberOf(reopens) === date;
  const before = open < closes ? hoursBefore : undefined;
  const after = reopensToday ? hoursAfter : undefined;

  if (instant <= closes) return { before, after, current: before };
  return { before, after, current: instant >= reopens ? after : undefined };
}

/**
 * Returns the reopening date of a temporary closure ("exception") that continues after the day of `instant`. Unused in
 * the app, but exported in `storeTimeHandler`.
 */
export function getExceptionDates(store: MaybeStore, instant?: Instant | null): string | undefined {
  const date = dateNumberOf(inStoreZone(store, instant));
  const overnightClosure = closuresOf(store).find(
    ({ closes, reopens }) => dateNumberOf(closes) <= date && date < dateNumberOf(reopens),
  );
  return overnightClosure?.reOpenDate;
}

/**
 * Returns when a store reopens after a temporary closure ("exception"), such as "Thursday at 6:00AM". Without
 * `openTime`, uses the weekday's regular opening time. Unused in the app, but exported in `storeTimeHandler`.
 */
export function getExceptionDateTime(
  store: MaybeStore,
  reOpenDate: string,
  t: TextLookup,
  openTime?: string,
  pattern = TIME_PATTERN,
): string {
  const weekday = weekdayOf(DateTime.fromISO(reOpenDate, { setZone: true }));
  const regular = store?.locationHours?.find((hours) => hours.dayOfWeek === weekday && hours.openTime);
  const time = formatTime(openTime || regular?.openTime, pattern);
  return time ? `${weekday} ${t('storesList.at')} ${time}` : weekday;
}
