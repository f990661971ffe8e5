import type { FilledModifierItem } from '@corvane/core';
import { createModifierItem } from '../../utils/product/modifierItems';
import type { GroupLimits, PressOutcome } from '../../utils/product/modifierPress';
import type { SelectionHandler } from './useModifiersHandler';

export function applyPress(
  handler: SelectionHandler,
  outcome: PressOutcome,
  group: GroupLimits,
  item: FilledModifierItem,
) {
  const target = createModifierItem(item, group);
  if (outcome === 'add') handler.increment(target);
  else if (outcome === 'remove') handler.remove(target);
  else if (outcome === 'chooseAlone') handler.singleSelect(target);
}
