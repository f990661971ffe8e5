import type { FilledModifierItem } from '@corvane/core';
import { type GroupLimits, type PressOutcome, withPlaceFor } from '../../utils/product/groupRules';
import { createModifierItem } from '../../utils/product/modifierItems';
import type { SelectionHandler } from './useModifiersHandler';

export function applyPress(
  handler: SelectionHandler,
  outcome: PressOutcome,
  group: GroupLimits,
  item: FilledModifierItem,
) {
  const target = createModifierItem(item, group);
  if (outcome === 'replaceFirst') handler.onModifiersChange(withPlaceFor(handler.modifiers, group, item));
  if (outcome === 'add' || outcome === 'replaceFirst') handler.increment(target);
  else if (outcome === 'remove') handler.remove(target);
  else if (outcome === 'chooseAlone') handler.singleSelect(target);
}
