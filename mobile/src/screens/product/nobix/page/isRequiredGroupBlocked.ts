import { type MenuProducts, type SelectedModifierGroup, sumOf } from '@corvane/core';
import { chosenIn } from '../../../../utils/product/selectionRules';

/** Whether a choice that the product needs has run out, and no other has taken its place. */
export function isRequiredGroupBlocked(
  productId: string | undefined,
  selection: SelectedModifierGroup[],
  products: MenuProducts,
): boolean {
  const groups = products[productId ?? '']?.modifiers ?? [];
  return groups.some(({ productGroupId, minQuantity = 0 }) => {
    const chosen = chosenIn(selection, productGroupId);
    const served = chosen.filter((modifier) => products[modifier.productId]?.isAvailable !== false);
    return served.length < chosen.length && sumOf(served, ({ quantity }) => quantity) < minQuantity;
  });
}
