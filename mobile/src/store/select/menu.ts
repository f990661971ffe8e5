import {
  coreSelect,
  derive,
  deriveEachMinute,
  type MenuProducts,
  type NewBagLine,
  NO_ITEMS,
  type RootState,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { FILTER_INVISIBLE_PRODUCTS } from '../../config/features/menu';
import { updateBagItemsPrices } from '../../utils/bag/refreshPrices';
import { storeTimeHandler } from '../../utils/hours/storeTimeHandler';
import { chosenTime } from './checkout';
import { isDelivery } from './user';

const MINUTE_MS = 60_000;

const readyTime = deriveEachMinute([coreSelect.user.storePreparationTime], (minutes) =>
  new Date(Date.now() + minutes * MINUTE_MS).toISOString(),
);

/** For an order that may be for later, its own time decides. A time of `undefined` means now. */
function priceTime(state: RootState): string | undefined {
  if (!coreSelect.remoteConfig.showFutureOrder(state)) return undefined;
  // A pickup for as soon as possible is ready before the first time on offer, which is a full quarter of an hour.
  const isReadySooner = chosenTime(state).status === 'asap' && !isDelivery(state);
  return isReadySooner ? readyTime(state) : coreSelect.checkout.menuTime(state);
}

/** Whether the chosen restaurant's happy hour is running, whatever the order's time. */
export const isHappyHourRunning = deriveEachMinute([coreSelect.user.store], (store) =>
  storeTimeHandler.isHappyHour(store),
);

/** Whether the order gets happy-hour prices. The menu, the bag and checkout all go by this, so that they agree. */
export const isHappyHour = deriveEachMinute(
  [coreSelect.user.store, coreSelect.user.activeAutoDiscounts, priceTime],
  (store, autoDiscounts, time) => {
    if (!store) return false;
    return isBrandIn(BRAND_IDS.Nobix) ? autoDiscounts.length > 0 : storeTimeHandler.isHappyHour(store, time);
  },
);

/** Gives lines what they cost at the chosen restaurant, by this menu or a newer one. */
export const priceLines = derive(
  [coreSelect.menu.products, isHappyHour],
  (menu, hasHappyHourPrices) =>
    <Line extends NewBagLine>(lines: readonly Line[], products: MenuProducts = menu) =>
      updateBagItemsPrices(lines, products, hasHappyHourPrices),
);

/** The categories of the menu's first page, without the products that this brand hides. */
export const shownCategories = isBrandIn(FILTER_INVISIBLE_PRODUCTS)
  ? coreSelect.menu.menuListFilteredInvisibleItems
  : coreSelect.menu.menuList;

/** The categories that are served at the order's time. There are none to go by in a menu without serving hours. */
export const servedCategories = (state: RootState) =>
  coreSelect.menu.isDaypartingDataAvailable(state) ? coreSelect.menu.categoriesValid(state) : NO_ITEMS;
