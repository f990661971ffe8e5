import type { AnyModifierGroup, FilledModifierItem, SelectedModifierGroup } from '@corvane/core';
import { EToastTypes, showToast, useEventCallback } from '@corvane/ui-kit';
import type { SelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { t } from '../../../../locales/t';
import { tapOutcome } from './tileRules';

export type TileActions = ReturnType<typeof useTileActions>;

/** An item as the selection's handler takes it. */
export const targetOf = (modifierGroupId: string, item: FilledModifierItem) => ({
  modifierGroupId,
  productId: item.modifierProductId,
  price: item.defaultPrice,
  sizeGroupId: item.sizeGroupId,
});

/** What the tiles of one group can do. The functions keep their identity, so that a press leaves the other tiles alone. */
export function useTileActions(group: AnyModifierGroup, handler: SelectionHandler) {
  const { productGroupId: groupId, displayName: groupName, maxQuantity: limit } = group;

  const onTap = useEventCallback((item: FilledModifierItem) => {
    const outcome = tapOutcome(group, handler.modifiers, item);
    for (const other of group.modifierItems ?? []) {
      if (!other.isAvailable) handler.remove(targetOf(groupId, other));
    }

    if (outcome === 'chooseAlone') handler.singleSelect(targetOf(groupId, item));
    else if (outcome === 'remove') handler.remove(targetOf(groupId, item));
    else if (outcome === 'add') handler.increment(targetOf(groupId, item));
    else showToast(t('toast.cantSelectMoreMods', { groupName, limit }), EToastTypes.ERROR);
  });

  const onMore = useEventCallback((item: FilledModifierItem) => handler.increment(targetOf(groupId, item)));
  const onFewer = useEventCallback((item: FilledModifierItem) => handler.decrement(targetOf(groupId, item)));

  /** Saving an item's own choices also chooses the item. */
  const onModified = useEventCallback((item: FilledModifierItem, ownChoices: SelectedModifierGroup[]) => {
    if (!handler.getItemSelectionStatus(groupId, item.modifierProductId).isSelected) onTap(item);
    handler.setModifiersOfModifier(groupId, item.modifierProductId, ownChoices);
  });

  return { onTap, onMore, onFewer, onModified };
}
