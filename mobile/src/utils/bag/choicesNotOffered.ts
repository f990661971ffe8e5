import {
  type ChildLine,
  getFlatProducts,
  type MenuProducts,
  type NewBagLine,
  type SelectedModifier,
} from '@corvane/core';
import { itemsBySlot } from '../product/itemsInSlots';
import { modifierOnDish } from '../product/modifierItems';
import { intensityTitle, modifierTitle } from '../product/modifierTexts';
import { actionCodeOf, isNeedlessRefusal } from '../product/selectionAvailability';

type Dish = Pick<NewBagLine, 'productId' | 'modifierGroups' | 'childItems'>;

function modifiersNotTaken({ productId: dishId, modifierGroups = [] }: Dish, products: MenuProducts) {
  const dish = products[dishId];
  if (!dish) return [];
  function isTaken(groupId: string, { productId, quantity }: SelectedModifier): boolean {
    const item = modifierOnDish(dish, groupId, productId);
    // To go without something that the dish never has is no trouble.
    if (!item) return quantity === 0 || isNeedlessRefusal(productId, dish, products);
    // What has run out is judged by that alone: checkout may leave it out.
    if (products[productId]?.isAvailable === false) return true;
    const { minQuantity = 0, maxQuantity = Infinity, defaultQuantity = 0 } = item;
    return minQuantity <= quantity && quantity <= Math.max(maxQuantity, defaultQuantity);
  }
  return modifierGroups.flatMap(({ productId: groupId, modifiers = [] }) =>
    modifiers.filter((modifier) => !isTaken(groupId, modifier)),
  );
}

/**
 * What can't be had with this dish here as it was chosen, though other dishes may have it: a topping that the dish doesn't take, or not
 * so often, or an item that isn't offered in its place of the combo. A dish that the menu lacks is judged elsewhere.
 */
export function choicesNotOffered(dish: Dish, products: MenuProducts = {}): (SelectedModifier | ChildLine)[] {
  const combo = products[dish.productId];
  if (!combo || !dish.childItems?.length) return modifiersNotTaken(dish, products);
  return itemsBySlot(dish.childItems, combo.childProducts).flatMap((item, position) => {
    if (!item) return [];
    const offered = getFlatProducts(combo.childProducts?.slice(position, position + 1));
    return offered.some(({ id }) => id === item.productId) ? modifiersNotTaken(item, products) : item;
  });
}

/** What to call such a choice: the dish may well take one bacon, or the regular one, but not "Bacon (2)" or "Extra Bacon". */
export function titleOfChoice(
  { productId, quantity }: Pick<SelectedModifier, 'productId' | 'quantity'>,
  products: MenuProducts,
) {
  const item = { modifierProductId: productId, displayName: products[productId]?.displayName };
  const actionCode = actionCodeOf(productId, products);
  return actionCode ? intensityTitle({ ...item, actionCodes: [actionCode] }).trim() : modifierTitle(item, quantity);
}
