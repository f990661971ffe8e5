import {
  ActionCodes,
  type BagLine,
  getFlatProducts,
  type MenuProduct,
  type MenuProducts,
  type ModifierItem,
  type NewBagLine,
  type ProductGroups,
  type SelectedModifier,
} from '@corvane/core';
import { neededItemsOf } from '../product/availability';
import { groupsToChoose, lacksChoice } from '../product/groupsToChoose';
import { itemsBySlot } from '../product/itemsInSlots';
import { modifierOnDish } from '../product/modifierItems';
import { intensityTitle, modifierTitle } from '../product/modifierTexts';
import { actionCodeOf, isNeedlessRemoval } from '../product/selectionAvailability';
import { checkIsAllRelatedModifiersAvailable, isDishOrderable } from './lineAvailability';
import { extractProductIdsFromModifierGroups, productIdsOf } from './lineContents';

/** A reason why a line can't be ordered as it was chosen. */
export type Problem = {
  /**
   * - `gone`: the dish has left the menu, or it has run out, or something that it can't do without has.
   * - `soldOut`: a choice has run out.
   * - `notTaken`: the dish doesn't take this choice here, or the combo has no place for this item.
   * - `tooMany`: the dish takes this choice, but not so often.
   * - `open`: a group of the dish, or a place in the combo, asks for a choice or for fewer.
   */
  why: 'gone' | 'soldOut' | 'notTaken' | 'tooMany' | 'open';
  /** Whose problem it is: the line's dish, or a combo's item. */
  dishId: string;
  /** What pricing refuses for it. That is the dish itself if something is open. */
  id: string;
  /** What to call the choice, the group or place that is open, or the dish that is gone. */
  name: string;
};

type Dish = Pick<NewBagLine, 'productId' | 'modifierGroups'>;
type Line = Dish & Pick<NewBagLine, 'childItems'>;
export type Menu = { products?: MenuProducts; productGroups?: ProductGroups };

export const nameOf = (product?: MenuProduct): string => product?.parentName ?? product?.displayName ?? '';

/** The dish may well take one bacon, or the regular one, but not "Bacon (2)" or "Extra Bacon". */
function titleOf({ productId, quantity }: SelectedModifier, products: MenuProducts): string {
  const { displayName, relatedItems } = products[productId] ?? {};
  const item = { modifierProductId: productId, displayName, relatedItems };
  const actionCode = actionCodeOf(productId, products);
  return actionCode ? intensityTitle({ ...item, actionCodes: [actionCode] }).trim() : modifierTitle(item, quantity);
}

/** There is no extra cheese without cheese, but the burger can still be had with none. */
function hasRunOut(item: ModifierItem, { modifiers = [] }: MenuProduct, products: MenuProducts): boolean {
  const isOut = ({ modifierProductId: id }: ModifierItem) => products[id]?.isAvailable === false;
  const ingredient = modifiers
    .flatMap(({ modifierItems = [] }) => modifierItems)
    .find(({ modifierItems: levels }) => levels?.includes(item));
  return isOut(item) || (!!ingredient && isOut(ingredient) && item.actionCodes?.[0] !== ActionCodes.NO);
}

function problemsOfChoice(dish: MenuProduct, groupId: string, choice: SelectedModifier, products: MenuProducts) {
  const { productId, quantity, modifierGroups } = choice;
  const problem = (why: Problem['why'], id = productId): Problem[] => {
    const name = why === 'soldOut' ? nameOf(products[id]) : titleOf(choice, products);
    return [{ why, dishId: dish.id, id, name }];
  };
  const item = modifierOnDish(dish, groupId, productId);
  // To go without something that the dish never has is no trouble.
  if (!item) return quantity === 0 || isNeedlessRemoval(productId, dish, products) ? [] : problem('notTaken');
  const { minQuantity = 0, maxQuantity = Infinity, defaultQuantity = 0 } = item;
  if (quantity < minQuantity) return problem('notTaken');
  if (quantity === 0) return [];
  if (hasRunOut(item, dish, products)) return problem('soldOut');
  if (quantity > Math.max(maxQuantity, defaultQuantity)) return problem('tooMany');
  // What was chosen for a choice, such as the heat of a sauce, need not be on the menu.
  return extractProductIdsFromModifierGroups({ modifierGroups }).flatMap((id) =>
    products[id]?.isAvailable === false ? problem('soldOut', id) : [],
  );
}

function problemsOfDish(dish: Dish, menu: Menu, place = ''): Problem[] {
  const { productId: dishId, modifierGroups = [] } = dish;
  const { products = {}, productGroups } = menu;
  const product = products[dishId];
  const name = nameOf(product) || place;
  if (!product) return [{ why: 'gone', dishId, id: dishId, name }];

  const neededIds = neededItemsOf(product).map(({ modifierProductId }) => modifierProductId);
  const goneIds = [dishId, ...neededIds].filter((id) => products[id]?.isAvailable === false);
  if (goneIds.length > 0) return goneIds.map((id) => ({ why: 'gone', dishId, id, name }));
  return [
    ...groupsToChoose(product.modifiers, modifierGroups).map(({ productGroupId }): Problem => {
      return { why: 'open', dishId, id: dishId, name: productGroups?.[productGroupId]?.name ?? '' };
    }),
    ...modifierGroups.flatMap(({ productId: groupId, modifiers = [] }) =>
      modifiers.flatMap((choice) => problemsOfChoice(product, groupId, choice, products)),
    ),
  ];
}

/** All that keeps a line from being ordered as it was chosen. The bag, checkout and the list of the bag's changes go by this. */
export function problemsOf(line: Line, menu: Menu): Problem[] {
  const { productId: dishId, childItems = [] } = line;
  const slots = menu.products?.[dishId]?.childProducts;
  if (!slots || childItems.length === 0) return problemsOfDish(line, menu);
  const problemsOfItems = itemsBySlot(childItems, slots).flatMap((item, position): Problem[] => {
    const slot = slots[position];
    const place = slot?.displayName ?? '';
    if (!item) return [{ why: 'open', dishId, id: dishId, name: place }];
    const { productId: id } = item;
    const isOffered = getFlatProducts(slot && [slot]).some((entry) => entry.id === id);
    if (isOffered) return problemsOfDish(item, menu, place);
    return [{ why: 'notTaken', dishId: id, id, name: nameOf(menu.products?.[id]) || place }];
  });
  // No page offers groups of the combo itself.
  return [...problemsOfDish({ productId: dishId }, menu).filter(({ why }) => why === 'gone'), ...problemsOfItems];
}

/** Whether a dish can be ordered with what was chosen for it, or after a change, or not at all. */
export type Orderability = 'inStock' | 'needsChange' | 'soldOut';

/**
 * The one answer that tiles, pages and the bag show. While there is time to choose, some brands are stricter than pricing. Whether an
 * addition joins an equal line is decided without it.
 */
export function orderabilityOf(line: Line, products?: MenuProducts): Orderability {
  if (!isDishOrderable(line, products)) return 'soldOut';
  const parts = line.childItems?.length ? line.childItems : [line];
  const [, ...choices] = productIdsOf(line);
  const isFine =
    problemsOf(line, { products }).every(({ why }) => why === 'soldOut') &&
    // What has run out is judged by the brand's own rule. It also finds a topping that has left the menu, and an ingredient that has run
    // out while one of its levels, such as extra, is chosen.
    choices.every((id) => checkIsAllRelatedModifiersAvailable(id, products)) &&
    !parts.some((part) => lacksChoice(part, products));
  return isFine ? 'inStock' : 'needsChange';
}

/** The lines that the bag shows as unavailable: line id to product id. */
export const findUnavailableProductIds = (
  lines: readonly BagLine[] | undefined,
  products?: MenuProducts,
): Map<number, string> =>
  new Map(
    (lines ?? [])
      .filter((line) => orderabilityOf(line, products) !== 'inStock')
      .map((line) => [line.lineItemId, line.productId]),
  );
