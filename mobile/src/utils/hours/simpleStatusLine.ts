/*
 * Builds a status line from the store's opening hours, without looking at order-ahead hours, and
 * never highlights it. The text and the order flag are worked out separately, from the same moment
 * in the store's time zone. So a store can read "Closed" and still take orders for later.
 */
import { isStoreOffline } from '@corvane/core';
import type { DateTime } from 'luxon';
import { CLOSING_SOON_TIME_BUFFER } from '../../config/constants/time';
import type { TextLookup } from '../../locales/t';
import { isInClosure } from './closures';
import { isOutOfService, openingWindowAt } from './openings';
import { getNextAvailableOpeningTime } from './openingTimes';
import { closesWithin } from './openingWindow';
import { closingText, isClosedForUnknownTime, isOpenAllDay, type StoreStatusLine } from './statusLine';
import { addDays, type Instant, inStoreZone, type MaybeStore } from './zonedTime';

/** Customers can't order further ahead. */
const DAYS_FOR_ORDERS = 8;

function closedText(store: MaybeStore, t: TextLookup, now: DateTime): string {
  const status = t('storesList.closedStore');
  const time = getNextAvailableOpeningTime(store, t, now);
  return time ? t('storesList.schedulePattern', { status, nextStatus: t('storesList.storeOpens'), time }) : status;
}

function statusText(store: MaybeStore, t: TextLookup, now: DateTime): string {
  // A missing store ends here as well, so the checks below always have a store with hours.
  if (!store?.locationHours?.length) return t('storesList.storeHoursUnavailable');
  if (isClosedForUnknownTime(store, now)) return t('storesList.temporarilyClosed');
  const opening = openingWindowAt(store, now);
  if (!opening) return closedText(store, t, now);

  const time = closingText(opening);
  // The tests put the limit at 30 minutes: for a closing at 22:00, 21:29 still gives "Open Now"
  // and 21:30 gives "Closing Soon".
  if (closesWithin(CLOSING_SOON_TIME_BUFFER, now, opening)) return t('storesList.closingSoonMessage', { time });
  if (isOpenAllDay(store, now, opening)) return t('storesList.store24h');
  return t('storesList.openSchedulePattern', {
    status: t('storesList.openedStore'),
    nextStatus: t('storesList.storeClosesAt'),
    time,
  });
}

/**
 * Looks at both ends of the ordering period. On 10 June at 08:00, a closure until 18 June at 10:00
 * also covers 18 June at 08:00, so no order is possible. A closure of two days leaves ordering on.
 */
const isInLongClosure = (store: MaybeStore, now: DateTime) =>
  isInClosure(store, now) && isInClosure(store, addDays(now, DAYS_FOR_ORDERS));

/** Returns a text such as "Open Now - Closes at 9:00PM". For Nobix, use `storeWorkingScheduleHelperNobix`. */
export function storeWorkingScheduleHelper(store: MaybeStore, t: TextLookup, instant?: Instant): StoreStatusLine {
  const now = inStoreZone(store, instant);
  return {
    storeStatus: statusText(store, t, now),
    isHighlighted: false,
    // Also true outside the opening hours, because the store takes orders for later.
    isOrderAvailable: !isStoreOffline(store) && !isOutOfService(store) && !isInLongClosure(store, now),
  };
}
