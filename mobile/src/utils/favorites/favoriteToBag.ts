import {
  type FavoriteItem,
  type FilledChildSlot,
  getProductsStartingWithSlot,
  type MenuProducts,
  type NewBagLine,
} from '@corvane/core';
import { FAVORITE_ITEMS_CATEGORY_NAME } from '../../config/constants/menu';
import { updateModifiersPrices } from '../bag/refreshPrices';

export function transformFavoriteItemToBagItemPayload(
  { productId, childItems, modifierGroups }: Pick<FavoriteItem, 'productId' | 'childItems' | 'modifierGroups'>,
  products?: MenuProducts,
  /** Needed for the prices of a combo's items. */
  slots?: readonly FilledChildSlot[],
  /** The favorite's position in its list, for analytics. */
  index?: number,
): NewBagLine {
  const product = products?.[productId];
  const children = childItems?.map((child, position) => {
    const inSlot = getProductsStartingWithSlot(slots, position).find(({ id }) => id === child.productId);
    return {
      productId: child.productId,
      quantity: child.quantity,
      price: inSlot?.defaultPrice ?? 0,
      modifierGroups: updateModifiersPrices(products, child.modifierGroups, child.productId),
    };
  });

  return {
    productId,
    displayName: product?.displayName,
    price: product?.defaultPrice ?? 0,
    quantity: 1,
    listName: FAVORITE_ITEMS_CATEGORY_NAME,
    categoryValidity: [],
    ...(!!children?.length && { childItems: children }),
    ...(!!modifierGroups?.length && { modifierGroups: updateModifiersPrices(products, modifierGroups, productId) }),
    index,
  };
}
