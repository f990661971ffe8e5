import type { SelectedModifierGroup } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { modifiableGroupsOf } from '../../utils/product/modifiableGroups';

/** If `groupIds` isn't empty, returns only these groups. */
export function useSectionedModifiers(
  productId?: string,
  selection?: SelectedModifierGroup[],
  groupIds?: readonly string[],
) {
  const groups = useAppSelector(select.product.filledModifiers(productId));
  return modifiableGroupsOf(groups, useAppSelector(select.menu.products), selection)
    .filter(({ productGroupId }) => !groupIds?.length || groupIds.includes(productGroupId))
    .map(({ productGroupId, displayName, minQuantity, maxQuantity, freeQuantity, modifierItems }) => ({
      title: { productGroupId, name: displayName, minQuantity, maxQuantity, freeQuantity },
      data: modifierItems,
    }));
}
