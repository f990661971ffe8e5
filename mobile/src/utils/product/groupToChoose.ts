import { type AnyModifierGroup, type MenuProducts, type SelectedModifierGroup, sumOf } from '@corvane/core';
import { missingGroupsOf } from './pageRules';
import { chosenIn } from './selectionRules';

/** The first group whose choice the product needs, and which has not been made, or has run out and no other has taken its place. */
export function groupToChoose<Group extends AnyModifierGroup>(
  groups: readonly Group[],
  selection: SelectedModifierGroup[],
  products: MenuProducts,
): Group | undefined {
  const isSoldOut = (id: string) => products[id]?.isAvailable === false;
  const hasRunOut = ({ productGroupId, minQuantity = 0, modifierItems = [] }: Group) => {
    const chosen = chosenIn(selection, productGroupId);
    const inStock = chosen.filter((modifier) => !isSoldOut(modifier.productId));
    const hasNothingLeft = modifierItems.length > 0 && modifierItems.every((item) => isSoldOut(item.modifierProductId));
    const lacksSome = hasNothingLeft || inStock.length < chosen.length;
    return lacksSome && sumOf(inStock, ({ quantity }) => quantity) < minQuantity;
  };
  return missingGroupsOf(groups, selection)[0] ?? groups.find(hasRunOut);
}
