import {
  type AnyModifierGroup,
  type ChildLine,
  type FilledChildSlot,
  type FilledModifierItem,
  getBaseModifiersCollection,
  getFlatProductsMap,
  type MenuProducts,
  type NewBagLine,
  type SelectedModifier,
  type SelectedModifierGroup,
} from '@corvane/core';
import {
  canBeMade,
  isAvailableWithNeededItems,
  isChildItemsAvailable,
  isProductAvailable,
} from '../product/availability';
import { fillModifiersWithModifiers } from '../product/modifierGroups';
import { getFlatModifiers } from './lineContents';

// To find out whether a line is available, use `lineAvailabilityOf` in lineProblems.ts. The functions in this file
// don't check everything.

/**
 * True if the line's product is unavailable or not for sale. To check its modifiers and combo items, use
 * `getUnavailableItems`.
 */
export const isBagItemUnavailable = (line: { productId: string }, products?: MenuProducts): boolean =>
  !isProductAvailable(line.productId, products) || products?.[line.productId]?.isSaleable === false;

/** True if the product of at least one line is available and for sale. The choices aren't checked. */
export const hasAvailableItems = (lines: readonly { productId: string }[] = [], products?: MenuProducts): boolean =>
  lines.some((line) => !isBagItemUnavailable(line, products));

/**
 * True if the modifier is chosen, but unavailable. Ignores the dish's fixed parts (`baseCollection`), which `canBeMade`
 * checks instead.
 */
const isModifierUnavailable = (
  { productId, quantity }: SelectedModifier,
  products: MenuProducts | undefined,
  baseCollection: Record<string, FilledModifierItem> = {},
): boolean => quantity > 0 && !Object.hasOwn(baseCollection, productId) && !isProductAvailable(productId, products);

/**
 * Returns the chosen modifiers that are unavailable. With `productGroups`, leaves out fixed parts of the dish, which
 * the customer can't remove.
 */
export function getUnavailableModifiers(
  products: MenuProducts | undefined,
  selection?: readonly SelectedModifierGroup[],
  productGroups?: readonly AnyModifierGroup[],
): SelectedModifier[] {
  const baseCollection = getBaseModifiersCollection(productGroups);
  return getFlatModifiers(selection).filter((modifier) => isModifierUnavailable(modifier, products, baseCollection));
}

/** Returns the unavailable modifiers and combo items that the customer can remove or replace. */
export function getUnavailableItems(
  products: MenuProducts | undefined,
  line: Pick<NewBagLine, 'productId' | 'modifierGroups' | 'childItems'>,
  /** The slots of a combo, such as the drink. Needed to know which modifiers of the combo's items can't be removed. */
  slots?: readonly FilledChildSlot[],
): (SelectedModifier | ChildLine)[] {
  const ownGroups = fillModifiersWithModifiers(products?.[line.productId], products);
  const slotProducts = getFlatProductsMap(slots);
  return [
    ...getUnavailableModifiers(products, line.modifierGroups, ownGroups),
    ...(line.childItems ?? []).flatMap((child) => [
      ...(isProductAvailable(child.productId, products) ? [] : [child]),
      ...getUnavailableModifiers(products, child.modifierGroups, slotProducts[child.productId]?.modifiers),
    ]),
  ];
}

/** True if the modifier or combo item is available. Despite the name, its other sizes and amounts don't matter. */
export const checkIsAllRelatedModifiersAvailable = (productId: string, products: MenuProducts = {}): boolean =>
  isAvailableWithNeededItems(products[productId], products);

type Dish = { productId: string; childItems?: readonly unknown[] };

/** True if the customer can order the dish, perhaps only after changing some choices. */
export const isDishOrderable = ({ productId, childItems }: Dish, products?: MenuProducts): boolean =>
  // For a combo with chosen items, one available item per slot is enough. The customer can replace sold-out items.
  childItems?.length
    ? isProductAvailable(productId, products) && isChildItemsAvailable(products?.[productId]?.childProducts, products)
    : canBeMade(productId, products);
