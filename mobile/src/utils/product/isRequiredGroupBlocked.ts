import { type MenuProducts, type SelectedModifierGroup, sumOf } from '@corvane/core';
import { missingGroupsOf } from './pageRules';
import { chosenIn } from './selectionRules';

/** Whether a choice that the product needs has not been made, or has run out and no other has taken its place. */
export function isRequiredGroupBlocked(
  productId: string | undefined,
  selection: SelectedModifierGroup[],
  products: MenuProducts,
): boolean {
  const isSoldOut = (id: string) => products[id]?.isAvailable === false;
  const groups = products[productId ?? '']?.modifiers ?? [];
  if (missingGroupsOf(groups, selection).length > 0) return true;
  return groups.some(({ productGroupId, minQuantity = 0, modifierItems = [] }) => {
    const chosen = chosenIn(selection, productGroupId);
    const served = chosen.filter((modifier) => !isSoldOut(modifier.productId));
    const hasNothingLeft = modifierItems.length > 0 && modifierItems.every((item) => isSoldOut(item.modifierProductId));
    const lacksSome = hasNothingLeft || served.length < chosen.length;
    return lacksSome && sumOf(served, ({ quantity }) => quantity) < minQuantity;
  });
}
