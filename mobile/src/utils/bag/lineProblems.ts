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
  type UsualIngredient,
} from '@corvane/core';
import { neededItemsOf } from '../product/availability';
import { groupsToChoose, lacksChoice } from '../product/groupsToChoose';
import { itemsBySlot } from '../product/itemsInSlots';
import { modifierOnDish } from '../product/modifierItems';
import { getNameWithIntensity, modifierTitle, removalTitle } from '../product/modifierTexts';
import { actionCodeOf, isNeedlessRemoval, isRemovalModifier } from '../product/selectionAvailability';
import { checkIsAllRelatedModifiersAvailable, isDishOrderable } from './lineAvailability';
import { extractProductIdsFromModifierGroups, productIdsOf } from './lineContents';

export type Problem = {
  /**
   * `gone`: the dish can't be ordered at all. `soldOut`: a choice has run out. `notTaken`: the dish or combo doesn't
   * allow this choice. `tooMany`: a single choice has a too high quantity, such as 9 × bacon. `open`: a group has too
   * few or too many choices, or a combo's item is missing.
   */
  why: 'gone' | 'soldOut' | 'notTaken' | 'tooMany' | 'open';
  /** The affected dish, which can be an item of a combo. */
  dishId: string;
  /** The product that causes the problem, such as the burger's sold-out bacon. Equals `dishId` if `why` is `open`. */
  id: string;
  /** Names the dish, choice, group or combo slot ("Drink") in messages to the customer. */
  name: string;
  /** True if the customer has refused an ingredient that the dish always contains here. */
  isRefusal?: boolean;
};

type Dish = Pick<NewBagLine, 'productId' | 'modifierGroups'>;
type Line = Dish & Pick<NewBagLine, 'childItems' | 'usualIngredients'>;
/** `state.menu` can be passed as it is. */
export type Menu = { products?: MenuProducts; productGroups?: ProductGroups };

/** Without the size, if possible: "Cola" for a large cola. */
export const nameOf = (product?: MenuProduct): string => product?.parentName ?? product?.displayName ?? '';

/** Includes the amount ("Extra Bacon"), because regular bacon may still be possible. */
function titleOf({ productId, quantity }: SelectedModifier, products: MenuProducts, refused?: UsualIngredient): string {
  const { displayName = refused?.name, relatedItems } = products[productId] ?? {};
  const item = { modifierProductId: productId, displayName, relatedItems };
  const actionCode = actionCodeOf(productId, products);
  if (actionCode) return getNameWithIntensity({ ...item, actionCodes: [actionCode] }).trim();
  return displayName && (refused || quantity === 0) ? removalTitle(item) : modifierTitle(item, quantity);
}

/** Also true if the ingredient has run out, such as the cheese for "Extra cheese". */
function hasRunOut(item: ModifierItem, { modifiers = [] }: MenuProduct, products: MenuProducts): boolean {
  const isOut = ({ modifierProductId: id }: ModifierItem) => products[id]?.isAvailable === false;
  const ingredient = modifiers
    .flatMap(({ modifierItems = [] }) => modifierItems)
    .find(({ modifierItems: levels }) => levels?.includes(item));
  // "No cheese" can still be chosen if the cheese has run out.
  return isOut(item) || (!!ingredient && isOut(ingredient) && item.actionCodes?.[0] !== ActionCodes.NO);
}

function problemsOfChoice(
  dish: MenuProduct,
  groupId: string,
  choice: SelectedModifier,
  products: MenuProducts,
  usualIngredients?: UsualIngredient[],
) {
  const { productId, quantity, modifierGroups } = choice;
  const refused = usualIngredients?.find(({ removalId }) => removalId === productId);
  const isRefusal = quantity === 0 || !!refused || isRemovalModifier(productId, products);
  const problem = (why: Problem['why'], id = productId): Problem[] => {
    const name = why === 'soldOut' && !isRefusal ? nameOf(products[id]) : titleOf(choice, products, refused);
    return [{ why, dishId: dish.id, id, name, isRefusal }];
  };
  const item = modifierOnDish(dish, groupId, productId);
  // "No onions" is no problem on a dish without onions. The choice may come from another restaurant.
  if (!item) return quantity === 0 || isNeedlessRemoval(productId, dish, products) ? [] : problem('notTaken');
  const { minQuantity = 0, maxQuantity = Infinity, defaultQuantity = 0 } = item;
  if (quantity < minQuantity) return problem('notTaken');
  if (quantity === 0) return [];
  if (hasRunOut(item, dish, products)) return problem('soldOut');
  if (quantity > Math.max(maxQuantity, defaultQuantity)) return problem('tooMany');
  // A nested choice, such as a sauce's heat, may be missing from `products` without being sold out.
  return extractProductIdsFromModifierGroups({ modifierGroups }).flatMap((id) =>
    products[id]?.isAvailable === false ? problem('soldOut', id) : [],
  );
}

function problemsOfDish(dish: Dish, menu: Menu, usual: Line['usualIngredients'], place = ''): Problem[] {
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
      modifiers.flatMap((choice) => problemsOfChoice(product, groupId, choice, products, usual?.[dishId])),
    ),
  ];
}

/** To find out whether a line is available, use `lineAvailabilityOf`, which checks more. */
export function problemsOf(line: Line, menu: Menu): Problem[] {
  const { productId: dishId, childItems = [], usualIngredients: usual } = line;
  const slots = menu.products?.[dishId]?.childProducts;
  if (!slots || childItems.length === 0) return problemsOfDish(line, menu, usual);
  const problemsOfItems = itemsBySlot(childItems, slots).flatMap((item, position): Problem[] => {
    const slot = slots[position];
    const place = slot?.displayName ?? '';
    if (!item) return [{ why: 'open', dishId, id: dishId, name: place }];
    const { productId: id } = item;
    const isOffered = getFlatProducts(slot && [slot]).some((entry) => entry.id === id);
    if (isOffered) return problemsOfDish(item, menu, usual, place);
    return [{ why: 'notTaken', dishId: id, id, name: nameOf(menu.products?.[id]) || place }];
  });
  // Of the combo's own problems, only `gone` matters, because no screen shows the combo's own modifier groups.
  return [
    ...problemsOfDish({ productId: dishId }, menu, usual).filter(({ why }) => why === 'gone'),
    ...problemsOfItems,
  ];
}

/** `needsChange`: only available with other choices. */
export type LineAvailability = 'inStock' | 'needsChange' | 'soldOut';

/** Use this function on all pages, so that they agree. */
export function lineAvailabilityOf(line: Line, products?: MenuProducts): LineAvailability {
  if (!isDishOrderable(line, products)) return 'soldOut';
  // Leave sold-out choices to `areChoicesAvailable` below, because brands have different rules for them.
  const hasOtherProblem = problemsOf(line, { products }).some(({ why }) => why !== 'soldOut');
  if (hasOtherProblem) return 'needsChange';

  const [, ...choices] = productIdsOf(line);
  const areChoicesAvailable = choices.every((id) => checkIsAllRelatedModifiersAvailable(id, products));
  const parts = line.childItems?.length ? line.childItems : [line];
  return areChoicesAvailable && !parts.some((part) => lacksChoice(part, products)) ? 'inStock' : 'needsChange';
}

/** Keyed by line id. Also contains lines that are available with other choices. */
export const findUnavailableProductIds = (
  lines: readonly BagLine[] | undefined,
  products?: MenuProducts,
): Map<number, string> =>
  new Map(
    (lines ?? [])
      .filter((line) => lineAvailabilityOf(line, products) !== 'inStock')
      .map((line) => [line.lineItemId, line.productId]),
  );
