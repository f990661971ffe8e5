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

export const isHappyHour = deriveEachMinute(
  [coreSelect.user.store, coreSelect.user.activeAutoDiscounts],
  (store, autoDiscounts) => {
    if (!store) return false;
    return isBrandIn(BRAND_IDS.Nobix) ? autoDiscounts.length > 0 : storeTimeHandler.isHappyHour(store);
  },
);

/** Gives lines what they cost at the chosen restaurant: by this menu or a newer one, now or at another time. */
export const priceLines = derive(
  [coreSelect.menu.products, coreSelect.user.store, isHappyHour],
  (menu, store, isHappyHourNow) =>
    <Line extends NewBagLine>(
      lines: readonly Line[],
      { products = menu, time }: { products?: MenuProducts; time?: string } = {},
    ) =>
      updateBagItemsPrices(lines, products, time ? storeTimeHandler.isHappyHour(store, time) : isHappyHourNow),
);

/** The categories of the menu's first page, without the products that this brand hides. */
export const shownCategories = isBrandIn(FILTER_INVISIBLE_PRODUCTS)
  ? coreSelect.menu.menuListFilteredInvisibleItems
  : coreSelect.menu.menuList;

/** The categories that are served at the order's time. There are none to go by in a menu without serving hours. */
export const servedCategories = (state: RootState) =>
  coreSelect.menu.isDaypartingDataAvailable(state) ? coreSelect.menu.categoriesValid(state) : NO_ITEMS;
