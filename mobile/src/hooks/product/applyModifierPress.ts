import type { FilledModifierItem, GroupLimits } from '@corvane/core';
import { clearGroup, makeNextToBeReplaced } from '../../utils/product/changeSelection';
import { makeRoomFor, type PressOutcome, unitsToAdd } from '../../utils/product/groupPress';
import { createModifierItem } from '../../utils/product/modifierItems';
import type { SelectionHandler } from './useModifiersHandler';

/** If the group is full, other items lose units first. */
export function addItemMakingRoom(handler: SelectionHandler, group: GroupLimits, item: FilledModifierItem) {
  handler.change((selection) => makeRoomFor(selection, group, item));
  handler.increment(createModifierItem(item, group));
}

/** `outcome` says what the press does, such as `add`. */
export function applyModifierPress(
  handler: SelectionHandler,
  outcome: PressOutcome,
  group: GroupLimits,
  item: FilledModifierItem,
  /** By default, `unitsToAdd` calculates the number of units. */
  units?: number,
) {
  const { productGroupId } = group;
  const target = createModifierItem(item, group);
  if (outcome === 'chooseAlone') handler.change((latest) => clearGroup(latest, productGroupId));
  if (outcome === 'add' || outcome === 'chooseAlone') {
    const selection = handler.change((latest) => makeRoomFor(latest, group, item));
    handler.increment(target, units ?? unitsToAdd(selection, group, item));
  } else if (outcome === 'goFirst') {
    handler.change((latest) => makeNextToBeReplaced(latest, productGroupId, target.productId));
  } else if (outcome === 'remove') handler.remove(target);
}
