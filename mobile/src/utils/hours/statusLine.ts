import type { DateTime } from 'luxon';
import { isBrandIn } from '../../config/brand';
import { EStoreStatus, TIME_PATTERN } from '../../config/constants/time';
import { CHECKOUT_SHOW_STORE_STATUS_WITH_IMAGE } from '../../config/features/checkout';
import { isInClosure } from './closures';
import { is24hours } from './isStoreOpen';
import { isOutOfService } from './openings';
import type { OpeningWindow } from './openingWindow';
import { addDays, type MaybeStore } from './zonedTime';

export type StoreStatusLine = { storeStatus: string; isHighlighted: boolean; isOrderAvailable: boolean };

/** Whether the next closing is too far off for a time of day to name it. */
export const isOpenAllDay = (store: MaybeStore, now: DateTime, { close }: OpeningWindow) =>
  close > addDays(now, 1) || is24hours(store, undefined, true, now);

/** Whether the store has closed for a while without saying until when. */
export const isTemporarilyClosed = (store: MaybeStore, now: DateTime) =>
  isOutOfService(store) && !isInClosure(store, now);

export const closingText = ({ close }: OpeningWindow) => close.toFormat(TIME_PATTERN);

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
