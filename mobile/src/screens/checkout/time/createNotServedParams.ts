import type { RootState } from '@corvane/core';
import type { BagRouteParams } from '../../../config/navigation/params/bag';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';

function describeWayOn(state: RootState, formerTime?: string): string {
  if (!formerTime && !select.bag.isServedAtSomeTime(state)) return t('bagChanges.noTimeForAll');
  const closing = formerTime ? t('bagChanges.closeForFormerTime') : t('bagChanges.closeForOtherTime');
  return `${t('bagChanges.unavailableDaypartItemMessage')} ${closing}`;
}

/** For the page `BAG_CHANGES`, which then lists the dishes that aren't served at the order's time. */
export const createNotServedParams = (state: RootState, formerTime?: string): BagRouteParams['BAG_CHANGES'] => ({
  reason: 'hours',
  unavailableItemsIds: select.bag.productIdsNotServedAtOrderTime(state),
  botMessage: describeWayOn(state, formerTime),
  // The last chosen time at which all dishes were served. Closing the page returns to this time.
  formerTime,
});
