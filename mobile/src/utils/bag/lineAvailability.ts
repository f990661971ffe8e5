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
import { hasAllDefaultModifiers, isProductAvailable } from '../product/availability';
import { fillModifiersWithModifiers } from '../product/modifierGroups';
import { extractProductIdsFromChildItems, extractProductIdsFromModifierGroups, getFlatModifiers } from './lineContents';

/** Judges the line's own product only; `getUnavailableItems` judges what was chosen with it. */
export const isBagItemUnavailable = (line: { productId: string }, products?: MenuProducts): boolean =>
  !isProductAvailable(line.productId, products) || products?.[line.productId]?.isSaleable === false;

export const hasAvailableItems = (lines: readonly { productId: string }[] = [], products?: MenuProducts): boolean =>
  lines.some((line) => !isBagItemUnavailable(line, products));

export const getUnavailableItemIds = (
  products: MenuProducts | undefined,
  lines: readonly BagLine[] = [],
  idsToRemove: readonly number[] = [],
): string[] =>
  lines
    .filter((line) => !idsToRemove.includes(line.lineItemId) && !isProductAvailable(line.productId, products))
    .map(({ productId }) => productId);

/** Despite its name, true when the modifier is NOT available. A fixed part of the product never counts. */
export const isModifierAvailable = (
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
  return getFlatModifiers(selection).filter((modifier) => isModifierAvailable(modifier, products, baseCollection));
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

export function checkIsAllRelatedModifiersAvailable(productId: string, products?: MenuProducts): boolean {
  const product = products?.[productId];
  if (!product?.isAvailable) return false;
  if (!isBrandIn(BRAND_IDS.Nobix)) return true;
  const relatedIds = product.relatedProducts ?? [];
  return relatedIds.every((id) => isProductAvailable(id, products)) && hasAllDefaultModifiers(product, products);
}

function isLineUnavailable(line: BagLine, products?: MenuProducts): boolean {
  if (!isProductAvailable(line.productId, products)) return true;
  const isSoldOut = (id: string) => !checkIsAllRelatedModifiersAvailable(id, products);
  if (line.childItems?.length) return extractProductIdsFromChildItems(line).some(isSoldOut);

  const isSoldWithoutPrice = (id: string) =>
    !isBagItemUnavailable({ productId: id }, products) && products?.[id]?.defaultPrice == null;
  return extractProductIdsFromModifierGroups(line).some((id) => isSoldWithoutPrice(id) || isSoldOut(id));
}

/** The lines that the bag shows as unavailable: line id to product id. */
export const findUnavailableProductIds = (
  lines: readonly BagLine[] | undefined,
  products?: MenuProducts,
): Map<number, string> =>
  new Map(
    (lines ?? []).filter((line) => isLineUnavailable(line, products)).map((line) => [line.lineItemId, line.productId]),
  );
