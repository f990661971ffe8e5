import {
  coreSelect,
  createServedMenuSelectors,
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
import { isServedAt, type ServedDish } from '../../utils/menu/productCategories';
import { handOverTime, menuTime } from './checkout';

/** These selectors only return categories that are served at the order's time. */
export const {
  categoriesValid,
  menuList,
  menuListFilteredInvisibleItems,
  categoriesByParentIdAvailableAndValidAt,
  categoriesByParentIdFiltered,
} = createServedMenuSelectors(menuTime);

export function isServedAtOrderTime(state: RootState, dish: ServedDish): boolean {
  const { products, categories } = coreSelect.menu;
  const menu = { products: products(state), categories: categories(state) };
  return isServedAt(dish, menu, menuTime(state), coreSelect.checkout.timeslotZone(state));
}

/** Checks the present time, not the order's time. */
export const isHappyHourRunning = deriveEachMinute([coreSelect.user.store], (store) =>
  storeTimeHandler.isHappyHour(store),
);

/** Checks the order's time. The menu, the bag and checkout must all use this selector, so that their prices agree. */
export const isHappyHour = deriveEachMinute(
  [coreSelect.user.store, coreSelect.user.activeAutoDiscounts, handOverTime],
  (store, autoDiscounts, time) => {
    if (!store) return false;
    return isBrandIn(BRAND_IDS.Nobix) ? autoDiscounts.length > 0 : storeTimeHandler.isHappyHour(store, time);
  },
);

/** Use this as `priceLines(state)(lines)`. The prices come from the current menu, or from `products`. */
export const priceLines = derive(
  [coreSelect.menu.products, isHappyHour],
  (menu, hasHappyHourPrices) =>
    <Line extends NewBagLine>(lines: readonly Line[], products: MenuProducts = menu) =>
      updateBagItemsPrices(lines, products, hasHappyHourPrices),
);

/** For the menu's first page, without the products that this brand hides. */
export const shownCategories = isBrandIn(FILTER_INVISIBLE_PRODUCTS) ? menuListFilteredInvisibleItems : menuList;

/** Empty if the menu has no serving hours. Then show all categories. */
export const servedCategories = (state: RootState) =>
  coreSelect.menu.isDaypartingDataAvailable(state) ? categoriesValid(state) : NO_ITEMS;
