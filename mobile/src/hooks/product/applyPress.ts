import type { FilledModifierItem, GroupLimits } from '@corvane/core';
import { type PressOutcome, withRoomInExactGroup } from '../../utils/product/groupPress';
import { createModifierItem } from '../../utils/product/modifierItems';
import type { SelectionHandler } from './useModifiersHandler';

/**
 * Adds one more of the item. In a full group of an exact number it takes the place of what was chosen first. That goes by the rendered
 * selection, so nothing else may have changed it in the same press.
 */
export function addMakingRoom(handler: SelectionHandler, group: GroupLimits, item: FilledModifierItem) {
  handler.onModifiersChange(withRoomInExactGroup(handler.modifiers, group, item));
  handler.increment(createModifierItem(item, group));
}

export function applyPress(
  handler: SelectionHandler,
  outcome: PressOutcome,
  group: GroupLimits,
  item: FilledModifierItem,
) {
  const target = createModifierItem(item, group);
  if (outcome === 'add') handler.increment(target);
  else if (outcome === 'replaceFirst') addMakingRoom(handler, group, item);
  else if (outcome === 'remove') handler.remove(target);
  else if (outcome === 'chooseAlone') handler.singleSelect(target);
}
