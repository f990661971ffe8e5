import { type FilledModifierItem, type GroupLimits, type SelectedModifierGroup, useSeededState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { addItemMakingRoom } from '../../../hooks/product/applyModifierPress';
import { type SelectionHandler, useSelectionHandler } from '../../../hooks/product/useModifiersHandler';
import { quantityOf } from '../../../utils/product/groupPress';
import { createModifierItem } from '../../../utils/product/modifierItems';
import { withSoldOutAtZero } from '../../../utils/product/soldOutChoices';

type Selection = SelectedModifierGroup[];

export function useWorkingSelection(
  initialSelection: Selection,
  /** Sold-out items in these groups get the quantity 0, because they can't be ordered. */
  checkedGroups: readonly GroupLimits[],
  onChange?: (selection: Selection) => void,
) {
  const [copy, setCopy] = useSeededState(initialSelection);
  return useSelectionHandler(withSoldOutAtZero(copy, checkedGroups), (selection) => {
    setCopy(selection);
    onChange?.(selection);
  });
}

/** Calls `onChange` after each change, and when the screen opens. */
export function useLiveSelection(
  initialSelection: Selection,
  group: GroupLimits,
  onChange: (selection: Selection) => void,
) {
  const handler = useWorkingSelection(initialSelection, [group], onChange);
  const handBack = useEventCallback(() => onChange(handler.modifiers));
  // Call `onChange` when the screen opens, because `useWorkingSelection` may have set sold-out items to quantity 0.
  useEffect(() => void handBack(), [handBack]);
  return handler;
}

type RowAction = (item: FilledModifierItem, group: GroupLimits) => void;
export type RowActions = Record<'onPress' | 'onIncrement' | 'onDecrement', RowAction>;
type Press = (item: FilledModifierItem, group: GroupLimits, units?: number) => void;

export function useRowActions(handler: SelectionHandler, press: Press): RowActions {
  const onPress: RowAction = useEventCallback((item, group) => press(item, group));
  // For an unchosen item, "+" adds one unit, but a press on the row adds the item's default quantity.
  const onIncrement: RowAction = useEventCallback((item, group) => {
    if (quantityOf(handler.modifiers, group, item) === 0) press(item, group, 1);
    else addItemMakingRoom(handler, group, item);
  });
  const onDecrement: RowAction = useEventCallback((item, group) => handler.decrement(createModifierItem(item, group)));
  // React Compiler keeps this object the same, so that a press on one row doesn't rerender the others.
  return { onPress, onIncrement, onDecrement };
}
