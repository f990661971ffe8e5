/*
 * Builds the line for the product that a customer switches to, and carries modifiers over when the
 * switch is just between sizes.
 */
import {
  type ChildLine,
  createSelectedChildProduct,
  type FilledSlotEntry,
  getPreservedModifiers,
  type RemovalModifierTest,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_RESETTING_ITEM_ON_SIZE_CHANGE } from '../../config/features/menu';

/** If only the size changes, most brands keep the customer's modifiers. */
export function createReplacementItem(
  current: ChildLine | null | undefined,
  next: FilledSlotEntry,
  offered: readonly FilledSlotEntry[],
  isRemovalModifier: RemovalModifierTest,
): ChildLine {
  const item = createSelectedChildProduct(next);
  // The product's own id is included, so choosing the same product again counts as a size change
  // too.
  const sizes = [next.id, ...(next.relatedProducts ?? [])];
  if (!current || !sizes.includes(current.productId) || isBrandIn(BRANDS_RESETTING_ITEM_ON_SIZE_CHANGE)) return item;
  // Stays undefined if the current product is no longer offered.
  const previous = offered.find(({ id }) => id === current.productId);
  return {
    ...item,
    modifierGroups: getPreservedModifiers(
      next.modifiers,
      current.modifierGroups,
      previous?.modifiers,
      isRemovalModifier,
    ),
  };
}
