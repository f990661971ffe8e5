import type { BagRouteParams } from '../../../config/navigation/params/bag';
import { t } from '../../../locales/t';

/** The parameters of the bag's changes for dishes that are not served at the order's time. */
export const notServedPage = (productIds: string[], formerTime?: string): BagRouteParams['BAG_CHANGES'] => ({
  unavailableItemsIds: productIds,
  botMessage: t('bagChanges.unavailableDaypartItemMessage'),
  formerTime,
});
