import { EFacilityStatus } from '@corvane/core/domain';
import type { DateTime } from 'luxon';
import {
  MINUTES_LEFT_BEFORE_LOCATION_CLOSES_FOR_ORDERING,
  OAHOURS_CLOSE_WARNING,
  TIME_PATTERN,
} from '../../config/constants/time';
import { t as appT, type TextLookup } from '../../locales/t';
import { getExceptionDates } from './closures';
import { is24hours, isStoreOpen, shouldShowClosingSoonFor24hrOpenStore } from './isStoreOpen';
import { getNextAvailableOpeningTime } from './openingTimes';
import {
  getOAClosingTime,
  getOAOpeningTime,
  isOAClosedForTheDay,
  isOAClosingWithinShiftedMinutes,
  isOrderAheadOpen,
} from './orderAhead';
import { nextClosing, type StoreStatusLine } from './statusLine';
import { type Instant, inStoreZone, type MaybeStore } from './zonedTime';

type Question = { store: MaybeStore; t?: TextLookup; isStoreDetailsScreen?: boolean; now?: Instant };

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

/** What the rules below ask. The functions among it are computed only for a line that needs them. */
function situationOf(store: MaybeStore, t: TextLookup, isDetails: boolean, now: DateTime) {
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
    closing: nextClosing(store, now),
    isOrderable: Boolean(store?.orderAheadAvailable),
    isOrderingOpen: isOrderAheadOpen(store, now),
    isOrderingOverForToday: () => isOAClosedForTheDay(store?.storeTimezone, lastOrder(), firstOrder(), now),
    isLastOrderNear: () => isOAClosingWithinShiftedMinutes(store, OAHOURS_CLOSE_WARNING + LAST_ORDER_MINUTES, now),
    withFirstOrder: (status: string) => schedule(status, t('storesList.onlineOrderAvailableFrom'), firstOrder()),
  };
}

type Situation = ReturnType<typeof situationOf>;

function closedLine({ store, t, now, schedule }: Situation): StoreStatusLine {
  const closed = t('storesList.closedStore');
  const opening = getNextAvailableOpeningTime(store, t, now);
  return highlighted(opening ? schedule(closed, t('storesList.storeOpens'), opening) : `${closed}.`);
}

/** Nothing once a 24-hour day that tomorrow does not continue nears its end. */
function allDayLine(situation: Situation): StoreStatusLine | undefined {
  const { store, t, isDetails, now, closing, isOrderable, isOrderingOpen } = situation;
  const allDay = t('storesList.store24h');

  if (!isOrderingOpen && !situation.isOrderingOverForToday())
    return plain(isDetails ? situation.withFirstOrder(allDay) : allDay, false);
  if (closing.isWithin(OAHOURS_CLOSE_WARNING) && shouldShowClosingSoonFor24hrOpenStore(store, now)) return undefined;
  if (isDetails && isOrderingOpen && situation.isLastOrderNear()) {
    const until = t('storesList.24hAOClosingSoon', { OAClosingTime: situation.lastOrder() });
    return plain(situation.schedule(allDay, until), isOrderable);
  }
  return plain(allDay, isOrderable && isOrderingOpen);
}

function ordinaryLine(situation: Situation): StoreStatusLine {
  const { store, t, isDetails, now, closing, isOrderable, isOrderingOpen } = situation;
  if (!isStoreOpen(store, now)) return closedLine(situation);

  const takesOrders = isOrderable && isOrderingOpen;
  const closingSoon = () => t('storesList.closingSoonMessage', { time: closing.time });
  if (takesOrders && situation.isLastOrderNear()) {
    if (!isDetails) return highlighted(closingSoon(), true);
    return highlighted(
      t('storesList.closingSoonOnlineOrder', { closingTime: closing.time, OAClosingTime: situation.lastOrder() }),
      true,
    );
  }
  if (isOrderable && isOAClosingWithinShiftedMinutes(store, LAST_ORDER_MINUTES, now)) return highlighted(closingSoon());
  if (closing.isWithin(OAHOURS_CLOSE_WARNING)) return highlighted(closingSoon(), takesOrders);

  const status = t('storesList.openedStore');
  if (isDetails && isOrderable && !isOrderingOpen) return plain(situation.withFirstOrder(status), false);
  const nextStatus = t('storesList.storeClosesAt');
  return plain(t('storesList.openSchedulePattern', { status, nextStatus, time: closing.time }), takesOrders);
}

/** The status line that also knows the order-ahead hours, and says whether an order can be placed now. */
export function storeWorkingScheduleHelperNobix({
  store,
  t = appT,
  isStoreDetailsScreen = false,
  now: instant,
}: Question): StoreStatusLine {
  const now = inStoreZone(store, instant);
  const situation = situationOf(store, t, isStoreDetailsScreen, now);

  if (getExceptionDates(store, now)) return closedLine(situation);
  if (store?.facilityStatus === EFacilityStatus.TEMP_CLOSED) return highlighted(t('storesList.temporarilyClosed'));
  if (store?.additionalFeatures?.isOffline) return highlighted(t('storesList.storeHoursUnavailable'));
  return (is24hours(store, undefined, true, now) && allDayLine(situation)) || ordinaryLine(situation);
}
