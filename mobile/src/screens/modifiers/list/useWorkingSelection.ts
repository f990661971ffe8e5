import { type FilledModifierItem, type GroupLimits, type SelectedModifierGroup, useSeededState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { addItemMakingRoom } from '../../../hooks/product/applyModifierPress';
import { type SelectionHandler, useSelectionHandler } from '../../../hooks/product/useModifiersHandler';
import { quantityOf } from '../../../utils/product/groupPress';
import { createModifierItem } from '../../../utils/product/modifierItems';
import { withSoldOutAtZero } from '../../../utils/product/soldOutChoices';

type Selection = SelectedModifierGroup[];

/**
 * Holds the customer's changes on a modifier screen in a copy of `initialSelection`, so that Cancel can discard them.
 * In the copy, sold-out items of `checkedGroups` have quantity 0.
 */
export function useWorkingSelection(
  initialSelection: Selection,
  checkedGroups: readonly GroupLimits[],
  onChange?: (selection: Selection) => void,
) {
  const [copy, setCopy] = useSeededState(initialSelection);
  return useSelectionHandler(withSoldOutAtZero(copy, checkedGroups), (selection) => {
    setCopy(selection);
    onChange?.(selection);
  });
}

/**
 * Like `useWorkingSelection`, but also calls `onChange` when the screen opens, because sold-out items may have been set
 * to quantity 0.
 */
export function useLiveSelection(
  initialSelection: Selection,
  group: GroupLimits,
  onChange: (selection: Selection) => void,
) {
  const handler = useWorkingSelection(initialSelection, [group], onChange);
  const handBack = useEventCallback(() => onChange(handler.modifiers));
  useEffect(() => void handBack(), [handBack]);
  return handler;
}

type RowAction = (item: FilledModifierItem, group: GroupLimits) => void;
/** What the controls of a row do: a press on the row itself, "+" and "-". */
export type RowActions = Record<'onPress' | 'onIncrement' | 'onDecrement', RowAction>;
type Press = (item: FilledModifierItem, group: GroupLimits, units?: number) => void;

/**
 * Returns the press handlers for the rows of a modifier list. React Compiler keeps the returned object the same between
 * renders, so that a press on one row doesn't rerender the others.
 */
export function useRowActions(handler: SelectionHandler, press: Press): RowActions {
  const onPress: RowAction = useEventCallback((item, group) => press(item, group));
  // If the item isn't chosen yet, "+" works like a press on its row, so it can replace another item. But "+" always
  // adds one unit, while a press on the row can add several.
  const onIncrement: RowAction = useEventCallback((item, group) => {
    if (quantityOf(handler.modifiers, group, item) === 0) press(item, group, 1);
    else addItemMakingRoom(handler, group, item);
  });
  const onDecrement: RowAction = useEventCallback((item, group) => handler.decrement(createModifierItem(item, group)));
  return { onPress, onIncrement, onDecrement };
}
