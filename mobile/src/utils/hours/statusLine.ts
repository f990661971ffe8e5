import type { DateTime } from 'luxon';
import { isBrandIn } from '../../config/brand';
import { EStoreStatus, TIME_PATTERN } from '../../config/constants/time';
import { CHECKOUT_SHOW_STORE_STATUS_WITH_IMAGE } from '../../config/features/checkout';
import { runningDay, todayOf, yesterdayOf } from './daySchedule';
import { closesWithin } from './openingWindow';
import { formatTime } from './timeOfDay';
import type { MaybeStore } from './zonedTime';

export type StoreStatusLine = { storeStatus: string; isHighlighted: boolean; isOrderAvailable: boolean };

/** The closing that a status line speaks of: after midnight it can still be yesterday's. */
export function nextClosing(store: MaybeStore, now: DateTime) {
  const day = runningDay(now, yesterdayOf(store, now), todayOf(store, now));
  return {
    time: formatTime(day?.hours.closeTime || '00:00', TIME_PATTERN),
    isWithin: (minutes: number) => !!day && closesWithin(minutes, now, day),
  };
}

/** Reduces a status line to the words that decide the picture beside it. */
export function showInformativeImageInStoreStatus(storeStatus = '') {
  const firstWords = storeStatus.split(' ').slice(0, 2).join(' ').replace(/[.:]/g, '');
  const storeStatusMessage = firstWords.includes(EStoreStatus.CLOSED_NOW) ? EStoreStatus.CLOSED_NOW : firstWords;
  return {
    storeStatusMessage,
    showInformativeImage:
      isBrandIn(CHECKOUT_SHOW_STORE_STATUS_WITH_IMAGE) && storeStatusMessage === EStoreStatus.CLOSING_SOON,
  };
}
