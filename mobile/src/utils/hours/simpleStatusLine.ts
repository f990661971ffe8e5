import type { DateTime } from 'luxon';
import { isBrandIn } from '../../config/brand';
import { CLOSING_SOON_TIME_BUFFER, TIME_PATTERN } from '../../config/constants/time';
import { BRANDS_WITH_CLOSING_SOON_ENABLED, BRANDS_WITH_EXCEPTIONS_ENABLED } from '../../config/features/hours';
import type { TextKey } from '../../locales/TextKey';
import type { TextLookup } from '../../locales/t';
import { getExceptionDates } from './closures';
import { isTemporarilyClosed, runningDay, yesterdayOf } from './daySchedule';
import { is24hours, isClosedOnHoliday, isStoreOpen, shouldShowClosingSoonFor24hrOpenStore } from './isStoreOpen';
import { getNextAvailableOpeningTime, temporaryHoursOn } from './openingTimes';
import { closesWithin, isWithin } from './openingWindow';
import { nextClosing, type StoreStatusLine } from './statusLine';
import { formatTime, is24HoursStore } from './timeOfDay';
import { type Instant, inStoreZone, type MaybeStore } from './zonedTime';

function phrases(store: MaybeStore, t: TextLookup, now: DateTime) {
  const closed = (nextStatusKey: TextKey, time: string) =>
    t('storesList.schedulePattern', { status: t('storesList.closedStore'), nextStatus: t(nextStatusKey), time }).trim();
  return {
    closed,
    closedUntilNextOpening() {
      const opening = getNextAvailableOpeningTime(store, t, now);
      return opening ? closed('storesList.storeOpens', opening) : t('storesList.closedStore');
    },
    openUntil: (time: string) =>
      t('storesList.openSchedulePattern', {
        status: t('storesList.openedStore'),
        nextStatus: t('storesList.storeClosesAt'),
        time,
      }).trim(),
    closingSoon: (time: string) => t('storesList.closingSoonMessage', { time }),
  };
}

/** The line on a date with holiday hours; nothing where the ordinary rules have the word. */
function holidayText(store: MaybeStore, t: TextLookup, now: DateTime): string | undefined {
  const holiday = temporaryHoursOn(store, now);
  if (!holiday || isTemporarilyClosed(store, now) || runningDay(now, yesterdayOf(store, now))) return undefined;
  const say = phrases(store, t, now);
  const { openTime, closeTime } = holiday;

  if (openTime && now < holiday.open) return say.closed('storesList.storeOpensAt', formatTime(openTime, TIME_PATTERN));
  if (openTime && closeTime && !is24HoursStore(openTime, closeTime) && isWithin(now, holiday)) {
    const closing = formatTime(closeTime, TIME_PATTERN);
    return closesWithin(CLOSING_SOON_TIME_BUFFER, now, holiday) ? say.closingSoon(closing) : say.openUntil(closing);
  }
  return holiday.isOver ? say.closedUntilNextOpening() : undefined;
}

function statusText(store: MaybeStore, t: TextLookup, now: DateTime): string {
  const say = phrases(store, t, now);
  const hasClosure = getExceptionDates(store, now) !== undefined;
  if (hasClosure && isBrandIn(BRANDS_WITH_EXCEPTIONS_ENABLED)) return say.closedUntilNextOpening();

  const holiday = holidayText(store, t, now);
  if (holiday) return holiday;
  if (!store?.locationHours?.length) return t('storesList.storeHoursUnavailable');
  if (!isStoreOpen(store, now)) return say.closedUntilNextOpening();

  const closing = nextClosing(store, now);
  const isAllDay = is24hours(store, undefined, true, now);
  const isClosingSoon =
    isBrandIn(BRANDS_WITH_CLOSING_SOON_ENABLED) &&
    closing.isWithin(CLOSING_SOON_TIME_BUFFER) &&
    (!isAllDay || shouldShowClosingSoonFor24hrOpenStore(store, now));

  if (isClosingSoon) return say.closingSoon(closing.time);
  if (isAllDay) return t('storesList.store24h');
  return isClosedOnHoliday(store, now)
    ? say.closed('storesList.storeClosesAt', closing.time)
    : say.openUntil(closing.time);
}

/** The status line that goes by the opening hours alone. It never stands out and never refuses an order. */
export function storeWorkingScheduleHelper(store: MaybeStore, t: TextLookup, now?: Instant): StoreStatusLine {
  return { storeStatus: statusText(store, t, inStoreZone(store, now)), isHighlighted: false, isOrderAvailable: true };
}
