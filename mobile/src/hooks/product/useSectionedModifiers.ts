import { isBaseModifier } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** What the customer can change on a product, as a section list takes it: of these groups, or else of all. */
export function useSectionedModifiers(productId?: string, groupIds?: readonly string[]) {
  return useAppSelector(select.product.filledModifiers(productId))
    .filter(({ productGroupId }) => !groupIds?.length || groupIds.includes(productGroupId))
    .map(({ productGroupId, displayName, minQuantity, maxQuantity, modifierItems }) => ({
      title: { productGroupId, name: displayName, minQuantity, maxQuantity },
      data: modifierItems.filter((item) => !isBaseModifier(item)),
    }))
    .filter(({ data }) => data.length > 0);
}
