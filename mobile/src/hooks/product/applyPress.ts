import type { FilledModifierItem } from '@corvane/core';
import type { GroupLimits } from '../../utils/product/groupPlaces';
import { type PressOutcome, withRoomInExactGroup } from '../../utils/product/groupPress';
import { createModifierItem } from '../../utils/product/modifierItems';
import type { SelectionHandler } from './useModifiersHandler';

export function applyPress(
  handler: SelectionHandler,
  outcome: PressOutcome,
  group: GroupLimits,
  item: FilledModifierItem,
) {
  const target = createModifierItem(item, group);
  if (outcome === 'replaceFirst') handler.onModifiersChange(withRoomInExactGroup(handler.modifiers, group, item));
  if (outcome === 'add' || outcome === 'replaceFirst') handler.increment(target);
  else if (outcome === 'remove') handler.remove(target);
  else if (outcome === 'chooseAlone') handler.singleSelect(target);
}
