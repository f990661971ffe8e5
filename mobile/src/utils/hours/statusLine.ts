import type { DateTime } from 'luxon';
import { isBrandIn } from '../../config/brand';
import { EStoreStatus, TIME_PATTERN } from '../../config/constants/time';
import { CHECKOUT_SHOW_STORE_STATUS_WITH_IMAGE } from '../../config/features/checkout';
import { isInClosure } from './closures';
import { is24hours } from './isStoreOpen';
import { isOutOfService } from './openings';
import { closesWithin, type OpeningWindow } from './openingWindow';
import { addDays, type MaybeStore } from './zonedTime';

/** `storeStatus` is a text such as "Closing Soon - 9:00PM". */
export type StoreStatusLine = { storeStatus: string; isHighlighted: boolean; isOrderAvailable: boolean };

const HALF_DAY_MINUTES = 12 * 60;

/** False in the last 12 hours before the store closes, even if today's hours are "24 hours". */
export const isOpenAllDay = (store: MaybeStore, now: DateTime, opening: OpeningWindow) =>
  opening.close > addDays(now, 1) ||
  (is24hours(store, undefined, true, now) && !closesWithin(HALF_DAY_MINUTES, now, opening));

/** True if the store is marked as closed, but not by a temporary closure, whose end would be known. */
export const isClosedForUnknownTime = (store: MaybeStore, now: DateTime) =>
  isOutOfService(store) && !isInClosure(store, now);

export const closingText = ({ close }: OpeningWindow) => close.toFormat(TIME_PATTERN);

/** The "informative image" is a clock icon beside the status. */
export function showInformativeImageInStoreStatus(storeStatus = '') {
  const firstWords = storeStatus.split(' ').slice(0, 2).join(' ').replace(/[.:]/g, '');
  const storeStatusMessage = firstWords.includes(EStoreStatus.CLOSED_NOW) ? EStoreStatus.CLOSED_NOW : firstWords;
  return {
    storeStatusMessage,
    showInformativeImage:
      isBrandIn(CHECKOUT_SHOW_STORE_STATUS_WITH_IMAGE) && storeStatusMessage === EStoreStatus.CLOSING_SOON,
  };
}
