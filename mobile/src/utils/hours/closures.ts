// Temporary closures of a store, which the back end calls "exceptions".
import type { StoreHours } from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { PICKUP_TIME_FORMAT } from '../../config/constants/time';
import { withTimes } from './holidays';
import { type OpeningWindow, windowOn } from './openingWindow';
import { cachePerStore, dateNumberOf, inStoreZone, type MaybeStore } from './zonedTime';

const UNTIL_FURTHER_NOTICE = '9999-12-31';

export const closuresOf = cachePerStore((store) =>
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

export const isInClosure = (store: MaybeStore, instant: DateTime) =>
  closuresOf(store).some(({ closes, reopens }) => closes <= instant && instant < reopens);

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

/** `current` is the part that applies at `instant`: `before`, `after`, or `undefined` during the closure. */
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
