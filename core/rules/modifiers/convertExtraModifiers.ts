import type { NewBagLine, SelectedModifierGroup } from '../../domain/records/bagLine';
import { collectProductSelectedModifiers, needsAChoice } from './defaultModifiers';
import type { AnyModifierGroup } from './fillModifiers';

function firstItemOf({ productGroupId, minQuantity = 0, modifierItems }: AnyModifierGroup): SelectedModifierGroup[] {
  const item = modifierItems?.[0];
  if (!item) return [];
  const modifier = { productId: item.modifierProductId, price: item.defaultPrice, quantity: minQuantity };
  return [{ productId: productGroupId, modifiers: [modifier] }];
}

function completed(chosen: SelectedModifierGroup[] = [], groups: AnyModifierGroup[] = []): SelectedModifierGroup[] {
  const open = groups.filter((group) => !chosen.some(({ productId }) => productId === group.productGroupId));
  return [...chosen, ...collectProductSelectedModifiers(open), ...open.filter(needsAChoice).flatMap(firstItemOf)];
}

/** Some extras stay modifiers of the dish, so first check `isSoldAsSeparateLine` (in `mobile`). */
export function convertExtraModifiers(
  selection: readonly SelectedModifierGroup[] = [],
  extrasGroups: readonly AnyModifierGroup[] = [],
): NewBagLine[] {
  return selection.flatMap(({ productId: groupId, modifiers = [] }) => {
    const items = extrasGroups.find(({ productGroupId }) => productGroupId === groupId)?.modifierItems;
    return modifiers
      .filter(({ quantity }) => quantity !== 0)
      .map(({ productId, price = 0, quantity, modifierGroups }) => {
        const item = items?.find(({ modifierProductId }) => modifierProductId === productId);
        return {
          productId,
          price,
          quantity,
          modifierGroups: completed(modifierGroups, item?.modifiers),
          displayName: item?.displayName ?? '',
        };
      });
  });
}
