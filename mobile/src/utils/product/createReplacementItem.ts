import {
  type ChildLine,
  createSelectedChildProduct,
  type FilledSlotEntry,
  getPreservedModifiers,
  type RemovalModifierTest,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_RESETTING_ITEM_ON_SIZE_CHANGE } from '../../config/features/menu';

/** The new item of a combo's slot as it comes. In any size, the present one keeps what the customer has changed about it. */
export function createReplacementItem(
  current: ChildLine | null | undefined,
  next: FilledSlotEntry,
  offered: readonly FilledSlotEntry[],
  isRefusal: RemovalModifierTest,
): ChildLine {
  const item = createSelectedChildProduct(next);
  const sizes = [next.id, ...(next.relatedProducts ?? [])];
  if (!current || !sizes.includes(current.productId) || isBrandIn(BRANDS_RESETTING_ITEM_ON_SIZE_CHANGE)) return item;
  const previous = offered.find(({ id }) => id === current.productId);
  return {
    ...item,
    modifierGroups: getPreservedModifiers(next.modifiers, current.modifierGroups, previous?.modifiers, isRefusal),
  };
}
