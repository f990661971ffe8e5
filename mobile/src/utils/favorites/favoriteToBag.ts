import {
  type AnyModifierGroup,
  type FavoriteItem,
  type FilledChildSlot,
  type FilledModifierItem,
  getFlatProducts,
  type MenuProducts,
  type NewBagLine,
  type SelectedModifierGroup,
} from '@corvane/core';
import { FAVORITE_ITEMS_CATEGORY_NAME } from '../../config/constants/menu';

const itemsAtAnyDepth = (holders: readonly { modifierItems?: FilledModifierItem[] }[]): FilledModifierItem[] =>
  holders.flatMap(({ modifierItems = [] }) => [...modifierItems, ...itemsAtAnyDepth(modifierItems)]);

function withPrices(
  saved: readonly SelectedModifierGroup[] = [],
  offered: readonly AnyModifierGroup[] = [],
  products?: MenuProducts,
): SelectedModifierGroup[] {
  const items = itemsAtAnyDepth(offered);
  return saved.map((group) => ({
    productId: group.productId,
    modifiers: (group.modifiers ?? []).map(({ productId, quantity, modifierGroups }) => ({
      productId,
      quantity,
      price: items.find((item) => item.modifierProductId === productId)?.price ?? products?.[productId]?.defaultPrice,
      ...(modifierGroups && { modifierGroups }),
    })),
  }));
}

/** One unit of the favourite at the menu's prices. `slots` are those of its combo; `index` is its place in the list. */
export function transformFavoriteItemToBagItemPayload(
  { productId, childItems, modifierGroups }: Pick<FavoriteItem, 'productId' | 'childItems' | 'modifierGroups'>,
  products?: MenuProducts,
  slots?: readonly FilledChildSlot[],
  index?: number,
): NewBagLine {
  const product = products?.[productId];
  const slotProducts = getFlatProducts(slots);
  const children = childItems?.map((child) => {
    const inSlot = slotProducts.find(({ id }) => id === child.productId);
    return {
      productId: child.productId,
      quantity: child.quantity,
      price: inSlot?.defaultPrice ?? 0,
      modifierGroups: withPrices(child.modifierGroups, inSlot?.modifiers, products),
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
    ...(!!modifierGroups?.length && { modifierGroups: withPrices(modifierGroups, product?.modifiers, products) }),
    index,
  };
}
