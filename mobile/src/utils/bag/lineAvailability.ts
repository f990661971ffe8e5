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

// To check a line's availability, use `lineAvailabilityOf`, because each function here checks only a part.

/** Doesn't check the line's choices. */
export const isBagItemUnavailable = (line: { productId: string }, products?: MenuProducts): boolean =>
  !isProductAvailable(line.productId, products) || products?.[line.productId]?.isSaleable === false;

export const hasAvailableItems = (lines: readonly { productId: string }[] = [], products?: MenuProducts): boolean =>
  lines.some((line) => !isBagItemUnavailable(line, products));

/** Ignores the dish's fixed parts (`baseCollection`), which `canBeMade` checks. */
const isModifierUnavailable = (
  { productId, quantity }: SelectedModifier,
  products: MenuProducts | undefined,
  baseCollection: Record<string, FilledModifierItem> = {},
): boolean => quantity > 0 && !Object.hasOwn(baseCollection, productId) && !isProductAvailable(productId, products);

/** With `productGroups`, leaves out fixed parts of the dish, which the customer can't remove. */
export function getUnavailableModifiers(
  products: MenuProducts | undefined,
  selection?: readonly SelectedModifierGroup[],
  productGroups?: readonly AnyModifierGroup[],
): SelectedModifier[] {
  const baseCollection = getBaseModifiersCollection(productGroups);
  return getFlatModifiers(selection).filter((modifier) => isModifierUnavailable(modifier, products, baseCollection));
}

/** Only choices that the customer can remove or replace. */
export function getUnavailableItems(
  products: MenuProducts | undefined,
  line: Pick<NewBagLine, 'productId' | 'modifierGroups' | 'childItems'>,
  /** A combo's slots tell which modifiers of its items can't be removed. */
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

/** Despite the name, doesn't check other sizes or amounts of the modifier. */
export const checkIsAllRelatedModifiersAvailable = (productId: string, products: MenuProducts = {}): boolean =>
  isAvailableWithNeededItems(products[productId], products);

type Dish = { productId: string; childItems?: readonly unknown[] };

/** True even if the customer must first change some choices. */
export const isDishOrderable = ({ productId, childItems }: Dish, products?: MenuProducts): boolean =>
  // One available item for each slot of a combo is enough, because the customer can replace sold-out items.
  childItems?.length
    ? isProductAvailable(productId, products) && isChildItemsAvailable(products?.[productId]?.childProducts, products)
    : canBeMade(productId, products);
