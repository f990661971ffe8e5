import type { BagLine, DisplayItem, MenuProducts, RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { select } from '../../../store/select/select';
import { checkIsAllRelatedModifiersAvailable } from '../../../utils/bag/lineAvailability';
import {
  canBeCompleted,
  hasMainIngredient,
  isMainEntreeAvailableWithIngredients,
  isSelectionsAvailable,
} from '../../../utils/product/availability';
import { isChildItemsAvailable } from '../../../utils/product/orderability';
import { unavailableProductIds } from '../bagSelectors';

/** The chosen restaurant sells on the spot only, so that another one is needed and not another dish. */
export const takesNoOrders = (state: RootState) =>
  !!select.user.store(state) && !select.user.orderAheadAvailable(state);

/** Whether the line's product can be made at all. Otherwise no modification helps, and the line has to go. */
export function canBeServed(state: RootState, { productId, childItems }: BagLine): boolean {
  if (takesNoOrders(state) || unavailableProductIds(state).includes(productId)) return false;

  const products = select.menu.products(state);
  if (!childItems?.length) {
    const groups = select.product.filledModifiers(productId)(state);
    return isSelectionsAvailable(groups, products) && hasMainIngredient(productId, products);
  }
  if (isBrandIn(BRAND_IDS.Mervos)) return isChildItemsAvailable(products[productId]?.childProducts, products);
  if (isBrandIn(BRAND_IDS.Nobix)) return isMainEntreeAvailableWithIngredients(products[productId], products);
  return canBeCompleted(products[productId], products);
}

export const isRowSoldOut = ({ productId, isAvailable }: DisplayItem, products: MenuProducts): boolean =>
  productId ? !checkIsAllRelatedModifiersAvailable(productId, products) : isAvailable === false;
