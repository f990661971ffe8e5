import type { AnyModifierGroup, FilledModifierItem, SelectedModifierGroup } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { showGroupIsFull } from '../../../../components/notices/notices';
import { addItemMakingRoom, applyModifierPress } from '../../../../hooks/product/applyModifierPress';
import type { SelectionHandler } from '../../../../hooks/product/useModifiersHandler';
import { createModifierItem } from '../../../../utils/product/modifierItems';
import { getTapOutcome } from './tileRules';

export type TileActions = ReturnType<typeof useTileActions>;

/** The handlers keep their identity, so that a press doesn't rerender the other tiles. */
export function useTileActions(group: AnyModifierGroup, handler: SelectionHandler) {
  const { productGroupId: groupId } = group;

  const onTap = useEventCallback((item: FilledModifierItem) => {
    const outcome = getTapOutcome(group, handler.modifiers, item);
    for (const other of group.modifierItems ?? []) {
      if (!other.isAvailable) handler.remove(createModifierItem(other, group));
    }

    if (outcome === 'refuse') showGroupIsFull(group);
    else applyModifierPress(handler, outcome, group, item);
  });

  const onIncrement = useEventCallback((item: FilledModifierItem) => addItemMakingRoom(handler, group, item));
  const onDecrement = useEventCallback((item: FilledModifierItem) =>
    handler.decrement(createModifierItem(item, group)),
  );

  /** If the item isn't chosen yet, first chooses it, like a tap on its tile. */
  const onOptionsSaved = useEventCallback((item: FilledModifierItem, ownChoices: SelectedModifierGroup[]) => {
    if (!handler.getItemSelectionStatus(groupId, item.modifierProductId).isSelected) onTap(item);
    handler.setModifiersOfModifier(groupId, item.modifierProductId, ownChoices);
  });

  return { onTap, onIncrement, onDecrement, onOptionsSaved };
}
