import {
  type AnyModifierGroup,
  type BagLine,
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
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  canBeMade,
  isAvailableWithNeededItems,
  isChildItemsAvailable,
  isProductAvailable,
} from '../product/availability';
import { fillModifiersWithModifiers } from '../product/modifierGroups';
import { isAvailableWithRelated } from '../product/selectionAvailability';
import { getFlatModifiers } from './lineContents';

// Whether a line can be ordered, and why not, is judged by `problemsOf` and `stockOf` in lineProblems.ts. These functions only tell
// whether a dish or a part of it is to be had. An addition joins an equal line by them, and past orders offer "Reorder".

/** Judges the line's own product only; `getUnavailableItems` judges what was chosen with it. */
export const isBagItemUnavailable = (line: { productId: string }, products?: MenuProducts): boolean =>
  !isProductAvailable(line.productId, products) || products?.[line.productId]?.isSaleable === false;

export const hasAvailableItems = (lines: readonly { productId: string }[] = [], products?: MenuProducts): boolean =>
  lines.some((line) => !isBagItemUnavailable(line, products));

/** @public */
export const getUnavailableItemIds = (
  products: MenuProducts | undefined,
  lines: readonly BagLine[] = [],
  idsToRemove: readonly number[] = [],
): string[] =>
  lines
    .filter((line) => !idsToRemove.includes(line.lineItemId) && !isProductAvailable(line.productId, products))
    .map(({ productId }) => productId);

/** A fixed part of the product never counts. */
const isModifierUnavailable = (
  { productId, quantity }: SelectedModifier,
  products: MenuProducts | undefined,
  baseCollection: Record<string, FilledModifierItem> = {},
): boolean => quantity > 0 && !Object.hasOwn(baseCollection, productId) && !isProductAvailable(productId, products);

export function getUnavailableModifiers(
  products: MenuProducts | undefined,
  selection?: readonly SelectedModifierGroup[],
  productGroups?: readonly AnyModifierGroup[],
): SelectedModifier[] {
  const baseCollection = getBaseModifiersCollection(productGroups);
  return getFlatModifiers(selection).filter((modifier) => isModifierUnavailable(modifier, products, baseCollection));
}

/** The line's unavailable modifiers and children. Without the combo's slots no modifier of a child counts as fixed. */
export function getUnavailableItems(
  products: MenuProducts | undefined,
  line: Pick<NewBagLine, 'productId' | 'modifierGroups' | 'childItems'>,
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

/** Whether a modifier or a combo's item can be had, by its brand's rule. */
export const checkIsAllRelatedModifiersAvailable = (productId: string, products: MenuProducts = {}): boolean =>
  isAvailableWithNeededItems(products[productId], products) &&
  (!isBrandIn(BRAND_IDS.Nobix) || isAvailableWithRelated(productId, products));

type Dish = { productId: string; childItems?: readonly unknown[] };

/** Whether a dish can be had, if only after a change. A combo with items of the customer's choice needs no usual ones. */
export const isDishOrderable = ({ productId, childItems }: Dish, products?: MenuProducts): boolean =>
  childItems?.length
    ? isProductAvailable(productId, products) && isChildItemsAvailable(products?.[productId]?.childProducts, products)
    : canBeMade(productId, products);
