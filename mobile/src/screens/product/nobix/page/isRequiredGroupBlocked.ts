import { type MenuProducts, type SelectedModifierGroup, sumOf } from '@corvane/core';
import { chosenIn } from '../../../../utils/product/selectionRules';

/** Whether a choice that the product needs has run out, and no other has taken its place or none is left. */
export function isRequiredGroupBlocked(
  productId: string | undefined,
  selection: SelectedModifierGroup[],
  products: MenuProducts,
): boolean {
  const isSoldOut = (id: string) => products[id]?.isAvailable === false;
  const groups = products[productId ?? '']?.modifiers ?? [];
  return groups.some(({ productGroupId, minQuantity = 0, modifierItems = [] }) => {
    const chosen = chosenIn(selection, productGroupId);
    const served = chosen.filter((modifier) => !isSoldOut(modifier.productId));
    const hasNothingLeft = modifierItems.length > 0 && modifierItems.every((item) => isSoldOut(item.modifierProductId));
    const lacksSome = hasNothingLeft || served.length < chosen.length;
    return lacksSome && sumOf(served, ({ quantity }) => quantity) < minQuantity;
  });
}
