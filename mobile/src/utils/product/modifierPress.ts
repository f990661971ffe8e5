import { type FilledModifierItem, isBaseModifier, type SelectedModifierGroup } from '@corvane/core';
import { findModifier, groupTotal } from './changeSelection';

type Selection = SelectedModifierGroup[];

export type GroupLimits = {
  productGroupId: string;
  minQuantity?: number;
  maxQuantity?: number;
  freeQuantity?: number;
  /** The same, in a section's title. */
  groupFreeQuantity?: number;
  modifierItems?: readonly FilledModifierItem[];
};

/** What a press on a modifier does. `refuse` means that its group is full. */
export type PressOutcome = 'add' | 'remove' | 'chooseAlone' | 'refuse' | 'nothing';

export const quantityOf = (selection: Selection, group: GroupLimits, item: FilledModifierItem) =>
  findModifier(selection, group.productGroupId, item.modifierProductId)?.quantity ?? 0;

const totalOf = (selection: Selection, group: GroupLimits) => groupTotal(selection, group.productGroupId) ?? 0;

const isGroupFull = (selection: Selection, group: GroupLimits) =>
  totalOf(selection, group) >= (group.maxQuantity ?? Infinity);

export const isGroupAtMinimum = (selection: Selection, group: GroupLimits) =>
  totalOf(selection, group) <= (group.minQuantity ?? 0);

const isOneRequiredChoice = ({ minQuantity, maxQuantity }: GroupLimits) => minQuantity === 1 && maxQuantity === 1;

/** In the lists of a modifier's own options, these groups have radio buttons and all others check boxes. */
export const hasRadioButtons = (group: GroupLimits) => !group.maxQuantity || isOneRequiredChoice(group);

/**
 * A press that keeps the group within its limits. With `keepsMinimum` an item stays when the others alone would fall
 * short of the minimum; without it, only when the group is at its minimum already.
 */
export function togglePress(
  selection: Selection,
  group: GroupLimits,
  item: FilledModifierItem,
  { keepsMinimum = false } = {},
): PressOutcome {
  const quantity = quantityOf(selection, group, item);
  if (quantity > 0) {
    const left = totalOf(selection, group) - (keepsMinimum ? quantity : 1);
    return left >= (group.minQuantity ?? 0) ? 'remove' : 'nothing';
  }
  if (!isGroupFull(selection, group)) return 'add';

  const canMakeWay = (other: FilledModifierItem) => !isBaseModifier(other) && quantityOf(selection, group, other) > 0;
  return isOneRequiredChoice(group) && group.modifierItems?.some(canMakeWay) ? 'chooseAlone' : 'refuse';
}

/** A press in a list that lets the group fall below its minimum. */
export function listPress(
  selection: Selection,
  group: GroupLimits,
  item: FilledModifierItem,
  isSingleChoice: boolean,
): PressOutcome {
  if (isSingleChoice) return 'chooseAlone';
  if (quantityOf(selection, group, item) > 0) return 'remove';
  return isGroupFull(selection, group) ? 'refuse' : 'add';
}

/** Which of a stepper's two buttons can be pressed. */
export function stepperState(selection: Selection, group: GroupLimits, item: FilledModifierItem) {
  const quantity = quantityOf(selection, group, item);
  return {
    canDecrease: quantity > (item.minQuantity ?? 0),
    canIncrease: quantity < (item.maxQuantity ?? Infinity) && !isGroupFull(selection, group),
  };
}
