import {
  type BagLine,
  derive,
  isValidAtTime,
  type MenuCategory,
  type MenuProducts,
  type RootState,
  type TimeInput,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { FAVORITE_ITEMS_CATEGORY_NAME } from '../../config/constants/menu';
import { BRANDS_WITH_CONDIMENTS } from '../../config/features/bag';
import { BRANDS_WITH_BOGO_ITEMS } from '../../config/features/offers';
import { select } from '../../store/select/select';
import { findUnavailableProductIds, getUnavailableItemIds } from '../../utils/bag/lineAvailability';
import { isSelectedItemValidAtDate } from '../../utils/menu/productCategories';
import { isCategoryEqual } from '../../utils/product/listedModifiers';

const { bag, checkout, menu } = select;

/** Lines that are marked for removal still count. */
export const isBagEmpty = (state: RootState) =>
  bag.items(state).length === 0 && bag.unavailableItems(state).length === 0;

/** Only ZAQ also takes an order of condiments alone. */
export const hasNothingToOrder = (state: RootState) =>
  isBrandIn(BRAND_IDS.ZAQ) ? bag.validBagItems(state).length === 0 : bag.hasNoDish(state);

export const lineById = (state: RootState, id: number) =>
  bag.itemsWithValidity(state).find(({ lineItemId }) => lineItemId === id);

/** Condiments come last. Drink carriers have a section of their own. */
export const shownLines = derive(
  [bag.itemsWithoutCondiments, bag.condiments, bag.notVisibleBagItemsIds],
  (dishes, condiments, carrierIds) =>
    isBrandIn(BRANDS_WITH_CONDIMENTS)
      ? [...dishes, ...condiments].filter(({ productId }) => !carrierIds[productId])
      : dishes,
);

/** The lines whose product, modifier or combo item is sold out, as a map from line id to product id. */
export const unavailableLines = derive([bag.validBagItems, menu.products], findUnavailableProductIds);

/** The products of the lines that are not served at that time. A favourite is judged by its product's categories. */
function filterUnAvailableBagItemsWithBOGODates(
  lines: readonly BagLine[],
  time: TimeInput,
  timeZone: string | undefined,
  categories: readonly MenuCategory[],
  products: MenuProducts,
): string[] {
  const isServed = ({ listName, productId, categoryValidity }: BagLine) =>
    isCategoryEqual(listName, FAVORITE_ITEMS_CATEGORY_NAME)
      ? isSelectedItemValidAtDate(categories, time, timeZone, products[productId]?.categoryIds)
      : isValidAtTime({ validityIntervals: categoryValidity }, time, timeZone);
  return lines.filter((line) => !isServed(line)).map(({ productId }) => productId);
}

/** The products that cannot be ordered at all, whatever is chosen with them. */
export const unavailableProductIds = derive(
  [bag.validBagItems, checkout.menuTime, checkout.timezone, menu.categories, menu.products],
  (lines, time, timeZone, categories, products) => [
    ...getUnavailableItemIds(products, lines),
    ...(isBrandIn(BRANDS_WITH_BOGO_ITEMS)
      ? filterUnAvailableBagItemsWithBOGODates(lines, time, timeZone, categories, products)
      : []),
  ],
);

export const hasUnavailableLines = (state: RootState) =>
  unavailableLines(state).size > 0 || unavailableProductIds(state).length > 0;
