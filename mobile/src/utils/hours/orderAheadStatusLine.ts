/*
 * Builds the status line of a store that also takes orders ahead: a text, whether to highlight it,
 * and whether an order can be placed now. The exported function settles the closed, out-of-service
 * and offline cases first and returns at once. If an opening window is found, `situationOf`
 * gathers the facts about it for one fixed moment, and either `allDayLine` or `ordinaryLine` turns
 * them into a line. Both try their cases in order, so an earlier `return` hides the later ones.
 */
import type { DateTime } from 'luxon';
import {
  MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING,
  OAHOURS_CLOSE_WARNING,
  TIME_PATTERN,
} from '../../config/constants/time';
import { t as appT, type TextLookup } from '../../locales/t';
import { isInClosure } from './closures';
import { openingWindowAt } from './openings';
import { getNextAvailableOpeningTime } from './openingTimes';
import { closesWithin, type OpeningWindow } from './openingWindow';
import {
  getOAClosingTime,
  getOAOpeningTime,
  isOAClosedForTheDay,
  isOAClosingWithinShiftedMinutes,
  isOrderAheadOpen,
} from './orderAhead';
import { closingText, isClosedForUnknownTime, isOpenAllDay, type StoreStatusLine } from './statusLine';
import { type Instant, inStoreZone, type MaybeStore } from './zonedTime';

type Question = { store: MaybeStore; t?: TextLookup; isStoreDetailsScreen?: boolean; now?: Instant };

/** The app stops taking orders this many minutes before the order-ahead hours end. */
const LAST_ORDER_MINUTES = MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING;

const plain = (storeStatus: string, isOrderAvailable: boolean) => ({
  storeStatus,
  isHighlighted: false,
  isOrderAvailable,
});
const highlighted = (storeStatus: string, isOrderAvailable = false) => ({
  storeStatus,
  isHighlighted: true,
  isOrderAvailable,
});

/** Some fields are functions, to calculate a value only if it is needed. */
function situationOf(store: MaybeStore, t: TextLookup, isDetails: boolean, now: DateTime, opening: OpeningWindow) {
  // `time` may be left out: `allDayLine` does so when the last order time is already part of
  // `nextStatus`. The text then ends in a space, which the tests expect.
  const schedule = (status: string, nextStatus: string, time?: string) =>
    t('storesList.schedulePattern', { status, nextStatus, time });
  const firstOrder = () => getOAOpeningTime(store, TIME_PATTERN, now);
  const lastOrder = () => getOAClosingTime(store, undefined, TIME_PATTERN, now);
  return {
    store,
    t,
    isDetails,
    now,
    schedule,
    lastOrder,
    closingTime: closingText(opening),
    isClosingNear: closesWithin(OAHOURS_CLOSE_WARNING, now, opening),
    isOrderable: Boolean(store?.orderAheadAvailable),
    isOrderingOpen: isOrderAheadOpen(store, now),
    // Needs the last and the first order time, so callers check `isOrderingOpen` first and skip
    // this work while orders are being taken.
    isOrderingOverForToday: () => isOAClosedForTheDay(store?.storeTimezone, lastOrder(), firstOrder(), now),
    // The warning counts back from the last order, not from the end of the order-ahead hours. With
    // hours until 23:00, a last order 20 minutes earlier and a warning of 90 minutes, it starts
    // 110 minutes before 23:00, at 21:10.
    isLastOrderNear: () => isOAClosingWithinShiftedMinutes(store, OAHOURS_CLOSE_WARNING + LAST_ORDER_MINUTES, now),
    withFirstOrder: (status: string) => schedule(status, t('storesList.onlineOrderAvailableFrom'), firstOrder()),
  };
}

type Situation = ReturnType<typeof situationOf>;

function closedLine(store: MaybeStore, t: TextLookup, now: DateTime): StoreStatusLine {
  const status = t('storesList.closedStore');
  const time = getNextAvailableOpeningTime(store, t, now);
  const nextStatus = t('storesList.storeOpens');
  // With no opening in sight, the text is the status and a full stop, "Closed.".
  return highlighted(time ? t('storesList.schedulePattern', { status, nextStatus, time }) : `${status}.`);
}

function allDayLine(situation: Situation): StoreStatusLine {
  const { t, isDetails, isOrderable, isOrderingOpen } = situation;
  const allDay = t('storesList.store24h');

  // Orders that haven't begun today differ from orders that are over. If they run from 05:00 to
  // 23:00, the details screen names 5:00AM at 03:00, but 23:30 falls through to a plain "Open
  // 24H".
  if (!isOrderingOpen && !situation.isOrderingOverForToday())
    return plain(isDetails ? situation.withFirstOrder(allDay) : allDay, false);
  if (isDetails && isOrderingOpen && situation.isLastOrderNear()) {
    const until = t('storesList.24hAOClosingSoon', { OAClosingTime: situation.lastOrder() });
    // `isOrderingOpen` is already true in this branch, so `isOrderable` alone decides.
    return plain(situation.schedule(allDay, until), isOrderable);
  }
  return plain(allDay, isOrderable && isOrderingOpen);
}

function ordinaryLine(situation: Situation): StoreStatusLine {
  const { store, t, isDetails, now, closingTime, isClosingNear, isOrderable, isOrderingOpen } = situation;
  const takesOrders = isOrderable && isOrderingOpen;
  const closingSoon = () => t('storesList.closingSoonMessage', { time: closingTime });
  // The list shows just the store's closing time, the details screen also the last order. Both
  // still allow orders.
  if (takesOrders && situation.isLastOrderNear()) {
    if (!isDetails) return highlighted(closingSoon(), true);
    return highlighted(
      t('storesList.closingSoonOnlineOrder', { closingTime, OAClosingTime: situation.lastOrder() }),
      true,
    );
  }
  // From the last order on, `isOrderingOpen` is false and the branch above no longer applies. The
  // line stays highlighted, but without orders: at 22:40 for a store that closes at 23:00.
  if (isOrderable && isOAClosingWithinShiftedMinutes(store, LAST_ORDER_MINUTES, now)) return highlighted(closingSoon());
  if (isClosingNear) return highlighted(closingSoon(), takesOrders);

  const status = t('storesList.openedStore');
  if (isDetails && isOrderable && !isOrderingOpen) return plain(situation.withFirstOrder(status), false);
  const nextStatus = t('storesList.storeClosesAt');
  return plain(t('storesList.openSchedulePattern', { status, nextStatus, time: closingTime }), takesOrders);
}

/** Returns a text such as "Closing Soon - 9:00PM", not a whole schedule. */
export function storeWorkingScheduleHelperNobix({
  store,
  t = appT,
  isStoreDetailsScreen = false,
  now: instant,
}: Question): StoreStatusLine {
  const now = inStoreZone(store, instant);
  // Comes before the check for an unknown time, because the end of a closure is known and the line
  // can name the next opening.
  if (isInClosure(store, now)) return closedLine(store, t, now);
  if (isClosedForUnknownTime(store, now)) return highlighted(t('storesList.temporarilyClosed'));
  if (store?.additionalFeatures?.isOffline) return highlighted(t('storesList.storeHoursUnavailable'));

  const opening = openingWindowAt(store, now);
  // A missing store ends here too, and reads "Closed.".
  if (!opening) return closedLine(store, t, now);
  const situation = situationOf(store, t, isStoreDetailsScreen, now, opening);
  return isOpenAllDay(store, now, opening) ? allDayLine(situation) : ordinaryLine(situation);
}
