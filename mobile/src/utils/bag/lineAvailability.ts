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

// To find out whether a line can be ordered, and why not, use `lineAvailabilityOf` and `problemsOf` in lineProblems.ts.
// The functions in this file only check whether a dish or a part of it is available.

/**
 * True if the line's own product can't be ordered. What was chosen with it isn't checked: use `getUnavailableItems`.
 */
export const isBagItemUnavailable = (line: { productId: string }, products?: MenuProducts): boolean =>
  !isProductAvailable(line.productId, products) || products?.[line.productId]?.isSaleable === false;

/** True if the product of at least one line can be ordered. The choices aren't checked. */
export const hasAvailableItems = (lines: readonly { productId: string }[] = [], products?: MenuProducts): boolean =>
  lines.some((line) => !isBagItemUnavailable(line, products));

/**
 * Returns the product ids of the unavailable lines that aren't marked for removal. The app itself never calls it.
 * @public
 */
export const getUnavailableItemIds = (
  products: MenuProducts | undefined,
  lines: readonly BagLine[] = [],
  idsToRemove: readonly number[] = [],
): string[] =>
  lines
    .filter((line) => !idsToRemove.includes(line.lineItemId) && !isProductAvailable(line.productId, products))
    .map(({ productId }) => productId);

/**
 * True if the modifier is chosen, but unavailable. Always false for the modifiers in `baseCollection`: they are fixed
 * parts of the product, which the customer can neither add nor remove.
 */
const isModifierUnavailable = (
  { productId, quantity }: SelectedModifier,
  products: MenuProducts | undefined,
  baseCollection: Record<string, FilledModifierItem> = {},
): boolean => quantity > 0 && !Object.hasOwn(baseCollection, productId) && !isProductAvailable(productId, products);

/**
 * Returns the chosen modifiers that are unavailable. Pass the product's own groups as `productGroups` to leave out its
 * fixed parts.
 */
export function getUnavailableModifiers(
  products: MenuProducts | undefined,
  selection?: readonly SelectedModifierGroup[],
  productGroups?: readonly AnyModifierGroup[],
): SelectedModifier[] {
  const baseCollection = getBaseModifiersCollection(productGroups);
  return getFlatModifiers(selection).filter((modifier) => isModifierUnavailable(modifier, products, baseCollection));
}

/**
 * Returns the line's unavailable modifiers and combo items. For a combo, pass its `slots`. Otherwise, the result also
 * contains unavailable modifiers that are fixed parts of the combo's items.
 */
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

/**
 * True if a modifier or a combo's item is available. Nobix also requires that its other sizes or intensities are
 * available, with an exception: see `isAvailableWithRelated`.
 */
export const checkIsAllRelatedModifiersAvailable = (productId: string, products: MenuProducts = {}): boolean =>
  isAvailableWithNeededItems(products[productId], products) &&
  (!isBrandIn(BRAND_IDS.Nobix) || isAvailableWithRelated(productId, products));

type Dish = { productId: string; childItems?: readonly unknown[] };

/**
 * True if a dish can be ordered, perhaps only after the customer has changed something. After the customer has chosen a
 * combo's items, its default items needn't be available.
 */
export const isDishOrderable = ({ productId, childItems }: Dish, products?: MenuProducts): boolean =>
  childItems?.length
    ? isProductAvailable(productId, products) && isChildItemsAvailable(products?.[productId]?.childProducts, products)
    : canBeMade(productId, products);
